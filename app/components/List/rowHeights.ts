import type { FlashListRef } from '@shopify/flash-list';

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
  const placeOf = (index: number) => list?.getLayout(index);

  return {
    setList(shown: FlashListRef<Row> | null) {
      list = shown;
    },
    /** Comes before the list is drawn with other rows, which makes it forget how high the old ones were. */
    note(next: typeof rows, keyOf: KeyOf<Row>) {
      if (next === rows) return;
      keys.forEach((key, index) => {
        const place = placeOf(index);
        if (place?.isHeightMeasured && place.height) heights.set(key, place.height);
      });
      rows = next;
      keys = next?.map(keyOf) ?? [];
    },
    /** Comes after that. */
    restore() {
      let y = 0;
      keys.forEach((key, index) => {
        const place = placeOf(index);
        if (!place) return;
        const height = heights.get(key);
        if (height) Object.assign(place, { height, isHeightMeasured: true, isWidthMeasured: true });
        place.y = y;
        y += place.height;
      });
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
