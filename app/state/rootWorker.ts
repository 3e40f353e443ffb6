import { buffers, type Channel, type MulticastChannel, type Task } from 'redux-saga';
import { actionChannel, call, cancel, flush, fork, spawn, take } from 'redux-saga/effects';
import { accountWorkers } from './accounts/accountWorkers';
import { LOGOUT_USER } from './accounts/actions';
import { appUserWorkers } from './accounts/appUserWorkers';
import { signInWorkers } from './accounts/signInWorkers';
import { failureWatcher } from './failureWatcher';
import { feedsWorkers } from './feeds/workers';
import { notificationCountWorkers } from './notifications/workers';
import type { Action, Watcher } from './requests';
import { settingsWorkers } from './settings/workers';

const authWorkers = [...signInWorkers, ...accountWorkers];
/** What the first screens ask for. */
const firstWorkers = [appUserWorkers, feedsWorkers, settingsWorkers, notificationCountWorkers];

function* startAll(watchers: Watcher[]) {
  for (const watcher of watchers) yield fork(watcher);
}

/** Signing out drops what still runs for the member, so that no late reply reaches the next one. */
function* untilSignOut(watchers: Watcher[]) {
  while (true) {
    const running: Task = yield fork(startAll, watchers);
    yield take(LOGOUT_USER.REQUEST);
    yield cancel(running);
  }
}

const isRequest = ({ type }: Action) => type.endsWith('_REQUEST');

/**
 * The workers of all other areas are fetched after the first screen's own code. What is asked of them until then waits,
 * unless the member signs out meanwhile.
 */
function* startAreas(actions: MulticastChannel<Action>) {
  const waiting: Channel<Action> = yield actionChannel(isRequest, buffers.expanding());
  const { areaWorkers } = (yield call(() => import('./areaWorkers'))) as typeof import('./areaWorkers');
  for (const workers of areaWorkers) yield spawn(untilSignOut, workers);

  const requests: Action[] = yield flush(waiting);
  waiting.close();
  const lastSignOut = requests.findLastIndex(({ type }) => type === LOGOUT_USER.REQUEST);
  const awaited = new Set(areaWorkers.flat().map(({ requestType }) => requestType));
  requests
    .slice(lastSignOut + 1)
    .filter(({ type }) => awaited.has(type))
    .forEach(actions.put);
}

/** Started with the store; each set runs on its own, so that a mistake in one does not end the others. */
export function* rootWorker(actions: MulticastChannel<Action>) {
  yield spawn(failureWatcher);
  yield spawn(startAll, authWorkers);
  for (const workers of firstWorkers) yield spawn(untilSignOut, workers);
  yield spawn(startAreas, actions);
}
