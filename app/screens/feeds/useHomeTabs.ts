import { useCallback, useLayoutEffect, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import type { ListHandle } from '../../components/List/listProps';
import { usePlacedState } from '../../navigations/usePlace';
import type { RootState } from '../../state/rootReducer';
import type { HomeTab } from '../../state/tag/tagRecords';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { FEATURED_TAB, holdsItems, placeOfTab, readTab } from './homeTabs';

/** From further down the page jumps to its top: so many rows cannot be drawn while it rolls past them. */
const FAR = 4000;

/** The chosen tab. Each tab has its own place on the page, to which the member comes back. */
export function useHomeTabs() {
  const store = useStore<RootState>();
  const tabs = useSelector(({ feeds }: RootState) => feeds.homePageTags);
  const [tab, setTab] = usePlacedState('tab', FEATURED_TAB);
  const list = useRef<ListHandle>(null);
  const places = useRef({ tabs: 0, current: 0, left: new Map<string, number>() }).current;
  const nextPlace = useRef<number>(undefined);

  const activeIndex = Math.max(
    0,
    tabs.findIndex(({ Name, TagId }) => Name === tab.Name && TagId === tab.TagId),
  );
  // The server may have other tabs today than those that were saved.
  const shown = tabs[activeIndex] ?? FEATURED_TAB;

  const changeTab = useCallback(
    ({ tab: next }: { tab: HomeTab }) => {
      const isLoading = !holdsItems(store.getState().feeds, next);
      const { current, left } = places;
      nextPlace.current = placeOfTab({ tabs: places.tabs, current, left: left.get(next.Name) }, isLoading);
      setTab(next);
      if (!isLoading) return;
      store.dispatch(readTab(next, { skip: 0, rf: true }));
    },
    [store, places, setTab],
  );
  // The page itself asks for the items of the first tab.
  useBeforePaint(() => tab !== FEATURED_TAB && changeTab({ tab }));
  useLayoutEffect(() => {
    const offset = nextPlace.current;
    nextPlace.current = undefined;
    if (offset !== undefined) list.current?.scrollToOffset({ offset, animated: false });
  }, [shown]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    places.current = nativeEvent.contentOffset.y;
    places.left.set(shown.Name, places.current);
  };
  const measureModules = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => {
      places.tabs = nativeEvent.layout.height;
    },
    [places],
  );
  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: places.current < FAR });
  return { tabs, shown, activeIndex, changeTab, list, scrollToTop, follow, measureModules };
}
