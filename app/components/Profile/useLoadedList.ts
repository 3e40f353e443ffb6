import { useStore } from 'react-redux';
import type { CommonDataState } from '../../state/lookups/slice';
import { type Action, ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { coverScreen } from '../Modal/coverScreen';

type ListName =
  | 'departments'
  | 'titleOptions'
  | 'specialties'
  | 'degrees'
  | 'positions'
  | 'opportunityTypes'
  | 'employeeSize';

/**
 * A row may be tapped before the list has arrived that it lets the member choose from. The form is covered until then:
 * the list could otherwise open while the form is being saved or left.
 */
export function useLoadedList() {
  const { dispatch, getState } = useStore<RootState>();
  return async <Name extends ListName>(name: Name, request: Action): Promise<CommonDataState[Name]> => {
    if (!getState().commonData[name]?.length) {
      const { remove } = coverScreen();
      await ask(dispatch, request).finally(remove);
    }
    return getState().commonData[name];
  };
}
