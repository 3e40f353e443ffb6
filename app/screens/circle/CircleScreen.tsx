/*
 * Puts together the page of the circles: a search bar with the contacts icon, then a feed that
 * scrolls under a header and a tab bar. `useCirclePage` supplies the modules and the reload, while
 * `useTabs` holds the chosen tab and remembers where each tab was scrolled to. One list serves the
 * three tabs, so its offset has to be restored by hand after a change. Header height and offsets
 * live in refs, which lets scrolling go on without rendering the screen.
 */
import { useCallback, useLayoutEffect, useMemo, useRef } from 'react';
import { type LayoutChangeEvent, type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { IconWithAlert } from '../../components/Badge/IconWithAlert';
import { CircleHeader } from '../../components/Circle/CircleHeader';
import type { ListHandle } from '../../components/List/listProps';
import { TabBar } from '../../components/ScrollableTabView/TabBar';
import { openGlobalSearch } from '../../components/Search/openGlobalSearch';
import { SearchBarWithIcon } from '../../components/Search/SearchBarWithIcon';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { usePlacedState } from '../../navigations/usePlace';
import { getStatusBarHeight } from '../../platform/screen';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { clearNewFriendRequestNum } from '../../state/notifications/actions';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { CircleFeed } from './CircleFeed';
import { AT_TOP, CIRCLE_TABS, type CircleTab, placesAfter } from './circlePlaces';
import { useCirclePage } from './useCirclePage';

/**
 * Functions and not strings, so that a title is looked up when it is needed and follows a change
 * of language.
 */
const tabTitles: Record<CircleTab, () => string> = {
  Hot: () => strings('circle.hot'),
  New: () => strings('circle.new'),
  Feed: () => strings('contact.follow'),
};

function Contacts() {
  const dispatch = useDispatch();
  // Selects a boolean, so going from 2 requests to 3 does not render the icon again, while going
  // from 0 to 1 does.
  const hasNewRequests = useSelector((state: RootState) => state.notification.notViewedFriendRequestNumber > 0);
  // Opening the contacts counts as having seen the requests, so the number is cleared right here
  // and the mark on the icon goes out.
  const open = () => {
    openScene('connection');
    dispatch(clearNewFriendRequestNum());
    analytics.onEvent('num_circle_contact_entry');
  };
  return (
    <IconWithAlert
      testID="circle_contacts"
      label={strings('feeds.sendToFriend')}
      imageSource={Images.nav.contact}
      hasNewBellAlerts={hasNewRequests}
      containerStyle={styles.contacts}
      onPress={open}
    />
  );
}

/** The chosen tab, and the scroll position of each tab. */
function useTabs() {
  const [tab, setTab] = usePlacedState<CircleTab>('tab', 'Hot');
  const list = useRef<ListHandle>(null);
  // The height of the header, which is the offset where the tab bar reaches the top. It is 0 until
  // the first layout.
  const edge = useRef(0);
  const places = useRef(AT_TOP);

  // A layout effect, so the list jumps before the new tab is painted and the old offset does not
  // flash. With a header of 400 and Hot scrolled to 3000, a first switch to New lands at 400,
  // right under the tab bar.
  useLayoutEffect(() => {
    list.current?.scrollToOffset({ offset: places.current[tab], animated: false });
  }, [tab]);
  // Choosing the current tab again changes nothing and records no event. `index` refers to
  // `CIRCLE_TABS`, the same array that the titles in the tab bar are made from, so the two cannot
  // get out of step.
  const changeTab = useCallback(
    (index: number) => {
      const next = CIRCLE_TABS[index];
      if (next === tab) return;
      setTab(next);
      analytics.onWrapperAttrEvent('tap_circle_tab', tabTitles[next]());
    },
    [tab, setTab],
  );
  return {
    tab,
    changeTab,
    list,
    measureHeader: useCallback((event: LayoutChangeEvent) => void (edge.current = event.nativeEvent.layout.height), []),
    // Files the offset under the tab of the current render. While the header is in sight,
    // `placesAfter` moves the other tabs along with it.
    followScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      places.current = placesAfter(places.current, tab, nativeEvent.contentOffset.y, edge.current);
    },
  };
}

/** The tab of the circles: groups, people, and what is posted in all of them. */
export default function CircleScreen() {
  useTheme();
  const language = useLanguage();
  const { load, ...modules } = useCirclePage();
  const suggestList = useSelector((state: RootState) => state.profile.suggests);
  const { tab, changeTab, list, measureHeader, followScroll } = useTabs();
  const { hotCircleList, loadingHotCircle, bannerList, loadingBanner } = modules;

  // Memoized because changing the tab renders this screen again while nothing in the header
  // depends on the tab. The wrapping view is there to be measured; `measureHeader` is stable and
  // does not spoil the memo.
  const header = useMemo(
    () => (
      <View onLayout={measureHeader}>
        <CircleHeader
          hotCircleList={hotCircleList}
          loadingHotCircle={loadingHotCircle}
          bannerList={bannerList}
          loadingBanner={loadingBanner}
          suggestList={suggestList}
          language={language}
        />
      </View>
    ),
    [measureHeader, hotCircleList, loadingHotCircle, bannerList, loadingBanner, suggestList, language],
  );
  // The language is needed as a dependency although the titles do not mention it: `tabTitles`
  // reads the translations when called. As `key` it also mounts the bar afresh.
  const tabBar = useMemo(
    () => (
      <TabBar
        key={language}
        tabs={CIRCLE_TABS.map((one) => tabTitles[one]())}
        activeIndex={CIRCLE_TABS.indexOf(tab)}
        onChangeTab={changeTab}
      />
    ),
    [tab, changeTab, language],
  );
  return (
    <View style={styles.screen}>
      <SearchBarWithIcon
        testID="circle_search"
        placeholder={strings('feeds.global_search')}
        onPress={openGlobalSearch}
        iconComponent={<Contacts />}
      />
      <CircleFeed
        ref={list}
        tab={tab}
        header={header}
        tabBar={tabBar}
        language={language}
        onRefresh={load}
        onScroll={followScroll}
      />
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, paddingTop: getStatusBarHeight(true), backgroundColor: '$backgroundThirdColor' },
  // The icon ends where the content of the page does.
  contacts: { marginLeft: -4, marginRight: -18 },
});
