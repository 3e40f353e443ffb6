import type { FlashListRef } from '@shopify/flash-list';

const ROWS_IN_SIGHT = 5;

type KeyOf<Row> = (row: Row, index: number) => string;

/**
 * The phones' list knows how high its rows are by their places alone. When others come there, such as those of another
 * tab, it would take the heights for theirs, and the place to which the member comes back would show another row.
 */
export function createRowHeights<Row>() {
  const heights = new Map<string, number>();
  let list: FlashListRef<Row> | null = null;
  let rows: readonly Row[] | null | undefined;
  let keys: string[] = [];
  /** Where rows in sight stood before others came, unless the member was at the top, where new ones are to be seen. */
  const stoodAt = new Map<string, number>();
  const placeOf = (index: number) => list?.getLayout(index);

  return {
    setList(shown: FlashListRef<Row> | null) {
      list = shown;
    },
    /** Comes before the list is drawn with other rows, which makes it forget how high the old ones were. */
    note(next: typeof rows, keyOf: KeyOf<Row>) {
      if (next === rows) return;
      stoodAt.clear();
      const top = list ? list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset() : 0;
      keys.forEach((key, index) => {
        const place = placeOf(index);
        if (place && top > 0 && place.y >= top && stoodAt.size < ROWS_IN_SIGHT) stoodAt.set(key, place.y);
        if (place?.isHeightMeasured && place.height) heights.set(key, place.height);
      });
      rows = next;
      keys = next?.map(keyOf) ?? [];
    },
    /**
     * Comes after that. What was in sight stays there. The row that moved least tells how far to scroll: another one may
     * have gone to the top by itself.
     */
    restore() {
      let y = 0;
      const moves: number[] = [];
      keys.forEach((key, index) => {
        const place = placeOf(index);
        if (!place) return;
        const height = heights.get(key);
        if (height) Object.assign(place, { height, isHeightMeasured: true, isWidthMeasured: true });
        place.y = y;
        y += place.height;
        if (stoodAt.has(key)) moves.push(place.y - stoodAt.get(key)!);
      });
      const [move] = moves.sort((one, other) => Math.abs(one) - Math.abs(other));
      if (move) list?.scrollToOffset({ offset: list.getAbsoluteLastScrollOffset() + move, animated: false });
      stoodAt.clear();
    },
  };
}

/** Android scrolls before it draws the new rows, and no further than the old ones reach. */
export function scrollOnceDrawn<Row>(list: FlashListRef<Row>) {
  const scroll = list.scrollToOffset.bind(list);
  list.scrollToOffset = (to) => {
    scroll(to);
    if (!to.animated) requestAnimationFrame(() => requestAnimationFrame(() => scroll(to)));
  };
}
