/*
 * Checks when a meetup is written into the calendar and what a member sees when access is refused.
 * The calendar, the alert and the toast are mocked, while the storage of earlier entries is not,
 * so what one call saves affects the next.
 */
import { showAlert } from '../../platform/alert';
import * as calendar from '../../platform/calendar';
import { translationsReady } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { addToCalendar, getCalendarPermission } from './meetupCalendar';

// Jest lifts these calls above the imports, so meetupCalendar gets the mocks too.
jest.mock('../../platform/calendar');
jest.mock('../../platform/alert');
jest.mock('../../utils/rootToast');

const { calendarAccess, askForCalendarAccess, isInCalendar, writeToCalendar } = jest.mocked(calendar);
const meetup = {
  userName: 'lin',
  kqvId: 'blocks',
  Title: 'Blocks',
  StartDate: '2026-12-30T10:00:00Z',
  EndDate: '2026-12-30T12:00:00Z',
};

// The returned promise is awaited, as a test below compares a translated text.
beforeAll(() => translationsReady);
// Clears the recorded calls but keeps the resolved values.
beforeEach(() => jest.clearAllMocks());

test('a meetup is written once for each member, and again when the member has deleted it', async () => {
  writeToCalendar.mockResolvedValue('event');
  isInCalendar.mockResolvedValue(true);
  // Somebody else may have an event of the same name there.
  expect(await addToCalendar(meetup)).toBe(true);
  expect(await addToCalendar(meetup)).toBe(true);
  expect(writeToCalendar).toHaveBeenCalledTimes(1);
  // Another member means another storage key, hence the second write.
  await addToCalendar({ ...meetup, userName: 'chen' });
  // The key is still saved, but the event is gone, so a third write follows.
  isInCalendar.mockResolvedValue(false);
  await addToCalendar(meetup);
  expect(writeToCalendar).toHaveBeenCalledTimes(3);

  expect(await addToCalendar({ ...meetup, kqvId: 'other', EndDate: undefined })).toBe(false);
  expect(writeToCalendar).toHaveBeenCalledTimes(3);
  expect(showRootToast).toHaveBeenCalledWith('Failed to add to the calendar.', true);
});

test('only whoever has refused before is sent to the settings', async () => {
  askForCalendarAccess.mockResolvedValue('denied');
  calendarAccess.mockResolvedValue('undetermined');
  expect(await getCalendarPermission()).toBe(false);
  expect([jest.mocked(showAlert).mock.calls.length, jest.mocked(showRootToast).mock.calls.length]).toEqual([0, 1]);
  calendarAccess.mockResolvedValue('denied');
  expect(await getCalendarPermission()).toBe(false);
  expect([jest.mocked(showAlert).mock.calls.length, jest.mocked(showRootToast).mock.calls.length]).toEqual([1, 1]);
  // The access before is still 'denied' here; the new answer alone decides.
  askForCalendarAccess.mockResolvedValue('authorized');
  expect(await getCalendarPermission()).toBe(true);
});
