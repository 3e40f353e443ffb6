/*
 * Serves the calendar of medical events by month, by id and by day, with titles and texts in the
 * language of the request. Events come round every year: months and days are compared, the year is
 * not.
 */
import type { MedicalEvent } from '../../app/state/events/medicalEvent';
import { type Handlers, Refusal } from '../handlers';
import { medicalEvents, type StoredMedicalEvent } from './medicalEvents';

type Language = 'en' | 'zh';

const rowOf = ({ id, date, title, file }: StoredMedicalEvent, language: Language): MedicalEvent => ({
  EventId: id,
  Date: date,
  Title: title[language],
  FileName: file,
});
const detailOf = (event: StoredMedicalEvent, language: Language): MedicalEvent => ({
  ...rowOf(event, language),
  Description: event.text[language],
});

/** As a number, since the application asks for "2027-01-1". */
const monthAndDay = (date: string) => {
  // map passes the index as a second argument; parseFloat ignores it, while parseInt would take it
  // as the radix.
  const [, month, day] = date.split('-').map(Number.parseFloat);
  // "2027-01-1" gives 101 and January 31 gives 131, still below February 1 with 201.
  return 100 * month + day;
};

export const medicalEventHandlers: Handlers = {
  getMedicalEvents({ mon }, { language }) {
    // Padded because 3 has to match the "03" cut from the stored date.
    const month = String(mon).padStart(2, '0');
    const found = medicalEvents.filter(({ date }) => date.slice(5, 7) === month);
    found.sort((one, other) => monthAndDay(one.date) - monthAndDay(other.date));
    return { Events: found.map((event) => rowOf(event, language)) };
  },
  getMedicineDetailById({ eventId }, { language }) {
    const event = medicalEvents.get(eventId);
    if (!event) throw new Refusal('This event has been removed.', '该内容已被删除。');
    return detailOf(event, language);
  },
  /** Without an event on that day the application opens the calendar. */
  getMedicineDetailByDate({ date }, { language }) {
    const event = medicalEvents.find((one) => monthAndDay(one.date) === monthAndDay(date));
    return event ? detailOf(event, language) : {};
  },
};
