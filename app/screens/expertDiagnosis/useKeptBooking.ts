import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { clearAllChoose, restoreChoices } from '../../state/edChoose/actions';
import { INITIAL_STATE } from '../../state/edChoose/slice';
import type { RootState } from '../../state/rootReducer';
import { untilSignOut } from '../../state/signOut';
import { keptTexts } from '../../utils/keptTexts';
import { forgetUploads } from './useRecordUploads';

/**
 * What is chosen in all the steps lies in the store as long as the first one is open. It is kept until it is sent or given
 * up, both of which empty the store of it.
 */
export function useKeptBooking() {
  const store = useStore<RootState>();
  useEffect(() => {
    const { dispatch, getState, subscribe } = store;
    const { userId } = getState().users;
    const entry = keptTexts.entryOf(userId, 'expertDiagnosis');
    let noted = getState().edChoose;
    const stopKeeping = subscribe(() => {
      const { users, edChoose } = getState();
      // The end of a session empties the store, too.
      if (edChoose === noted || users.userId !== userId) return;
      noted = edChoose;
      keptTexts.keep(entry, edChoose === INITIAL_STATE ? undefined : JSON.stringify(edChoose));
    });
    void untilSignOut(keptTexts.load(entry)).then((kept) => {
      if (kept && getState().edChoose === INITIAL_STATE) dispatch(restoreChoices(JSON.parse(kept)));
    });
    return () => {
      stopKeeping();
      forgetUploads();
      dispatch(clearAllChoose());
    };
  }, [store]);
}
