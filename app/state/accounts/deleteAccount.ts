import type { Dispatch } from 'redux';
import { api } from '../../services/api';
import { jsonStorage } from '../../services/jsonStorage';
import { clearMemberData } from '../signOut';
import { logout } from './actions';
import { USER_NAME_KEY } from './signedIn';

/** Deletes the member's account; once the server has done so, nothing of the member stays on this phone. */
export async function deleteAccount(dispatch: Dispatch, userId: string) {
  await api.forbidUser({ UserId: userId });
  // Before the sign-in form comes, which would offer the name.
  await jsonStorage.delete(USER_NAME_KEY).catch(() => undefined);
  dispatch(logout());
  // Another request may have met the ended session first, which keeps what the member was writing for the next sign-in.
  clearMemberData({ userId, isExpired: false });
}
