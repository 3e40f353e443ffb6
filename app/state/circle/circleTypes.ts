import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { ValueOf } from '../../utils/valueOf';
import type { FeedItem } from '../feeds/feedItem';

export const CIRCLE_LIST_TYPE = {
  MAIN_CIRCLE_HOT: 'MAIN_CIRCLE_HOT',
  MAIN_CIRCLE_NEW: 'MAIN_CIRCLE_NEW',
  CIRCLE_DETAIL_HOT: 'CIRCLE_DETAIL_HOT',
  CIRCLE_DETAIL_NEW: 'CIRCLE_DETAIL_NEW',
} as const;
export type CircleListType = ValueOf<typeof CIRCLE_LIST_TYPE>;

/** A topic group of feed items. */
export interface Circle {
  CircleId: string;
  Name?: NameByLanguage;
  Icon?: NameByLanguage;
  Description?: NameByLanguage;
  PostCount?: number;
}

/** A circle as the search for circles names it. */
export interface HotCircle {
  CircleId: string;
  CircleName?: NameByLanguage;
  CircleIcon?: NameByLanguage;
}

export interface CirclePage {
  FeedItems?: FeedItem[];
  Total?: number;
}
