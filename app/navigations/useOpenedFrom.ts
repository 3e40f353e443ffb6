import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { useStore } from 'react-redux';
import { getNavReducer } from '../state/selectors';
import type { RootState } from '../state/rootReducer';
import { sceneOf, TABBAR } from './navigation';

interface Route {
  name: string;
  key: string;
  params?: object;
  state?: { index?: number; routes: Omit<Route, 'key' | 'state'>[] };
}

const nameOf = (route: Route) =>
  sceneOf(route.name === TABBAR && route.state ? route.state.routes[route.state.index ?? 0] : route).scene;

/** The scene that the present one was opened from, as it was then. */
export function useOpenedFrom(): string | undefined {
  const scene = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const { getState } = useStore<RootState>();
  const [openedFrom] = useState(() => {
    const routes = (scene?.getState()?.routes ?? []) as Route[];
    const below = routes[routes.findIndex(({ key }) => key === route?.key) - 1];
    return below ? nameOf(below) : getNavReducer(getState())[0];
  });
  return openedFrom;
}
