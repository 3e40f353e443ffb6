import { currentScene, openScene, refreshScene } from '../../navigations/navigation';
import type { SceneKey } from '../../navigations/sceneTable';

/** Builds the shown scene anew with these parameters. */
export const refreshShown = (params: object = {}) => refreshScene({ refresh: true, ...params, key: Math.random() });

/** Opens a scene, or builds it anew for these parameters when it is the one shown. */
export function openOrRefresh(key: SceneKey, params: object = {}, onlyRefreshed: object = {}) {
  if (currentScene() === key) refreshShown({ ...params, ...onlyRefreshed });
  else openScene(key, params as never);
}
