import { DAY } from '../../app/utils/timeSpans';
import { dayOf, readingDays } from './readingTime';
import { type StoredSummary, summaries } from './summaries';

const samples: StoredSummary[] = [
  { id: 'summary-1', memberId: 'lin-yue', totalTime: 42, percentile: 0.857 },
  { id: 'summary-2', memberId: 'gu-mingzhe', totalTime: 34, percentile: 0.62, isPending: true },
  { id: 'summary-3', memberId: 'gu-mingzhe', totalTime: 0, percentile: 0, isPending: true },
];

const DAYS = 30;

/** Yesterday has the minutes that its summary tells. On one day nothing was read. */
function addSampleReading(memberId: string, yesterday: number) {
  for (let back = 1; back <= DAYS; back++) {
    const day = dayOf(Date.now() - back * DAY);
    const minutes = back === 1 ? yesterday : back === 6 ? 0 : 14 + ((back * 17) % 31);
    const reads = Math.round(minutes / 7);
    readingDays.put(`${memberId} ${day}`, { memberId, day, minutes, reads, searches: Math.ceil(reads / 2) });
  }
}

export function addSampleLearning() {
  addSampleReading('lin-yue', 42);
  addSampleReading('gu-mingzhe', 34);
  for (const summary of samples) summaries.put(summary.id, summary);
}
