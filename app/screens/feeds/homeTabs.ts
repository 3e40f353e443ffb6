import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { type FeedQuery, getFeeds, getHomeTabNews } from '../../state/feeds/actions';
import { HOME_TAB_BAR_TYPE } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import type { FeedsState } from '../../state/feeds/feedsState';
import { emptyList, type PagedList } from '../../state/pagedList';
import type { HomeTab } from '../../state/tag/tagRecords';

/** What shows until the server has named the tabs. */
export const FEATURED_TAB: HomeTab = { Name: HOME_TAB_BAR_TYPE.Featured, TagId: '' };

/** The main feed stands under its own tab, and under one that names no tag. */
const isMainFeed = ({ Name, TagId }: HomeTab) => Name === HOME_TAB_BAR_TYPE.Featured || !TagId;

export const listOfTab = (feeds: FeedsState, tab: HomeTab): PagedList<FeedItem> =>
  isMainFeed(tab)
    ? { rows: feeds.dataList, status: feeds.feedStatus }
    : (feeds.newsDataListObj[tab.TagId] ?? emptyList);

/** Asks for the first page of a tab's list with a `skip` of 0, for the next one without. */
export const readTab = (tab: HomeTab, query?: FeedQuery) =>
  isMainFeed(tab) ? getFeeds(query) : getHomeTabNews({ ...query, TagId: tab.TagId });

/** Whether the store already holds the list of a tab, which then shows without a request. */
export function holdsItems(feeds: FeedsState, tab: HomeTab) {
  const { rows, status } = listOfTab(feeds, tab);
  return rows.length > 0 || status === LIST_PAGE_STATUS.FINISH;
}

interface Places {
  /** How high the modules above the tabs are: the offset from which the tabs stick to the top. */
  tabs: number;
  /** Where the page is. */
  current: number;
  /** Where it was when the tab was left. */
  left?: number;
}

/** The offset to which the page goes when another tab is chosen; without one it stays where it is. */
export function placeOfTab({ tabs, current, left = 0 }: Places, isLoading: boolean) {
  const isPastTabs = current > tabs;
  if (isLoading) return isPastTabs ? tabs : undefined;
  // A phone that was sent to the tabs can stop a pixel above them.
  const showsModules = current <= tabs - 1;
  if (tabs && left >= tabs) return showsModules && left > tabs ? undefined : left;
  // Otherwise the page would show the middle of a list that the member left at its beginning.
  return isPastTabs ? tabs : undefined;
}
