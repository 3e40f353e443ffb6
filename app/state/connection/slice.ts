import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { CREATE_PERSONAL_FEED, DELETE_FEED, UN_SHARE_FEED } from '../feeds/actions';
import type { FeedItem } from '../feeds/feedItem';
import { mirrorItems } from '../feeds/itemMirrors';
import { putItem } from '../feeds/ownPosts';
import { pagedList } from '../pagedList';
import { addPage } from '../paging';
import { createReducer, on } from '../requests';
import { familiesOf, keepError } from '../sliceHandlers';
import * as connections from './actions';
import type { ConnectionSummary, FriendRequest, ListedMember, MemberSummary } from './memberSummary';

interface ConnectionState {
  friendNum: number;
  /** The friends of the signed-in member, as far as they are loaded. */
  friendsList: ListedMember[];
  friendsStatus: ListPageStatus;

  totalRequest: number;
  requestList: FriendRequest[];
  requestStatus: ListPageStatus;
  /** Requests that the member has accepted and the server has not confirmed, with their places in the list. */
  acceptedRequests: Record<string, { request?: FriendRequest; place: number }>;
  /** The requests that were accepted in this run. */
  accepted: string[];

  suggests: MemberSummary[];
  /** The `UserId` of each of them, for the server to leave out of the next page. */
  existingUserIds?: string[];
  canLoadSuggest: boolean | null;
  /** Members who were asked to be friends in this run. */
  suggestId: string[];

  /** What the signed-in member has posted, commented, liked and shared. */
  activityList: FeedItem[];
  activityStatus: ListPageStatus;
  /** Empty until it is loaded. */
  summary: Partial<ConnectionSummary>;
  /** The server has answered, if only with an error. */
  loadedSummary: boolean;

  /** Of the member last asked about, followed or left. */
  followedByMe: boolean;
  /** The `MemberId` of that member. */
  followedByMeOf?: string;
  followerList: ListedMember[] | null;
  followeeList: ListedMember[] | null;

  /** People with whom the member has chatted. */
  recentContacts: ListedMember[];
  recentContactsStatus: ListPageStatus;
  searchList: ListedMember[];
  searchStatus: ListPageStatus;

  /** The import of contacts was opened from the profile. */
  fromProfile: boolean;
  /** Of the last request about people that failed. */
  error: unknown;
}

const initialState: ConnectionState = {
  friendNum: 0,
  friendsList: [],
  friendsStatus: LIST_PAGE_STATUS.LOADING,
  totalRequest: 0,
  requestList: [],
  requestStatus: LIST_PAGE_STATUS.LOADING,
  acceptedRequests: {},
  accepted: [],
  suggests: [],
  canLoadSuggest: null,
  suggestId: [],
  activityList: [],
  activityStatus: LIST_PAGE_STATUS.LOADING,
  summary: {},
  loadedSummary: false,
  followedByMe: false,
  followerList: null,
  followeeList: null,
  recentContacts: [],
  recentContactsStatus: LIST_PAGE_STATUS.LOADING,
  searchList: [],
  searchStatus: LIST_PAGE_STATUS.LOADING,
  fromProfile: false,
  error: null,
};

const idOf = ({ Id }: ListedMember) => Id;

/** A count that is not loaded yet comes with the next summary. */
function changeCount({ summary }: { summary: Partial<ConnectionSummary> }, name: keyof ConnectionSummary, by: number) {
  const count = summary[name];
  if (count !== undefined) summary[name] = Math.max(0, count + by);
}

/** Counts one friend more and one request less, or the reverse when the server refuses. */
function countAccepted(state: ConnectionState, by: 1 | -1) {
  state.friendNum = Math.max(0, state.friendNum + by);
  state.totalRequest = Math.max(0, state.totalRequest - by);
  state.summary.FriendNum = Math.max(0, (state.summary.FriendNum ?? 0) + by);
}

