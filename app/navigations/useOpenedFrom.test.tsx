import { NavigationRouteContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { useGroupBelow } from '../components/Group/groupState';
import { signedInStore } from '../state/testStore';
import { navigationRef, SCENE, TABBAR } from './navigation';
import { useOpenedFrom } from './useOpenedFrom';

jest.mock('../services/api');

const tabs = { key: 'tabs', name: TABBAR, state: { index: 1, routes: [{ name: 'feeds' }, { name: 'circle' }] } };
const scene = (key: string, given?: object) => ({ key, name: SCENE, params: { scene: key, given } });

function openedIn<Result>(routes: object[], route: ReturnType<typeof scene>, useResult: () => Result) {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes } as never);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={signedInStore()}>
      <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
    </Provider>
  );
  return renderHook(useResult, { wrapper }).result.current;
}

test.each([
  ['a tab', [tabs, scene('addFeed')], 'circle'],
  ['another scene', [tabs, scene('groupDetail'), scene('addFeed')], 'groupDetail'],
])('names %s that the scene was opened from', (_what, routes, expected) => {
  expect(openedIn(routes, scene('addFeed'), useOpenedFrom)).toBe(expected);
});

test('a post belongs to the institution from whose page it was opened, not to one that a notification leads to', () => {
  const post = scene('feedItemDetail');
  const other = { ...scene('groupDetail', { gId: 'other' }), key: 'above' };
  expect(openedIn([tabs, scene('groupDetail', { gId: 'own' }), post, other], post, useGroupBelow)).toBe('own');
  expect(openedIn([tabs, post, other], post, useGroupBelow)).toBeUndefined();
});
