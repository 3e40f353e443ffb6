/*
 * Shows today's check-in as a coloured strip with a button, above the totals of days and words.
 * All three values come from the parent, and todayStatus alone decides the look of the strip. Both
 * looks lead to the same word list; the days also open the calendar.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { authDecorator } from '../../../navigations/authDecorator';
import { openScene } from '../../../navigations/navigation';
import { MustFit } from '../../../platform/mustFit';
import { analytics } from '../../../services/analytics';
import { strings } from '../../../services/translations';
import type { CheckedInInfo } from '../../../state/medicalEnglish/actions';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';

/**
 * The two ends of the button's gradient, drawn from left to right.
 */
const GOLD = ['#FEC659', '#FD983C'] as const;

/**
 * Wrapped once for the module, since the handler needs nothing from the props. The right button is
 * hidden in the list that opens.
 */
const learn = authDecorator(() => {
  openScene('medWordList', { hideRightBtn: true });
  analytics.onEvent('tab_enter_med_word_list_page');
});
const openCalendar = authDecorator(() => {
  openScene('wordCalendar');
  analytics.onEvent('tab_enter_calendar_page');
});

/**
 * The dashes stand in only for undefined, so a true total of 0 is shown as 0. The fragment adds no
 * view, which lets the column around it centre the number and the label directly.
 */
const Count = ({ number = '--', label, testID }: { number?: number | string; label: string; testID?: string }) => (
  <>
    <Text testID={testID} style={styles.number}>
      {number}
    </Text>
    <Text style={styles.label}>{label}</Text>
  </>
);

/** Whether the member has learned today, and for how many days and words. Nobody is called while that is unknown. */
export function CheckInCard({ totalDays, totalWords, todayStatus }: Partial<CheckedInInfo>) {
  useTheme();
  // Compared with false on purpose, because the status has three states. False gives the golden
  // strip with the call to check in, true the blue one with the check mark, and undefined the blue
  // one without icon or text.
  const isCalled = todayStatus === false;
  // With an unknown status the && expressions yield undefined, so the picture has no source and
  // the text is empty, but the button still works and offers to learn again. Its height of 32 plus
  // a hit slop of 6 above and below gives a touch area 44 high. The gradient comes before the
  // button's text so that it lies underneath.
  return (
    <View style={styles.card}>
      <View style={[styles.status, !isCalled && styles.checkedIn]}>
        <Picture
          source={isCalled ? Images.medicalEnglish.notCheckIn : todayStatus && Images.medicalEnglish.checkIn}
          style={styles.icon}
        />
        <Text numberOfLines={1} style={styles.statusText}>
          {isCalled ? strings('medWord.not_checked_in_today') : todayStatus && strings('medWord.checked_in_today')}
        </Text>
        <PressableOpacity
          testID="learn"
          opacity={0.7}
          hitSlop={6}
          style={[styles.button, !isCalled && styles.outlined]}
          onPress={learn}
        >
          {isCalled && <LinearGradient colors={GOLD} start={[0, 0]} end={[1, 0]} style={StyleSheet.absoluteFill} />}
          <Text style={[styles.buttonText, !isCalled && styles.outlinedText]}>
            {strings(isCalled ? 'medWord.check_in' : 'medWord.learn_again')}
          </Text>
        </PressableOpacity>
      </View>
      <MustFit value>
        <View style={styles.counts}>
          <PressableOpacity testID="total_check_in_days" opacity={0.6} style={styles.count} onPress={openCalendar}>
            <Count number={totalDays} label={strings('medWord.total_days')} />
          </PressableOpacity>
          <View style={styles.line} />
          <View style={styles.count}>
            <Count testID="words_learned" number={totalWords} label={strings('medWord.total_learned')} />
          </View>
        </View>
      </MustFit>
    </View>
  );
}

/**
 * The card hides its overflow so that the strip follows the rounded corners, and the button does
 * the same for the gradient that fills it. checkedIn, outlined and outlinedText hold only what
 * differs: they come later in their style arrays and so win over the golden look.
 */
const styles = createStyles({
  card: {
    overflow: 'hidden',
    marginTop: 16,
    marginHorizontal: 16,
    borderRadius: 12,
    backgroundColor: '$backgroundThirdColor',
  },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    paddingHorizontal: 16,
    backgroundColor: 'rgba(253, 152, 60, 0.12)',
  },
  checkedIn: { backgroundColor: 'rgba(7, 191, 227, 0.12)' },
  icon: { width: 20, height: 20 },
  statusText: { flex: 1, marginHorizontal: 8, fontSize: 15, lineHeight: 20, color: '$fontColor' },
  button: {
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 88,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
  },
  outlined: { borderWidth: 1, borderColor: '$btnTheme' },
  buttonText: { ...FontStyles.style.bold, fontSize: 14, lineHeight: 20, color: ThemeColors.white },
  outlinedText: { color: '$btnTheme' },
  counts: { flexDirection: 'row', alignItems: 'center', height: 92 },
  count: { flex: 1, alignItems: 'center', justifyContent: 'center', height: '100%' },
  line: { width: StyleSheet.hairlineWidth, height: 32, backgroundColor: '$borderColor2' },
  number: { ...FontStyles.style.bold, fontSize: 26, lineHeight: 32, color: '$fontColor' },
  label: { marginTop: 4, fontSize: 12, lineHeight: 16, color: '$commonDarkFont2' },
});
