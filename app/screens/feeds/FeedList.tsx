import { type ReactElement, type Ref, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { EmptyWithoutButton } from '../../components/Empty/EmptyWithoutButton';
import type { ListHandle } from '../../components/List/listProps';
import { fetchedLater } from '../../hoc/fetchedLater';
import { injectGuidance } from '../../hoc/GuidanceDecorator';
import type { Language } from '../../services/constants/locale';
import { enabledGuide } from '../../state/feeds/actions';
import type { RootState } from '../../state/rootReducer';
import type { HomeTab } from '../../state/tag/tagRecords';
import { listOfTab, readTab } from './homeTabs';
import { ItemsUnderTabs } from './ItemsUnderTabs';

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

const FeedGuidanceView = fetchedLater(() => import('./FeedGuidanceView'));

/** The page of the home feed: modules, tabs, and the items of the chosen tab, all in one list. */
export const FeedList = injectGuidance(FeedGuidanceView, {
  displayName: 'showFeedsGuide',
  enabledGuide,
})(function FeedList({ tab, tabBar, header, language, refreshing, onRefresh, onScroll, ref }: Props) {
  const dispatch = useDispatch();
  const refreshTime = useRefreshTime();
  const { rows, status } = useSelector(({ feeds }: RootState) => listOfTab(feeds, tab), shallowEqual);

  return (
    <ItemsUnderTabs
      ref={ref}
      testID="home_feed"
      tab={tab.Name}
      items={rows}
      status={status}
      tabBar={tabBar}
      header={header}
      emptyView={<EmptyWithoutButton />}
      language={language}
      refreshTime={refreshTime}
      onEndReached={() => dispatch(readTab(tab))}
      onRetry={() => dispatch(readTab(tab, { skip: 0 }))}
      onScroll={onScroll}
      refreshing={refreshing}
      onRefresh={onRefresh}
    />
  );
});
