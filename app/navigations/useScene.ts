import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useMemo } from 'react';
import { closeRoute, idOf, isShownRoute, openScene, replaceRoute, returnFrom, shownRoute } from './navigation';
import type { SceneKey } from './sceneTable';

const movesOf = (id?: string) => ({
  close: () => closeRoute(id),
  returnTo: (...scenes: SceneKey[]) => returnFrom(id, ...scenes),
  replace: ((...given: Parameters<typeof openScene>) => replaceRoute(id, ...given)) as typeof openScene,
  isShown: () => isShownRoute(id),
  open: ((...given: Parameters<typeof openScene>) => {
    if (isShownRoute(id)) openScene(...given);
  }) as typeof openScene,
});

/**
 * Moves between scenes for code that runs once a response has come. By then the member may have gone on or back, and be
 * with another patient. `close` closes this scene. `returnTo` closes it and those below it, down to another. `replace`
 * shows another in its place, whatever lies above it. `open` opens another, but only while this one is shown, which
 * `isShown` tells.
 *
 * Sheets and questions stand above all scenes and belong to none. The screen hands them the functions that they call.
 */
export function useScene() {
  const route = useContext(NavigationRouteContext);
  const id = route && idOf(route);
  return useMemo(() => movesOf(id), [id]);
}

/** The same of the scene that is shown now, for what a tap begins outside of its screen. */
export const shownScene = () => movesOf(shownRoute());
