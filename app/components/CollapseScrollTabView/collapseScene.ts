import type { Animated } from 'react-native';

export interface CollapsePage {
  offset: () => number;
  scrollTo: (offset: number) => void;
}

/** What a collapsible-header tab view hands to each page. A page passes it on to its list unseen. */
export interface CollapseScene {
  index: number;
  /** The page is the one shown. */
  isActive: boolean;
  /** How far the shown page is scrolled; the header follows it. */
  containerTrans: Animated.Value;
  currentOffset: () => number;
  makeHeaderHeight: () => number;
  /** The height of the header's top strip, which never scrolls away. */
  frozeTop: number;
  /** Lets a drag of the header scroll the page; gives back how to end that. */
  addPage: (index: number, page: CollapsePage) => () => void;
}

/** How much of a page the header covers while that is not pushed up. */
export const headerAbove = ({ makeHeaderHeight, frozeTop = 0 }: Partial<CollapseScene>) =>
  makeHeaderHeight && makeHeaderHeight() - frozeTop;
