import { type ReactElement, type Ref, useCallback, useMemo, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform, Text, View } from 'react-native';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { FeedItemPlaceholder } from '../../components/CustomPlaceholder/FeedItemPlaceholder';
import { List } from '../../components/List/List';
import type { ListHandle } from '../../components/List/listProps';
import { Refresh } from '../../components/List/Refresh';
import { useFurtherRows } from '../../components/List/useFurtherRows';
import { useTheme } from '../../context/ThemeManager';
import { ifIphoneX } from '../../platform/screen';
import { strings } from '../../services/translations';
import { getHotCircleFeedItems, getNewCircleFeedItems } from '../../state/circle/actions';
import { getFollowFeedList } from '../../state/feeds/actions';
import type { FeedItem } from '../../state/feeds/feedItem';
import type { RootState } from '../../state/rootReducer';
import { adaptStyles } from '../../theme/adaptStyles';
import { ScreenMetrics } from '../../theme/metrics';
import { createStyles } from '../../theme/styleSheet';
import { FeedItemView } from '../feeds/FeedItemView';
import type { CircleTab } from './circlePlaces';

/** Stands for the tabs, which are a row of the list so that they can stick to its top. */
const TABS: FeedItem = { FeedItemId: 'tabs' };
/** The browser's list counts its header, too. */
const PLACE_OF_TABS = [Platform.OS === 'web' ? 1 : 0];
/** In visible heights. */
const END_THRESHOLD = 0.75;

const listOfTab = ({ circle, feeds }: RootState, tab: CircleTab) => {
  switch (tab) {
    case 'Hot':
      return { items: circle.hotFeedList, canLoadMore: circle.hotFeedList.length < circle.totalHotFeed };
    case 'New':
      return { items: circle.newFeedList, canLoadMore: circle.newFeedList.length < circle.totalNewFeed };
    default:
      return { items: feeds.followFeedList, canLoadMore: feeds.canLoadFollowFeed };
  }
};

const nextPage = {
  Hot: () => getHotCircleFeedItems({ rec: true }),
  New: () => getNewCircleFeedItems({}),
  Feed: () => getFollowFeedList(),
};

/** The same item can stand in several lists, at several heights, and twice in one. */
function keysOf(tab: CircleTab, rows: readonly FeedItem[]) {
  const counts = new Map<string, number>();
  return rows.map(({ FeedItemId }) => {
    const count = counts.get(FeedItemId) ?? 0;
    counts.set(FeedItemId, count + 1);
    return FeedItemId === TABS.FeedItemId ? FeedItemId : `${tab} ${FeedItemId} ${count}`;
  });
}

interface Props {
  tab: CircleTab;
  tabBar: ReactElement;
  /** Stands above the tabs and scrolls away with the items. */
  header: ReactElement;
  language: 'en' | 'zh';
  onRefresh: (rf: boolean) => void;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  ref: Ref<ListHandle>;
}

/** The page of the circles as one list: modules, tabs, and the items of the chosen tab. */
export function CircleFeed({ tab, tabBar, header, language, onRefresh, onScroll, ref }: Props) {
  useTheme();
  const dispatch = useDispatch();
  const { items, canLoadMore } = useSelector((state: RootState) => listOfTab(state, tab), shallowEqual);
  /** The next page of the follow feed sets the same mark in the store as its first one. */
  const [isPagingFollowed, setPagingFollowed] = useState(false);
  const isLoading = useSelector(
    ({ circle, feeds }: RootState) =>
      circle.loadingHotFeed || circle.loadingNewFeed || (feeds.loadingFollowFeeds && !isPagingFollowed),
  );
  const shown = isLoading ? undefined : items;
  const rows = useMemo(() => [TABS, ...(shown ?? [])], [shown]);
  const keys = useMemo(() => keysOf(tab, rows), [tab, rows]);

  const further = useFurtherRows({
    data: shown,
    canLoadMore,
    refreshing: false,
    onEndReachedThreshold: END_THRESHOLD,
    onEndReached() {
      if (tab === 'Feed') setPagingFollowed(true);
      dispatch(nextPage[tab]());
    },
    onRefresh() {
      setPagingFollowed(false);
      onRefresh(true);
    },
    onScroll,
  });
  const renderRow = useCallback(
    ({ item, index }: { item: FeedItem; index: number }) =>
      item === TABS ? tabBar : <FeedItemView item={item} index={index - 1} language={language} />,
    [tabBar, language],
  );
  return (
    <List
      {...further.listProps}
      ref={ref}
      testID="circle_feed"
      accessible={false}
      data={rows}
      renderItem={renderRow}
      keyExtractor={(_, index) => keys[index]}
      initialNumToRender={4}
      stickyHeaderIndices={PLACE_OF_TABS}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      refreshControl={<Refresh refreshing={false} onRefresh={further.refresh} />}
      ListHeaderComponent={header}
      ListFooterComponent={
        shown?.length ? (
          further.listProps.ListFooterComponent
        ) : (
          <View style={styles.inPlaceOfItems}>
            {isLoading ? (
              <FeedItemPlaceholder itemCount={5} animate="fade" />
            ) : (
              <Text style={styles.nothing}>{strings('circle.no_follow_feed')}</Text>
            )}
          </View>
        )
      }
    />
  );
}

const BOTTOM_BAR = 50 + ifIphoneX(34, 0);

const styles = createStyles({
  // Shows between the cards.
  list: { backgroundColor: '$backgroundColor' },
  inPlaceOfItems: { minHeight: ScreenMetrics.screen.height - Number(adaptStyles.navWrap.height) - BOTTOM_BAR },
  nothing: { marginTop: 141, fontSize: 14, lineHeight: 22, textAlign: 'center', color: '$grayDarkFont3' },
});
