import type { Paging } from '../paging';
import { action, createRequestTypes } from '../requests';
import type { MemberSummary } from './memberSummary';

export const GET_SUMMARY = createRequestTypes<{ mId?: string }, { data: object }>('GET_SUMMARY');
export const GET_RECENT_CONTACTS = createRequestTypes<
  { params: Paging },
  { list: object[]; skip: number; canLoadMoreRecent: boolean }
>('GET_RECENT_CONTACTS');
export const FOLLOWED_BY_ME = createRequestTypes<{ mId: string }, { data: boolean; mId: string }>('FOLLOWED_BY_ME');
export const FOLLOW_USER = createRequestTypes<{ id: string }, { id: string }>('FOLLOW_USER');
export const UNFOLLOW_USER = createRequestTypes<{ id: string }, { id: string }>('UNFOLLOW_USER');
export const SKIP_FRIENDS = createRequestTypes<{ id: string }, { id: string }>('SKIP_FRIENDS');
export const GET_FOLLOW_SUGGESTS = createRequestTypes<object, { list: MemberSummary[] }>('GET_FOLLOW_SUGGESTS');
export const GET_FRIEND_SUGGESTS = createRequestTypes<
  { data?: { Take?: number; ExistingUserIds?: string[]; cover?: boolean } },
  { list: MemberSummary[]; canLoadSuggest: boolean; cover: boolean }
>('GET_FRIEND_SUGGESTS');
export const SET_FOLLOW_SUMMARY = createRequestTypes<{ data: { deltaFolloweeNum: number } }>('SET_FOLLOW_SUMMARY');

export const getSummary = (mId?: string) => action(GET_SUMMARY.REQUEST, { mId });
export const getRecentContacts = (params: Paging) => action(GET_RECENT_CONTACTS.REQUEST, { params });
export const isFollowedByMe = (mId: string) => action(FOLLOWED_BY_ME.REQUEST, { mId });
export const followUser = (id: string) => action(FOLLOW_USER.REQUEST, { id });
export const unFollowUser = (id: string) => action(UNFOLLOW_USER.REQUEST, { id });
export const skip = (id: string) => action(SKIP_FRIENDS.REQUEST, { id });
export const setfollowSummary = (data: { deltaFolloweeNum: number }) => action(SET_FOLLOW_SUMMARY.REQUEST, { data });
