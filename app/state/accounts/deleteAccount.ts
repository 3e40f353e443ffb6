import type { Dispatch } from 'redux';
import { api } from '../../services/api';
import { isDecided, type RequestError } from '../../services/api/http';
import { ERROR_MESSAGE } from '../../services/constants/errors';
import { jsonStorage } from '../../services/jsonStorage';
import { clearMemberData } from '../signOut';
import { logout } from './actions';
import { USER_NAME_KEY } from './signedIn';

/** When the answer is lost the server is asked once more: if it no longer knows the member, the account is gone. */
async function forbid(UserId: string) {
  try {
    await api.forbidUser({ UserId });
  } catch (error) {
    if (isDecided(error as RequestError)) throw error;
    await api.forbidUser({ UserId }).catch((second: RequestError) => {
      if (second.message !== ERROR_MESSAGE.invalidUserToken) throw second;
    });
  }
}

/** Deletes the member's account; once the server has done so, nothing of the member stays on this phone. */
export async function deleteAccount(dispatch: Dispatch, userId: string) {
  await forbid(userId);
  // Before the sign-in form comes, which would offer the name.
  await jsonStorage.delete(USER_NAME_KEY).catch(() => undefined);
  dispatch(logout());
  // Another request may have met the ended session first, which keeps what the member was writing for the next sign-in.
  clearMemberData({ userId, isExpired: false });
}
