import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '../state/rootReducer';
import { getNavReducer } from '../state/shell/selectors';
import { navigationRef, sceneOf } from './navigation';

interface Route {
  name: string;
  key: string;
  params?: object;
  /** The tabs, when the route is their bar. */
  state?: { index?: number; routes: { name: string }[] };
}

/** The scene that the present one was opened from, as it was then. */
export function useOpenedFrom(): string | undefined {
  const route = useContext(NavigationRouteContext);
  const { getState } = useStore<RootState>();
  const [openedFrom] = useState(() => {
    const routes = (navigationRef.isReady() ? (navigationRef.getRootState()?.routes ?? []) : []) as Route[];
    const opener = routes[routes.findIndex(({ key }) => key === route?.key) - 1];
    if (!opener) return getNavReducer(getState())[0];
    return opener.state?.routes[opener.state.index ?? 0].name ?? sceneOf(opener).scene;
  });
  return openedFrom;
}
