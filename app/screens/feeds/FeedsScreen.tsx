import { useCallback, useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { FeedListHeader } from './HomeFeed/FeedListHeader';
import { HomeFeedTab } from './HomeFeed/HomeFeedTab';
import { useStoreRequests } from '../../components/LoadedPage/useStoreRequest';
import { openGlobalSearch } from '../../components/Search/openGlobalSearch';
import { SearchBarWithIcon } from '../../components/Search/SearchBarWithIcon';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { fetchedLater } from '../../hoc/fetchedLater';
import { currentScene } from '../../navigations/navigation';
import { getStatusBarHeight } from '../../platform/screen';
import { DEFAULT_TAKE } from '../../services/constants/lists';
import { APP_PAGE } from '../../services/constants/scenes';
import { strings } from '../../services/translations';
import { getAcademyTopics, getBroadCastCourses } from '../../state/academy/actions';
import { updateWelcomePop } from '../../state/accounts/actions';
import * as feed from '../../state/feeds/actions';
import { getOpportunityTypes } from '../../state/lookups/actions';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { showContentUpdatedToast } from '../../utils/rootToast';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { MessageAlert } from '../notification/MessageAlert';
import { FeedList } from './FeedList';
import { PostButton } from './PostButton';
import { useAwayOnScroll } from './useAwayOnScroll';
import { useHomeTabs } from './useHomeTabs';

const UploadProgress = fetchedLater(() => import('./UploadProgress'));

const NOTICE_BELOW_STATUS_BAR = 90;

function useHomeData() {
  const dispatch = useDispatch();
  const request = useStoreRequests();
  const [isAsked, setAsked] = useState(false);
  const load = useCallback(() => {
    request(
      feed.getHomePageTabs(),
      getOpportunityTypes(),
      feed.getHomeAcademy(),
      feed.getHomeBanner(),
      getAcademyTopics(),
      feed.getFeeds({ skip: 0 }),
      feed.getMainFeedEvents(),
      feed.getMainFeedSuggests(),
      getBroadCastCourses({ skip: 0, take: DEFAULT_TAKE }),
    );
    setTimeout(async () => {
      const { PopManage } = await import('../../hoc/initApp/PopManage');
      await PopManage.getInstance().show(() => dispatch(updateWelcomePop()));
    });
  }, [dispatch, request]);
  useBeforePaint(() => {
    load();
    setAsked(true);
  });
  return { load, isAsked };
}

/** Tells of items that a load has put on top. */
function useNoticeOfNewItems() {
  const language = useLanguage();
  const hasNewItems = useSelector(({ feeds }: RootState) => feeds.hasLoadNewFeed);
  useEffect(() => {
    if (!hasNewItems || currentScene() !== APP_PAGE.FEEDS) return;
    showContentUpdatedToast(language, getStatusBarHeight(true) + NOTICE_BELOW_STATUS_BAR);
    // oxlint-disable-next-line react/exhaustive-deps -- another language brings no new items
  }, [hasNewItems]);
}

function HomePage({ onRefresh }: { onRefresh: () => void }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  useNoticeOfNewItems();
  const { tabs, shown, activeIndex, changeTab, list, scrollToTop, follow, measureModules } = useHomeTabs();
  const away = useAwayOnScroll();
  const isLoadingTabs = useSelector(({ feeds }: RootState) => feeds.loadingHomePageTags);
  const isPosting = useSelector(({ feeds }: RootState) => feeds.startPost);
  const mustScrollToTop = useSelector(({ feeds }: RootState) => feeds.scrollToTop);

  useEffect(() => {
    if (!mustScrollToTop) return;
    scrollToTop();
    dispatch(feed.setScrollTop(false));
    // oxlint-disable-next-line react/exhaustive-deps -- once each time that it is asked for
  }, [mustScrollToTop]);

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
      <SearchBarWithIcon
        testID="home_search"
        placeholder={strings('feeds.global_search')}
        onPress={openGlobalSearch}
        iconComponent={<MessageAlert />}
      />
      {/* Keys and screen readers come to it before the feed, which is long. */}
      <PostButton style={away.style} />
      <FeedList
        ref={list}
        tab={shown}
        header={header}
        tabBar={tabBar}
        language={language}
        refreshing={isLoadingTabs}
        onRefresh={onRefresh}
        onScroll={(event) => {
          follow(event);
          away.follow(event);
        }}
      />
      {isPosting && <UploadProgress fallback={null} />}
    </View>
  );
}

/** The first tab: what the doctors of the community read, write and learn. */
export default function FeedsScreen() {
  const { load, isAsked } = useHomeData();
  // Drawn once the data is asked for, so that what is missing shows as loading from the first frame on.
  return isAsked ? <HomePage onRefresh={load} /> : null;
}

const styles = createStyles({
  screen: { flex: 1, paddingTop: getStatusBarHeight(true), backgroundColor: '$backgroundThirdColor' },
});
