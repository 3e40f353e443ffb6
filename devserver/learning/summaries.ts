import { Refusal } from '../handlers';
import { collection } from '../records';

/** What a day in the clinical reference came to. */
export interface StoredSummary {
  id: string;
  memberId: string;
  /** In minutes. */
  totalTime: number;
  /** The part of the colleagues that the member has overtaken, from 0 to 1. */
  percentile: number;
  /** The member has not been told of it yet. */
  isPending?: boolean;
}

export const summaries = collection<StoredSummary>('reading-summary');

export const pendingFor = (id: string) =>
  summaries.filter(({ memberId, isPending }) => Boolean(isPending) && memberId === id);

export function theSummary(id: string) {
  const summary = summaries.get(id);
  if (!summary) throw new Refusal('There is no such summary.', '该学习总结不存在。');
  return summary;
}
