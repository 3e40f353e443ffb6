import { api } from '../../services/api';
import { shareWorker } from '../shares';
import { SHARE_IMAGE_TO_CHAT_SESSIONS, SHARE_IMAGE_WITH_FRIENDS } from './actions';

export const eventsWorkers = [
  shareWorker(SHARE_IMAGE_TO_CHAT_SESSIONS, api.shareImageToChatSessions),
  shareWorker(SHARE_IMAGE_WITH_FRIENDS, api.shareImageWithFriends),
];
