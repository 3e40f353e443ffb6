import { useStore } from 'react-redux';
import { useScene } from '../../navigations/useScene';
import type { RootState } from '../../state/rootReducer';

/** Opens the import of the phone book; until it has been used, a page explains it first. */
export function useImportContact() {
  const store = useStore<RootState>();
  const { open } = useScene();
  return () => open(store.getState().users.contactImported ? 'importContact' : 'importContactStart');
}
