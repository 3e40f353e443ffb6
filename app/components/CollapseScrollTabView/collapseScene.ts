import type { Animated } from 'react-native';

export interface CollapsePage {
  offset: () => number;
  scrollTo: (offset: number) => void;
}

/** What a collapsible-header tab view hands to each page. A page passes it on to its list unseen. */
export interface CollapseScene {
  index: number;
  isActive: boolean;
  /** How far the shown page is scrolled; the header follows it. */
  containerTrans: Animated.Value;
  currentOffset: () => number;
  makeHeaderHeight: () => number;
  /** The height of the header's top strip, which never scrolls away. */
  frozeTop: number;
  /** Registers a page, so that dragging the header scrolls it. Returns the function that removes the page again. */
  addPage: (index: number, page: CollapsePage) => () => void;
}

/** How much of a page the header covers while the header is not pushed up. */
export const headerAbove = ({ makeHeaderHeight, frozeTop = 0 }: Partial<CollapseScene>) =>
  makeHeaderHeight && makeHeaderHeight() - frozeTop;
