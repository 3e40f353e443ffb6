import { createListeners } from './listeners';

interface BookmarkChange {
  /** What was bookmarked, or is no longer. */
  EntityId: string;
  /** The member's bookmark of it; empty without one. */
  BookmarkId: string;
  /** It is kept among the resources for patients, and not among the own bookmarks. */
  forPatients?: boolean;
}

/** Tells lists of bookmarks, and other pages of the same thing, what the member has done. */
export const bookmarkChanges = createListeners<[BookmarkChange]>();
