import { useEffect } from 'react';
import type { FeedItem } from '../../state/feeds/feedItem';
import { followItems } from '../../state/feeds/screenLists';

interface Rows<Row> {
  edit(change: (rows: readonly Row[]) => readonly Row[]): void;
}

/** What is done to a feed item anywhere also shows among rows that a screen keeps itself. */
export function useFollowedItems<Row>(rows: Rows<Row>, areFeedItems: boolean) {
  useEffect(() => {
    if (!areFeedItems) return;
    return followItems((mirror) =>
      rows.edit((held) => mirror(held as readonly unknown[] as readonly FeedItem[]) as readonly unknown[] as Row[]),
    );
  }, [rows, areFeedItems]);
}
