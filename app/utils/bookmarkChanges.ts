import { createListeners } from './listeners';

interface BookmarkChange {
  /** What was bookmarked, or is no longer. */
  EntityId: string;
  /** The member's bookmark of it; empty without one. */
  BookmarkId: string;
}

/** Tells the lists of bookmarks what the member has done on the page of a thing. */
export const bookmarkChanges = createListeners<[BookmarkChange]>();
