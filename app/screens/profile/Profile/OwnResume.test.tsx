/*
 * Checks that a failed request for the member's positions shows a message which, when pressed,
 * loads them again.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { api } from '../../../services/api';
import { translationsReady } from '../../../services/translations';
import { getUserProfessions } from '../../../state/experience/actions';
import { renderScreen } from '../../../state/renderScreen';
import { settle } from '../../../state/testStore';
import { OwnResume } from './OwnResume';

jest.mock('../../../services/api');
jest.mock('../../../utils/rootToast');

test('positions that could not be loaded are offered again', async () => {
  await translationsReady;
  const server = jest.mocked(api);
  // Only the first request fails. The next one gets an empty list, which is a success too, so the
  // section can show its heading.
  server.getUserProfessions.mockRejectedValueOnce(new Error('offline')).mockResolvedValue([]);
  const { dispatch } = renderScreen(<OwnResume />);
  await act(async () => void dispatch(getUserProfessions({ skip: 0 })));
  fireEvent.press(screen.getByText('Loading failed'));
  // Lets the repeated request finish before looking; `getByText` throws if the heading is not
  // there.
  await act(settle);
  screen.getByText('Experience');
});
