/*
 * Draws one meetup as a card: a line with the time and an optional recap label, the title with the
 * searched words marked, and the address if there is one. A press opens the meetup's detail scene
 * by its kqvId. The card keeps no state and is memoised, so it is drawn again when a prop changes
 * or when a hook inside it asks for that.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { SearchedText } from '../../components/GlobalSearch/SearchedText';
import { getAddress } from '../../components/Address';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { Meetup } from '../../state/meetup/meetupRecord';
import { createStyles } from '../../theme/styleSheet';
import { getDateTime } from '../../utils/dates';

interface Props {
  /**
   * Compared by reference in memo, so a changed meetup has to arrive as a new object to be drawn.
   */
  item: Meetup;
  /**
   * Serves the testID alone: the first card is meetup_list_card_0.
   */
  index: number;
  /** Marked in the title. */
  searchValue?: string;
  language: Language;
  /**
   * Limits the title only; the time and the address are held to one line each.
   */
  numberOfLines?: number;
}

/** A meetup in a list: when, what and where. */
export const MeetupItem = memo(function MeetupItem({ item, index, searchValue, language, numberOfLines = 2 }: Props) {
  useTheme();
  const { kqvId, Title, StartDate, EndDate, HourMinuteSelected, MainTag } = item;
  // Kept in a variable because it is both tested and shown. An empty address leaves out its Text,
  // and with it the 6 points of margin above.
  const address = getAddress({ data: item, language });
  return (
    <PressableOpacity
      testID={`meetup_list_card_${index}`}
      style={styles.card}
      onPress={() => openScene('conferenceDetail', { kqvId })}
    >
      <View style={styles.head}>
        <View style={styles.mark} />
        <Text numberOfLines={1} style={styles.time}>
          {getDateTime(StartDate, EndDate, HourMinuteSelected)}
        </Text>
        {MainTag && <Text style={styles.recap}>{strings('meetup.featured_recap')}</Text>}
      </View>
      <SearchedText
        numberOfLines={numberOfLines}
        style={styles.title}
        text={inEitherLanguage(Title, language)}
        searchValue={searchValue}
      />
      {address !== '' && (
        <Text numberOfLines={1} style={styles.place}>
          {address}
        </Text>
      )}
    </PressableOpacity>
  );
});

/**
 * The mark is 3 wide with 13 after it, so the time starts at 16, in line with the title and the
 * place below.
 */
const styles = createStyles({
  card: { marginHorizontal: 16, paddingVertical: 16, borderRadius: 6, backgroundColor: '$backgroundThirdColor' },
  head: { flexDirection: 'row', alignItems: 'center', paddingRight: 16 },
  mark: { width: 3, height: 14, marginRight: 13, backgroundColor: '$themeColor' },
  time: { flex: 1, fontSize: 13, lineHeight: 18, color: '$grayDarkFont2' },
  recap: { marginLeft: 8, fontSize: 13, lineHeight: 18, color: '$themeColor' },
  title: { marginTop: 8, marginHorizontal: 16, fontSize: 16, lineHeight: 23, fontWeight: '500', color: '$fontColor2' },
  place: { marginTop: 6, marginHorizontal: 16, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
});
