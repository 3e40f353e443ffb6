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
const requestFamily = (base: string) => createRequestTypes<{ requestId: string }, { requestId: string }>(base);

// Friends
export const GET_FRIEND_NUM = createRequestTypes<{ mid?: string }, { data: number }>('GET_FRIEND_NUM');
export const GET_AND_SEARCH_FRIENDS: PageFamily<{ data?: FriendsQuery }, ListedMember> =
  createRequestTypes('GET_AND_SEARCH_FRIENDS');
export const ADD_FRIEND = memberFamily('ADD_FRIEND');
/** A screen has asked somebody to be friends by itself. */
export const ADD_FRIEND_NOTE = memberFamily('ADD_FRIEND_NOTE');
export const DEL_FRIENDS = memberFamily('DEL_FRIENDS');
export const BLOCK_FRIEND = createRequestTypes<{ mid: string }, { mid: string }>('BLOCK_FRIEND');
export const UNBLOCK_FRIEND = createRequestTypes<{ mid: string }, { mid: string }>('UNBLOCK_FRIEND');

// Friend requests
export const GET_REQUEST: PageFamily<{ data?: Paging }, FriendRequest> = createRequestTypes('GET_REQUEST');
export const ACCETP_CONNECTION = requestFamily('ACCETP_CONNECTION');
export const IGNORE_CONNECTION = requestFamily('IGNORE_CONNECTION');

// Follows
export const FOLLOWED_BY_ME = createRequestTypes<{ mId: string }, { data: boolean; mId: string }>('FOLLOWED_BY_ME');
export const FOLLOW_USER = memberFamily('FOLLOW_USER');
export const UNFOLLOW_USER = memberFamily('UNFOLLOW_USER');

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
export const SHARE_SOCIAL_PROFILE = createRequestTypes<{ data: SocialShare & { MemberId: string } }>(
  'SHARE_SOCIAL_PROFILE',
);

export const getActivities = (data?: MemberQuery) => action(GET_ACTIVITY.REQUEST, { data });
export const getSummary = (mId?: string) => action(GET_SUMMARY.REQUEST, { mId });
export const setfollowSummary = (data: FollowChange) => action(SET_FOLLOW_SUMMARY.REQUEST, { data });
export const getFriendNumber = (mid?: string) => action(GET_FRIEND_NUM.REQUEST, { mid });
export const isFollowedByMe = (mId: string) => action(FOLLOWED_BY_ME.REQUEST, { mId });
export const followUser = (id: string) => action(FOLLOW_USER.REQUEST, { id });
export const unFollowUser = (id: string) => action(UNFOLLOW_USER.REQUEST, { id });
export const getAndSearchFriends = (data?: FriendsQuery) => action(GET_AND_SEARCH_FRIENDS.REQUEST, { data });
export const addFriend = (id: string) => action(ADD_FRIEND.REQUEST, { id });
export const addFriendNote = (id: string) => action(ADD_FRIEND_NOTE.REQUEST, { id });
export const delFriend = (id: string) => action(DEL_FRIENDS.REQUEST, { id });
export const getFriendsRequest = (data?: Paging) => action(GET_REQUEST.REQUEST, { data });
export const accept = (requestId: string) => action(ACCETP_CONNECTION.REQUEST, { requestId });
export const ignore = (requestId: string) => action(IGNORE_CONNECTION.REQUEST, { requestId });
export const block = (mid: string) => action(BLOCK_FRIEND.REQUEST, { mid });
export const unblock = (mid: string) => action(UNBLOCK_FRIEND.REQUEST, { mid });
export const getFriendSuggest = (data?: SuggestQuery) => action(GET_FRIEND_SUGGESTS.REQUEST, { data });
export const skip = (id: string) => action(SKIP_FRIENDS.REQUEST, { id });
export const shareSocialProfile = (data: SocialShare & { MemberId: string }) =>
  action(SHARE_SOCIAL_PROFILE.REQUEST, { data });
