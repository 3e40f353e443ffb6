import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { type LayoutChangeEvent, type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { FeedListHeader } from '../../components/HomeFeed/FeedListHeader';
import { HomeFeedTab } from '../../components/HomeFeed/HomeFeedTab';
import type { ListHandle } from '../../components/List/listProps';
import { SearchBarWithIcon } from '../../components/Search/SearchBarWithIcon';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { currentScene, openScene } from '../../navigations/navigation';
import { getStatusBarHeight } from '../../platform/screen';
import { analytics } from '../../services/analytics';
import { api } from '../../services/api';
import { DEFAULT_TAKE } from '../../services/constants/lists';
import { APP_PAGE } from '../../services/constants/scenes';
import { strings } from '../../services/translations';
import { getAcademyTopics, getBroadCastCourses } from '../../state/academy/actions';
import { updateWelcomePop } from '../../state/accounts/actions';
import * as feed from '../../state/feeds/actions';
import { getOpportunityTypes } from '../../state/lookups/actions';
import type { RootState } from '../../state/rootReducer';
import type { HomeTab } from '../../state/tag/tagRecords';
import { createStyles } from '../../theme/styleSheet';
import { showContentUpdatedToast } from '../../utils/rootToast';
import { MessageAlert } from '../notification/MessageAlert';
import { FeedList } from './FeedList';
import { FEATURED_TAB, holdsItems, isMainFeed, placeOfTab } from './homeTabs';
import { PostButton } from './PostButton';
import { UploadProgress } from './UploadProgress';

const NOTICE_BELOW_STATUS_BAR = 90;

const openSearch = () => {
  analytics.onEvent('num_tap_home_search_bar');
  api.clickGlobalSearchBox().catch(() => undefined);
  openScene('globalSearch');
};

/** Loads what the page shows; answers how to load it again. */
function useHomeData() {
  const dispatch = useDispatch();
  const load = useCallback(() => {
    dispatch(feed.getHomePageTabs());
    dispatch(getOpportunityTypes());
    dispatch(feed.getHomeAcademy());
    dispatch(feed.getHomeBanner());
    dispatch(getAcademyTopics());
    dispatch(feed.getFeeds({ skip: 0 }));
    dispatch(feed.getMainFeedEvents());
    dispatch(feed.getMainFeedSuggests());
    dispatch(getBroadCastCourses({ skip: 0, take: DEFAULT_TAKE }));
    void greet(() => dispatch(updateWelcomePop()));
  }, [dispatch]);
  // Before the screen is painted, so that what is missing shows as loading from the start.
  useLayoutEffect(load, [load]);
  return load;
}

/** Lets the start-up pop-ups have their turn. */
async function greet(onWelcome?: () => void) {
  const { PopManage } = await import('../../utils/PopManage');
  await PopManage.getInstance().show(onWelcome);
}

function useGreetingOnReturn() {
  const isInFront = useSelector(({ users }: RootState) => users.appState);
  const wasInFront = useRef(isInFront);
  useEffect(() => {
    if (isInFront && !wasInFront.current) void greet();
    wasInFront.current = isInFront;
  }, [isInFront]);
}

/** Tells of items that a load has put on top. */
function useNoticeOfNewItems() {
  const language = useLanguage();
  const hasNewItems = useSelector(({ feeds }: RootState) => feeds.hasLoadNewFeed);
  useEffect(() => {
    if (!hasNewItems || currentScene() !== APP_PAGE.FEEDS) return;
    showContentUpdatedToast(language, getStatusBarHeight(true) + NOTICE_BELOW_STATUS_BAR);
  }, [hasNewItems]);
}

/** The chosen tab. Each tab has its own place on the page, to which the member comes back. */
function useTabs() {
  const store = useStore<RootState>();
  const tabs = useSelector(({ feeds }: RootState) => feeds.homePageTags);
  const [tab, setTab] = useState(FEATURED_TAB);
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
      store.dispatch(
        isMainFeed(next) ? feed.getFeeds({ skip: 0, rf: true }) : feed.getHomeTabNews({ TagId: next.TagId, rf: true }),
      );
    },
    [store, places],
  );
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
  return { tabs, shown, activeIndex, changeTab, list, follow, measureModules };
}

/** The first tab: what the doctors of the community read, write and learn. */
export default function FeedsScreen() {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const load = useHomeData();
  useGreetingOnReturn();
  useNoticeOfNewItems();
  const { tabs, shown, activeIndex, changeTab, list, follow, measureModules } = useTabs();
  const isLoadingTabs = useSelector(({ feeds }: RootState) => feeds.loadingHomePageTags);
  const mustScrollToTop = useSelector(({ feeds }: RootState) => feeds.scrollToTop);

  useEffect(() => {
    if (!mustScrollToTop) return;
    list.current?.scrollToOffset({ offset: 0, animated: true });
    dispatch(feed.setScrollTop(false));
  }, [mustScrollToTop, dispatch, list]);

  const header = useMemo(
    () => <FeedListHeader language={language} onLayout={measureModules} />,
    [language, measureModules],
  );
  const tabBar = useMemo(
    () => <HomeFeedTab homePageTags={tabs} activeIndex={activeIndex} language={language} onChangeTab={changeTab} />,
    [tabs, activeIndex, language, changeTab],
  );

  return (
    <View style={styles.screen}>
      <UploadProgress />
      <SearchBarWithIcon
        testID="home_search"
        placeholder={strings('feeds.global_search')}
        onPress={openSearch}
        iconComponent={<MessageAlert />}
      />
      <FeedList
        ref={list}
        tab={shown}
        header={header}
        tabBar={tabBar}
        language={language}
        refreshing={isLoadingTabs}
        onRefresh={load}
        onScroll={follow}
      />
      <PostButton />
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, paddingTop: getStatusBarHeight(true), backgroundColor: '$backgroundThirdColor' },
});
