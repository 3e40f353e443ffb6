import { randomUUID } from 'node:crypto';
import { DAY } from '../../app/utils/timeSpans';
import { type Handlers, Refusal } from '../handlers';
import { theMember } from '../people/members';
import { learnerFor } from './learners';
import { dayOf, LEARNING_TARGETS, learnedOn } from './readingTime';
import { pendingFor, summaries, theSummary } from './summaries';

/** Notices tell their time as text, the application its own in milliseconds. */
const timeOf = (time: string | number) => Number(time) || Date.parse(String(time));

export const learningHandlers: Handlers = {
  getZirEzoAuthentication(_params, { account }) {
    if (!account.profile.UserContext?.PermissionsHash?.ZirEzo)
      throw new Refusal('You may not use the assistant.', '您没有使用助手的权限。');
    return { data: randomUUID() };
  },
  getUpToDateSummaryByMemberId: (_params, { account }) => ({ UpToDateSummary: pendingFor(account.id).length > 0 }),
  getPendingSummaries(_params, { account }) {
    const pending = pendingFor(account.id);
    for (const { id } of pending) summaries.change(id, { isPending: false });
    return pending.map(({ id, totalTime, percentile }) => ({
      kqvId: id,
      TotalTime: totalTime,
      Percentile: percentile,
    }));
  },
  getSummaryById({ sId }) {
    const summary = theSummary(sId);
    const { id, profile } = theMember(summary.memberId);
    return {
      UserId: id,
      AvatarVersion: profile.AvatarVersion,
      DisplayName: profile.UserPersonal?.DisplayName,
      Percentile: summary.percentile,
    };
  },
  getLearningTargets: () => LEARNING_TARGETS,
  /** A notice of a summary carries the time when it was sent. The summary is that of the day before. */
  getSummaryByMIdAndDateBucket: ({ ts, mId }, { account }) =>
    learnedOn(learnerFor(account, mId), dayOf(ts ? timeOf(ts) - DAY : Date.now())),
};
