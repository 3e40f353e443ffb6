import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';
import { isAuthUser, session } from '../services/session';
import type { SceneSettings } from './scene';
import type { SceneKey, SceneParams, TabSceneKey } from './sceneTable';

export const TABBAR = 'tabbar';
/** All scenes above the tab bar are one route, which names its scene: hundreds of routes would slow down each step. */
export const SCENE = 'scene';

type Params = Record<string, unknown>;
/** What the frame itself reads among the parameters of any scene. */
type FrameParams = {
  /** Shown from below. */
  isModal?: boolean;
  umengPageKey?: string;
  /** A scene with another key is built anew. */
  key?: string | number;
};
type ParamArguments<Given> = {} extends Given ? [params?: Given & FrameParams] : [params: Given & FrameParams];

export interface SceneRoute {
  scene: string;
  given?: Params;
}

export const navigationRef = createNavigationContainerRef<Record<string, Params | undefined>>();

let scenes: Record<string, Pick<SceneSettings, 'membersOnly' | 'needsPractice' | 'isOwnStep'>> = {};
let tabScenes: ReadonlyMap<unknown, TabSceneKey> = new Map();
/**
 * The router passes in the scenes, and the tabs by each of their names. This module does not import the scene table,
 * because every screen would then load it.
 */
export const declareScenes = (rows: typeof scenes, tabs: typeof tabScenes) => {
  scenes = rows;
  tabScenes = tabs;
};
export const isScene = (key: unknown): key is SceneKey => typeof key === 'string' && Object.hasOwn(scenes, key);

const dispatch = (action: Parameters<typeof navigationRef.dispatch>[0]) => {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
};

const route = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

/** What a route of the navigator stands for: a scene above the tab bar, or a tab. */
export const sceneOf = ({ name, params }: { name: string; params?: object }): SceneRoute =>
  name === SCENE ? (params as SceneRoute) : { scene: name, given: params as Params | undefined };
const sceneInFront = () => {
  const shown = route();
  return shown && sceneOf(shown);
};

export const currentScene = (): string => sceneInFront()?.scene ?? '';
export const currentParams = (): Params => sceneInFront()?.given ?? {};

/** The wanted scene, or the scene of the step that is missing before the member may see it, such as the sign-in. */
function allowed(scene: string, given?: Params): SceneRoute {
  const { membersOnly, needsPractice } = scenes[scene] ?? {};
  if (membersOnly && !isAuthUser()) return { scene: 'onboard' };
  if (needsPractice && !session.auth.isPractising) return { scene: 'serviceVerification' };
  return { scene, given };
}

const push = (scene: string, given?: Params) => dispatch(StackActions.push(SCENE, allowed(scene, given)));

/** Shows a scene above the present one. */
export function openScene<Key extends SceneKey>(key: Key, ...[params]: ParamArguments<SceneParams<Key>>): void {
  push(key, params);
}

/** Opens a scene or tab that the server or a link names, unless this version does not know it or keeps it for itself. */
export function openNamedScene(key: unknown, params?: Params): boolean {
  const tab = tabScenes.get(key);
  if (tab) jumpToScene(tab, params);
  else if (isScene(key) && !scenes[key].isOwnStep) push(key, params);
  else return false;
  return true;
}

export function popScene(count = 1): void {
  if (navigationRef.isReady() && navigationRef.canGoBack()) dispatch(StackActions.pop(count));
}

/** The scenes in the stack, the oldest first. */
const stack = () => (navigationRef.isReady() ? (navigationRef.getRootState()?.routes ?? []) : []);
export const openScenes = (): string[] => stack().map((opened) => sceneOf(opened).scene);

/** Identifies a scene as it was built. A scene that is built anew, usually for another record, gets another id. */
export const idOf = (opened: { key: string; name: string; params?: object }) =>
  `${opened.key} ${String(sceneOf(opened).given?.key)}`;
export const shownRoute = () => {
  const shown = route();
  return shown && idOf(shown);
};
export const isShownRoute = (id?: string) => shownRoute() === id;

/** Does something to that scene in the stack, whatever lies above it. */
const dispatchAt = (id: string | undefined, action: Parameters<typeof navigationRef.dispatch>[0]) => {
  const found = stack().find((opened) => idOf(opened) === id);
  if (found) dispatch({ ...action, source: found.key, target: navigationRef.getRootState()?.key } as typeof action);
};

export const closeRoute = (id?: string) => dispatchAt(id, StackActions.pop());

/**
 * Closes a scene and those below it, down to the newest one with one of these keys. If there is none, it closes only
 * the scene itself.
 */
export function returnFrom(id: string | undefined, ...keys: string[]): void {
  const place = stack().findIndex((opened) => idOf(opened) === id);
  const target = openScenes().findLastIndex((key, at) => at < place && keys.includes(key));
  dispatchAt(id, StackActions.pop(target < 0 ? 1 : place - target));
}

export function closeScenes(keys: ReadonlySet<string>): void {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const routes = state?.routes.filter((opened) => !keys.has(sceneOf(opened).scene)) ?? [];
  if (state && routes.length) dispatch(CommonActions.reset({ ...state, index: routes.length - 1, routes }));
}

/** Shows a scene in place of the one with this id. */
export function replaceRoute<Key extends SceneKey>(
  id: string | undefined,
  key: Key,
  ...[given]: ParamArguments<SceneParams<Key>>
): void {
  dispatchAt(id, StackActions.replace(SCENE, allowed(key, given)));
}

const giveParams = (to: { key: string; name: string }, given: Params) =>
  dispatch({ ...CommonActions.setParams(to.name === SCENE ? { given } : given), source: to.key });

/** Goes back to the newest open scene of that key, or one scene back when there is none. */
export function popToScene(key: SceneKey, params?: Params): void {
  const opened = stack();
  const position = openScenes().lastIndexOf(key);
  const above = opened.length - 1 - position;
  if (position < 0) popScene();
  else if (above) popScene(above);
  if (position >= 0 && params) giveParams(opened[position], { ...sceneOf(opened[position]).given, ...params });
}

/** Shows a scene in place of the present one. */
export function replaceScene<Key extends SceneKey>(key: Key, ...[given]: ParamArguments<SceneParams<Key>>): void {
  dispatch(StackActions.replace(SCENE, allowed(key, given)));
}

/**
 * Gives the present scene other parameters; with a fresh `key` among them it is built anew. None of the former ones stay:
 * they were about another record.
 */
export const refreshScene = (params: Params): void => {
  const shown = route();
  if (shown) giveParams(shown, params);
};

/** Shows a tab, closing what is open above the tab bar. */
export const jumpToScene = (key: TabSceneKey, params?: Params): void =>
  dispatch(CommonActions.navigate(TABBAR, { screen: key, params }, { pop: true }));

/** Opens a scene by its name from code outside screens; "goBack" and "pop" close the present one. */
export const navigate = (name: string, params?: Params): void => {
  if (name === 'goBack' || name === 'pop') popScene();
  else openNamedScene(name, params);
};
export const goBack = () => navigate('pop');
