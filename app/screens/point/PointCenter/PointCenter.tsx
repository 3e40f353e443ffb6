/*
 * Brings together the balance, the check-in cycle and the point tasks, and keeps them up to date.
 * `load` fetches tasks and streak days side by side, then the balance; it runs at the start, on a
 * pull, after a reconnection and on return to the screen. Results arrive through the Redux state
 * and are passed down as props. A check-in happens either as part of a load, when `isAuto` asked
 * for it, or through `checkIn` when the member presses the open day.
 */
import { useEffect, useRef, useState } from 'react';
import { Platform, ScrollView, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ListFooterComponent } from '../../../components/List/ListFooterComponent';
import { Refresh } from '../../../components/List/Refresh';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { useReturn } from '../../../navigations/useReturn';
import { useScene } from '../../../navigations/useScene';
import { unlessCovered } from '../../../platform/unlessCovered';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { isAuthUser } from '../../../services/session';
import { strings } from '../../../services/translations';
import { getCheckInStreakDays, getRewardPointTasks, profileCheckIn } from '../../../state/point/actions';
import { getMyPoints } from '../../../state/profile/actions';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { NAV_BAR_HEIGHT } from '../../../theme/adaptStyles';
import { commonStyles } from '../../../theme/commonStyles';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { useUncoveredSending } from '../../../utils/useSending';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { useReconnected } from '../../../utils/useReconnected';
import { GiftStoreButton, HEADER_COLOURS, PointCenterHeader } from './PointCenterHeader';
import { PointContent } from './PointContent';

/** What the member has earned, and how to earn more. With `isAuto` the member checks in by coming here. */
export default function PointCenter({ isAuto }: { isAuto?: boolean }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const { replace } = useScene();
  const { width } = useWindowDimensions();
  const [isBarSolid, setBarSolid] = useState(false);
  const myPoints = useSelector((state: RootState) => state.profile.myPoints ?? '--');
  const point = useSelector((state: RootState) => state.point);
  const { dailyTasks, checkInPending } = point;

  // Takes `isAuto` from the first render only. A ref lets each load read the current value and
  // clear it without causing a render.
  const isCheckInDue = useRef(isAuto);
  const load = async () => {
    // Both requests start before either is awaited and so carry the same flag. It is cleared only
    // when the streak request ends as 'done'; after another outcome the next load carries it
    // again.
    const tasks = ask(dispatch, getRewardPointTasks(isCheckInDue.current));
    const days = ask(dispatch, getCheckInStreakDays(isCheckInDue.current)).then((outcome) => {
      // Should another load take its place, or the connection break, the next one checks in.
      if (outcome === 'done') isCheckInDue.current = false;
    });
    await tasks;
    // The server may credit the points for a task only when the tasks are read.
    dispatch(getMyPoints());
    // Awaited last so that a pull to refresh counts as running until the streak days have been
    // dealt with too.
    await days;
  };
  // Only a pull or a retry goes through `refresh` and sets `isRefreshing`; the other triggers call
  // `load` directly and update the page without it.
  const [refresh, isRefreshing] = useUncoveredSending(load);
  // Without a signed-in user nothing is requested here, and the effect below replaces the scene
  // with the login.
  useBeforePaint(() => {
    if (isAuthUser()) void load();
  });
  useEffect(() => {
    if (!isAuthUser()) replace('initLogin');
  }, [replace]);
  useReconnected(() => void load());
  // A task may have been done meanwhile.
  useReturn(() => void load());

  const checkIn = () => {
    // The open day stays pressable until `checkInPending` changes, so `isCheckingIn` is what stops
    // a second press from sending another request.
    if (!checkInPending || point.isCheckingIn) return;
    // A press takes over from the automatic check-in, so later loads no longer ask for one.
    isCheckInDue.current = false;
    dispatch(profileCheckIn());
  };
  // The bar turns solid once the scroll offset reaches the scaled height of 200 less the bar
  // itself; at a width of 375 that is 200 - `NAV_BAR_HEIGHT`. The failure footer waits until
  // neither request is loading and appears if either the daily tasks or the streak days are
  // missing. The store's loading flag shows the spinner only while there are no daily tasks yet.
  return (
    <View style={styles.page}>
      <CommonNavBar
        noTintColor
        title={strings('point.pointCenter')}
        titleStyle={!isBarSolid && styles.whiteTitle}
        imageSource={isBarSolid ? Images.nav.back : Images.nav.back_white}
        showShadowStyle={isBarSolid}
        containerStyle={[styles.bar, !isBarSolid && styles.clearBar]}
      />
      {Platform.OS === 'ios' && <View style={styles.behindPull} />}
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={commonStyles.flexGrow1}
        scrollEventThrottle={16}
        refreshControl={
          <Refresh refreshing={isRefreshing || (point.loadingPoint && !dailyTasks)} onRefresh={refresh} />
        }
        onScroll={unlessCovered(({ nativeEvent }) =>
          setBarSolid(nativeEvent.contentOffset.y >= (width * 200) / 375 - NAV_BAR_HEIGHT),
        )}
      >
        <GiftStoreButton language={language} myPoints={myPoints} />
        <PointCenterHeader myPoints={myPoints} />
        {!point.loadingPoint && !point.loadingStreakDays && !(dailyTasks && point.streakDaysIsSuccess) && (
          <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={refresh} />
        )}
        <PointContent
          language={language}
          streakDaysIsSuccess={point.streakDaysIsSuccess}
          cycleDay={point.cycleDay}
          checkInPending={checkInPending}
          onPressCheckIn={checkIn}
          beginnerTasks={point.beginnerTasks}
          dailyTasks={dailyTasks}
        />
      </ScrollView>
    </View>
  );
}

/**
 * `behindPull` sits behind the scroll view on iOS, where pulling down uncovers the area above the
 * content; it continues the header's colour there.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  behindPull: { position: 'absolute', top: 0, left: 0, right: 0, height: 300, backgroundColor: HEADER_COLOURS[0] },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  clearBar: { backgroundColor: 'transparent' },
  whiteTitle: { color: ThemeColors.white },
});
