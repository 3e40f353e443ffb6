import { memo, useMemo } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { ModuleTitle } from '../ModuleHeader/ModuleTitle';
import { useScene } from '../../navigations/useScene';
import { suggestionActions } from './suggestedMembers';
import { SuggestFriendsCard } from './SuggestFriendsCard';

export interface SuggestionsProps {
  moduleTitle: string;
  language: Language;
  style?: StyleProp<ViewStyle>;
  /** Changes when the member refreshes the feed. */
  refreshTime?: number | string;
}

/** Members whom the reader may know, side by side. */
export const FeedSuggestModule = memo(function FeedSuggestModule({ moduleTitle, language, style }: SuggestionsProps) {
  useTheme();
  const store = useStore<RootState>();
  const members = useSelector(({ profile }: RootState) => profile.suggests);
  const { open } = useScene();
  const actions = useMemo(() => suggestionActions(store, open), [store, open]);
  if (!members?.length) return null;
  return (
    <View style={[styles.module, style]}>
      <ModuleTitle titleText={moduleTitle} containerStyle={styles.title} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {members.map((member, index) => (
          <SuggestFriendsCard key={member.UserId} data={member} index={index} language={language} {...actions} />
        ))}
      </ScrollView>
    </View>
  );
});

const styles = createStyles({
  module: { marginBottom: '$grid', paddingTop: 16, backgroundColor: '$backgroundThirdColor' },
  title: { marginHorizontal: 16, paddingBottom: 0, borderBottomWidth: 0 },
  row: { paddingHorizontal: 12.5 },
});
