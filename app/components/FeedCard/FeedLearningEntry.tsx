import { memo } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { openScene } from '../../navigations/navigation';
import { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { FeedItem } from '../../state/feeds/feedItem';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { AvatarGroup } from '../AvatarGroup';
import { Picture } from '../Picture/Picture';

interface Props {
  data: FeedItem;
  language: Language;
  index?: number;
  style?: StyleProp<ViewStyle>;
}

const SHOWN = 4;

/** Who has reached today's learning goal. */
export const FeedLearningEntry = memo(function FeedLearningEntry({ data, language, index, style }: Props) {
  useTheme();
  const open = useGuardedPress(() => openScene('todayStanding', { today: true }));
  const number = data.HitTargetUserNumber ?? 0;
  if (!number) return null;
  const members = (data.HitTargetUsers ?? []).slice(-SHOWN).reverse();
  const names = members
    .map(({ DisplayName }) => inEitherLanguage(DisplayName, language))
    .join(language === Language.ZH ? '、' : ', ');
  return (
    <Pressable
      testID={`feed_learning_${index}`}
      accessibilityRole="button"
      style={[styles.card, style]}
      onPress={() => open()}
    >
      <Text style={styles.names}>
        {number > SHOWN ? strings('study.complete_title2', { names }) : strings('study.complete_title', { names })}
      </Text>
      <AvatarGroup
        data={members}
        moreNumber={number - SHOWN}
        moreSource={Images.learn.standings_more}
        customerStyles={{
          groupContainer: styles.avatars,
          avatarStyle: styles.avatar,
          showMoreContainer: styles.more,
        }}
      />
      <View style={styles.standings}>
        <Text style={styles.standingsText}>{strings('study.view_today_standing')}</Text>
        <Picture source={Images.learn.viewStandingArrow} style={styles.arrow} />
      </View>
    </Pressable>
  );
});

const styles = createStyles({
  card: { alignItems: 'center', marginBottom: '$grid', padding: 20, backgroundColor: '$backgroundThirdColor' },
  names: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: '$fontColor2' },
  avatars: { gap: 15, marginVertical: 16, paddingRight: 0, paddingBottom: 0, borderBottomWidth: 0 },
  avatar: { width: 36, height: 36, marginRight: 0, borderRadius: 18 },
  more: { width: 36, height: 36, borderRadius: 18 },
  standings: { flexDirection: 'row', alignItems: 'center' },
  standingsText: { fontSize: 14, lineHeight: 20, color: '$themeColor' },
  arrow: { width: 16, height: 16, marginLeft: 4 },
});
