import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useKeptForm } from '../../components/Form/useKeptForm';
import { clearAllChoose, restoreChoices } from '../../state/edChoose/actions';
import { INITIAL_STATE } from '../../state/edChoose/slice';
import type { RootState } from '../../state/rootReducer';
import { forgetUploads } from './useRecordUploads';

/**
 * The store holds the choices of all steps while the first step is open. A saved copy stays until the booking is sent
 * or given up. Both also clear the store.
 */
export function useKeptBooking() {
  const store = useStore<RootState>();
  const { values, hasChanged, change, forget } = useKeptForm('expertDiagnosis', INITIAL_STATE);
  useEffect(() => {
    if (hasChanged && store.getState().edChoose === INITIAL_STATE) store.dispatch(restoreChoices(values));
  }, [hasChanged, store, values]);
  useEffect(() => {
    const { dispatch, getState, subscribe } = store;
    const { userId } = getState().users;
    let noted = getState().edChoose;
    const stopKeeping = subscribe(() => {
      const { users, edChoose } = getState();
      // The end of a session also empties the store. That must not clear the saved copy.
      if (edChoose === noted || users.userId !== userId) return;
      noted = edChoose;
      change(edChoose);
    });
    return () => {
      stopKeeping();
      forgetUploads();
      dispatch(clearAllChoose());
    };
  }, [change, store]);
  return forget;
}
