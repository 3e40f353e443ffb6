import { HOME_TAB_BAR_TYPE } from '../../state/feeds/feedEnums';
import type { FeedsState } from '../../state/feeds/feedsState';
import type { HomeTab } from '../../state/tag/tagRecords';

/** What shows until the server has named the tabs. */
export const FEATURED_TAB: HomeTab = { Name: HOME_TAB_BAR_TYPE.Featured, TagId: '' };

/** The main feed stands under its own tab, and under one that names no tag. */
export const isMainFeed = ({ Name, TagId }: HomeTab) => Name === HOME_TAB_BAR_TYPE.Featured || !TagId;

export const listOfTab = (feeds: FeedsState, tab: HomeTab) =>
  isMainFeed(tab)
    ? { items: feeds.dataList, isLoading: feeds.loadingFeeds, canLoadMore: feeds.canLoadFeed }
    : {
        items: feeds.newsDataListObj[tab.TagId],
        isLoading: feeds.loadingNewsObj[tab.TagId] ?? true,
        canLoadMore: feeds.canLoadNewsObj[tab.TagId] ?? true,
      };

/** A tab whose list is held already shows it as it is. */
export const holdsItems = (feeds: FeedsState, { TagId }: HomeTab) =>
  TagId ? TagId in feeds.newsDataListObj : feeds.dataList.length > 0;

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
  if (tabs && left >= tabs) return current < tabs && left > tabs ? undefined : left;
  // In place of the middle of a list that the member left at its beginning.
  return isPastTabs ? tabs : undefined;
}
