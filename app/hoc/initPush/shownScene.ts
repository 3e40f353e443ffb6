import { currentScene, openScene, refreshScene } from '../../navigations/navigation';

/** Builds the shown scene anew with these parameters. */
export const refreshShown = (params: object = {}) => refreshScene({ refresh: true, ...params, key: Math.random() });

/** Opens a scene, or builds it anew for these parameters when it is the one shown. */
export const openOrRefresh: typeof openScene = (key, ...params) => {
  if (currentScene() === key) refreshShown(...params);
  else openScene(key, ...params);
};
