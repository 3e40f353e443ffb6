import { useEffect, useState } from 'react';
import { authDecorator } from '../navigations/authDecorator';
import { api } from '../services/api';
import { academyType } from '../state/academy/contentTypes';
import { bookmarkChanges } from './bookmarkChanges';
import { useUncoveredSending } from './useSending';
import type { ValueOf } from './valueOf';

interface Options {
  /** What the record itself tells: the id of the member's bookmark, empty without one. */
  BookmarkId?: string;
  /** Kept among the resources for patients, and not among the own bookmarks. */
  forPatients?: boolean;
  /** Called when the bookmark has been added or removed. After a removal the id is empty. */
  onChange?: (BookmarkId: string) => void;
}

/**
 * The bookmark of what a page shows, and the press of its button. While the request runs `isBusy` is set, further
 * presses do nothing, and the bookmark is still the old one. Nor does a press do anything as long as there is no id.
 */
export function useBookmark(
  kind: ValueOf<typeof academyType>,
  id: string | undefined,
  { BookmarkId = '', forPatients = false, onChange }: Options = {},
) {
  /** What was done here, or on another page of the same thing, counts until the record tells something else. */
  const [held, setHeld] = useState({ id, read: BookmarkId, current: BookmarkId });
  if (held.id !== id || held.read !== BookmarkId) setHeld({ id, read: BookmarkId, current: BookmarkId });
  const { current } = held;
  useEffect(
    () =>
      bookmarkChanges.follow((change) => {
        if (change.EntityId !== id || Boolean(change.forPatients) !== forPatients) return;
        setHeld((last) => ({ ...last, current: change.BookmarkId }));
      }),
    [id, forPatients],
  );

  const [send, isBusy] = useUncoveredSending(async () => {
    if (!id) return;
    const where = forPatients && { PatientResource: true };
    // When a bookmark is removed, the server is told the kind only for opportunities.
    const what = kind === academyType.Opportunity && { EntityType: kind };
    const added = current
      ? await api.unbookmark({ BookmarkId: current, ...what, ...where })
      : await api.addBookmark({ EntityId: id, EntityType: kind, ...where });
    const changed = added?.kqvId ?? '';
    bookmarkChanges.tell({ EntityId: id, BookmarkId: changed, forPatients });
    onChange?.(changed);
  });
  return { isBookmarked: Boolean(current), isBusy, press: () => void authDecorator(send)() };
}
