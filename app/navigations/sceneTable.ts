import { RootScenes } from './RootScenes';
import type { Scene } from './scene';
import { ShareScenes } from './ShareScenes';
import { routerScenes } from './routerScenes';
import type { tabs } from './tabs';

/** Every scene that can be opened above another. */
export const scenes = { ...routerScenes, ...RootScenes, ...ShareScenes };

export type SceneKey = keyof typeof scenes;
export type TabSceneKey = (typeof tabs)[number]['scene'];
export type SceneParams<Key extends SceneKey> = (typeof scenes)[Key] extends Scene<infer Params> ? Params : never;
