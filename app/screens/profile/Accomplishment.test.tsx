/*
 * Checks that the card recovers from a failed request: the row for publications is missing while
 * their number is unknown and appears after loading again.
 */
import { act, screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { loadAgain } from '../../services/api/losses';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import { Accomplishment } from './Accomplishment';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast');

test('the way to the publications comes back after their number got lost', async () => {
  await translationsReady;
  jest.mocked(api.getAwardSummary).mockResolvedValue({ Total: 0 });
  // Fails once and then answers with 12. The awards stay at 0, so they never add a row of their
  // own.
  jest.mocked(api.getPublicationSummary).mockRejectedValueOnce(new Error('lost')).mockResolvedValue({ Total: 12 });
  renderScreen(<Accomplishment uId="lin" language="en" />);
  await act(settle);
  // The total is still undefined here, which hides the row just as 0 would.
  expect(screen.queryByTestId('publicationList')).toBeNull();
  await act(async () => loadAgain());
  await screen.findByText('Publications(12)');
});
