import { put, take } from 'redux-saga/effects';
import { action, createRequestTypes, every } from './requests';

/**
 * The state and the workers of the areas are more than the sign-in screen should wait for. They come
 * while it is being read, at the latest before somebody is signed in.
 */
export const LOAD_AREAS = createRequestTypes('LOAD_AREAS');

export const loadAreas = () => action(LOAD_AREAS.REQUEST);

export const areasAnswer = every(LOAD_AREAS, async () => ({}));

export function* areasLoaded() {
  yield put(loadAreas());
  yield take(LOAD_AREAS.SUCCESS);
}
