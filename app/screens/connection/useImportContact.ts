import { useDispatch, useStore } from 'react-redux';
import { useScene } from '../../navigations/useScene';
import { fromProfileToContact } from '../../state/connection/actions';
import type { RootState } from '../../state/rootReducer';

/** Opens the import of the phone book; until it has been used, a page explains it first. */
export function useImportContact() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const { open } = useScene();
  return () => {
    dispatch(fromProfileToContact(false));
    open(store.getState().users.contactImported ? 'importContact' : 'importContactStart');
  };
}
