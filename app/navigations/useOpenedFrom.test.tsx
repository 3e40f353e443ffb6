import { NavigationRouteContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { signedInStore } from '../state/testStore';
import { navigationRef, SCENE, TABBAR } from './navigation';
import { useOpenedFrom } from './useOpenedFrom';

jest.mock('../services/api');

const tabs = { key: 'tabs', name: TABBAR, state: { index: 1, routes: [{ name: 'feeds' }, { name: 'circle' }] } };
const scene = (key: string) => ({ key, name: SCENE, params: { scene: key } });

test.each([
  ['a tab', [tabs, scene('addFeed')], 'circle'],
  ['another scene', [tabs, scene('groupDetail'), scene('addFeed')], 'groupDetail'],
])('names %s that the scene was opened from', (_what, routes, expected) => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes } as never);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={signedInStore()}>
      <NavigationRouteContext.Provider value={scene('addFeed')}>{children}</NavigationRouteContext.Provider>
    </Provider>
  );
  expect(renderHook(useOpenedFrom, { wrapper }).result.current).toBe(expected);
});
