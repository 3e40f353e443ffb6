import { useStore } from 'react-redux';
import type { CommonDataState } from '../../state/lookups/slice';
import { type Action, ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { useOpening } from '../Control/useOpening';

type ListName =
  | 'departments'
  | 'titleOptions'
  | 'specialties'
  | 'degrees'
  | 'positions'
  | 'opportunityTypes'
  | 'employeeSize';

/**
 * A row may be tapped before the list has arrived that it lets the member choose from. For a member who has gone on
 * meanwhile the list never comes, so that nothing opens.
 */
export function useLoadedList() {
  const { dispatch, getState } = useStore<RootState>();
  const load = useOpening(async (request: Action, open: () => void) => {
    await ask(dispatch, request);
    return open;
  });
  return async <Name extends ListName>(name: Name, request: Action): Promise<CommonDataState[Name]> => {
    if (!getState().commonData[name]?.length) await new Promise<void>((open) => void load(request, open));
    return getState().commonData[name];
  };
}
