/*
 * Shows the member's own page: a header, how complete the profile is, and a grid of entries with
 * their unread counts. Requests go out on mounting and on a pull to refresh, their answers land in
 * the store, and the selectors bring them back into the render. Two hooks watch these numbers: one
 * reports the unread total for the tab, the other asks the server again when the number of
 * applications changes. Alerts of institutions wait until the store knows of at least one
 * institution.
 */
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { EachNavCard } from '../../components/Control/EachNavCard';
import { Refresh } from '../../components/List/Refresh';
import { useStoreRequests } from '../../components/LoadedPage/useStoreRequest';
import { MeHeaderCard } from '../../components/Profile/MeHeaderCard';
import { ProfilePercentage } from '../../components/Profile/ProfilePercentage';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withNoInternet } from '../../hoc/withNoInternet';
import { getStatusBarHeight } from '../../platform/screen';
import { isAuthUser } from '../../services/session';
import { getSummary } from '../../state/connection/actions';
import { getUserInstitutionsSummary } from '../../state/group/actions';
import { getInstitutionNewBellAlertsNumber, setControlUnreadNumber } from '../../state/notifications/actions';
import {
  getInboundUnreadNumber,
  getMySendApplicationNum,
  getOutboundUnreadNumber,
} from '../../state/opportunity/actions';
import { getMyPoints, getProfile } from '../../state/profile/actions';
import { getCurrentProfile } from '../../state/profile/selectors';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useStaysCurrent } from '../../utils/useReconnected';
import { canPostOpportunity, meEntries } from './meNavigation';

/**
 * One shared object, because `shallowEqual` compares the selected fields by identity. A fresh
 * object for each selection would count as a change and render the screen after every update of
 * the store.
 */
const NO_PERMISSIONS = {};
/**
 * How long the refresh indicator stays, in milliseconds. It does not wait for the answers.
 */
const REFRESH_TIME = 1000;

/** Keeps the dot on the tab in step with what waits here: a new thing lights it, the last one read puts it out. */
function useTabDot(...unread: number[]) {
  const dispatch = useDispatch();
  // The counts as of the last update. They start with those of the first render, so what is
  // already unread on mounting is not taken for a rise.
  const before = useRef(unread);
  const [received, applied, institutions] = unread;
  const update = useEffectEvent(() => {
    const total = received + applied + institutions;
    // Each count is compared with its own predecessor, not total with total. From 2, 0, 1 to 0, 1,
    // 1 the total falls from 3 to 2, yet the second count has risen, so 2 is dispatched. From 2,
    // 0, 1 to 1, 0, 1 nothing has risen and nothing is dispatched.
    const hasRisen = unread.some((count, place) => count > before.current[place]);
    before.current = unread;
    if (hasRisen || total === 0) dispatch(setControlUnreadNumber(total));
  });
  // Depends on the three numbers, because `unread` is a new array on each render and would run the
  // effect every time.
  useEffect(() => update(), [received, applied, institutions]);
}

/** Lets the server confirm a number of applications that has changed. */
function useConfirmedApplications(applications: number) {
  const dispatch = useDispatch();
  const before = useRef(applications);
  useEffect(() => {
    // Mounting asks nothing here, as `before` starts with the first number. An answer that changes
    // the stored number leads to one more request, and an answer equal to it ends the chain.
    if (applications !== before.current && isAuthUser()) dispatch(getMySendApplicationNum());
    before.current = applications;
  }, [applications, dispatch]);
  // One that got no answer may have arrived.
  useStaysCurrent(() => {
    if (isAuthUser()) dispatch(getMySendApplicationNum());
  });
}

