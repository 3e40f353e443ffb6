import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { View } from 'react-native';
import { TabIcon } from '../components/Tabbar/TabIcon';
import { getSafeAreaInset } from '../platform/screen';
import { createStyles } from '../theme/styleSheet';
import type { RouterState } from './rebuildRule';
import { hostOf } from './SceneHost';
import { tabs } from './tabs';

const Tabs = createBottomTabNavigator<Record<string, undefined>>();

const hosted = tabs.map((tab) => ({ ...tab, component: hostOf(tab.row, 'params' in tab ? tab.params : undefined) }));
const iconOf = Object.fromEntries(tabs.map((tab) => [tab.scene, tab.icon]));

function Bar({ state, navigation }: BottomTabBarProps) {
  return (
    <View style={styles.bar} accessibilityRole="tablist">
      {state.routes.map((route, index) => (
        <TabIcon
          key={route.key}
          iconName={iconOf[route.name]}
          focused={index === state.index}
          onPress={() => navigation.navigate(route.name)}
        />
      ))}
    </View>
  );
}

/** The tabs that the member has, each built when it is first shown. */
export function TabBar({ member }: { member: RouterState }) {
  return (
    <Tabs.Navigator screenOptions={{ headerShown: false }} tabBar={Bar}>
      {hosted
        .filter((tab) => tab.isShown(member))
        .map((tab) => (
          <Tabs.Screen key={tab.scene} name={tab.scene} component={tab.component as never} />
        ))}
    </Tabs.Navigator>
  );
}

const styles = createStyles({
  bar: {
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
