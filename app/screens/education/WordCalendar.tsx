/*
 * Shows which days have a check-in, month by month, with two totals above the grid and a button to
 * the word list below. The month in view drives the loading: its check-ins are requested, land in
 * summaries in the store, and are counted only once knownMonth equals that month. The same load
 * runs again after reconnecting and when the word list calls back. The overall total and the
 * status of today come from the same slice, which other pages fill as well.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { monthOf, partsOf } from '../../components/DatePicker/days';
import { MonthGrid } from '../../components/DatePicker/MonthGrid';
import { useStoreRequests } from '../../components/LoadedPage/useStoreRequest';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { Picture, type PictureSource } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withNewDay } from '../../hoc/withNewDay';
import { withNoInternet } from '../../hoc/withNoInternet';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { getCheckedInInfo, getCheckInsByMonth } from '../../state/medicalEnglish/actions';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { todayInChina } from '../../utils/chinaTime';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useNewest } from '../../utils/useNewest';
import { useReconnected } from '../../utils/useReconnected';

/**
 * The count is a ReactNode so that dashes can stand where a number is not known yet.
 */
const Days = ({ picture, label, count }: { picture: PictureSource; label: string; count: ReactNode }) => (
  <View style={styles.days}>
    <Picture source={picture} style={styles.picture} />
    <View style={styles.daysTexts}>
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      <Text style={styles.count}>
        {count} <Text style={styles.unit}>{strings('academy.days')}</Text>
      </Text>
    </View>
  </View>
);

/** On which days the member has learned words, month by month. */
function WordCalendar() {
  useTheme();
  useLanguage();
  const dispatch = useDispatch();
  const request = useStoreRequests();
  const { totalDays, todayStatus, summaries, beforeMonth } = useSelector(
    ({ medicalEnglish }: RootState) => medicalEnglish,
  );
  // One value sets the first month shown, the last day of the grid and the day marked as today, so
  // the three agree with each other whatever the clock of the device says.
  const today = todayInChina();
  const [month, setMonth] = useState(() => monthOf(today));
  /** The month whose check-ins are known. */
  const [knownMonth, setKnownMonth] = useState<string>();

  // Each call keeps the month it was started with. If the member moves from March to April before
  // the answer for March arrives, knownMonth becomes March, which is not the month in view, and
  // the count stays as dashes.
  const load = async () => {
    const [year, number] = partsOf(month);
    // The month is sent one lower than partsOf gives it, as text: 3 goes out as "2".
    const outcome = await ask(dispatch, getCheckInsByMonth({ yr: String(year), mo: String(number - 1) }));
    // Any other outcome leaves knownMonth alone, so a month that failed to load is not shown with
    // a count.
    if (outcome === 'done') setKnownMonth(month);
  };
  // Passing month makes this run again when the grid moves to another month.
  useBeforePaint(() => void load(), month);
  useBeforePaint(() => {
    // A link can lead here past the page that reads it.
    if (totalDays === undefined) request(getCheckedInInfo());
  });
  useReconnected(() => void load());
  // The word list holds on to the callback it was given while this page may render again. Going
  // through the ref runs the latest load, with the month now in view, and not the one from the
  // moment of the press.
  const newestLoad = useNewest(load);

  const learn = () => {
    openScene('medWordList', { hideRightBtn: true, fetchData: () => void newestLoad.current() });
    analytics.onEvent('tab_enter_med_word_list_page');
  };
  // Without beforeMonth the grid starts at the first day of the month in view; with it there is no
  // lower bound. In marked, flatMap drops the summaries that have no DateBucket, since an empty
  // array adds nothing. The button tells three states apart: undefined reads as learning again,
  // true as checked in today, false as a call to check in. Testing for false, not for falsy, keeps
  // an unknown status from looking like a missed day.
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('medWord.check_in_calendar')} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={[styles.card, styles.header]}>
          <Days
            picture={Images.word.calendar_gold}
            label={strings('medWord.check_in_days_count')}
            count={totalDays ?? '--'}
          />
          <Days
            picture={Images.word.footprint}
            label={strings('medWord.check_in_days_current_month_count')}
            count={month === knownMonth ? summaries.length : '--'}
          />
        </View>
        <View style={styles.card}>
          <MonthGrid
            first={beforeMonth ? undefined : `${month}-01`}
            last={today}
            today={today}
            marked={summaries.flatMap(({ DateBucket }) => DateBucket || [])}
            onChangeMonth={setMonth}
          />
        </View>
        <PressableOpacity
          testID="calendar_learn"
          opacity={0.8}
          style={[styles.button, todayStatus !== false && styles.checkedIn]}
          onPress={learn}
        >
          <Text style={styles.buttonText}>
            {todayStatus === undefined
              ? strings('medWord.learn_again')
              : strings(todayStatus ? 'medWord.checked_in_today' : 'medWord.check_in')}
          </Text>
        </PressableOpacity>
      </ScrollView>
    </View>
  );
}

export default withNoInternet(withNewDay(WordCalendar));

/**
 * The orange of button is seen only when todayStatus is false; in the other two states checkedIn
 * comes later in the style array and replaces the background.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { padding: 16 },
  card: { marginBottom: 12, padding: 8, borderRadius: 12, backgroundColor: '$backgroundThirdColor' },
  header: { flexDirection: 'row', paddingVertical: 16 },
  days: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8 },
  picture: { width: 32, height: 32 },
  daysTexts: { flex: 1, marginLeft: 12 },
  label: { fontSize: 12, lineHeight: 16, color: '$commonDarkFont2' },
  count: { marginTop: 2, ...FontStyles.style.bold, fontSize: 22, lineHeight: 28, color: '$fontColor' },
  unit: { fontSize: 12, color: '$commonDarkFont2' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 48,
    marginTop: 12,
    borderRadius: 24,
    backgroundColor: '#FD983C',
  },
  checkedIn: { backgroundColor: ThemeColors.theme },
  buttonText: { ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: ThemeColors.white },
});
