import { randomUUID } from 'node:crypto';
import { acting } from '../accounts/acting';
import { type Handlers, Refusal } from '../handlers';
import { bookmarkIdsOf, bookmarks } from './bookmarks';

export const bookmarkHandlers: Handlers = {
  addBookmark({ EntityId, EntityType, PatientResource }, asker) {
    const memberId = acting(asker).id;
    const isForPatients = Boolean(PatientResource);
    const known = bookmarkIdsOf(memberId, EntityId)[isForPatients ? 'PatientResourceBookmarkId' : 'BookmarkId'];
    if (known) return { kqvId: known };
    const id = randomUUID();
    bookmarks.put(id, { id, at: Date.now(), memberId, EntityId, EntityType, isForPatients });
    return { kqvId: id };
  },
  unbookmark({ BookmarkId }, { account }) {
    if (bookmarks.get(BookmarkId)?.memberId !== account.id)
      throw new Refusal('This bookmark has been removed already.');
    bookmarks.delete(BookmarkId);
  },
};
