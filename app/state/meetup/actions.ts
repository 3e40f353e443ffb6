import { action, createRequestTypes } from '../requests';
import type { SocialShare, ToChatSessions } from '../shares';

type WithFriends = { MeetupId: string; MemberIds: string[] };
type Social = SocialShare & { MeetupId: string };

export const SHARE_MEETUP_TO_CHAT_SESSION = createRequestTypes<{ params: ToChatSessions }>(
  'SHARE_MEETUP_TO_CHAT_SESSION',
);
export const SHARE_MEETUP_WITH_FRIENDS = createRequestTypes<{ params: WithFriends }>('SHARE_MEETUP_WITH_FRIENDS');
export const SHARE_MEETUP_SOCIAL = createRequestTypes<{ params: Social }>('SHARE_MEETUP_SOCIAL');

export const shareMeetupToChatSession = (params: ToChatSessions) =>
  action(SHARE_MEETUP_TO_CHAT_SESSION.REQUEST, { params });
export const shareMeetupWithFriends = (params: WithFriends) => action(SHARE_MEETUP_WITH_FRIENDS.REQUEST, { params });
export const shareMeetupSocial = (params: Social) => action(SHARE_MEETUP_SOCIAL.REQUEST, { params });
