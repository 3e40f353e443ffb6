import { call } from 'typed-redux-saga';
import { api } from '../../services/api';
import { every, latest } from '../requests';
import { idAs, shareWorker } from '../shares';
import {
  GET_PENDING_SUMMARIES,
  SHARE_SOCIAL_UPTODATE,
  SHARE_SUMMARY_TO_CHAT,
  SHARE_SUMMARY_WITH_FRIEND,
} from './actions';
import { credentialWorker } from './credentialWorker';
import { readingWorkers } from './readingWorkers';
import { UTDType } from './utdConstants';

const summariesWorker = latest(GET_PENDING_SUMMARIES, function* () {
  const [newest] = (yield* call(api.getPendingSummaries, { st: UTDType.UpToDate })) ?? [];
  if (!(newest?.TotalTime >= 1)) return;
  // A notification asks for it, whatever is open.
  // oxlint-disable-next-line no-restricted-imports
  const { showSummaryPop } = yield* call(() => import('../../components/UpToDate/showSummaryPop'));
  showSummaryPop(newest);
});

export const uptodateWorkers = [
  credentialWorker,
  ...readingWorkers,
  summariesWorker,
  shareWorker(SHARE_SUMMARY_TO_CHAT, api.shareSummaryToChatSessions, idAs('SummaryId')),
  shareWorker(SHARE_SUMMARY_WITH_FRIEND, api.shareSummaryWithFriends),
  every(SHARE_SOCIAL_UPTODATE, ({ data }) => api.shareSummarySocial(data)),
];
