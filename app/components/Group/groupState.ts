import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useScene } from '../../navigations/useScene';
import { emptyGroupPage, type GroupPage, isNoModerator } from '../../state/group/groupPage';
import type { RootState } from '../../state/rootReducer';

/**
 * One field of what is known about an institution. Each institution has its own state, whatever other pages are open.
 */
export const useOfGroup = <Field extends keyof GroupPage>(gId: string, field: Field): GroupPage[Field] =>
  useSelector(({ group: { pages } }: RootState) => (pages[gId] ?? emptyGroupPage)[field]);

/** Leaves a screen for an institution's moderators once the member is no longer one of them. */
export function useForModerators(gId: string) {
  const scene = useScene();
  const isReleased = isNoModerator(useOfGroup(gId, 'groupDetail'));
  useEffect(() => {
    if (isReleased) scene.returnTo('groupDetail');
  }, [isReleased, scene]);
}
