import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import * as areas from './areas';
import { loadAreas } from './loadAreas';
import { type Action, action } from './requests';
import { END_VISIT, LOGIN_USER } from './accounts/actions';
import { addSlices, rootReducer, type RootState } from './rootReducer';
import { rootWorker } from './rootWorker';

jest.mock('../platform/appBadge', () => ({ setAppBadge: jest.fn() }));

addSlices(areas.areaSlices);

export type StartingState = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

const laidOver = (state: StartingState) => {
  const initial = rootReducer(undefined, { type: '' });
  const slices = Object.entries(state).map(([name, fields]) => [
    name,
    { ...(initial as Record<string, object>)[name], ...fields },
  ]);
  return { ...initial, ...(Object.fromEntries(slices) as Partial<RootState>) };
};

const opened: { dispatch(next: Action): unknown }[] = [];
// Workers that still wait for a time would keep the tests from ending.
afterAll(() => opened.forEach(({ dispatch }) => dispatch(action(END_VISIT))));

/** The store with all of its workers, a member signed in, and every action that it was given; for tests. */
export function signedInStore(state: StartingState = {}) {
  const workers = createSagaMiddleware();
  const given: Action[] = [];
  const reducer = (state: Parameters<typeof rootReducer>[0], next: Action) => {
    given.push(next);
    return rootReducer(state, next);
  };
  const store = createStore(reducer, laidOver(state), applyMiddleware(workers));
  opened.push(store);
  workers.run(rootWorker, () => areas);
  store.dispatch(loadAreas());
  store.dispatch(action(LOGIN_USER.SUCCESS, { UserToken: 'token' }));
  return { ...store, given, types: () => given.map(({ type }) => type) };
}

/** Lets everything run that waits for nothing but a settled promise. */
export const settle = () => new Promise((resolve) => setTimeout(resolve, 0));
