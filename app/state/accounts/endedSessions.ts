import { call, delay, takeLatest } from 'redux-saga/effects';
import { secureStorage } from '../../platform/secureStorage';
import { api } from '../../services/api';
import { isDecided, type RequestError } from '../../services/api/http';
import { ERROR_MESSAGE } from '../../services/constants/errors';
import type { Watcher } from '../requests';
import { SIGN_OUT_UNHEARD } from './actions';

const KEY = 'endedSessions';
const RETRY_AFTER = 60_000;

const readTokens = async (): Promise<string[]> => JSON.parse((await secureStorage.get(KEY)) ?? '[]');
const writeTokens = (tokens: string[]) =>
  tokens.length ? secureStorage.set(KEY, JSON.stringify(tokens)) : secureStorage.delete(KEY);

/** Signs the present session out at the server, now or as soon as that can be reached. Gives what it failed with. */
export async function endSession(token: string) {
  try {
    await api.logout();
  } catch (reason) {
    const error = reason as RequestError;
    // A token that the server no longer knows is signed out.
    if (Object.values<string>(ERROR_MESSAGE).includes(error.message)) return;
    // The server still accepts the token, so it is kept for another try.
    if (token && !isDecided(error)) {
      await readTokens()
        .then((tokens) => writeTokens([...tokens, token]))
        .catch(() => undefined);
    }
    return error;
  }
}

/** Tells the server of the sign-outs that it has missed. Gives whether some are still to be told. */
async function endMissedSessions() {
  for (const token of await readTokens()) {
    const error = await api.endSession(token).then(
      () => undefined,
      (reason: RequestError) => reason,
    );
    if (error && !isDecided(error)) return true;
    await writeTokens((await readTokens()).filter((kept) => kept !== token));
  }
  return false;
}

function* tellUntilHeard(): Generator<unknown, void, boolean> {
  while (yield call(() => endMissedSessions().catch(() => false))) yield delay(RETRY_AFTER);
}

export const endedSessionsWatcher: Watcher = Object.assign(
  function* () {
    yield takeLatest(SIGN_OUT_UNHEARD, tellUntilHeard);
    yield call(tellUntilHeard);
  },
  { requestType: '' },
);
