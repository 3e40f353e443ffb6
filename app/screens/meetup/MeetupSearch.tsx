/*
 * Holds a search field and, once something has been submitted, the list of meetups that match it.
 * Text reaches the list only through the search function, so typing alone sends no request from
 * here.
 */
import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { GlobalSearchEmpty } from '../../components/Empty/GlobalSearchEmpty';
import { SearchInput } from '../../components/Search/SearchInput';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { goBack } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { adaptStyles } from '../../theme/adaptStyles';
import { createStyles } from '../../theme/styleSheet';
import { MeetupList } from './MeetupList';

/** Finds meetups by their titles. */
export default function MeetupSearch() {
  useTheme();
  useLanguage();
  const [searchValue, setSearchValue] = useState('');
  // Spaces at the ends are cut off first: ' heart ' searches for 'heart', and a text of nothing
  // but spaces becomes '', which takes the list away again. The keyboard is closed here because
  // this is also called through searchAgain, not just from the keyboard.
  const search = (text: string) => {
    setSearchValue(text.trim());
    Keyboard.dismiss();
  };
  return (
    <View style={styles.screen}>
      <SearchInput
        searchBarContainer={adaptStyles.navWrap}
        inputTestID="meetup_search_input"
        btnTestID="meetup_search_cancel"
        searchplaceholder={strings('meetup.search_meetup')}
        onSubmitEditing={({ nativeEvent }) => search(nativeEvent.text)}
        searchAgain={search}
        onBtnPress={goBack}
      />
      {searchValue !== '' && (
        <MeetupList searchValue={searchValue} topSpace={16} ListEmptyComponent={<GlobalSearchEmpty />} />
      )}
    </View>
  );
}

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundColor' } });
