/*
 * Answers the requests to list, add and remove a member's bookmarks, all against the shared
 * `bookmarks` collection. Listing and removing go by the account that asks, while adding stores
 * the mark for the member whom `acting` returns.
 */
import { randomUUID } from 'node:crypto';
import type { Bookmark } from '../../app/state/feeds/bookmark';
import { acting } from '../accounts/acting';
import { contentOf, theAcademy } from '../customAcademies/academies';
import type { Handlers } from '../handlers';
import { pageOf } from '../paging';
import { type PreviewKind, previewOf } from '../previews';
import { bookmarks } from './bookmarks';

const LIST_TAKE = 20;

export const bookmarkHandlers: Handlers = {
  /** The latest first. */
  getBookmarks({ et, aId, ...paging }, { account }) {
    // With an academy id, only items in that academy's content stay in the list. Without one, this
    // is undefined and the filter below skips the check.
    const inAcademy = aId ? contentOf(theAcademy({ aId })) : undefined;
    const own = bookmarks.filter(
      ({ memberId, EntityType, EntityId, isForPatients }) =>
        memberId === account.id && EntityType === et && !isForPatients && (!inAcademy || inAcademy.has(EntityId)),
    );
    // The order comes from reversing what the collection yields; `at` is not consulted, so records
    // have to be stored oldest first.
    return pageOf(own.reverse(), paging, LIST_TAKE).map(({ id, EntityId }) => ({
      kqvId: id,
      EntityId,
      Preview: previewOf(et as PreviewKind, EntityId, account) as Bookmark['Preview'],
    }));
  },
  addBookmark({ EntityId, EntityType, PatientResource }, asker) {
    const memberId = acting(asker).id;
    const id = randomUUID();
    const isForPatients = Boolean(PatientResource);
    bookmarks.put(id, { id, at: Date.now(), memberId, EntityId, EntityType, isForPatients });
    return { kqvId: id };
  },
  unbookmark({ BookmarkId }, { account }) {
    // A missing bookmark is no error: the response to an earlier request may have been lost.
    if (bookmarks.get(BookmarkId)?.memberId === account.id) bookmarks.delete(BookmarkId);
  },
};
