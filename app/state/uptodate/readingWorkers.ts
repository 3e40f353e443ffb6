import { call, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { every } from '../requests';
import type { RootState } from '../rootReducer';
import { type ReadingPeriod, START_UPTODATE, STOP_UPTODATE } from './actions';

const isReading = ({ uptodate }: RootState) => uptodate.status;

let lastTurn: Promise<void> = Promise.resolve();

/**
 * Opens or closes the time that the server counts as reading. Whoever leaves a page right after opening it would go on
 * reading for ever if the two overtook each other: each waits for the one before, and then looks whether it is needed.
 */
const readingWorker = (
  family: typeof START_UPTODATE,
  tellServer: (period: ReadingPeriod) => Promise<void>,
  toBe: boolean,
) =>
  every(family, function* ({ params }) {
    const before = lastTurn;
    let endTurn = () => {};
    lastTurn = new Promise((resolve) => (endTurn = resolve));
    try {
      yield* call(() => before);
      if ((yield* select(isReading)) === toBe) return;
      yield* call(tellServer, params);
      return {};
    } finally {
      endTurn();
    }
  });

export const readingWorkers = [
  readingWorker(START_UPTODATE, api.checkIn, true),
  readingWorker(STOP_UPTODATE, api.checkOut, false),
];
