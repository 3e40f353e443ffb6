import { memo } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { ModuleTitle } from '../ModuleHeader/ModuleTitle';
import type { SuggestionsProps } from './FeedSuggestModule';
import { GroupSuggestItem } from './GroupSuggestItem';

/** Institutions that the reader may want to follow. */
export const GroupSuggest = memo(function GroupSuggest({ moduleTitle, language, style }: SuggestionsProps) {
  useTheme();
  const institutions = useSelector(({ feeds }: RootState) => feeds.groupSuggests);
  if (!institutions?.length) return null;
  return (
    <View style={[styles.module, style]}>
      <ModuleTitle titleText={moduleTitle} containerStyle={styles.title} />
      {institutions.map((institution, index) => (
        <GroupSuggestItem
          key={institution.kqvId}
          item={institution}
          index={index}
          len={institutions.length}
          language={language}
        />
      ))}
    </View>
  );
});

const styles = createStyles({
  module: { marginBottom: '$grid', paddingTop: 16, backgroundColor: '$backgroundThirdColor' },
  title: { marginHorizontal: 16, paddingBottom: 0, borderBottomWidth: 0 },
});
