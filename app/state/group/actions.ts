import type { NewComment } from '../feeds/actions';
import type { FeedComment } from '../feeds/feedComment';
import type { LikeRecord } from '../feeds/feedItem';
import { action, createRequestTypes } from '../requests';
import type { InstitutionSummary, SuggestedInstitution } from './institution';

export const GET_USER_INSTITUTIONS_SUMMARY = createRequestTypes<object, { data: object }>(
  'GET_USER_INSTITUTIONS_SUMMARY',
);
export const NO_MODERATOR_AUTH = createRequestTypes<{ rgId?: string }>('NO_MODERATOR_AUTH');
export const SET_MODERATOR_AUTH = createRequestTypes<{ rgId?: string }>('SET_MODERATOR_AUTH');
export const ADD_JOIN_ASSOCIATION_NUM = createRequestTypes<{ aId?: string }>('ADD_JOIN_ASSOCIATION_NUM');
export const FOLLOW_GROUP = createRequestTypes<{ gId: string }>('FOLLOW_GROUP');
export const UNFOLLOW_GROUP = createRequestTypes<{ gId: string }>('UNFOLLOW_GROUP');
export const GROUP_SUGGEST = createRequestTypes<{ take?: number }, { list: SuggestedInstitution[] }>('GROUP_SUGGEST');
export const UPDATE_INFO = createRequestTypes<{ params: InstitutionSummary }, { params: InstitutionSummary }>(
  'UPDATE_INFO',
);
/** A comment in the name of an institution; the feeds count it with all others. */
export const GROUP_COMMENT_POST = createRequestTypes<
  { comment: NewComment & { RepGroupId: string }; preview?: FeedComment },
  { item: FeedComment; FeedItemId: string }
>('GROUP_COMMENT_POST');
/** An item was liked on the institution's own page. */
export const SYNC_GROUP_FEED_LIKE = createRequestTypes<{ data: LikeRecord }>('SYNC_GROUP_FEED_LIKE');
export const SYNC_GROUP_FEED_UNLIKE = createRequestTypes<{ data: LikeRecord }>('SYNC_GROUP_FEED_UNLIKE');

export const getUserInstitutionsSummary = () => action(GET_USER_INSTITUTIONS_SUMMARY.REQUEST);
export const noModeratorAuth = (rgId?: string) => action(NO_MODERATOR_AUTH.REQUEST, { rgId });
export const setModeratorAuth = (rgId?: string) => action(SET_MODERATOR_AUTH.REQUEST, { rgId });
export const addJoinAssociationNum = (aId?: string) => action(ADD_JOIN_ASSOCIATION_NUM.REQUEST, { aId });
export const followGroup = (gId: string) => action(FOLLOW_GROUP.REQUEST, { gId });
export const unFollowGroup = (gId: string) => action(UNFOLLOW_GROUP.REQUEST, { gId });
export const groupCommentPost = (comment: NewComment & { RepGroupId: string }, preview?: FeedComment) =>
  action(GROUP_COMMENT_POST.REQUEST, { comment, preview });
