import { api } from '../../services/api';
import { every } from '../requests';
import { idAs, shareWorker } from '../shares';
import { SHARE_MEETUP_SOCIAL, SHARE_MEETUP_TO_CHAT_SESSION, SHARE_MEETUP_WITH_FRIENDS } from './actions';

export const meetupWorkers = [
  shareWorker(SHARE_MEETUP_TO_CHAT_SESSION, api.shareMeetupToChatSessions, idAs('MeetupId')),
  shareWorker(SHARE_MEETUP_WITH_FRIENDS, api.shareMeetupWithFriends),
  every(SHARE_MEETUP_SOCIAL, ({ params }) => api.shareMeetupSocial(params)),
];
