import { call, put, select, takeLatest } from 'typed-redux-saga';
import { api } from '../../services/api';
import { isDecided, type RequestError } from '../../services/api/http';
import { noteLoss, reconnections } from '../../services/api/losses';
import { type Action, every, quietly, type Watcher } from '../requests';
import { type ReadingPeriod, START_UPTODATE, STOP_UPTODATE, stopUpToDate } from './actions';
import { getStatus } from './selectors';
import { UTDParams } from './utdConstants';

let lastTurn: Promise<void> = Promise.resolve();

/**
 * Starts or ends the time that the server counts as reading. Each request waits for the one before, and is dropped if
 * it is no longer needed. If an end overtook its start, the time would go on for ever.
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
      if ((yield* select(getStatus)) === toBe) return;
      yield* call(tellServer, params);
      return {};
    } finally {
      endTurn();
    }
  });

const reconnected = () =>
  new Promise<void>((resolve) => {
    const stop = reconnections.follow(() => {
      stop();
      resolve();
    });
  });

/**
 * If the end of the reading did not reach the server, it is sent again once the server can be reached, unless the member
 * reads again by then.
 */
const lostEndWatcher: Watcher = Object.assign(
  function* () {
    yield* takeLatest(
      [START_UPTODATE.REQUEST, STOP_UPTODATE.FAILURE],
      function* ({ type, error }: Action<{ error?: unknown }>) {
        if (type !== STOP_UPTODATE.FAILURE || isDecided(error as RequestError)) return;
        noteLoss(error, 'checkOut');
        yield* call(reconnected);
        yield* put(quietly(stopUpToDate(UTDParams.LearnUTD)));
      },
    );
  },
  { requestType: '' },
);

export const readingWorkers = [
  lostEndWatcher,
  readingWorker(START_UPTODATE, api.checkIn, true),
  readingWorker(STOP_UPTODATE, api.checkOut, false),
];
