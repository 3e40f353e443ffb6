import { api } from '../../services/api';
import { every } from '../requests';
import { idAs, shareWorker } from '../shares';
import { SHARE_SOCIAL_UPTODATE, SHARE_SUMMARY_TO_CHAT, SHARE_SUMMARY_WITH_FRIEND } from './actions';

export const uptodateWorkers = [
  shareWorker(SHARE_SUMMARY_TO_CHAT, api.shareSummaryToChatSessions, idAs('SummaryId')),
  shareWorker(SHARE_SUMMARY_WITH_FRIEND, api.shareSummaryWithFriends),
  every(SHARE_SOCIAL_UPTODATE, ({ data }) => api.shareSummarySocial(data)),
];
