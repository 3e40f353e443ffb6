import { useSelector } from 'react-redux';
import { emptyGroupPage, type GroupPage } from '../../state/group/groupPage';
import type { RootState } from '../../state/rootReducer';

/** What is known of one institution, whatever other pages lie above or below. */
export const useOfGroup = <Field extends keyof GroupPage>(gId: string, field: Field): GroupPage[Field] =>
  useSelector(({ group: { pages } }: RootState) => (pages[gId] ?? emptyGroupPage)[field]);
