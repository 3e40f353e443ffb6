import { RequestPermission } from '../services/constants/permissions';
import { generateUUID } from '../utils/uuid';
import type { CalendarEvent, CalendarOwner } from './calendarEvent';
import { saveFile } from './saveFile';

/** A browser asks nobody: it hands over a file that any calendar opens. */
export const calendarAccess = async (): Promise<string> => RequestPermission.AUTHORIZED;
export const askForCalendarAccess = calendarAccess;

/** Nobody can tell what became of the file. */
export const isInCalendar = async (_event: CalendarEvent) => false;

const timeOf = (moment: Date) => moment.toISOString().replace(/[-:]|\.\d+/g, '');
const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');

/** At most 75 bytes a line; the next one then begins with a blank. */
function folded(line: string) {
  const lines = [''];
  let length = 0;
  for (const letter of line) {
    const bytes = new TextEncoder().encode(letter).length;
    if (length + bytes > 74) {
      lines.push(' ');
      length = 1;
    }
    lines[lines.length - 1] += letter;
    length += bytes;
  }
  return lines.join('\r\n');
}

export async function writeToCalendar({ title, start, end }: CalendarEvent, { appName }: CalendarOwner) {
  const id = generateUUID();
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    `PRODID:-//${appName}//EN`,
    'BEGIN:VEVENT',
    `UID:${id}`,
    `DTSTAMP:${timeOf(new Date())}`,
    `DTSTART:${timeOf(start)}`,
    `DTEND:${timeOf(end)}`,
    `SUMMARY:${escaped(title)}`,
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ];
  const file = new Blob([lines.map(folded).join('\r\n')], { type: 'text/calendar;charset=utf-8' });
  saveFile(file, `${title.replace(/[\\/:*?"<>|]/g, ' ').trim() || appName}.ics`);
  return id;
}
