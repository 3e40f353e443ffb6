/*
 * Draws the summary page over a mocked api and checks, in three cases, whether the figures and the
 * save button are there. The cases differ in whether `ts` is given and whether the day's figures
 * arrive.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { api } from '../../../services/api';
import { settle, signedInStore } from '../../../state/testStore';
import UpToDateSummary from './UpToDateSummary';

jest.mock('../../../services/api');

const DAY = { Completion: 76, TotalTime: 25 };
const LOST = new Error('lost');

test.each([
  ['shows the whole figures at once', { ts: 1 }, DAY, true, true],
  ['cannot be kept while the figures are unknown', { ts: 1 }, LOST, false, false],
  ['leaves figures out when it does not know their day', {}, DAY, false, true],
])('the card of a summary %s', async (_, told, day, hasFigures, canBeKept) => {
  const store = signedInStore({ users: { userId: 'me' } });
  // The same id as the signed-in member's, so that the owner is never the reason for missing
  // figures.
  jest.mocked(api.getSummaryById).mockResolvedValue({ UserId: 'me', Percentile: 0.5 });
  jest.mocked(api.getLearningTargets).mockResolvedValue({ TotalTime: 30 });
  const asked = jest.mocked(api.getSummaryByMIdAndDateBucket);
  if (day instanceof Error) asked.mockRejectedValue(day);
  else asked.mockResolvedValue(day);
  render(
    <Provider store={store}>
      <UpToDateSummary sId="summary" {...told} />
    </Provider>,
  );
  await act(settle);
  expect([screen.queryByText('76%') !== null, screen.queryByTestId('event_save') !== null]).toEqual([
    hasFigures,
    canBeKept,
  ]);
  // Unknown figures must not appear as a zero.
  expect(screen.queryByText('0%')).toBeNull();
});
