import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useKeptForm } from '../../components/Form/useKeptForm';
import { clearAllChoose, restoreChoices } from '../../state/edChoose/actions';
import { INITIAL_STATE } from '../../state/edChoose/slice';
import type { RootState } from '../../state/rootReducer';
import { forgetUploads } from './useRecordUploads';

/**
 * What is chosen in all the steps lies in the store as long as the first one is open. It is kept until it is sent or given
 * up, both of which empty the store of it.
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
      // The end of a session empties the store, too.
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
