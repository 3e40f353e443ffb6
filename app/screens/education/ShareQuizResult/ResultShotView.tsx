/*
 * Draws the card that ShareQuizResult turns into a picture: a banner with the score, the user with
 * the day's date, two totals and a code to scan. It works from its props and the window width
 * alone and requests nothing, so whatever the caller has not loaded yet is simply missing from the
 * card or shown as dashes. Whoever captures it gets exactly what is drawn at that moment.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { today } from '../../../components/DatePicker/days';
import { Picture } from '../../../components/Picture/Picture';
import { UserAvatar } from '../../../components/UserAvatar';
import { MustFit } from '../../../platform/mustFit';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { QuizResultRecord } from '../../../state/medicalEnglish/wordQuiz';
import type { UserProfile } from '../../../state/profile/userProfile';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  /**
   * Without a result the banner still appears, with the percent sign but no number before it.
   */
  data?: QuizResultRecord;
  /**
   * Partial because the card can be drawn before the profile has been loaded; each field read from
   * it may be undefined.
   */
  profile: Partial<UserProfile>;
  language: Language;
  totalWords?: number;
  totalDays?: number;
}

/**
 * The default replaces undefined only: a total that is not known shows as dashes, while a total of
 * 0 shows as 0. A null would not take the default.
 */
const Figure = ({ label, number = '--' }: { label: string; number?: number | string }) => (
  <View style={styles.figure}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.number}>{number}</Text>
  </View>
);

/** The card that leaves the application as a picture. */
export function ResultShotView({ data, profile, language, totalWords, totalDays }: Props) {
  // Leaves 20 on each side, the same as the padding of the sharing page, and stops at 390 on wide
  // windows. The banner keeps the ratio of 335 to 160: a window 375 wide gives a card of 335 with
  // a banner 160 high, one 800 wide gives 390 with a banner about 186 high.
  const width = Math.min(useWindowDimensions().width - 40, 390);
  // The background picture comes first in the banner and fills it absolutely, so the texts after
  // it are drawn on top. The percent sign is nested in the Text of the score and inherits its
  // weight and colour, changing only the size. In the date, Number strips the leading zeros of
  // each part, so a month of 03 is shown as 3.
  return (
    <MustFit value>
      <View style={[styles.card, { width }]}>
        <View style={[styles.banner, { height: (160 * width) / 335 }]}>
          <Picture source={Images.word.share_quiz_bg} contentFit="cover" style={StyleSheet.absoluteFill} />
          <Text style={styles.done}>{strings('medWord.quiz_done_1')}</Text>
          <Text style={styles.done}>{strings('medWord.quiz_done_2')}</Text>
          <Text style={styles.percent}>
            {data?.QuizResult}
            <Text style={styles.sign}>%</Text>
          </Text>
        </View>
        <View style={styles.user}>
          <UserAvatar
            type={profile.UserType}
            avatar={profile.UserId}
            userStatus={profile.Status}
            avatarVersion={profile.AvatarVersion}
            avatarStyle={styles.avatar}
          />
          <View style={styles.userTexts}>
            <Text numberOfLines={1} style={styles.name}>
              {inEitherLanguage(profile.DisplayName, language)}
            </Text>
            <Text style={styles.label}>{today().split('-').map(Number).join('-')}</Text>
          </View>
        </View>
        <View style={styles.figures}>
          <Figure label={strings('medWord.learned_days')} number={totalDays} />
          <View style={styles.line} />
          <Figure label={strings('medWord.learned_words')} number={totalWords} />
        </View>
        <Picture source={Images.word.word_qr_code} style={styles.code} />
      </View>
    </MustFit>
  );
}

// A picture that is sent looks the same in both modes.
const styles = createStyles({
  card: { alignItems: 'center', paddingBottom: 24, borderRadius: 12, backgroundColor: ThemeColors.white },
  banner: {
    overflow: 'hidden',
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  done: { fontSize: 15, lineHeight: 22, color: ThemeColors.white },
  percent: { marginTop: 6, ...FontStyles.style.bold, fontSize: 48, lineHeight: 56, color: ThemeColors.white },
  sign: { fontSize: 24 },
  user: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', padding: 20 },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  userTexts: { flex: 1, marginLeft: 12 },
  name: { ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: ThemeColors.black },
  label: { fontSize: 13, lineHeight: 18, color: ThemeColors.common },
  figures: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', marginBottom: 24 },
  figure: { flex: 1, alignItems: 'center' },
  number: { marginTop: 4, ...FontStyles.style.bold, fontSize: 26, lineHeight: 32, color: ThemeColors.black },
  line: { width: 1, height: 32, backgroundColor: ThemeColors.grayEC },
  code: { width: 79, height: 79 },
});
