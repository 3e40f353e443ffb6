import { put, takeEvery } from 'typed-redux-saga';
import { ERROR_MESSAGE } from '../services/constants/errors';
import { showRootToast } from '../utils/rootToast';
import { endExpiredSession, LOGOUT_USER } from './accounts/actions';
import type { Action } from './requests';

const SILENCE = 5000;

let lastText = '';
let lastShown = -Infinity;

type FailedAction = Action<{ error?: Error | string }>;

const hasFailed = ({ type, error }: FailedAction) => type.includes('FAILURE') && Boolean(error);

/** Tells the member of every failed request, once, or signs out when the server no longer knows the token. */
function* tell({ type, error }: FailedAction) {
  if (typeof error === 'object' && error.message === ERROR_MESSAGE.invalidUserToken) {
    if (type !== LOGOUT_USER.FAILURE) yield* put(endExpiredSession());
    return;
  }
  const text = String(error);
  const now = Date.now();
  if (text === lastText && Math.abs(now - lastShown) <= SILENCE) return;
  showRootToast(text, true);
  lastText = text;
  lastShown = now;
}

export function* failureWatcher() {
  yield* takeEvery(hasFailed, tell);
}
