import type { FeedItem } from '../feeds/feedItem';
import type { PageFamily } from '../pagedList';
import type { Paging } from '../paging';
import { action, createRequestTypes } from '../requests';
import type { SocialShare } from '../shares';
import type { ConnectionSummary, FriendRequest, ListedMember, MemberSummary } from './memberSummary';
import type { FriendsQuery, MemberQuery } from './serverRequests';

export interface SearchQuery extends Paging {
  st?: string;
}
interface SuggestQuery {
  Take?: number;
  /** The `UserId` of those who are held already. */
  ExistingUserIds?: string[];
  /** The reply replaces what is held. */
  cover?: boolean;
}

type Named = { id: string };
const memberFamily = (base: string) => createRequestTypes<Named, Named>(base);
/** `id`: the member who has asked. */
type Asked = { requestId: string; id?: string };
const requestFamily = (base: string) => createRequestTypes<Asked, Asked>(base);

// Friends
export const GET_FRIEND_NUM = createRequestTypes<{ mid?: string }, { data: number }>('GET_FRIEND_NUM');
export const GET_AND_SEARCH_FRIENDS: PageFamily<{ data?: FriendsQuery }, ListedMember> =
  createRequestTypes('GET_AND_SEARCH_FRIENDS');
export const CLEAR_FRIEND_LIST = createRequestTypes('CLEAR_FRIEND_LIST');
export const ADD_FRIEND = memberFamily('ADD_FRIEND');
/** A screen has asked somebody to be friends by itself. */
export const ADD_FRIEND_NOTE = memberFamily('ADD_FRIEND_NOTE');
export const DEL_FRIENDS = memberFamily('DEL_FRIENDS');
export const BLOCK_FRIEND = createRequestTypes<{ mid: string }, { mid: string }>('BLOCK_FRIEND');
export const UNBLOCK_FRIEND = createRequestTypes<{ mid: string }, { mid: string }>('UNBLOCK_FRIEND');

// Friend requests
export const GET_REQUEST: PageFamily<{ data?: Paging }, FriendRequest> = createRequestTypes('GET_REQUEST');
export const ACCETP_CONNECTION = requestFamily('ACCETP_CONNECTION');
/** A screen has accepted a request by itself. */
export const ACCEPT_REQUEST_NOTE = requestFamily('ACCEPT_REQUEST_NOTE');
export const IGNORE_CONNECTION = requestFamily('IGNORE_CONNECTION');

// Follows
export const FOLLOWED_BY_ME = createRequestTypes<{ mId: string }, { data: boolean; mId: string }>('FOLLOWED_BY_ME');
export const FOLLOW_USER = memberFamily('FOLLOW_USER');
export const UNFOLLOW_USER = memberFamily('UNFOLLOW_USER');
/** Nothing answers it: topics are followed by the actions of the feeds. */
export const FOLLOW_TOPIC = memberFamily('FOLLOW_TOPIC');
export const GET_FOLLOWERS = createRequestTypes<{ searchTerm?: string }, { list: ListedMember[] }>('GET_FOLLOWERS');
export const GET_FOLLOWEES = createRequestTypes<{ searchTerm?: string }, { list: ListedMember[] }>('GET_FOLLOWEES');

// Suggested people
export const GET_FOLLOW_SUGGESTS = createRequestTypes<object, { list: MemberSummary[] }>('GET_FOLLOW_SUGGESTS');
export const GET_FRIEND_SUGGESTS = createRequestTypes<
  { data?: SuggestQuery },
  { list: MemberSummary[]; canLoadSuggest: boolean; cover: boolean }
>('GET_FRIEND_SUGGESTS');
export const SKIP_FRIENDS = memberFamily('SKIP_FRIENDS');

