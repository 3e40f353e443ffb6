import { useCallback, useEffect, useMemo } from 'react';
import type { SwipeRowHandle } from '../../../components/SwipeComponent/SwipeableRow';
import { usePages } from '../../../components/List/usePages';
import { api } from '../../../services/api';
import { defaultTake } from '../../../state/academy/contentTypes';
import type { Bookmark } from '../../../state/feeds/bookmark';
import type { FeedItem } from '../../../state/feeds/feedItem';
import { useFollowedRecords } from '../../../state/followedRecords';
import { bookmarkChanges } from '../../../utils/bookmarkChanges';
import { showError } from '../../../utils/rootToast';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { useNewest } from '../../../utils/useNewest';
import type { BookmarkKind } from './BookmarkListCard';

type Preview = NonNullable<Bookmark['Preview']>;
type Mirror = (previews: readonly Preview[]) => readonly Preview[];

const followedKinds = {
  Article: 'FeedItem',
  Course: 'Course',
  Guide: 'Guide',
  Opportunity: 'Opportunity',
  MedWord: 'MedWord',
} as const;

/**
 * Applies a change made elsewhere to the preview of a bookmark. The preview is missing once the item has left all
 * lists.
 */
function mirrored(row: Bookmark, mirror: Mirror) {
  if (!row.Preview) return row;
  const [Preview] = mirror([row.Preview]);
  return Preview === row.Preview ? row : { ...row, Preview };
}

/** Some previews of articles have their id in `kqvId` and not in `FeedItemId`. */
const withFeedItemId = (row: Bookmark): Bookmark => {
  const article = row.Preview as (FeedItem & { kqvId: string }) | undefined;
  return article && !article.FeedItemId ? { ...row, Preview: { ...article, FeedItemId: article.kqvId } } : row;
};

/**
 * The bookmarks of one kind. A bookmark that is removed on the item's own page leaves the list. It returns to its place
 * when it is set again.
 */
export function useBookmarks(kind: BookmarkKind, academyId?: string) {
  const { rows = [], pages, ...shown } = usePages<Bookmark>({ pageSize: defaultTake, keepsRows: true });
  // A row without an id is a removed bookmark, kept in case it is set again. The server does not count it.
  const bookmarks = useMemo(() => rows.filter(({ kqvId }) => kqvId), [rows]);
  const held = useNewest(bookmarks.length);

  const load = () =>
    pages.start(async (page) => {
      const skip = page === 1 ? 0 : held.current;
      const rows = await api.getBookmarks({ et: kind, skip, take: defaultTake, aId: academyId });
      return kind === 'Article' ? rows.map(withFeedItemId) : rows;
    });
  useBeforePaint(load);

  useEffect(
    () =>
      bookmarkChanges.follow(({ EntityId, BookmarkId, forPatients }) => {
        if (forPatients) return;
        pages.edit((all) => all.map((row) => (row.EntityId === EntityId ? { ...row, kqvId: BookmarkId } : row)));
      }),
    [pages],
  );
  const previews = useMemo(
    () => ({ edit: (mirror: Mirror) => pages.edit((all) => all.map((row) => mirrored(row, mirror))) }),
    [pages],
  );
  useFollowedRecords(previews, followedKinds[kind]);

  const remove = useCallback(async (row: SwipeRowHandle, { kqvId, EntityId }: Bookmark) => {
    row.closeRow();
    try {
      await api.unbookmark({ BookmarkId: kqvId });
      bookmarkChanges.tell({ EntityId, BookmarkId: '' });
    } catch (error) {
      showError(error);
    }
  }, []);
  return { ...shown, bookmarks, load, more: pages.more, remove };
}
