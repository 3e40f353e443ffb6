/*
 * Answers the requests about friends, followers, suggestions and blocked members by calling the
 * API and handing the results to the reducers. Plain reads return the payload of SUCCESS. Workers
 * with follow-up steps put SUCCESS themselves, so that the lists change before toasts, counters
 * and a fresh summary follow. Paged lists go through `readPages`, which learns from `held` how
 * many rows the store has. A call that throws skips the steps after it, so a refused change is
 * neither announced nor counted.
 */
import { call, put, select } from 'typed-redux-saga';
import { analytics } from '../../services/analytics';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { DELETE_FEEDS_BY_MEMBERID } from '../feeds/actions';
import { DEL_FRIEND_NUM, getFriendAndChatNumber } from '../notifications/actions';
import { readPages } from '../pagedList';
import { action, every, latest, latestPer, quietly } from '../requests';
import { getIncompleteInfo } from '../accounts/selectors';
import * as connections from './actions';
import { DEFAULT_TAKE } from './connectionEnums';

const SUGGESTS_TAKE = 10;

/**
 * Keys for `latestPer`, which keep requests about different people apart. The key must read the
 * field that the action really carries: blocking sends `mid`, not `id`.
 */
const member = ({ id }: { id: string }) => id;
const blocked = ({ mid }: { mid: string }) => mid;
const request = ({ requestId }: { requestId: string }) => requestId;

/** An answered request waits for nobody any more. */
function* countAnswered() {
  yield* put(action(DEL_FRIEND_NUM.SUCCESS));
}

/** Reads the counts anew: somebody who is removed may have been a friend, followed, both or neither. */
const countAnew = () => put(quietly(connections.getSummary()));

