import { cancel, fork, spawn, take } from 'redux-saga/effects';
import type { Task } from 'redux-saga';
import { LOGOUT_USER } from './accounts/actions';
import { accountWorkers } from './accounts/accountWorkers';
import { appUserWorkers } from './accounts/appUserWorkers';
import { signInWorkers } from './accounts/signInWorkers';
import { failureWatcher } from './failureWatcher';
import { notificationCountWorkers } from './notifications/workers';
import { profileWorkers } from './profile/workers';
import type { Watcher } from './requests';
import { settingsWorkers } from './settings/workers';

const authWorkers = [...signInWorkers, ...accountWorkers];
/** The workers of every other area, in the order in which they start. */
const areaWorkers = [appUserWorkers, settingsWorkers, notificationCountWorkers, profileWorkers];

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

/** Started with the store; each set runs on its own, so that a mistake in one does not end the others. */
export function* rootWorker() {
  yield spawn(failureWatcher);
  yield spawn(startAll, authWorkers);
  for (const workers of areaWorkers) yield spawn(untilSignOut, workers);
}
