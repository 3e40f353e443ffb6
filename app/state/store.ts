import { AppState } from 'react-native';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { refusedToken } from '../services/api/refusedToken';
import { endExpiredSession } from './accounts/actions';
import { createWriter, readSavedState, restoreSession } from './persistence';
import { loadAreas } from './loadAreas';
import { action, ask } from './requests';
import { RESTORE_STATE, type SavedState } from './restore';
import { rootReducer } from './rootReducer';
import { rootWorker } from './rootWorker';

const RESTORE_TIME_LIMIT = 10_000;

const nothingSaved = () => new Promise<SavedState>((resolve) => setTimeout(() => resolve({}), RESTORE_TIME_LIMIT));

/** The store with its request workers running, and the promise that the saved state is back in it. */
export function configureStore() {
  const workers = createSagaMiddleware();
  const store = createStore(rootReducer, applyMiddleware(workers));
  workers.run(rootWorker);
  // The failure watcher sees what workers ask for; screens ask the server themselves too.
  refusedToken.follow(() => {
    if (store.getState().auth.token) store.dispatch(endExpiredSession());
  });

  const restored = Promise.race([readSavedState().catch(() => ({}) as SavedState), nothingSaved()]).then(
    async (saved) => {
      if (saved.auth?.token) await ask(store.dispatch, loadAreas());
      restoreSession(saved);
      store.dispatch(action(RESTORE_STATE, { saved }));
      const writer = createWriter(store.getState);
      store.subscribe(writer.schedule);
      AppState.addEventListener('change', (state) => state !== 'active' && void writer.flush());
    },
  );

  return { store, persistor: { restored } };
}

export type AppStore = ReturnType<typeof configureStore>['store'];
