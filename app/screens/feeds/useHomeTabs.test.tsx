import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { PlaceContext } from '../../navigations/usePlace';
import { GET_HOME_TAB_NEWS } from '../../state/feeds/actions';
import { signedInStore } from '../../state/testStore';
import { useHomeTabs } from './useHomeTabs';

jest.mock('../../services/api');

test('a visitor who signs in finds the chosen tab again, whose items are then loaded for the member', () => {
  const tab = { Name: 'Anesthesiology', TagId: 'anesthesiology' };
  const store = signedInStore({ feeds: { homePageTags: [{ Name: 'Featured', TagId: '' }, tab] } });
  const noted = new Map<string, unknown>([['tab', tab]]);
  const open = () =>
    renderHook(useHomeTabs, {
      wrapper: ({ children }: PropsWithChildren) => (
        <Provider store={store}>
          <PlaceContext value={{ isForVisitor: false, noted }}>{children}</PlaceContext>
        </Provider>
      ),
    }).result.current;

  expect(open().shown).toEqual(tab);
  expect(store.given.filter(({ type }) => type === GET_HOME_TAB_NEWS.REQUEST)).toMatchObject([
    { data: { TagId: tab.TagId } },
  ]);
  // It counts once.
  expect(open().activeIndex).toBe(0);
});
