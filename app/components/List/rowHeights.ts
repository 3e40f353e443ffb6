import type { FlashListRef } from '@shopify/flash-list';

const ROWS_IN_SIGHT = 5;

type KeyOf<Row> = (row: Row, index: number) => string;

/**
 * The phones' list knows the heights of its rows only by their places. When other rows take these places, such as those
 * of another tab, it would apply the old heights to them. A member who comes back would then see another row.
 */
export function createRowHeights<Row>() {
  const heights = new Map<string, number>();
  let list: FlashListRef<Row> | null = null;
  let rows: readonly Row[] | null | undefined;
  let keys: string[] = [];
  /**
   * Where the visible rows stood before the rows changed. Empty when the member was at the top, where new rows are to
   * be seen.
   */
  const stoodAt = new Map<string, number>();
  const placeOf = (index: number) => list?.getLayout(index);

  return {
    /** React takes the list away while its scene is frozen. What it knows of its rows is still needed then. */
    setList(shown: FlashListRef<Row> | null) {
      list = shown ?? list;
    },
    /**
     * To be called before the list is drawn with other rows, since the list then forgets the heights of the old ones.
     */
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
     * To be called after `note`, once the list has the new rows. It keeps the visible rows where they were. The row
     * that moved least tells how far to scroll, since another one may have gone to the top by itself.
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

/**
 * Android scrolls before it draws the new rows, and no further than the old ones reach. So the list scrolls once more
 * after they are drawn, unless it was sent elsewhere meanwhile.
 */
export function scrollOnceDrawn<Row>(list: FlashListRef<Row>) {
  const scroll = list.scrollToOffset.bind(list);
  let newest: object;
  list.scrollToOffset = (to) => {
    newest = to;
    scroll(to);
    if (!to.animated) requestAnimationFrame(() => requestAnimationFrame(() => newest === to && scroll(to)));
  };
}
