import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { select } from 'typed-redux-saga';
import * as areas from './areas';
import { loadAreas } from './loadAreas';
import type { Watcher } from './requests';
import { rootReducer } from './rootReducer';
import { rootWorker } from './rootWorker';

jest.mock('../platform/appBadge', () => ({ setAppBadge: jest.fn() }));

// Without `testStore`, whose store has the state of the areas from its beginning.
test('the workers of the areas find the state of all areas when they start', () => {
  const workers = createSagaMiddleware();
  const store = createStore(rootReducer, applyMiddleware(workers));
  let found = {};
  function* look() {
    found = yield* select();
  }
  const areaWorkers = [[Object.assign(look, { requestType: '' }) as unknown as Watcher]];
  workers.run(rootWorker, () => ({ ...areas, areaWorkers }));
  store.dispatch(loadAreas());
  expect(Object.keys(found)).toEqual(expect.arrayContaining(Object.keys(areas.areaSlices)));
});
