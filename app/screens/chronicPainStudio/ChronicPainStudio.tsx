/*
 * Assembles the studio page from the store and starts the requests that fill it. Selectors cut the
 * state into one object for each section, and the sections get these as props. The page's own
 * requests go through `load`, which is handed to two hooks, to the pull to refresh and to the
 * retry of the check list. Answers are not awaited here: the page sees them as changes of the
 * store.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { Refresh } from '../../components/List/Refresh';
import { Picture } from '../../components/Picture/Picture';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withNewDay } from '../../hoc/withNewDay';
import {
  getCareSummaryUnread,
  getChronicPainBanner,
  getPracticeInfo,
  getToDoListAllNumber,
} from '../../state/chronicPain/actions';
import { countTodayNewPatients, getCountConsultationMessages } from '../../state/patientCare/actions';
import { getPatientSessions } from '../../state/patientMessages/actions';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useReconnected } from '../../utils/useReconnected';
import { CheckList } from './CheckList';
import { ChronicPainBanner } from './ChronicPainBanner';
import { ChronicPainHeader } from './ChronicPainHeader';
import { PatientServicesModule } from './PatientServicesModule';

/** How long the refresh spinner shows, in milliseconds. It does not wait for the last response. */
const REFRESH_TIME = 1000;

/**
 * Returns a new object at each call, as do the two selectors below, so they need `shallowEqual`;
 * without it the page would render after each change of the store. Their fields must keep their
 * identity too: an array built here would differ each time.
 */
const bannerOf = ({ chronicPain }: RootState) => ({
  loadingBanner: chronicPain.loadingBanner,
  data: chronicPain.bannerList,
});
/**
 * Joins two sources that are filled separately. The list is loading while either is, and complete
 * when both are there: with the counts of `chronicPain` known but `todayNewPatientNumber`
 * undefined, `hasToDoNumbers` is false. A count of 0 is an answer, hence the comparison with
 * `undefined`.
 */
const toDosOf = ({ chronicPain, patientCare }: RootState) => ({
  waitingNumber: chronicPain.waitingNumber,
  inProgressNumber: chronicPain.inProgressNumber,
  phoneWaitingNumber: chronicPain.phoneWaitingNumber,
  phoneInProgressNumber: chronicPain.phoneInProgressNumber,
  todayNewPatientNumber: patientCare.todayNewPatientNumber,
  loadingToDoList: chronicPain.loadingToDoList || patientCare.loadingTodayNewPatientNumber,
  hasToDoNumbers: chronicPain.hasToDoNumbers && patientCare.todayNewPatientNumber !== undefined,
});
/**
 * Takes the number of sessions and not the sessions themselves, so a list that is replaced by one
 * of equal length causes no render through this object.
 */
const waitingOf = ({ chronicPain, patientCare, patientMessages }: RootState) => ({
  inProgressNumber: chronicPain.inProgressNumber,
  phoneInProgressNumber: chronicPain.phoneInProgressNumber,
  followUpNumber: patientMessages.sessions.length,
  waitingConsultationCount: patientCare.waitingConsultationCount,
  phoneWaitingNumber: chronicPain.phoneWaitingNumber,
  newConsultationMessageCount: patientCare.newConsultationMessageCount,
  newFollowUpMessageCount: patientCare.newFollowUpMessageCount,
  careSummaryUnread: chronicPain.careSummaryUnread,
});

/** The doctor's desk: who waits, what is to be done, and the way to everything for patients. */
function ChronicPainStudio() {
  const dark = checkIsDark(useTheme());
  const language = useLanguage();
  const dispatch = useDispatch();
  const { width } = useWindowDimensions();
  const practiceInfo = useSelector(({ chronicPain }: RootState) => chronicPain.practiceInfo);
  const banner = useSelector(bannerOf, shallowEqual);
  const toDos = useSelector(toDosOf, shallowEqual);
  const waiting = useSelector(waitingOf, shallowEqual);
  // For this flag and the next, an absent value becomes `false`, so that `load` and the sections
  // work with plain booleans.
  const isVisitor = useSelector(({ auth }: RootState) => Boolean(auth.isVisitor));
  const patientCareEnabled = useSelector(({ users }: RootState) => Boolean(users.patientCareEnabled));

  // Made at each render, so it works with the current flags. A visitor gets the banners and
  // nothing else.
  const load = () => {
    if (!isVisitor) {
      dispatch(getToDoListAllNumber());
      dispatch(getCountConsultationMessages());
      if (patientCareEnabled) {
        dispatch(countTodayNewPatients());
        dispatch(getPracticeInfo());
      } else {
        // A closed practice gets no new patients, but those it had can still wait for an answer.
        dispatch(getPatientSessions());
      }
      // Asked for with an open and a closed practice alike.
      dispatch(getCareSummaryUnread());
    }
    // Stands outside the condition because visitors see the banners too.
    dispatch(getChronicPainBanner());
  };
  // The flag goes along because `load` asks for different things when it changes.
  useBeforePaint(load, patientCareEnabled);
  useReconnected(load);

  const [refreshing, setRefreshing] = useState(false);
  // Kept in a ref because setting it needs no render, and the cleanup must find the latest timer.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Reads `timer.current` when the page is left, not when the effect is set up, and so stops a
  // timer that a refresh started in between.
  useEffect(() => () => clearTimeout(timer.current), []);
  const refresh = () => {
    setRefreshing(true);
    load();
    timer.current = setTimeout(() => setRefreshing(false), REFRESH_TIME);
  };

  // The background picture comes first and is absolute, so it lies behind the sections and still
  // scrolls with them. Its height keeps the proportion of 304 to 375: a window of 390 gives
  // 316.16. In the dark mode it is left out.
  return (
    <View style={styles.page}>
      <ScrollView
        testID="studio_page"
        showsVerticalScrollIndicator={false}
        refreshControl={<Refresh refreshing={refreshing} onRefresh={refresh} />}
        contentContainerStyle={styles.content}
      >
        {!dark && (
          <Picture
            source={Images.chronicPain.chronicPainStudio_headerBg}
            contentFit="fill"
            style={[styles.background, { width, height: (304 * width) / 375 }]}
          />
        )}
        <ChronicPainHeader
          isVisitor={isVisitor}
          patientCareEnabled={patientCareEnabled}
          data={practiceInfo}
          language={language}
        />
        <PatientServicesModule {...waiting} language={language} patientCareEnabled={patientCareEnabled} />
        <CheckList {...toDos} isVisitor={isVisitor} patientCareEnabled={patientCareEnabled} onRetry={load} />
        <ChronicPainBanner {...banner} language={language} />
      </ScrollView>
    </View>
  );
}

export default withNewDay(ChronicPainStudio);

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { paddingBottom: 20 },
  background: { position: 'absolute', top: 0, left: 0 },
});
