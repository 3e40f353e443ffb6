/*
 * Shows the friends home screen: a row with the friend count, then a list of suggested members
 * with a card carousel scrolling above it. On opening, the suggestions are requested alongside the
 * friend number and the friend requests, but they are shown only after the friend requests have
 * been answered. The rows and the ids to leave out live in the redux store, while the page status
 * and the switch that reveals the rows are local to the screen. A second later, a signed-in
 * member's chats and friends are fetched quietly as well.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { withNoInternet } from '../../../hoc/withNoInternet';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../../services/constants/lists';
import { isAuthUser } from '../../../services/session';
import { strings } from '../../../services/translations';
import {
  getAndSearchFriends,
  getFriendNumber,
  getFriendsRequest,
  getFriendSuggest,
} from '../../../state/connection/actions';
import type { MemberSummary } from '../../../state/connection/memberSummary';
import { getSessions } from '../../../state/messages/actions';
import { ask, quietly } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { useLater } from '../../../utils/useLater';
import { useStaysCurrent } from '../../../utils/useReconnected';
import { CardCarousel } from './CardCarousel';
import { RecommendFriend } from './RecommendFriend';
import { TotalFriends } from './TotalFriends';

const { IDLE, LOADING, FINISH, FAILED } = LIST_PAGE_STATUS;
const SUGGESTS = 10;
const MORE_DELAY = 500;
/** How long after this screen opens the chats and friends are fetched for their own screens, in milliseconds. */
const AHEAD_DELAY = 1000;

/**
 * One shared array, so the list receives the same `data` reference on every render while the
 * suggestions are held back.
 */
const NONE: MemberSummary[] = [];

/** Members who are suggested as friends, page by page. At first they wait for what stands above them. */
function useSuggests() {
  const dispatch = useDispatch();
  const { suggests, canLoadSuggest, existingUserIds } = useSelector(
    ({ connection: { suggests, canLoadSuggest, existingUserIds } }: RootState) => ({
      suggests,
      canLoadSuggest,
      existingUserIds,
    }),
    shallowEqual,
  );
  const [status, setStatus] = useState<ListPageStatus>(LOADING);
  // Suggestions still in the store from earlier are shown at once; only an empty start waits for
  // `above`.
  const [isShown, setShown] = useState(suggests.length > 0);
  const later = useLater(MORE_DELAY);
  const load = async (cover: boolean, above?: Promise<unknown>) => {
    setStatus(LOADING);
    // A load with `cover` starts over and excludes nobody. A further page sends the ids known so
    // far, so that the same people are not suggested again.
    const ExistingUserIds = cover ? [] : existingUserIds;
    const outcome = await ask(dispatch, getFriendSuggest({ Take: SUGGESTS, ExistingUserIds, cover }));
    // Awaited after the suggestions have been requested, so both run side by side. Showing the
    // rows earlier would let them jump down when the cards above arrive. Without `above` this
    // passes at once.
    await above;
    setShown(true);
    // A dropped request leaves the status as it is; 'done' gives IDLE, and any other outcome gives
    // FAILED.
    if (outcome !== 'dropped') setStatus(outcome === 'done' ? IDLE : FAILED);
  };
  // FINISH is worked out here and not stored: an idle list with `canLoadSuggest` false reads as
  // FINISH, while LOADING and FAILED pass through unchanged.
  return {
    data: isShown ? suggests : NONE,
    status: status === IDLE && !canLoadSuggest ? FINISH : status,
    start: (above?: Promise<unknown>) => void load(true, above),
    more: () => later(() => void load(false)),
  };
}

/** How many friends the member has, who wants to be one, and who might. */
function ConnectionHome() {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const isVisitor = useSelector(({ auth }: RootState) => auth.isVisitor);
  const requestCount = useSelector(({ notification }: RootState) => notification.friendRequestCount);
  const heldRequests = useSelector(({ connection }: RootState) => connection.totalRequest);
  const knownCount = useRef(requestCount);
  const suggests = useSuggests();

  // Only the promise of the friend requests is returned, so the suggestions do not wait for the
  // friend number.
  const readRequests = () => {
    dispatch(getFriendNumber());
    return ask(dispatch, getFriendsRequest({ skip: 0 }));
  };
  const load = () => suggests.start(isAuthUser() ? readRequests() : undefined);
  // Lets the effect below run once on mount and still call the `load` of the latest render.
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), []);
  // After a failure the whole page starts over. Otherwise only the number and the requests are
  // read again, so suggestions already paged in stay where they are.
  useStaysCurrent(() => {
    if (suggests.status === FAILED) load();
    else if (isAuthUser()) void readRequests();
  });

  // Runs again when `isVisitor` changes, so signing in on this screen triggers the fetch too.
  // Leaving within the second cancels it.
  useEffect(() => {
    if (!isAuthUser()) return;
    const timer = setTimeout(() => {
      dispatch(quietly(getSessions({ take: SUGGESTS, skip: 0 })));
      dispatch(quietly(getAndSearchFriends({ skip: 0 })));
    }, AHEAD_DELAY);
    return () => clearTimeout(timer);
  }, [dispatch, isVisitor]);

  // With 2 known and 2 held, an arriving 3 fetches the requests again; if the list already holds
  // 3, nothing is sent. On mount the number equals the known one, so this effect stays idle.
  useEffect(() => {
    // The first number to arrive may only say what the list has already.
    if (requestCount !== knownCount.current && requestCount !== heldRequests)
      dispatch(quietly(getFriendsRequest({ skip: 0 })));
    // Noted even when nothing was fetched, so the next change is compared with the latest number.
    knownCount.current = requestCount;
    // oxlint-disable-next-line react/exhaustive-deps -- only another number asks
  }, [requestCount]);

  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('contact.contact')} showShadowStyle={false} />
      <TotalFriends />
      <RecommendFriend
        data={suggests.data}
        status={suggests.status}
        onRefresh={load}
        onEndReached={suggests.more}
        above={<CardCarousel language={language} />}
      />
    </View>
  );
}

export default withNoInternet(ConnectionHome);

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundThirdColor' } });
