import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useScene } from '../../navigations/useScene';
import { emptyGroupPage, type GroupPage, isNoModerator } from '../../state/group/groupPage';
import type { RootState } from '../../state/rootReducer';

/** What is known of one institution, whatever other pages lie above or below. */
export const useOfGroup = <Field extends keyof GroupPage>(gId: string, field: Field): GroupPage[Field] =>
  useSelector(({ group: { pages } }: RootState) => (pages[gId] ?? emptyGroupPage)[field]);

/** Leaves a screen for those who look after an institution once the member does so no more. */
export function useForModerators(gId: string) {
  const scene = useScene();
  const isReleased = isNoModerator(useOfGroup(gId, 'groupDetail'));
  useEffect(() => {
    if (isReleased) scene.returnTo('groupDetail');
  }, [isReleased, scene]);
}
