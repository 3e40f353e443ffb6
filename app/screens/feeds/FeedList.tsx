import { type ReactElement, type Ref, useCallback, useMemo, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform, View } from 'react-native';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { FeedItemPlaceholder } from '../../components/CustomPlaceholder/FeedItemPlaceholder';
import { EmptyWithoutButton } from '../../components/Empty/EmptyWithoutButton';
import { List } from '../../components/List/List';
import type { ListHandle } from '../../components/List/listProps';
import { Refresh } from '../../components/List/Refresh';
import { useFurtherRows } from '../../components/List/useFurtherRows';
import type { Language } from '../../services/constants/locale';
import { getFeeds, getHomeTabNews } from '../../state/feeds/actions';
import type { FeedItem } from '../../state/feeds/feedItem';
import type { RootState } from '../../state/rootReducer';
import type { HomeTab } from '../../state/tag/tagRecords';
import { createStyles } from '../../theme/styleSheet';
import { FeedItemView } from './FeedItemView';
import { isMainFeed, listOfTab } from './homeTabs';

/** Stands for the tabs, which are a row of the list so that they can stick to its top. */
const TABS: FeedItem = { FeedItemId: 'tabs' };
/** The browser's list counts its header, too. */
const PLACE_OF_TABS = [Platform.OS === 'web' ? 1 : 0];
const NO_ITEMS: FeedItem[] = [];

/** A row keeps its key when others come in above it. The same item can stand in a feed more than once. */
function keysOf(rows: readonly FeedItem[]) {
  const counts = new Map<string, number>();
  return rows.map(({ FeedItemId }) => {
    const count = counts.get(FeedItemId) ?? 0;
    counts.set(FeedItemId, count + 1);
    return count ? `${FeedItemId} ${count}` : FeedItemId;
  });
}

/** Changes when announced items have been fetched, or others are announced. */
function useRefreshTime() {
  const announced = useSelector(({ notification }: RootState) => notification.newMainFeedCount);
  const [last, setLast] = useState({ announced, refreshTime: 0 });
  if (announced !== last.announced) {
    setLast({ announced, refreshTime: last.refreshTime + Number(last.announced > 0) });
  }
  return last.refreshTime;
}

interface Props {
  /** Whose items are shown. */
  tab: HomeTab;
  tabBar: ReactElement;
  /** Stands above the tabs and scrolls away with the items. */
  header: ReactElement;
  language: Language;
  refreshing: boolean;
  onRefresh: () => void;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  ref: Ref<ListHandle>;
}

/** The page of the home feed: modules, tabs, and the items of the chosen tab, all in one list. */
export function FeedList({ tab, tabBar, header, language, refreshing, onRefresh, onScroll, ref }: Props) {
  const dispatch = useDispatch();
  const refreshTime = useRefreshTime();
  const {
    items = NO_ITEMS,
    isLoading,
    canLoadMore,
  } = useSelector(({ feeds }: RootState) => listOfTab(feeds, tab), shallowEqual);
  const rows = useMemo(() => [TABS, ...items], [items]);
  const keys = useMemo(() => keysOf(rows), [rows]);

  const further = useFurtherRows({
    data: items,
    canLoadMore,
    refreshing: isLoading,
    onEndReachedThreshold: 1,
    onEndReached: () => dispatch(isMainFeed(tab) ? getFeeds() : getHomeTabNews({ TagId: tab.TagId, rf: false })),
    onScroll,
  });
  const renderRow = useCallback(
    ({ item, index }: { item: FeedItem; index: number }) =>
      item === TABS ? (
        tabBar
      ) : (
        <FeedItemView item={item} index={index - 1} language={language} refreshTime={refreshTime} />
      ),
    [tabBar, language, refreshTime],
  );

  return (
    <List
      {...further.listProps}
      ref={ref}
      testID="home_feed"
      accessible={false}
      data={rows}
      renderItem={renderRow}
      keyExtractor={(_, index) => keys[index]}
      initialNumToRender={4}
      stickyHeaderIndices={PLACE_OF_TABS}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      refreshControl={<Refresh refreshing={refreshing} onRefresh={onRefresh} />}
      ListHeaderComponent={header}
      ListFooterComponent={
        items.length ? (
          further.listProps.ListFooterComponent
        ) : (
          <View style={styles.inPlaceOfItems}>
            {isLoading ? <FeedItemPlaceholder itemCount={8} animate="fade" /> : <EmptyWithoutButton />}
          </View>
        )
      }
    />
  );
}

const styles = createStyles({
  // Shows between the cards.
  list: { backgroundColor: '$backgroundColor' },
  inPlaceOfItems: { minHeight: 600 },
});
