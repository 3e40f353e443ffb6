import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setCurrentGroup } from '../../state/group/actions';
import { emptyGroupPage, type GroupPage } from '../../state/group/groupPage';
import type { RootState } from '../../state/rootReducer';

/** What is known of one institution, whatever other pages lie above or below. */
export const useOfGroup = <Field extends keyof GroupPage>(gId: string, field: Field): GroupPage[Field] =>
  useSelector(({ group: { pages } }: RootState) => (pages[gId] ?? emptyGroupPage)[field]);

/** Whenever the scene is in front, comments and posts are written from the page of this institution. */
export function useAsCurrentGroup(gId: string) {
  const dispatch = useDispatch();
  const scene = useContext(NavigationContext);
  useEffect(() => {
    const tell = () => void dispatch(setCurrentGroup(gId));
    if (!scene || scene.isFocused()) tell();
    return scene?.addListener('focus', tell);
  }, [dispatch, scene, gId]);
}
