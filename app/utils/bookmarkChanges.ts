import { createListeners } from './listeners';

interface BookmarkChange {
  /** The thing whose bookmark was added or removed. */
  EntityId: string;
  /** The member's bookmark of it; empty without one. */
  BookmarkId: string;
  /** The bookmark is kept among the resources for patients, not among the member's own. */
  forPatients?: boolean;
}

/** Tells lists of bookmarks, and other pages of the same thing, what the member has done. */
export const bookmarkChanges = createListeners<[BookmarkChange]>();
