import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { getNameFromObj, inEitherLanguage } from '../../services/translations/byLanguage';
import type { FeedItem } from '../../state/feeds/feedItem';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Medal } from '../Learn/Medal';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { TextLink } from '../Pressable/TextLink';
import { openMember } from './itemActions';

interface Props {
  data: FeedItem;
  language: Language;
  index?: number;
  style?: StyleProp<ViewStyle>;
}

/** A member has received a medal. */
export const FeedBadgeCard = memo(function FeedBadgeCard({ data, language, index, style }: Props) {
  useTheme();
  const { BadgeInfo, Recipient } = data.Recognition ?? {};
  if (!BadgeInfo || !Recipient) return null;
  const badgeName = getNameFromObj(BadgeInfo, language);
  return (
    <View testID={`feed_badge_${index}`} style={[styles.card, style]}>
      <Text style={styles.text}>
        {`${strings('study.congrats')} `}
        <TextLink style={styles.name} onPress={() => openMember(Recipient)}>
          {inEitherLanguage(Recipient.DisplayName, language)}
        </TextLink>
        {` ${strings('study.received_badge', { badgeName })}`}
      </Text>
      <PressableOpacity
        testID={`feed_medal_${index}`}
        accessibilityLabel={badgeName}
        style={styles.flower}
        onPress={() => openScene('myMedal', { mId: Recipient.MemberId })}
      >
        <Picture source={Images.learn.badge_flower} style={StyleSheet.absoluteFill} />
        <Medal fileName={BadgeInfo.Level?.IconFileName} style={styles.medal} />
      </PressableOpacity>
    </View>
  );
});

const styles = createStyles({
  card: { alignItems: 'center', marginBottom: '$grid', padding: 20, backgroundColor: '$backgroundThirdColor' },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: '$fontColor2' },
  name: { fontWeight: 'bold' },
  flower: { alignItems: 'center', justifyContent: 'center', width: 167, height: 67, marginTop: 20 },
  medal: { width: 60, height: 60 },
});
