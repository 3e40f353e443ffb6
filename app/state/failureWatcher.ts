import { put, takeEvery } from 'typed-redux-saga';
import { ERROR_MESSAGE } from '../services/constants/errors';
import { showError } from '../utils/rootToast';
import { endExpiredSession, LOGOUT_USER } from './accounts/actions';
import type { Action } from './requests';

type FailedAction = Action<{ error?: Error | string; isQuiet?: boolean }>;

const hasFailed = ({ type, error }: FailedAction) => type.includes('FAILURE') && Boolean(error);

/**
 * Tells the member of every failed request, unless it was made `quietly`, or signs out when the server no longer knows
 * the token.
 */
function* tell({ type, error, isQuiet }: FailedAction) {
  if (typeof error === 'object' && error.message === ERROR_MESSAGE.invalidUserToken) {
    if (type !== LOGOUT_USER.FAILURE) yield* put(endExpiredSession());
    return;
  }
  if (!isQuiet) showError(error);
}

export function* failureWatcher() {
  yield* takeEvery(hasFailed, tell);
}
