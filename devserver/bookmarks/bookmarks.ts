import type { FeedItem } from '../../app/state/feeds/feedItem';
import { collection } from '../records';

interface StoredBookmark {
  id: string;
  at: number;
  memberId: string;
  EntityId: string;
  EntityType: string;
  /** Kept among a doctor's resources for patients, and not among the own bookmarks. */
  isForPatients: boolean;
}

export const bookmarks = collection<StoredBookmark>('bookmark');

/** The ids of a member's bookmarks of an item. An empty id means that there is no bookmark. */
export function bookmarkIdsOf(
  memberId: string,
  entityId: string,
): Pick<FeedItem, 'BookmarkId' | 'PatientResourceBookmarkId'> {
  const idOf = (isForPatients: boolean) =>
    bookmarks.find(
      (mark) => mark.memberId === memberId && mark.EntityId === entityId && mark.isForPatients === isForPatients,
    )?.id ?? '';
  return { BookmarkId: idOf(false), PatientResourceBookmarkId: idOf(true) };
}
