import { type StoredSummary, summaries } from './summaries';

const samples: StoredSummary[] = [
  { id: 'summary-1', memberId: 'lin-yue', totalTime: 42, percentile: 0.857 },
  { id: 'summary-2', memberId: 'gu-mingzhe', totalTime: 18, percentile: 0.62, isPending: true },
  { id: 'summary-3', memberId: 'gu-mingzhe', totalTime: 0, percentile: 0, isPending: true },
];

export function addSampleLearning() {
  for (const summary of samples) summaries.put(summary.id, summary);
}