export const connection = createReducer<ConnectionState>(initialState, [
  on(connections.GET_SUMMARY.SUCCESS, (state, { data }) => {
    state.summary = data;
    state.friendNum = data.FriendNum ?? state.friendNum;
  }),
  on(connections.GET_FRIEND_NUM.SUCCESS, (state, { data }) => {
    state.friendNum = data;
    if (state.summary.FriendNum !== undefined) state.summary.FriendNum = data;
  }),
  on([connections.GET_SUMMARY.SUCCESS, connections.GET_SUMMARY.FAILURE], (state) => {
    state.loadedSummary = true;
  }),
  on(connections.SET_FOLLOW_SUMMARY.REQUEST, (state, { data }) =>
    changeCount(state, 'FolloweeNum', data.deltaFolloweeNum),
  ),
  on([DELETE_FEED.SUCCESS, UN_SHARE_FEED.SUCCESS], (state) => changeCount(state, 'FeedItemNum', -1)),

  ...pagedList<ConnectionState>(connections.GET_ACTIVITY, 'activityList', 'activityStatus'),
  on(CREATE_PERSONAL_FEED.SUCCESS, ({ activityList }, { item }) => putItem(activityList, item)),
  ...mirrorItems<ConnectionState>(({ activityList }) => [activityList]),

  ...pagedList<ConnectionState>(connections.GET_RECENT_CONTACTS, 'recentContacts', 'recentContactsStatus', idOf),

  ...pagedList<ConnectionState>(connections.SEARCH_CONNNECTION, 'searchList', 'searchStatus', idOf),

  ...pagedList<ConnectionState>(connections.GET_AND_SEARCH_FRIENDS, 'friendsList', 'friendsStatus', idOf),
  on(connections.CLEAR_FRIEND_LIST.REQUEST, (state) => {
    state.friendsList = [];
  }),
  on(connections.DEL_FRIENDS.SUCCESS, (state, { id }) => {
    state.friendsList = state.friendsList.filter(({ Id }) => Id !== id);
    state.friendNum = Math.max(0, state.friendNum - 1);
    changeCount(state, 'FriendNum', -1);
  }),
  on(connections.BLOCK_FRIEND.SUCCESS, (state, { mid }) => {
    state.friendsList = state.friendsList.filter(({ Id }) => Id !== mid);
    const requests = state.requestList.filter(({ Id }) => Id !== mid);
    state.totalRequest = Math.max(0, state.totalRequest - (state.requestList.length - requests.length));
    state.requestList = requests;
    state.suggests = state.suggests.filter(({ MemberId }) => MemberId !== mid);
  }),

  ...pagedList<ConnectionState>(connections.GET_REQUEST, 'requestList', 'requestStatus', idOf),
  on(connections.GET_REQUEST.SUCCESS, (state, { total = 0 }) => {
    // Requests that the member is accepting may still be open at the server.
    const { acceptedRequests } = state;
    state.requestList = state.requestList.filter(({ RequestId }) => !acceptedRequests[RequestId]);
    state.totalRequest = Math.max(0, total - Object.keys(acceptedRequests).length);
  }),
  on(connections.ACCETP_CONNECTION.REQUEST, (state, { requestId }) => {
    if (state.acceptedRequests[requestId]) return;
    const place = state.requestList.findIndex(({ RequestId }) => RequestId === requestId);
    const [request] = place < 0 ? [] : state.requestList.splice(place, 1);
    state.acceptedRequests[requestId] = { request, place };
    countAccepted(state, 1);
  }),
  on(connections.ACCETP_CONNECTION.SUCCESS, ({ acceptedRequests, accepted }, { requestId }) => {
    delete acceptedRequests[requestId];
    accepted.push(requestId);
  }),
  on(connections.ACCETP_CONNECTION.FAILURE, (state, { requestId = '' }) => {
    const accepted = state.acceptedRequests[requestId];
    if (!accepted) return;
    delete state.acceptedRequests[requestId];
    if (accepted.request) state.requestList.splice(accepted.place, 0, accepted.request);
    countAccepted(state, -1);
  }),
  on(connections.ACCEPT_REQUEST_NOTE.REQUEST, (state, { requestId }) => {
    state.requestList = state.requestList.filter(({ RequestId }) => RequestId !== requestId);
    state.accepted.push(requestId);
    countAccepted(state, 1);
  }),
  on(connections.IGNORE_CONNECTION.SUCCESS, (state, { requestId }) => {
    state.requestList = state.requestList.filter(({ RequestId }) => RequestId !== requestId);
    state.totalRequest = Math.max(0, state.totalRequest - 1);
  }),

  on([connections.ADD_FRIEND.SUCCESS, connections.ADD_FRIEND_NOTE.REQUEST], ({ suggestId }, { id }) => {
    if (!suggestId.includes(id)) suggestId.push(id);
  }),
  on(connections.ADD_FRIEND.FAILURE, (state, { id }) => {
    state.suggestId = state.suggestId.filter((asked) => asked !== id);
  }),

  on(connections.GET_FOLLOW_SUGGESTS.SUCCESS, (state, { list }) => {
    state.suggests = list;
  }),
  on(connections.GET_FRIEND_SUGGESTS.SUCCESS, (state, { list, cover, canLoadSuggest }) => {
    addPage(state.suggests, list, cover);
    state.existingUserIds = state.suggests.map(({ UserId }) => UserId);
    state.canLoadSuggest = canLoadSuggest;
  }),
  on(connections.SKIP_FRIENDS.SUCCESS, (state, { id }) => {
    state.suggests = state.suggests.filter(({ MemberId }) => MemberId !== id);
  }),

  on(connections.GET_FOLLOWERS.SUCCESS, (state, { list }) => {
    state.followerList = list;
  }),
  on(connections.GET_FOLLOWEES.SUCCESS, (state, { list }) => {
    state.followeeList = list;
  }),
  on(connections.FOLLOWED_BY_ME.SUCCESS, (state, { data, mId }) => {
    state.followedByMe = data;
    state.followedByMeOf = mId;
  }),
  on(connections.FOLLOW_USER.SUCCESS, (state, { id }) => {
    state.followedByMe = true;
    state.followedByMeOf = id;
  }),
  on(connections.UNFOLLOW_USER.SUCCESS, (state, { id }) => {
    state.followedByMe = false;
    state.followedByMeOf = id;
  }),

  on(connections.FROM_PROFILE_TO_CONTACT.REQUEST, (state, { fromProfile }) => {
    state.fromProfile = fromProfile;
  }),
  keepError(familiesOf(connections)),
]);
