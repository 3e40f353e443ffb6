import type { Dispatch } from 'redux';
import { api } from '../../services/api';
import { isDecided, type RequestError } from '../../services/api/http';
import { ERROR_MESSAGE } from '../../services/constants/errors';
import { jsonStorage } from '../../services/jsonStorage';
import { session } from '../../services/session';
import { keptTexts } from '../../utils/keptTexts';
import { UNSEEN_MESSAGES } from '../../utils/storedTexts';
import { clearMemberData } from '../signOut';
import { logout } from './actions';
import { rememberUserName, USER_NAME_KEY } from './signedIn';

/** Whether the member who asked is still signed in: the server may have ended the session along with the account. */
const isSignedIn = (userId: string) => session.auth.currentUserId === userId;

/** When the answer is lost the server is asked once more: if it no longer knows the member, the account is gone. */
async function forbid(UserId: string) {
  try {
    await api.forbidUser({ UserId });
  } catch (error) {
    if (isDecided(error as RequestError)) throw error;
    if (!isSignedIn(UserId)) return;
    await api.forbidUser({ UserId }).catch((second: RequestError) => {
      if (second.message !== ERROR_MESSAGE.invalidUserToken) throw second;
    });
  }
}

/** Deletes the member's account; once the server has done so, nothing of the member stays on this phone. */
export async function deleteAccount(dispatch: Dispatch, userId: string) {
  const { userName } = session.user;
  // The sign-in form would offer the name. It can appear before the deletion is confirmed, as soon as the session ends.
  await jsonStorage.delete(USER_NAME_KEY).catch(() => undefined);
  await forbid(userId).catch(async (error) => {
    await rememberUserName(userName);
    throw error;
  });
  if (isSignedIn(userId)) dispatch(logout());
  // An expired session has kept what the member was writing for the next sign-in.
  else clearMemberData({ userId, isExpired: false });
  // A sign-out leaves the note of unseen messages for the next sign-in, which will never come.
  await keptTexts.forgetForm(keptTexts.entryOf(userId, UNSEEN_MESSAGES)).catch(() => undefined);
}