// What is known of the member's connections
export const GET_SUMMARY = createRequestTypes<{ mId?: string }, { data: ConnectionSummary }>('GET_SUMMARY');
/** `id`: the member, institution or tag that is followed from now on, or no longer. */
type FollowChange = { deltaFolloweeNum: 1 | -1; id: string };
export const SET_FOLLOW_SUMMARY = createRequestTypes<{ data: FollowChange }>('SET_FOLLOW_SUMMARY');
export const GET_ACTIVITY: PageFamily<{ data?: MemberQuery }, FeedItem> = createRequestTypes('GET_ACTIVITY');
export const GET_RECENT_CONTACTS: PageFamily<{ params: Paging }, ListedMember> =
  createRequestTypes('GET_RECENT_CONTACTS');
export const SEARCH_CONNNECTION: PageFamily<{ data?: SearchQuery }, ListedMember> =
  createRequestTypes('SEARCH_CONNNECTION');
export const FROM_PROFILE_TO_CONTACT = createRequestTypes<{ fromProfile: boolean }>('FROM_PROFILE_TO_CONTACT');
export const SHARE_SOCIAL_PROFILE = createRequestTypes<{ data: SocialShare & { MemberId: string } }>(
  'SHARE_SOCIAL_PROFILE',
);

export const getActivities = (data?: MemberQuery) => action(GET_ACTIVITY.REQUEST, { data });
export const getRecentContacts = (params: Paging) => action(GET_RECENT_CONTACTS.REQUEST, { params });
export const getSummary = (mId?: string) => action(GET_SUMMARY.REQUEST, { mId });
export const setfollowSummary = (data: FollowChange) => action(SET_FOLLOW_SUMMARY.REQUEST, { data });
export const getFriendNumber = (mid?: string) => action(GET_FRIEND_NUM.REQUEST, { mid });
export const search = (data?: SearchQuery) => action(SEARCH_CONNNECTION.REQUEST, { data });
export const isFollowedByMe = (mId: string) => action(FOLLOWED_BY_ME.REQUEST, { mId });
export const followUser = (id: string) => action(FOLLOW_USER.REQUEST, { id });
export const unFollowUser = (id: string) => action(UNFOLLOW_USER.REQUEST, { id });
export const followTopic = (id: string) => action(FOLLOW_TOPIC.REQUEST, { id });
export const getFollowers = (searchTerm?: string) => action(GET_FOLLOWERS.REQUEST, { searchTerm });
export const getFollowees = (searchTerm?: string) => action(GET_FOLLOWEES.REQUEST, { searchTerm });
export const getAndSearchFriends = (data?: FriendsQuery) => action(GET_AND_SEARCH_FRIENDS.REQUEST, { data });
export const clearFriendList = () => action(CLEAR_FRIEND_LIST.REQUEST);
export const addFriend = (id: string) => action(ADD_FRIEND.REQUEST, { id });
export const addFriendNote = (id: string) => action(ADD_FRIEND_NOTE.REQUEST, { id });
export const delFriend = (id: string) => action(DEL_FRIENDS.REQUEST, { id });
export const getFriendsRequest = (data?: Paging) => action(GET_REQUEST.REQUEST, { data });
export const accept = (requestId: string, id?: string) => action(ACCETP_CONNECTION.REQUEST, { requestId, id });
export const acceptRequestNote = (requestId: string, id?: string) =>
  action(ACCEPT_REQUEST_NOTE.REQUEST, { requestId, id });
export const ignore = (requestId: string) => action(IGNORE_CONNECTION.REQUEST, { requestId });
export const block = (mid: string) => action(BLOCK_FRIEND.REQUEST, { mid });
export const unblock = (mid: string) => action(UNBLOCK_FRIEND.REQUEST, { mid });
export const getFollowRequest = () => action(GET_FOLLOW_SUGGESTS.REQUEST);
export const getFriendSuggest = (data?: SuggestQuery) => action(GET_FRIEND_SUGGESTS.REQUEST, { data });
export const skip = (id: string) => action(SKIP_FRIENDS.REQUEST, { id });
export const fromProfileToContact = (fromProfile: boolean) => action(FROM_PROFILE_TO_CONTACT.REQUEST, { fromProfile });
export const shareSocialProfile = (data: SocialShare & { MemberId: string }) =>
  action(SHARE_SOCIAL_PROFILE.REQUEST, { data });
