/** A copy of the list. Items whose `field` has this `value` get the changes. */
export const mapListForSyncData = <Item, Field extends keyof Item>(
  list: readonly Item[] | null | undefined,
  field: Field,
  value: Item[Field],
  changes: Partial<Item>,
) => list?.map((item) => (item[field] === value ? { ...item, ...changes } : item));

/** Shuffles the list itself. */
export function shuffle<Item>(list: Item[] = []) {
  for (let last = list.length - 1; last > 0; last--) {
    const chosen = Math.floor(Math.random() * (last + 1));
    [list[last], list[chosen]] = [list[chosen], list[last]];
  }
  return list;
}
