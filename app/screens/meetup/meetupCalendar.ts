import { Linking } from 'react-native';
import { showAlert } from '../../platform/alert';
import { askForCalendarAccess, calendarAccess, isInCalendar, writeToCalendar } from '../../platform/calendar';
import { isIOS } from '../../platform/screen';
import { RequestPermission } from '../../services/constants/permissions';
import { jsonStorage } from '../../services/jsonStorage';
import { strings } from '../../services/translations';
import type { Meetup } from '../../state/meetup/meetupRecord';
import { inChina } from '../../utils/chinaTime';
import { showRootToast } from '../../utils/rootToast';

const { AUTHORIZED, DENIED } = RequestPermission;

const tellFailure = () => showRootToast(strings('meetup.add_calendar_failed'), true);

/** Whoever has refused earlier is not asked by the phone any more, and is shown the way to its settings. */
const showWayToSettings = () =>
  showAlert(
    '',
    strings(isIOS ? 'meetup.deny_tips_ios' : 'meetup.deny_tips_android'),
    [
      { text: strings('common.cancel'), style: 'cancel' },
      { text: strings('common.image_picker_alert_button'), onPress: () => void Linking.openSettings() },
    ],
    { cancelable: false },
  );

/** Whether the application may write into the calendar; the member is asked, and told when it may not. */
export async function getCalendarPermission() {
  try {
    const before = await calendarAccess();
    if (before === AUTHORIZED || (await askForCalendarAccess()) === AUTHORIZED) return true;
    if (before === DENIED) showWayToSettings();
    else tellFailure();
  } catch {
    tellFailure();
  }
  return false;
}

/** A meetup without hours keeps its Chinese dates on phones in other time zones. */
const momentOf = ({ HourMinuteSelected, ...times }: Partial<Meetup>, field: 'StartDate' | 'EndDate') =>
  new Date(HourMinuteSelected ? (times[field] ?? NaN) : inChina(times[field]).format('YYYY-MM-DDTHH:mm:ss'));

/** Whether the meetup is in the calendar in the end. What the member has added before is not written twice. */
export async function addToCalendar({
  userName,
  kqvId,
  Title = '',
  ...meetup
}: Partial<Meetup> & { userName: string }) {
  try {
    const event = { title: Title, start: momentOf(meetup, 'StartDate'), end: momentOf(meetup, 'EndDate') };
    // An unreadable date throws here, before anything is written.
    event.start.toISOString();
    event.end.toISOString();
    const key = `${userName}-${kqvId}`;
    if ((await jsonStorage.get(key)) && (await isInCalendar(event))) return true;
    const id = await writeToCalendar(event, { appName: strings('control.app_name'), userName });
    await jsonStorage.save(key, id);
    return true;
  } catch {
    tellFailure();
    return false;
  }
}