function Me() {
  const mode = useTheme();
  const language = useLanguage();
  const request = useStoreRequests();
  const { memberId, userId, learningEnabled, permissions } = useSelector(
    ({ users }: RootState) => ({
      memberId: users.memberId,
      userId: users.userId,
      learningEnabled: Boolean(users.learningEnabled),
      permissions: users.permissions ?? NO_PERMISSIONS,
    }),
    shallowEqual,
  );
  const currentProfile = useSelector(getCurrentProfile);
  // While its `Total` is undefined, the percentage is held back for a signed-in member, but shown
  // to a visitor who is not signed in.
  const profileCompleteness = useSelector((state: RootState) => state.profile.profileCompleteness);
  const summary = useSelector((state: RootState) => state.connection.summary);
  // A sum that is not known counts as 0, which keeps the alerts from being requested too early.
  const institutions = useSelector((state: RootState) => state.group.institutionsSummary.InstitutionsSum ?? 0);
  const institutionAlerts = useSelector((state: RootState) => state.notification.newGroupAlertNum);
  const applications = useSelector((state: RootState) => state.opportunity.mySendApplicationNum);
  const received = useSelector((state: RootState) => state.opportunity.receivedUnreadNum);
  const applied = useSelector((state: RootState) => state.opportunity.appliedUnreadNum);
  const [refreshing, setRefreshing] = useState(false);
  const canPost = canPostOpportunity(permissions);

  const fetchData = () => {
    // Without a signed-in user none of these requests is made, though a pull still shows the
    // indicator.
    if (!isAuthUser()) return;
    request(
      ...(canPost ? [getInboundUnreadNumber(), getOutboundUnreadNumber()] : []),
      getProfile(),
      getSummary(memberId ?? undefined),
      getUserInstitutionsSummary(),
      getMySendApplicationNum(),
      getMyPoints(),
    );
  };
  // Lets the effect below run on mounting alone and still call the current `fetchData`. A later
  // change of the member or the permissions does not run that effect again.
  const fetchFirst = useEffectEvent(fetchData);
  useEffect(() => fetchFirst(), []);
  // Gets a new identity when the number of institutions changes, and that is what runs the effect
  // below. When the sum goes from 0 to 1, the alerts are asked for at once.
  const countInstitutionAlerts = useCallback(() => {
    if (institutions > 0) request(getInstitutionNewBellAlertsNumber());
  }, [institutions, request]);
  useEffect(countInstitutionAlerts, [countInstitutionAlerts]);
  useConfirmedApplications(applications);
  // The order has to match the names `useTabDot` gives to the places in its array.
  useTabDot(received.Total, applied.Total, institutionAlerts);

  useEffect(() => {
    if (!refreshing) return undefined;
    const timer = setTimeout(() => setRefreshing(false), REFRESH_TIME);
    // Stops the timer when the screen goes away before the second is over, so that no state is set
    // afterwards.
    return () => clearTimeout(timer);
  }, [refreshing]);
  // The alerts are asked for explicitly, because an unchanged number of institutions would not run
  // their effect again.
  const refresh = () => {
    setRefreshing(true);
    fetchData();
    countInstitutionAlerts();
  };

  // Declined ones are left out of the counts on the entries: a `Total` of 5 with 2 declined shows
  // 3. The tab's total above still includes them.
  const entries = meEntries(mode, {
    permissions,
    learningEnabled,
    institutions,
    applications,
    unread: {
      received: received.Total - (received.OfferDeclined ?? 0),
      applied: applied.Total - (applied.RepDeclined ?? 0),
      institutions: institutionAlerts,
    },
  });
  return (
    <View style={styles.page}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.scroller}
        refreshControl={<Refresh refreshing={refreshing} onRefresh={refresh} />}
      >
        <MeHeaderCard profile={currentProfile} summary={summary} language={language} />
        {(profileCompleteness.Total !== undefined || !isAuthUser()) && (
          <ProfilePercentage
            language={language}
            dropMenuIsShow={canPost || applications !== 0}
            profileCompleteness={profileCompleteness}
            status={currentProfile.Status}
            percent={profileCompleteness.Total}
          />
        )}
        {Boolean(userId) && (
          <View style={styles.grid}>
            {entries.map((entry) => (
              <EachNavCard key={entry.route} language={language} {...entry} />
            ))}
          </View>
        )}
      </ScrollView>
    </View>
  );
}

export default withNoInternet(Me);

const styles = createStyles({
  page: { flex: 1, paddingTop: getStatusBarHeight(true), backgroundColor: '$backgroundThirdColor' },
  scroller: { flex: 1, backgroundColor: '$backgroundColor' },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: '$grid',
    paddingVertical: 8,
    paddingHorizontal: 8,
    backgroundColor: '$backgroundThirdColor',
  },
});
