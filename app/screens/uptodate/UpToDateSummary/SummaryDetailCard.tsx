/*
 * Draws the card of one day's summary as a picture that can be kept. The heading over the
 * background gives the percentage, a box names the member, and a QR code closes the card. With
 * `day` the box also holds the learning figures, and card and box get fixed heights; without it
 * they follow their content. `ShotViewWrapper` gives the parent a handle by `ref`, through which
 * `UpToDateSummary` saves and captures the card.
 */
import { Text, View } from 'react-native';
import { TodayLearning } from '../../../components/Learn/TodayLearning';
import type { useLearningOf } from '../../../components/Learn/useLearningOf';
import { Picture } from '../../../components/Picture/Picture';
import { QrCode } from '../../../components/QrCode';
import { ShotViewWrapper } from '../../../components/ShotViewWrapper';
import { UserAvatar } from '../../../components/UserAvatar';
import { useTheme } from '../../../context/ThemeManager';
import { config } from '../../../services/config';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { ReadingSummary } from '../../../state/uptodate/learningRecords';
import { wholePercent } from '../../../state/uptodate/percentile';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  /**
   * Gives the heading's percentage as well as the name and the avatar, so those stand on the card
   * without `day` too.
   */
  detail: ReadingSummary;
  /** The figures, when they are known to be of this member and this day. */
  day?: ReturnType<typeof useLearningOf>['today'];
  language: Language;
}

/** A day's learning on a card to keep or to share. */
export const SummaryDetailCard = ShotViewWrapper(function Card({ detail, day, language }: Props) {
  useTheme();
  const isChinese = language === 'zh';
  // With `day`, Chinese gets a height of 637 and another language 660, although the Chinese title
  // is set larger. Without it no height is given, as the figures that need the room are missing.
  return (
    <View style={[styles.card, day && { height: isChinese ? 637 : 660 }]}>
      <View style={[styles.top, !day && styles.topAlone]}>
        <Picture source={Images.uptodate.summary_background} contentFit="cover" style={styles.ground} />
        <Text accessibilityRole="header" style={[styles.title, isChinese && styles.chineseTitle]}>
          {strings('upd.summary_title', { percent: `${wholePercent(detail.Percentile)}%` })}
        </Text>
      </View>
      <View style={[styles.inner, day && styles.withChart]}>
        <View style={styles.user}>
          <UserAvatar avatar={detail.UserId} avatarVersion={detail.AvatarVersion} avatarStyle={styles.avatar} />
          <Text numberOfLines={1} style={styles.name}>
            {inEitherLanguage(detail.DisplayName, language)}
          </Text>
        </View>
        {day && <TodayLearning smallIcon today={day} language={language} />}
      </View>
      <View style={styles.bottom}>
        <QrCode value={config.uptodateQrCode} size={60} />
        <Text style={styles.appName}>{strings('upd.appName')}</Text>
      </View>
    </View>
  );
});

/**
 * The negative margins pull the box up over the picture. On a card 335 wide the picture block is
 * 312 high, so with the figures the box begins at 312 - 150 = 162 and ends at 162 + 355 = 517.
 * That leaves 120 of 637, or 143 of 660, for `bottom`, which fills the rest. Without the figures
 * the box begins at 312 - 56 = 256.
 */
const styles = createStyles({
  card: { alignItems: 'center', borderRadius: 8, overflow: 'hidden', backgroundColor: '$backgroundThirdColor' },
  top: { width: '100%', aspectRatio: 335 / 312, marginBottom: -150 },
  topAlone: { marginBottom: -56 },
  ground: { position: 'absolute', width: '100%', height: '100%' },
  title: {
    marginTop: 28,
    marginHorizontal: 24,
    fontSize: 20,
    lineHeight: 28,
    ...FontStyles.style.bold,
    color: ThemeColors.white,
  },
  chineseTitle: { fontSize: 24, lineHeight: 34 },
  inner: { width: 295, padding: 16, borderRadius: 8, backgroundColor: '$backgroundThirdColor' },
  withChart: { height: 355 },
  user: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  name: { flex: 1, marginLeft: 10, fontSize: 16, color: '$fontColor2' },
  bottom: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 16 },
  appName: { marginTop: 8, fontSize: 13, color: '$grayDarkFont3' },
});
