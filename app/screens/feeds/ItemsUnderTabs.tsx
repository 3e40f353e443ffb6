import { type ReactElement, type Ref, useCallback, useMemo, useState } from 'react';
import { View } from 'react-native';
import { FeedItemPlaceholder } from '../../components/CustomPlaceholder/FeedItemPlaceholder';
import { List } from '../../components/List/List';
import { ListFooterComponent } from '../../components/List/ListFooterComponent';
import type { ListHandle } from '../../components/List/listProps';
import { Refresh } from '../../components/List/Refresh';
import { type FurtherRowsProps, useFurtherRows } from '../../components/List/useFurtherRows';
import { useTheme } from '../../context/ThemeManager';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import type { Language } from '../../services/constants/locale';
import type { FeedItem } from '../../state/feeds/feedItem';
import { ScreenMetrics } from '../../theme/metrics';
import { createStyles } from '../../theme/styleSheet';
import { FeedItemView } from './FeedItemView';

/** Stands for the tabs, which are a row of the list so that they can stick to its top. */
const TABS: FeedItem = { FeedItemId: 'tabs' };
const PLACE_OF_TABS = [0];
/** What the search bar and the application's tab bar take of the screen, at least. */
const BARS = 100;

interface Props extends Pick<FurtherRowsProps, 'onEndReached' | 'onScroll'> {
  /** The chosen tab. An item can stand under several, each time at another height. */
  tab: string;
  items: readonly FeedItem[];
  tabBar: ReactElement;
  /** Stands above the tabs and scrolls away with the items. */
  header: ReactElement;
  status: ListPageStatus;
  /** Stands in place of the items when there are none. */
  emptyView: ReactElement;
  /** Loads the first items once more, which could not be loaded. */
  onRetry: () => void;
  language: Language;
  /** The modules between the items load again when this changes. */
  refreshTime?: number;
  refreshing: boolean;
  onRefresh: () => void;
  testID: string;
  ref: Ref<ListHandle>;
}

/** A page of feed items as one list: what stands above, the tabs, and the items of the chosen one. */
export function ItemsUnderTabs({ tab, items, status, tabBar, header, language, refreshTime, ...props }: Props) {
  useTheme();
  const rows = useMemo(() => [TABS, ...items], [items]);
  const keyOf = useCallback(
    ({ FeedItemId }: FeedItem) => (FeedItemId === TABS.FeedItemId ? FeedItemId : `${tab} ${FeedItemId}`),
    [tab],
  );
  const [headerHeight, setHeaderHeight] = useState(0);
  const { listProps } = useFurtherRows({
    data: items,
    status,
    onEndReachedThreshold: 1,
    onEndReached: props.onEndReached,
    onScroll: props.onScroll,
  });
  const noItems =
    status === LIST_PAGE_STATUS.LOADING ? (
      <FeedItemPlaceholder itemCount={8} animate="fade" />
    ) : status === LIST_PAGE_STATUS.FAILED ? (
      <ListFooterComponent status={status} onRefresh={props.onRetry} />
    ) : (
      props.emptyView
    );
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
      {...listProps}
      ref={props.ref}
      testID={props.testID}
      accessible={false}
      data={rows}
      renderItem={renderRow}
      keyExtractor={keyOf}
      initialNumToRender={4}
      stickyHeaderIndices={PLACE_OF_TABS}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      refreshControl={<Refresh refreshing={props.refreshing} onRefresh={props.onRefresh} />}
      // However little stands under a tab, the tabs stay at the top when it is chosen.
      contentContainerStyle={{ minHeight: headerHeight + ScreenMetrics.screen.height - BARS }}
      ListHeaderComponent={
        <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>{header}</View>
      }
      ListFooterComponent={items.length ? listProps.ListFooterComponent : noItems}
    />
  );
}

const styles = createStyles({
  // Shows between the cards.
  list: { backgroundColor: '$backgroundColor' },
});
