import { useStore } from 'react-redux';
import { strings } from '../../../services/translations';
import type { RootState } from '../../../state/rootReducer';
import { showRootToast } from '../../../utils/rootToast';

/** Tells the member when nothing can be sent now, so that what was written stays where it is. */
export function useConnectionCheck() {
  const { getState } = useStore<RootState>();
  return () => {
    const { isConnected } = getState().settings;
    if (!isConnected) showRootToast(strings('common.notnetwork_text'), true);
    return isConnected;
  };
}
