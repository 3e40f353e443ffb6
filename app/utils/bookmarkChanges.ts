interface BookmarkChange {
  /** What was bookmarked, or is no longer. */
  EntityId: string;
  /** The member's bookmark of it; empty without one. */
  BookmarkId: string;
}
type Listener = (change: BookmarkChange) => void;

const listeners = new Set<Listener>();

/** Tells the lists of bookmarks what the member has done on the page of a thing. */
export const bookmarkChanges = {
  tell: (change: BookmarkChange) => listeners.forEach((listener) => listener(change)),
  follow(listener: Listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
