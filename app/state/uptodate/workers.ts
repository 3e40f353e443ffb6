import { call, put } from 'typed-redux-saga';
import { api } from '../../services/api';
import { action, every, latest } from '../requests';
import { idAs, shareWorker } from '../shares';
import {
  GET_PENDING_REMINDERS,
  GET_PENDING_SUMMARIES,
  SHARE_SOCIAL_UPTODATE,
  SHARE_SUMMARY_TO_CHAT,
  SHARE_SUMMARY_WITH_FRIEND,
} from './actions';
import { utdCredentialLogin } from './credentialWorker';
import { readingWorkers } from './readingWorkers';
import { UTDType } from './utdConstants';

const today = () => new Date().toLocaleDateString();

const summariesWorker = latest(GET_PENDING_SUMMARIES, function* ({ setUptodatePopClosed }) {
  const lastSummaryDate = today();
  const list = yield* call(api.getPendingSummaries, { st: UTDType.UpToDate });
  if (!Array.isArray(list) || !list.length) return;
  yield* put(action(GET_PENDING_SUMMARIES.SUCCESS, { list, lastSummaryDate }));
  if (!(list[0].TotalTime >= 1)) return;
  // A notification asks for it, whatever is open.
  // oxlint-disable-next-line no-restricted-imports
  const { showSummaryPop } = yield* call(() => import('../../components/UpToDate/showSummaryPop'));
  showSummaryPop(list[0], { setUptodatePopClosed });
});

const remindersWorker = latest(GET_PENDING_REMINDERS, function* () {
  const list = yield* call(api.getPendingReminders, { rt: UTDType.MissedUpToDate });
  return { list: list ?? [], lastSummaryDate: today() };
});

export const uptodateWorkers = [
  utdCredentialLogin,
  ...readingWorkers,
  summariesWorker,
  remindersWorker,
  shareWorker(SHARE_SUMMARY_TO_CHAT, api.shareSummaryToChatSessions, idAs('SummaryId')),
  shareWorker(SHARE_SUMMARY_WITH_FRIEND, api.shareSummaryWithFriends),
  every(SHARE_SOCIAL_UPTODATE, ({ data }) => api.shareSummarySocial(data)),
];
