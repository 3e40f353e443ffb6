import { analytics } from '../services/analytics';
import { currentParams, currentScene } from './navigation';
import type { SceneSettings } from './scene';

let lastPageName = '';

export function onEnter() {
  const { umengPageKey = '' } = currentParams() as { umengPageKey?: string };
  lastPageName = `${currentScene()}${umengPageKey}`;
  analytics.onPageStart(lastPageName);
}

export const onExit = () => analytics.onPageEnd(lastPageName);

/** The scene tells the usage statistics when it starts and stops being shown. */
export const Action: SceneSettings = { onEnter, onExit };
/** The same for a scene that draws its own top bar. */
export const HideNavAction: SceneSettings = { ...Action, hideNavBar: true };
