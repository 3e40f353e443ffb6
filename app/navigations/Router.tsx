import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { initApp } from '../hoc/initApp';
import { initPush } from '../hoc/initPush';
import { lockOrientation } from '../hoc/lockOrientation';
import type { RootState } from '../state/rootReducer';
import { focusScene } from '../state/shell/navSlice';
import { declareScenes, navigationRef, TABBAR } from './navigation';
import { isRegistering, mustRebuild, type RouterState } from './rebuildRule';
import type { SceneRow, SceneSettings } from './scene';
import { hostOf } from './SceneHost';
import { scenes } from './sceneTable';
import { TabBar } from './TabBar';
import { tabs } from './tabs';

const Stack = createNativeStackNavigator<Record<string, { isModal?: boolean } | undefined>>();

/** These always come in from the bottom; others do when they are opened with `isModal`. */
const MODAL_SCENES = new Set([
  'updDetail',
  'onboard',
  'addFeed',
  'addFeedLink',
  'createOpportunity',
  'manageEdu',
  'manageExp',
  'manageProfessionalArea',
  'manageAwards',
  'managePub',
  'offboardColleagues',
  'customOpportunity',
  'shareMedal',
  'countrySelect',
  'stateSelect',
  'pageSelect',
  'multiSelect',
  'subPageSelect',
  'citySelect',
  'fillContent',
  TABBAR,
  'shareQuizResult',
]);

const sceneTable = Object.entries(scenes as Record<string, SceneRow>).map(([name, row]) => ({
  name,
  row,
  component: hostOf(row),
}));
const settingsOf = new Map<string, SceneSettings>([
  ...sceneTable.map(({ name, row }) => [name, row] as const),
  ...tabs.map((tab) => [tab.scene, tab.row] as const),
]);
declareScenes(
  Object.keys(scenes),
  tabs.map((tab) => tab.scene),
);

const optionsOf =
  (name: string, { gesturesEnabled = true }: SceneSettings) =>
  ({ route }: { route: { params?: { isModal?: boolean } } }): NativeStackNavigationOptions => ({
    gestureEnabled: gesturesEnabled,
    animation: MODAL_SCENES.has(name) || route.params?.isModal ? 'fade_from_bottom' : 'default',
  });

function useRouterState(): RouterState {
  const { token, isVisitor, groupClassification, uptodateEnabled, showResidency, appCountry } = useSelector(
    (state: RootState) => state.auth,
  );
  const appInReview = useSelector((state: RootState) => state.users.appInReview);
  const currentThemeSetting = useSelector((state: RootState) => state.storage.currentThemeSetting);
  return {
    token,
    isVisitor,
    groupClassification,
    uptodateEnabled,
    showResidency,
    appCountry,
    appInReview,
    currentThemeSetting,
  };
}

/** Counts how often the scenes had to be built anew, and keeps the state that they were built for. */
function useBuild() {
  const next = useRouterState();
  const build = useRef({ count: 0, state: next, seen: next });
  if (mustRebuild(build.current.seen, next)) build.current = { count: build.current.count + 1, state: next, seen: next };
  else if (!isRegistering()) build.current.seen = next;
  return build.current;
}

/** Tells the scene that stops being shown, the store, and the scene now shown. */
function useSceneChanges() {
  const dispatch = useDispatch();
  const shown = useRef<{ key: string; name: string } | undefined>(undefined);
  return () => {
    const next = navigationRef.getCurrentRoute();
    if (!next || next.key === shown.current?.key) return;
    const before = shown.current;
    shown.current = next;
    if (before) settingsOf.get(before.name)?.onExit?.(dispatch);
    dispatch(focusScene(next.name));
    settingsOf.get(next.name)?.onEnter?.(dispatch);
  };
}

/** The whole tree of scenes: the tab bar for a member or visitor, else the sign-in screen, and all others above. */
function Scenes() {
  const { count, state } = useBuild();
  const tellSceneChange = useSceneChanges();
  return (
    <NavigationContainer key={count} ref={navigationRef} onReady={tellSceneChange} onStateChange={tellSceneChange}>
      <Stack.Navigator
        initialRouteName={state.token ? TABBAR : 'initLogin'}
        screenOptions={{ headerShown: false, freezeOnBlur: true }}
      >
        <Stack.Screen name={TABBAR}>{() => <TabBar member={state} />}</Stack.Screen>
        {sceneTable.map(({ name, row, component }) => (
          <Stack.Screen key={name} name={name} component={component as never} options={optionsOf(name, row)} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

export const Router = lockOrientation(initPush(initApp(Scenes)));
