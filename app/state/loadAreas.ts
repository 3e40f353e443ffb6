import { put, take } from 'redux-saga/effects';
import { action, createRequestTypes, every } from './requests';

/**
 * Loads the state and the workers of the areas. The sign-in screen does not wait for them, but they are there before
 * somebody is signed in.
 */
export const LOAD_AREAS = createRequestTypes('LOAD_AREAS');

export const loadAreas = () => action(LOAD_AREAS.REQUEST);

export const areasAnswer = every(LOAD_AREAS, async () => ({}));

export function* areasLoaded() {
  yield put(loadAreas());
  yield take(LOAD_AREAS.SUCCESS);
}
