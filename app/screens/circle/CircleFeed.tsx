/*
 * Picks the list of the chosen tab from the store and draws it under the shared header and tab
 * bar. A full load and the loading of a further page both report `LOADING`, so local state tells
 * them apart: the first empties the page, the second keeps the posts in place. Pulling down and
 * retrying go the same way, through `refresh`.
 */
import { type ReactElement, type Ref, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Text } from 'react-native';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import type { ListHandle } from '../../components/List/listProps';
import { useTheme } from '../../context/ThemeManager';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import { getHotCircleFeedItems, getNewCircleFeedItems } from '../../state/circle/actions';
import { getFollowFeedList } from '../../state/feeds/actions';
import type { FeedItem } from '../../state/feeds/feedItem';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { ItemsUnderTabs } from '../feeds/ItemsUnderTabs';
import type { CircleTab } from './circlePlaces';

const { LOADING } = LIST_PAGE_STATUS;
/**
 * One shared array, so that the list gets the same reference on each render while it loads.
 */
const NO_ITEMS: FeedItem[] = [];

/**
 * Builds a new object on each call, which is why the selector that uses it compares with
 * `shallowEqual`; by reference it would differ after any store change.
 */
const listOfTab = ({ circle, feeds }: RootState, tab: CircleTab) => {
  switch (tab) {
    case 'Hot':
      return { items: circle.hotFeedList, status: circle.hotFeedStatus };
    case 'New':
      return { items: circle.newFeedList, status: circle.newFeedStatus };
    default:
      return { items: feeds.followFeedList, status: feeds.followFeedStatus };
  }
};

/**
 * Functions, so that an action is created at the moment the end is reached. None passes `skip`,
 * unlike the loads of the first page, which pass 0.
 */
const nextPage = {
  Hot: () => getHotCircleFeedItems({ rec: true }),
  New: () => getNewCircleFeedItems({}),
  Feed: () => getFollowFeedList(),
};

function NoItems() {
  useTheme();
  return <Text style={styles.nothing}>{strings('circle.no_follow_feed')}</Text>;
}

interface Props {
  tab: CircleTab;
  tabBar: ReactElement;
  header: ReactElement;
  language: 'en' | 'zh';
  onRefresh: (rf: boolean) => void;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  ref: Ref<ListHandle>;
}

/** The page of the circles: modules, tabs, and what is posted in the circles or by those whom the member follows. */
export function CircleFeed({ tab, onRefresh, ...props }: Props) {
  const dispatch = useDispatch();
  const { items, status } = useSelector((state: RootState) => listOfTab(state, tab), shallowEqual);
  /** The next page of this tab is loading, not all three lists. */
  const [isPaging, setPaging] = useState(false);
  // If one of the three lists is loading, the page counts as loading whichever tab is open. While
  // `isPaging` is set this is false, so reaching the end of Hot leaves its items on screen
  // although `hotFeedStatus` is `LOADING`.
  const isLoading = useSelector(
    ({ circle, feeds }: RootState) =>
      !isPaging &&
      (circle.hotFeedStatus === LOADING || circle.newFeedStatus === LOADING || feeds.followFeedStatus === LOADING),
  );
  // Paging has to be switched off here, or the reload would be taken for a further page and the
  // old posts would stay.
  const refresh = () => {
    setPaging(false);
    onRefresh(true);
  };
  return (
    <ItemsUnderTabs
      {...props}
      testID="circle_feed"
      tab={tab}
      items={isLoading ? NO_ITEMS : items}
      status={isLoading ? LOADING : status}
      emptyView={<NoItems />}
      onRetry={refresh}
      onEndReached={() => {
        // Set before the dispatch, so that the `LOADING` it causes is not mistaken for a full
        // load, which would replace the posts with `NO_ITEMS`.
        setPaging(true);
        dispatch(nextPage[tab]());
      }}
      refreshing={false}
      onRefresh={refresh}
    />
  );
}

const styles = createStyles({
  nothing: { marginTop: 141, fontSize: 14, lineHeight: 22, textAlign: 'center', color: '$grayDarkFont3' },
});
