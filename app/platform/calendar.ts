import * as calendars from 'expo-calendar';
import { RequestPermission } from '../services/constants/permissions';
import type { CalendarEvent, CalendarOwner } from './calendarEvent';
import { isIOS } from './screen';

const accessOf = ({ granted, status }: calendars.PermissionResponse): string =>
  granted ? RequestPermission.AUTHORIZED : status;

/** Whether the application may read and write the phone's calendars. */
export const calendarAccess = async () => accessOf(await calendars.getCalendarPermissions());
export const askForCalendarAccess = async () => accessOf(await calendars.requestCalendarPermissions());

const allCalendars = () => calendars.getCalendars(calendars.EntityTypes.EVENT);

/** Whether any of the phone's calendars holds an event of this title in its time. */
export async function isInCalendar({ title, start, end }: CalendarEvent) {
  const held = await calendars.listEvents(await allCalendars(), start, end);
  return held.some((event) => event.title === title);
}

/** The application's own calendar, which is known by its name, or the phone's where nobody may add one. */
async function ownCalendar({ appName, userName }: CalendarOwner) {
  const known = (await allCalendars()).find(({ title }) => title === appName);
  if (known) return known;
  const standard = isIOS ? calendars.getDefaultCalendarSync() : undefined;
  try {
    return await calendars.createCalendar({
      title: appName,
      name: appName,
      color: '#EEAE0F',
      entityType: calendars.EntityTypes.EVENT,
      accessLevel: calendars.CalendarAccessLevel.OWNER,
      ownerAccount: `${appName}-${userName}`,
      // Android takes away the calendars of accounts that the phone does not know, unless they are local.
      source: { name: userName, type: appName, isLocalAccount: true },
      ...(standard && { sourceId: standard.sourceId }),
    });
  } catch (error) {
    if (!standard) throw error;
    return standard;
  }
}

/** Writes the event into the application's own calendar, and gives the id that it has there. */
export async function writeToCalendar({ title, start, end }: CalendarEvent, owner: CalendarOwner) {
  const calendar = await ownCalendar(owner);
  return (await calendar.createEvent({ title, startDate: start, endDate: end })).id;
}
