import { memo } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import type { FeedItem } from '../../state/feeds/feedItem';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { MedWordCard } from '../MedicalEnglish/MedWordCard';
import { Picture } from '../Picture/Picture';

interface Props {
  data?: FeedItem;
  language?: string;
  style?: StyleProp<ViewStyle>;
}

/** A word of medical English in the feed. */
export const FeedMedWordCard = memo(function FeedMedWordCard({ data, language, style }: Props) {
  useTheme();
  const open = useGuardedPress(() => {
    openScene('medWordDetail', { kqvId: data?.EntityId });
    analytics.onWrapperAttrEvent('tap_feed_medicalWord', data?.EntityId);
  });
  if (!data) return null;
  return (
    <Pressable testID="feed_med_word" accessibilityRole="button" style={[styles.card, style]} onPress={() => open()}>
      <View style={styles.tag}>
        <Picture source={Images.word.section_mascot} style={styles.mascot} />
        <Text style={styles.tagText}>{strings('medWord.tag')}</Text>
      </View>
      <MedWordCard
        Word={data.Word}
        PhoneticAlphabet={data.PhoneticAlphabet}
        Translation={data.Translation}
        Pronunciation={data.Pronunciation}
        NewsFeedViewCount={data.NewsFeedViewCount}
        language={language}
        style={styles.word}
      />
    </Pressable>
  );
});

const styles = createStyles({
  card: { marginBottom: '$grid', padding: 16, backgroundColor: '$backgroundThirdColor' },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    height: 20,
    paddingRight: 8,
    borderRadius: 10,
    backgroundColor: '$f7AndFifthColor',
  },
  mascot: { width: 20, height: 20, borderRadius: 10 },
  tagText: { marginLeft: 4, fontSize: 12, lineHeight: 16, color: '$commonDarkFont2' },
  word: { marginTop: 8 },
});
