/*
 * Renders the circle page while its feed request fails, then lets the request succeed and triggers
 * `loadAgain`, checking that the lists recover and that the circle itself is not asked for again.
 */
import { act, screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { loadAgain } from '../../services/api/losses';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import CircleDetail from './CircleDetail';

jest.mock('../../services/api');

test('a circle that was opened without a connection loads its posts by itself, and nothing else twice', async () => {
  await translationsReady;
  jest.useFakeTimers();
  // Moves the fake clock inside `act`, so that pending promises and timers settle and their state
  // updates are rendered before the next check.
  const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));
  const read = jest.mocked(api.getFeedItemsByCircleId).mockRejectedValue(new Error('lost'));
  jest.mocked(api.getCircleById).mockResolvedValue({ Name: { en: 'Pain' } } as never);
  renderScreen(<CircleDetail cId="pain" />);
  await pass();
  expect(screen.getAllByText('Loading failed')).toHaveLength(2);

  read.mockResolvedValue({ FeedItems: [], Total: 0 });
  act(loadAgain);
  await pass();
  expect(screen.queryByText('Loading failed')).toBeNull();
  // Two lists asking twice each make 4 feed calls; the circle loaded the first time, so its count
  // stays at 1.
  expect([read, api.getCircleById].map((asked) => jest.mocked(asked).mock.calls.length)).toEqual([4, 1]);
});
