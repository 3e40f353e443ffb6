import { action, createRequestTypes } from '../requests';
import type { SocialShare, ToChatSessions } from '../shares';
import type { Tag } from './tagRecords';

type WithFriends = { TagId: string; MemberIds: string[] };
type Social = SocialShare & { TagId: string };

export const FOLLOW_TAG = createRequestTypes<{ data: Tag }, { data: Tag }>('FOLLOW_TAG');
export const UN_FOLLOW_TAG = createRequestTypes<{ data: Tag }, { data: Tag }>('UN_FOLLOW_TAG');
export const SHARE_TAG_TO_CHAT_SESSIONS = createRequestTypes<{ params: ToChatSessions }>('SHARE_TAG_TO_CHAT_SESSIONS');
export const SHARE_TAG_WITH_FRIENDS = createRequestTypes<{ params: WithFriends }>('SHARE_TAG_WITH_FRIENDS');
export const SHARE_TAG_SOCIAL = createRequestTypes<{ params: Social }>('SHARE_TAG_SOCIAL');

export const followTag = (data: Tag) => action(FOLLOW_TAG.REQUEST, { data });
export const unFollowTag = (data: Tag) => action(UN_FOLLOW_TAG.REQUEST, { data });
export const shareTagToChatSessions = (params: ToChatSessions) =>
  action(SHARE_TAG_TO_CHAT_SESSIONS.REQUEST, { params });
export const shareTagWithFriends = (params: WithFriends) => action(SHARE_TAG_WITH_FRIENDS.REQUEST, { params });
export const shareTagSocial = (params: Social) => action(SHARE_TAG_SOCIAL.REQUEST, { params });
