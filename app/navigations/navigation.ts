import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';
import type { SceneKey, SceneParams, TabSceneKey } from './sceneTable';

export const TABBAR = 'tabbar';

type Params = Record<string, unknown>;
type ParamArguments<Given> = {} extends Given ? [params?: Given & Params] : [params: Given & Params];

export const navigationRef = createNavigationContainerRef<Record<string, Params | undefined>>();

let sceneKeys = new Set<unknown>();
let tabKeys = new Set<unknown>();
/** The router tells which scenes there are; this module stays free of the table, which every screen would pull in. */
export const declareScenes = (scenes: Iterable<string>, tabs: Iterable<string>) => {
  sceneKeys = new Set(scenes);
  tabKeys = new Set(tabs);
};
export const isScene = (key: unknown): key is SceneKey => sceneKeys.has(key);
const isTab = (key: unknown): key is TabSceneKey => tabKeys.has(key);

const dispatch = (action: Parameters<typeof navigationRef.dispatch>[0]) => {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
};

const route = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

export const currentScene = (): string => route()?.name ?? '';
export const currentParams = (): Params => (route()?.params as Params | undefined) ?? {};

/** Shows a scene above the present one. */
export function openScene<Key extends SceneKey>(key: Key, ...[params]: ParamArguments<SceneParams<Key>>): void {
  dispatch(StackActions.push(key as string, params));
}

/** Opens a scene or tab that the server or a link names, and nothing when this version does not know it. */
export function openNamedScene(key: unknown, params?: Params): boolean {
  if (isTab(key)) jumpToScene(key, params);
  else if (isScene(key)) dispatch(StackActions.push(key, params));
  else return false;
  return true;
}

export function popScene(count = 1): void {
  if (navigationRef.isReady() && navigationRef.canGoBack()) dispatch(StackActions.pop(count));
}

/** Goes back to the newest open scene of that key, or one scene back when there is none. */
export function popToScene(key: SceneKey, params?: Params): void {
  if (openScenes().includes(key)) dispatch(StackActions.popTo(key, params));
  else popScene();
}

/** The keys of the scenes in the stack, the oldest first. */
export const openScenes = (): string[] =>
  navigationRef.isReady() ? (navigationRef.getRootState()?.routes ?? []).map(({ name }) => name) : [];

/** Shows a scene in place of the present one. */
export function replaceScene<Key extends SceneKey>(key: Key, ...[params]: ParamArguments<SceneParams<Key>>): void {
  dispatch(StackActions.replace(key, params));
}

/** Gives the present scene further parameters; with a fresh `key` among them it is built anew. */
export const refreshScene = (params: Params): void => {
  const shown = route();
  if (shown) dispatch({ ...CommonActions.setParams(params), source: shown.key });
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
