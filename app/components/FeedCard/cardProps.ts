import type { StyleProp, ViewStyle } from 'react-native';
import type { Language } from '../../services/constants/locale';
import type { FeedItem } from '../../state/feeds/feedItem';

/** What every card of a feed is given. */
export interface CardProps {
  item: FeedItem;
  language: Language;
  /** The row's place in its list. */
  index?: number;
  style?: StyleProp<ViewStyle>;
}

/** What a search highlights in a card. When there are `highlightWords`, they replace the typed text. */
export interface Marking {
  searchValue?: string;
  highlightWords?: readonly string[];
}

/** A like as the member has just changed it. */
export type LikeChange = Required<Pick<FeedItem, 'FeedItemId' | 'ILiked' | 'LikeCount'>>;

/** Tells a list that keeps its rows itself what happened to one of them. */
export type ActionHandler = (change: Partial<FeedItem> & { FeedItemId: string }, action?: unknown) => void;
/** Receives the view count that the detail has read. */
export type UpdateCount = (count: number, feedItemId: string) => void;

export const wordsToMark = ({ searchValue, highlightWords }: Marking) =>
  highlightWords?.length ? highlightWords : searchValue ? [searchValue] : undefined;
