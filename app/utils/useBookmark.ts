import { useEffect, useEffectEvent, useState } from 'react';
import { authDecorator } from '../navigations/authDecorator';
import { api } from '../services/api';
import { academyType } from '../state/academy/contentTypes';
import { bookmarkChanges } from './bookmarkChanges';
import { useSending } from './useSending';
import type { ValueOf } from './valueOf';

interface Options {
  /** What the record itself tells: the id of the member's bookmark, empty without one. */
  BookmarkId?: string;
  /** Kept among the resources for patients, and not among the own bookmarks. */
  forPatients?: boolean;
  /** Is told when the bookmark has been added or removed. */
  onChange?: (isBookmarked: boolean) => void;
}

/**
 * The bookmark of what a page shows, and the press of its button. While the request runs `isBusy` is set, further
 * presses do nothing, and the bookmark is still the old one. Nor does a press do anything as long as there is no id.
 */
export function useBookmark(
  kind: ValueOf<typeof academyType>,
  id: string | undefined,
  { BookmarkId = '', forPatients, onChange }: Options = {},
) {
  /** What was done here, or on another page of the same thing, counts until the record is read anew. */
  const [changed, setChanged] = useState({ id, from: BookmarkId, to: BookmarkId });
  const current = changed.id === id && changed.from === BookmarkId ? changed.to : BookmarkId;
  const note = useEffectEvent((to: string) => setChanged({ id, from: BookmarkId, to }));
  useEffect(
    () =>
      forPatients ? undefined : bookmarkChanges.follow((change) => change.EntityId === id && note(change.BookmarkId)),
    [id, forPatients],
  );

  const [send, isBusy] = useSending(async () => {
    if (!id) return;
    const where = forPatients && { PatientResource: true };
    // Only where an opportunity is given up, the server is told the kind as well.
    const what = kind === academyType.Opportunity && { EntityType: kind };
    const added = current
      ? await api.unbookmark({ BookmarkId: current, ...what, ...where })
      : await api.addBookmark({ EntityId: id, EntityType: kind, ...where });
    setChanged({ id, from: BookmarkId, to: added?.kqvId ?? '' });
    if (!forPatients) bookmarkChanges.tell({ EntityId: id, BookmarkId: added?.kqvId ?? '' });
    onChange?.(!current);
  });
  return { isBookmarked: Boolean(current), isBusy, press: () => void authDecorator(send)() };
}
