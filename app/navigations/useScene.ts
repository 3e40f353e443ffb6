import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useMemo } from 'react';
import { closeRoute, isShownRoute, openScene, popToScene } from './navigation';
import type { SceneKey } from './sceneTable';

/**
 * What a screen does once an answer has come: by then the member may have gone on or back. `close` closes this scene
 * and no other one; `open` opens another and `returnTo` goes back to one, both only while this one is shown, which
 * `isShown` tells.
 */
export function useScene() {
  const key = useContext(NavigationRouteContext)?.key;
  return useMemo(
    () => ({
      close: () => closeRoute(key),
      returnTo: (scene: SceneKey) => {
        if (isShownRoute(key)) popToScene(scene);
      },
      isShown: () => isShownRoute(key),
      open: ((...given: Parameters<typeof openScene>) => {
        if (isShownRoute(key)) openScene(...given);
      }) as typeof openScene,
    }),
    [key],
  );
}
