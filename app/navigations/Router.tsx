import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { RootToast } from '../components/Toast/RootToast';
import { fetchedLater } from '../hoc/fetchedLater';
import { initApp } from '../hoc/initApp';
import { initPush } from '../hoc/initPush';
import { lockOrientation } from '../hoc/lockOrientation';
import type { RootState } from '../state/rootReducer';
import { isRegistering } from '../state/accounts/selectors';
import { focusScene } from '../state/shell/navSlice';
import { currentScene, declareScenes, navigationRef, openScenes, SCENE, type SceneRoute, TABBAR } from './navigation';
import { mustRebuild, type RouterState } from './rebuildRule';
import type { SceneRow } from './scene';
import { SceneHost } from './SceneHost';
import { scenes } from './sceneTable';
import { TabBar } from './TabBar';
import { tabs } from './tabs';
import { TapShield } from './TapShield';

const HiddenPages = fetchedLater(() => import('../components/UpToDate/HiddenPages'));

const Stack = createNativeStackNavigator<{ [TABBAR]: undefined; [SCENE]: SceneRoute }>();

const rows = scenes as Record<string, SceneRow>;
const tabRows = Object.fromEntries(tabs.map((tab) => [tab.scene, tab.row as SceneRow]));
const rowOf = (scene: string) => rows[scene] ?? tabRows[scene];
declareScenes(rows, new Map(tabs.flatMap(({ stack, scene }) => [stack, scene].map((name) => [name, scene]))));

const screenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  freezeOnBlur: true,
  // On newer iPhones a swipe anywhere would go back, and films, scales and rows could not be swiped. A swipe from the
  // edge still goes back.
  fullScreenGestureEnabled: false,
};
const optionsOf = ({ route: { params } }: { route: { params: SceneRoute } }): NativeStackNavigationOptions => ({
  gestureEnabled: rowOf(params.scene).gesturesEnabled ?? true,
  animation: rowOf(params.scene).isModal || params.given?.isModal ? 'fade_from_bottom' : 'default',
});

const routerState = (state: RootState): RouterState => ({
  token: state.auth.token,
  isVisitor: state.auth.isVisitor,
  groupClassification: state.auth.groupClassification,
  uptodateEnabled: state.auth.uptodateEnabled,
  showResidency: state.auth.showResidency,
  appCountry: state.auth.appCountry,
  appInReview: state.users.appInReview,
  currentThemeSetting: state.storage.currentThemeSetting,
  isRegistering: isRegistering(state),
});

/** The scene that stands in place of the tabs until somebody is signed in and has registered. */
const sceneBeforeTabs = ({ token, isRegistering }: RouterState) => {
  if (isRegistering) return 'editBaseInfo';
  return token ? undefined : 'initLogin';
};

/** Fetches the code of the scene that a start shows first. */
export async function fetchFirstScene(root: RootState) {
  const state = routerState(root);
  const scene = sceneBeforeTabs(state) ?? tabs.find((tab) => tab.isShown(state))!.scene;
  return rowOf(scene).Screen.fetch();
}

/** Counts how often the scenes had to be built anew. A visitor who signs in keeps them, but gets a member's tabs. */
export function useBuild() {
  const state = useSelector(routerState, shallowEqual);
  const [build, setBuild] = useState({ count: 0, state });
  if (state === build.state) return build;
  const next = { count: build.count + Number(mustRebuild(build.state, state)), state };
  setBuild(next);
  return next;
}

/** Reports a change of scene to the scene that was shown before, to the store, and to the scene now shown. */
function useSceneChanges() {
  const dispatch = useDispatch();
  const shown = useRef<{ key: string; scene: string } | undefined>(undefined);
  return () => {
    const key = navigationRef.getCurrentRoute()?.key;
    if (!key || key === shown.current?.key) return;
    const before = shown.current;
    const scene = currentScene();
    shown.current = { key, scene };
    if (before) rowOf(before.scene).onExit?.(dispatch);
    dispatch(focusScene(scene));
    rowOf(scene).onEnter?.(dispatch);
    RootToast.turnPage();
  };
}

const Opened = ({ route: { params } }: { route: { params: SceneRoute } }) => (
  <>
    <SceneHost
      routeName={params.scene}
      row={rowOf(params.scene)}
      given={params.given}
      hasWayBack={openScenes().length > 1}
    />
    <TapShield />
  </>
);

/**
 * The whole tree of scenes: at its root the tab bar for a member or visitor, the base information for a newcomer, or else
 * the sign-in screen, and all others above.
 */
function Scenes() {
  const { count, state } = useBuild();
  const tellSceneChange = useSceneChanges();
  const before = sceneBeforeTabs(state);
  const readsReference = Boolean(state.token) && !state.isVisitor && Boolean(state.uptodateEnabled);
  return (
    <>
      <NavigationContainer
        key={count}
        ref={navigationRef}
        documentTitle={{ formatter: () => 'Halvora' }}
        onReady={tellSceneChange}
        onStateChange={tellSceneChange}
      >
        <Stack.Navigator initialRouteName={before ? SCENE : TABBAR} screenOptions={screenOptions}>
          <Stack.Screen name={TABBAR}>
            {() => (
              <>
                <TabBar member={state} />
                <TapShield />
              </>
            )}
          </Stack.Screen>
          <Stack.Screen
            name={SCENE}
            component={Opened}
            initialParams={before && { scene: before }}
            options={optionsOf}
          />
        </Stack.Navigator>
      </NavigationContainer>
      {readsReference && <HiddenPages fallback={null} />}
    </>
  );
}

export const Router = lockOrientation(initPush(initApp(Scenes)));
