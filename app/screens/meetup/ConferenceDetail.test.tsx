/*
 * Takes the conference page through two failures and their retries: first the details cannot be
 * read, then following the meetup fails. Alert, toast, login check and calendar are all mocked, so
 * the outcome depends on the mocked api alone.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { showAlert } from '../../platform/alert';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import { showRootToast } from '../../utils/rootToast';
import ConferenceDetail from './ConferenceDetail';

jest.mock('../../services/api');
// Hands the action back unwrapped, so pressing the button reaches it without a login.
jest.mock('../../navigations/authDecorator', () => ({ authDecorator: (act: () => void) => act }));
jest.mock('../../platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));
// Permission and calendar both succeed, which leaves followMeetup as the only step that can fail.
jest.mock('./meetupCalendar', () => ({ getCalendarPermission: async () => true, addToCalendar: async () => true }));

test('a conference is offered again until it is read, and is added only once it is among the own ones', async () => {
  await translationsReady;
  const lost = new Error('Network Error');
  jest.mocked(api.getLandingProfile).mockResolvedValue({ kqvId: 'me', UserToken: '', UserName: '' });
  // The rejection is used up by the first request, and every later one gets the meetup.
  jest
    .mocked(api.getMeetupDetails)
    .mockRejectedValueOnce(lost)
    .mockResolvedValue({ Meetup: { kqvId: 'round', Title: 'Night shift round table' } });
  renderScreen(<ConferenceDetail kqvId="round" />, { settings: { isConnected: true } });
  const again = await screen.findByText('Loading failed');
  // The button belongs to the loaded content, so it must be missing while there is nothing to add.
  expect(screen.queryByText('Add to Calendar')).toBeNull();
  fireEvent.press(again);
  await screen.findByText('Night shift round table');

  fireEvent.press(screen.getByText('Add to Calendar'));
  // Presses the second button of the latest alert: index 2 is the third argument of showAlert, the
  // button list. The call is looked up anew each time, so an alert shown in between would be the
  // one answered.
  const agree = () => act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[1].onPress?.());
  jest.mocked(api.followMeetup).mockRejectedValueOnce(lost);
  await agree();
  // Following has failed, so success must not be announced although the calendar mock would have
  // agreed.
  expect(showRootToast).not.toHaveBeenCalled();
  await agree();
  expect(showRootToast).toHaveBeenCalledWith('Successfully added to the calendar.');
  expect(api.followMeetup).toHaveBeenCalledTimes(2);
});
