import { strings } from '../../services/translations';
import type { SummaryField } from '../../state/uptodate/summaryFields';

/** What the learning centre counts in; searches and readings have no unit in English. */
export const unitOf = (type: SummaryField) => {
  if (type === 'TotalTime') return strings('study.minutes');
  return strings(type === 'SearchCounts' ? 'study.times' : 'study.numbers');
};
