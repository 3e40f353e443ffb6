import { buffers, type Channel, type Task } from 'redux-saga';
import { actionChannel, call, cancel, flush, fork, put, spawn, take } from 'redux-saga/effects';
import { accountWorkers } from './accounts/accountWorkers';
import { END_VISIT, LOGOUT_USER } from './accounts/actions';
import { appUserWorkers } from './accounts/appUserWorkers';
import { signInWorkers } from './accounts/signInWorkers';
import { failureWatcher } from './failureWatcher';
import { areasAnswer, LOAD_AREAS } from './loadAreas';
import { type Action, startWatchers, type Watcher } from './requests';
import { addSlices } from './rootReducer';
import { settingsWorkers } from './settings/workers';

const authWorkers = [...signInWorkers, ...accountWorkers];
/** These answer requests that are made before somebody is signed in. */
const firstWorkers = [appUserWorkers, settingsWorkers];
const firstTypes = new Set([...authWorkers, ...firstWorkers.flat()].map(({ requestType }) => requestType));

/**
 * Starts the workers anew when a member signs out, or a visitor signs in. Requests that still run are dropped, so that
 * no late response reaches the next member.
 */
function* startForMember(watchers: Watcher[]) {
  while (true) {
    const running: Task = yield fork(startWatchers, watchers);
    yield take([LOGOUT_USER.REQUEST, END_VISIT]);
    yield cancel(running);
  }
}

const importAreas = (): Areas | Promise<Areas> => import('./areas');
type Areas = typeof import('./areas');

const isSignOut = ({ type }: Action) => type === LOGOUT_USER.REQUEST;
const isForAreas = ({ type }: Action) => type.endsWith('_REQUEST') && !firstTypes.has(type);

/**
 * Loads the areas, then repeats the requests that were made to them before. Requests from before a sign-out are
 * dropped.
 */
function* startAreas(fetchAreas: typeof importAreas) {
  const early: Channel<Action> = yield actionChannel(
    (action: Action) => isSignOut(action) || isForAreas(action),
    buffers.expanding(),
  );
  yield take(LOAD_AREAS.REQUEST);
  const { areaSlices, areaWorkers } = (yield call(fetchAreas)) as Areas;
  addSlices(areaSlices);
  // The store holds their state from its next action on, and workers may read it as soon as they start.
  yield put({ type: 'AREAS_ADDED' });
  for (const workers of areaWorkers) yield spawn(startForMember, workers);
  yield spawn(startWatchers, [areasAnswer]);

  const actions: Action[] = yield flush(early);
  early.close();
  const answered = new Set(areaWorkers.flat().map(({ requestType }) => requestType));
  const lastSignOut = actions.findLastIndex(isSignOut);
  for (const [at, request] of actions.entries()) {
    if (request.type === areasAnswer.requestType || (at > lastSignOut && answered.has(request.type)))
      yield put(request);
  }
}

/** Started with the store; each set runs on its own, so that a mistake in one does not end the others. */
export function* rootWorker(fetchAreas = importAreas) {
  yield spawn(failureWatcher);
  yield spawn(startAreas, fetchAreas);
  yield spawn(startWatchers, authWorkers);
  for (const workers of firstWorkers) yield spawn(startForMember, workers);
}
