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

function useReturnToGroup(isReleased: boolean) {
  const scene = useScene();
  useEffect(() => {
    if (isReleased) scene.returnTo('groupDetail');
  }, [isReleased, scene]);
}

/** Leaves a screen for an institution's moderators once the member is no longer one of them. */
export const useForModerators = (gId: string) => useReturnToGroup(isNoModerator(useOfGroup(gId, 'groupDetail')));

/** Leaves a screen once the member no longer belongs to the institution, if it is only for those who do. */
export function useForGroupMembers(gId: string, isOnlyForThem?: boolean) {
  const { kqvId, IsGroupMember } = useOfGroup(gId, 'groupDetail');
  useReturnToGroup(Boolean(isOnlyForThem && kqvId && !IsGroupMember));
}
