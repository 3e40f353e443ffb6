import dayjs from 'dayjs';
import type { MedicalEvent } from '../../../state/events/medicalEvent';

const dayOf = ({ Date: day }: MedicalEvent) => dayjs(day ?? NaN).date();

/** The first event of the latest day that is not after the given one; the last event when all lie after it. */
export function closestRow(events: readonly MedicalEvent[], day: number) {
  for (let earlier = day; earlier > 0; earlier -= 1) {
    const row = events.findIndex((event) => dayOf(event) === earlier);
    if (row >= 0) return row;
  }
  return Math.max(0, events.length - 1);
}

/** Events come round each year: only their month and day tell whether they lie ahead. */
export function isAhead(event: MedicalEvent, month: number) {
  const today = dayjs();
  return month > today.month() + 1 || (month === today.month() + 1 && dayOf(event) > today.date());
}
