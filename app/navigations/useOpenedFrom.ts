import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '../state/rootReducer';
import { getNavReducer } from '../state/shell/selectors';
import { navigationRef, sceneOf, type SceneRoute } from './navigation';

interface Route {
  name: string;
  key: string;
  params?: object;
  /** The tabs, when the route is their bar. */
  state?: { index?: number; routes: { name: string }[] };
}

/** The scene that the present one was opened from, as it was then, with what that was opened with. */
export function useSceneBelow(): Partial<SceneRoute> {
  const route = useContext(NavigationRouteContext);
  const { getState } = useStore<RootState>();
  const [below] = useState((): Partial<SceneRoute> => {
    const routes = (navigationRef.isReady() ? (navigationRef.getRootState()?.routes ?? []) : []) as Route[];
    const opener = routes[routes.findIndex(({ key }) => key === route?.key) - 1];
    if (!opener) return { scene: getNavReducer(getState())[0] };
    const tab = opener.state?.routes[opener.state.index ?? 0].name;
    return tab ? { scene: tab } : sceneOf(opener);
  });
  return below;
}

export const useOpenedFrom = () => useSceneBelow().scene;
