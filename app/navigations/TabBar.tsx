/*
 * Draws the signed-in root: a custom tab navigator whose scenes are each wrapped in a SceneHost.
 * The tab table is turned into components once, when the module loads, and TabBar then picks those
 * the member may see. React Navigation's TabRouter keeps the current tab, while the navigator
 * itself remembers which tabs have been visited.
 */
import { createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { TabIcon } from '../components/Tabbar/TabIcon';
import { forgetSavedLists } from '../state/persistence';
import { useTheme } from '../context/ThemeManager';
import { getSafeAreaInset } from '../platform/screen';
import { aroundCovered, covered } from '../theme/covered';
import { createStyles } from '../theme/styleSheet';
import type { RouterState } from './rebuildRule';
import { SceneHost } from './SceneHost';
import { type Tab, tabs } from './tabs';

/**
 * The navigator knows its routes only by name, and each is named after its tab's scene.
 */
const iconOf = Object.fromEntries(tabs.map((tab) => [tab.scene, tab.icon]));

/**
 * The bar of tabs, and the scene above it: keyboards and screen readers meet them in that order. A tab is built when it
 * is first shown, and kept from then on.
 */
function TabNavigator({ children }: { children: ReactNode }) {
  useTheme();
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder(TabRouter, { children });
  const shown = state.routes[state.index].key;
  const [visited, setVisited] = useState([shown]);
  // Setting state while rendering makes React render again at once, before the children, so a
  // newly chosen tab is never missing. The check for membership ends the repetition.
  if (!visited.includes(shown)) setVisited([...visited, shown]);
  // With tabs A, B and C, going from A to C makes visited [A, C]: B is not rendered, and A stays
  // mounted, keeping its state, but covered and hidden from screen readers.
  return (
    <NavigationContent>
      <View style={styles.bar} accessibilityRole="tablist">
        {state.routes.map(({ key, name }) => (
          <TabIcon
            key={key}
            iconName={iconOf[name]}
            focused={key === shown}
            isBuilt={visited.includes(key)}
            onPress={() => navigation.navigate(name as never)}
          />
        ))}
      </View>
      <View style={styles.fill} {...aroundCovered}>
        {state.routes
          .filter(({ key }) => visited.includes(key))
          .map(({ key }) => (
            <View key={key} style={key === shown ? styles.fill : covered} aria-hidden={key !== shown}>
              {descriptors[key].render()}
            </View>
          ))}
      </View>
    </NavigationContent>
  );
}

const Tabs = createNavigatorFactory(TabNavigator)();

/**
 * Gives each tab a component of its own, because a navigator screen takes a component and not an
 * element with properties.
 */
const hostOf = (tab: Tab) => {
  const declared = 'params' in tab ? tab.params : undefined;
  return function HostedTab({ route }: { route: { params?: object } }) {
    const dispatch = useDispatch();
    // Parameters of the route come last and so win over those the tab declares. A tab has no way
    // back, and a failure drops the saved lists so that a retry does not start from them.
    return (
      <SceneHost
        routeName={tab.scene}
        row={tab.row}
        given={{ ...declared, ...route.params }}
        hasWayBack={false}
        onFailure={() => dispatch(forgetSavedLists())}
      />
    );
  };
};
/**
 * Built outside rendering to keep each component's identity; a new function on each render would
 * remount every tab and lose its state.
 */
const hosted = tabs.map((tab) => ({ ...tab, component: hostOf(tab) }));

/** The tabs that the member has. */
export function TabBar({ member }: { member: RouterState }) {
  return (
    <View style={styles.upwards}>
      <Tabs.Navigator>
        {hosted
          .filter((tab) => tab.isShown(member))
          .map((tab) => (
            <Tabs.Screen key={tab.scene} name={tab.scene} component={tab.component as never} />
          ))}
      </Tabs.Navigator>
    </View>
  );
}

/**
 * The bar comes first in the tree, so column-reverse puts it at the bottom, and zIndex lifts it
 * over the scene that is drawn after it. The bottom inset is read once, when the module loads.
 */
const styles = createStyles({
  upwards: { flex: 1, flexDirection: 'column-reverse' },
  fill: { flex: 1 },
  bar: {
    // Its shadow lies on the scene.
    zIndex: 1,
    flexDirection: 'row',
    paddingBottom: getSafeAreaInset().bottom,
    backgroundColor: '$opacityDark',
    elevation: '$elevation',
    shadowColor: '$shadowColorD8E',
    shadowOffset: { width: 0, height: -4 },
    shadowRadius: 4,
    shadowOpacity: 0.4,
  },
});
