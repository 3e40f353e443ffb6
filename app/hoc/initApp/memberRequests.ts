import { useEffect, useLayoutEffect } from 'react';
import { IsAndroid } from '../../platform/screen';
import { session } from '../../services/session';
import { checkAppStatus, currentUser, profileTabRedDotStatus, updateAppState } from '../../state/accounts/actions';
import { getToDoListAllNumber } from '../../state/chronicPain/actions';
import { GetAllInitNumbers } from '../../state/notifications/actions';
import {
  countTodayNewPatients,
  getCountConsultationMessages,
  getPendingPatientNumber,
} from '../../state/patientCare/actions';
import { getCheckInPending } from '../../state/point/actions';
import { getMyPoints, getProfile } from '../../state/profile/actions';
import type { Action } from '../../state/requests';
import type { AppStore } from '../../state/store';

export const isMember = ({ getState }: AppStore) => Boolean(getState().auth.token) && !getState().auth.isVisitor;

/** Asks the server a while later, unless the member has signed out by then. */
export const askLater = (store: AppStore, delay: number, actions: () => Action[]) =>
  void setTimeout(() => {
    if (isMember(store)) for (const action of actions()) store.dispatch(action);
  }, delay);

/** The counts of a doctor who looks after patients, with those of the studio's checklist once it has been seen. */
export function patientCareCounts({ getState }: AppStore) {
  const { users, chronicPain } = getState();
  if (!users.patientCareEnabled) return [];
  const checklist = chronicPain.hasToDoNumbers ? [getToDoListAllNumber(), countTodayNewPatients()] : [];
  return [getPendingPatientNumber(), getCountConsultationMessages(), ...checklist];
}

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
      askLater(store, 4000, () => [GetAllInitNumbers(), ...patientCareCounts(store)]);
    } else if (store.getState().auth.token) {
      store.dispatch(profileTabRedDotStatus(true));
    }
    if (store.getState().auth.token) store.dispatch(checkAppStatus());
  }, [store]);
}
