import { useEffect, useLayoutEffect, useRef } from 'react';
import { IsAndroid } from '../../platform/screen';
import { session } from '../../services/session';
import { checkAppStatus, currentUser, profileTabRedDotStatus, updateAppState } from '../../state/accounts/actions';
import { correctNumbers } from '../../state/notifications/actions';
import { countAll } from '../../state/notifications/numbers';
import { getCheckInPending } from '../../state/point/actions';
import { getMyPoints, getProfile } from '../../state/profile/actions';
import { type Action, quietly } from '../../state/requests';
import type { AppStore } from '../../state/store';
import { getUpToDataCookies } from '../../state/uptodate/actions';
import { useReconnected } from '../../utils/useReconnected';

export const isMember = ({ getState }: AppStore) => Boolean(getState().auth.token) && !getState().auth.isVisitor;

/** Asks the server a while later, unless the member has signed out by then. */
export const askLater = (store: AppStore, delay: number, actions: () => Action[]) =>
  void setTimeout(() => {
    if (isMember(store)) for (const action of actions()) store.dispatch(quietly(action));
  }, delay);

/** What is asked of the server when the application starts with somebody signed in. */
export function useStartRequests(store: AppStore) {
  // Before the first screen asks for anything.
  useLayoutEffect(() => {
    const { token } = store.getState().auth;
    if (!token) return;
    session.globalStore(token);
    store.dispatch(currentUser());
  }, [store]);

  useEffect(() => {
    if (isMember(store)) {
      store.dispatch(getCheckInPending());
      if (IsAndroid()) store.dispatch(updateAppState(true));
      askLater(store, 2000, () => [getProfile(), getMyPoints()]);
      askLater(store, 4000, () => countAll(store.getState()));
    } else if (store.getState().auth.token) {
      store.dispatch(profileTabRedDotStatus(true));
    }
    if (store.getState().auth.token) store.dispatch(checkAppStatus());
  }, [store]);

  const credentialRepeatedFor = useRef<string>(null);
  // Nobody tells of what came while there was no connection.
  useReconnected(() => {
    if (!isMember(store)) return;
    store.dispatch(getCheckInPending());
    store.dispatch(correctNumbers());
    const { auth, users } = store.getState();
    if (!auth.uptodateEnabled || users.updCookies || credentialRepeatedFor.current === users.userId) return;
    // Once for each member: the server has it from outside, where it may be missing for long. Each return to the front
    // asks, too.
    credentialRepeatedFor.current = users.userId;
    store.dispatch(quietly(getUpToDataCookies()));
  });
}
