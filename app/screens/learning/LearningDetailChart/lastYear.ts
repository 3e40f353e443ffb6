import type { MonthlySummary } from '../../../state/uptodate/learningRecords';
import type { SummaryField } from '../../../state/uptodate/summaryFields';

const MONTHS = 12;

/** The twelve months up to the newest that the server tells of, or up to this one; 0 where it tells of none. */
export function lastYear(data: readonly MonthlySummary[], type: SummaryField, now = new Date()) {
  const places = data.map(({ _id }) => _id.Year * MONTHS + _id.Month - 1);
  const last = places.length ? Math.max(...places) : now.getFullYear() * MONTHS + now.getMonth();
  return Array.from({ length: MONTHS }, (_, index) => {
    const place = last - MONTHS + 1 + index;
    const month = String((place % MONTHS) + 1).padStart(2, '0');
    return {
      month,
      label: `${Math.floor(place / MONTHS)}.${month}`,
      value: data[places.lastIndexOf(place)]?.[type] ?? 0,
    };
  });
}
