import { action, createRequestTypes } from '../requests';

/** A picture that the share sheet has drawn and stored among the chat's pictures. */
export interface SharedPicture {
  MessageId: string;
  PictureFileName: string;
  Extension: string;
  DateBucket: string;
}
type ToChatSessions = SharedPicture & { SessionIds: string[] };
type WithFriends = SharedPicture & { MemberIds: string[] };

export const SET_TODAY_EVENTS_CLOSED = createRequestTypes('SET_TODAY_EVENTS_CLOSED');
export const SHARE_IMAGE_TO_CHAT_SESSIONS = createRequestTypes<{ params: ToChatSessions }>(
  'SHARE_IMAGE_TO_CHAT_SESSIONS',
);
export const SHARE_IMAGE_WITH_FRIENDS = createRequestTypes<{ params: WithFriends }>('SHARE_IMAGE_WITH_FRIENDS');

export const setTodayEventsClosed = () => action(SET_TODAY_EVENTS_CLOSED.REQUEST);
export const shareImageToChatSessions = (params: ToChatSessions) =>
  action(SHARE_IMAGE_TO_CHAT_SESSIONS.REQUEST, { params });
export const shareImageWithFriends = (params: WithFriends) => action(SHARE_IMAGE_WITH_FRIENDS.REQUEST, { params });
