import { useSelector } from 'react-redux';
import { useSceneBelow } from '../../navigations/useOpenedFrom';
import { CURRENT_SCENES } from '../../services/constants/scenes';
import { emptyGroupPage, type GroupPage } from '../../state/group/groupPage';
import type { RootState } from '../../state/rootReducer';

/** What is known of one institution, whatever other pages lie above or below. */
export const useOfGroup = <Field extends keyof GroupPage>(gId: string, field: Field): GroupPage[Field] =>
  useSelector(({ group: { pages } }: RootState) => (pages[gId] ?? emptyGroupPage)[field]);

const GROUP_SCENES = new Set<unknown>([
  CURRENT_SCENES.groupDetail,
  CURRENT_SCENES.groupActivitiesList,
  CURRENT_SCENES.groupNotification,
]);

/** The institution from one of whose pages the present scene was opened. */
export function useGroupBelow(): string | undefined {
  const { scene, given: { gId, rgId } = {} } = useSceneBelow();
  return GROUP_SCENES.has(scene) ? ((gId ?? rgId) as string | undefined) : undefined;
}