export const connectionWorkers = [
  latest(connections.GET_FRIEND_NUM, function* ({ mid }) {
    return { data: yield* call(api.getFriendNumber, { mid }) };
  }),
  latest(connections.GET_SUMMARY, function* ({ mId }) {
    return { data: yield* call(api.getSummary, { mId }) };
  }),
  readPages(connections.GET_ACTIVITY, {
    held: ({ connection }) => connection.activityList.length,
    // `window` is spread last, so its paging wins over any that came with the query.
    read: (window, { data }) => api.getActivities({ ...data, ...window }),
  }),
  readPages(connections.GET_RECENT_CONTACTS, {
    take: DEFAULT_TAKE,
    held: ({ connection }) => connection.recentContacts.length,
    read: async (window) => (await api.getRecentContacts(window))?.Contacts,
  }),

  readPages(connections.SEARCH_CONNNECTION, {
    held: ({ connection }) => connection.searchList.length,
    // Without a search text the list is simply empty, and the server is not asked.
    read: async (window, { data }) => (data?.st ? api.searchConnection({ ...data, ...window }) : []),
  }),

  readPages(connections.GET_AND_SEARCH_FRIENDS, {
    take: DEFAULT_TAKE,
    held: ({ connection }) => connection.friendsList.length,
    read: (window, { data }) => api.getAndSearchFriends({ ...data, ...window }),
  }),
  latestPer(connections.ADD_FRIEND, member, function* ({ id }) {
    // An incomplete profile ends the request before the API call and without SUCCESS, so nobody is
    // marked as asked.
    if (yield* select(getIncompleteInfo)) {
      // Few members ever see it: its code comes when it is needed.
      const { askToCompleteProfile } = yield* call(() => import('./askToCompleteProfile'));
      askToCompleteProfile();
      return;
    }
    yield* call(api.addFriend, { MemberIdToAdd: id });
    yield* put(action(connections.ADD_FRIEND.SUCCESS, { id }));
    showRootToast(strings('contact.send_success'));
  }),

  latestPer(connections.DEL_FRIENDS, member, function* ({ id }) {
    yield* call(api.delFriend, { MemberIdToDefriend: id });
    yield* put(action(connections.DEL_FRIENDS.SUCCESS, { id }));
    showRootToast(strings('contact.deleted'));
    // Has to wait for the deletion to be answered, or the summary could still count the friend.
    // The reducer has already taken one off at SUCCESS, say 12 to 11; the summary then replaces
    // that number.
    yield* countAnew();
  }),
  latestPer(connections.BLOCK_FRIEND, blocked, function* ({ mid }) {
    yield* call(api.block, { MemberIdToBlock: mid });
    yield* put(action(connections.BLOCK_FRIEND.SUCCESS, { mid }));
    showRootToast(strings('contact.blocked'));
    yield* put(action(DELETE_FEEDS_BY_MEMBERID.SUCCESS, { memberId: mid }));
    // The reducer takes a blocked member out of the lists but leaves the number of friends alone,
    // so that number is corrected only by this summary.
    yield* countAnew();
    // A request of theirs is gone, too.
    yield* put(getFriendAndChatNumber());
  }),
  latestPer(connections.UNBLOCK_FRIEND, blocked, function* ({ mid }) {
    yield* call(api.unblock, { MemberIdToUnblock: mid });
    yield* put(action(connections.UNBLOCK_FRIEND.SUCCESS, { mid }));
    yield* countAnew();
  }),

  readPages(connections.GET_REQUEST, {
    held: ({ connection }) => connection.requestList.length,
    async read(window) {
      const page = await api.getMyFriendRequest(window);
      // The reducer subtracts from `total` the requests still being accepted: a total of 5 with 2
      // unconfirmed shows 3.
      return { rows: page.Friends, total: page.TotalNumber };
    },
  }),
  latestPer(connections.ACCETP_CONNECTION, request, function* ({ requestId, id }) {
    // The reducer took the request off the list at REQUEST. SUCCESS drops the copy it kept, while
    // FAILURE puts that copy back in its place.
    yield* call(api.accept, { RequestId: requestId });
    yield* put(action(connections.ACCETP_CONNECTION.SUCCESS, { requestId, id }));
    yield* countAnswered();
    analytics.onEvent('num_tap_accept_friend');
  }),
  every(connections.ACCEPT_REQUEST_NOTE, countAnswered),
  latestPer(connections.IGNORE_CONNECTION, request, function* ({ requestId }) {
    // Unlike an accepted request, an ignored one stays listed until SUCCESS, so a refusal has
    // nothing to restore.
    yield* call(api.ignore, { RequestId: requestId });
    yield* put(action(connections.IGNORE_CONNECTION.SUCCESS, { requestId }));
    yield* countAnswered();
  }),

  latest(connections.FOLLOWED_BY_ME, function* ({ mId }) {
    // `mId` goes back with the answer because the store holds a single flag and must know whom it
    // is about.
    return { data: yield* call(api.isFollowedByMe, { mId }), mId };
  }),
  latestPer(connections.FOLLOW_USER, member, function* ({ id }) {
    yield* call(api.follow, { MemberIdToFollow: id });
    yield* put(action(connections.FOLLOW_USER.SUCCESS, { id }));
    yield* countAnew();
  }),
  latestPer(connections.UNFOLLOW_USER, member, function* ({ id }) {
    yield* call(api.unfollow, { MemberIdToUnfollow: id });
    yield* put(action(connections.UNFOLLOW_USER.SUCCESS, { id }));
    yield* put(action(DELETE_FEEDS_BY_MEMBERID.SUCCESS, { memberId: id }));
    yield* countAnew();
  }),
  latest(connections.GET_FOLLOWERS, function* ({ searchTerm }) {
    return { list: yield* call(api.getFollowers, { st: searchTerm }) };
  }),
  latest(connections.GET_FOLLOWEES, function* ({ searchTerm }) {
    return { list: yield* call(api.getFollowees, { st: searchTerm }) };
  }),

  latest(connections.GET_FOLLOW_SUGGESTS, function* () {
    return { list: yield* call(api.getFollowSuggests, {}) };
  }),
  latest(connections.GET_FRIEND_SUGGESTS, function* ({ data = {} }) {
    const { Take = SUGGESTS_TAKE, ExistingUserIds = [], cover = false } = data;
    const list = yield* call(api.getFriendSuggests, { Take, ExistingUserIds });
    // A full page suggests that there is more: 10 of 10 gives true, 7 of 10 false. If exactly 10
    // were left, one more request finds an empty page and ends the loading.
    return { list, canLoadSuggest: list.length >= Take, cover };
  }),
  latestPer(connections.SKIP_FRIENDS, member, function* ({ id }) {
    yield* call(api.skipFriends, { MemberIdToSkip: id });
    return { id };
  }),

  every(connections.SHARE_SOCIAL_PROFILE, function* ({ data }) {
    yield* call(api.shareProfileSocial, data);
    return {};
  }),
];
