import type { ActionHandler, UpdateCount } from '../../../components/FeedCard/cardProps';
import type { FeedItem } from '../../../state/feeds/feedItem';

/** What the detail of an item is opened with. */
export interface DetailParams {
  FeedItemId: string;
  /** The row that the item was opened from. It is shown until the whole item is there. */
  row?: FeedItem;
  /** "comment": the comments are shown at once. */
  from?: string;
  /** "kol": the item belongs to the featured content of a key opinion leader, which keeps its likes itself. */
  fetchType?: unknown;
  /** The list that the item was opened from; it is told what changes. */
  actionHandler?: ActionHandler;
  updateCount?: UpdateCount;
  /** Translates the text at once and shows the translation. */
  scrollToTranslate?: boolean;
  /** Where a shared link came from. */
  source?: string;
  /** The institution from one of whose pages the item was opened. */
  gId?: string;
  title?: string;
  fromSence?: string;
  /** The item whose likers are shown, when it is another one. */
  item?: { FeedItemId?: string };
  /** Shows nothing below the item. */
  hideBottom?: boolean;

  // A doctor looks for something to send to patients.
  isFromPatientEdu?: boolean;
  /** The article is only read. */
  disableSendToPatient?: boolean;
  /** The patients are picked from a list; otherwise the article goes into the chat `currentSessionId`. */
  isFromChronicStudio?: boolean;
  currentSessionId?: string;
}
