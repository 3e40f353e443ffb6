/** Which records of a list are ticked, by their ids. */
interface Ticks {
  ticked: readonly string[];
  /** All that were once ticked, in that order: a record that is ticked again takes its old place. */
  order: readonly string[];
}

/** Ids that the list does not hold count as ticked, though nobody can see them. */
export const startingTicks = (ids: readonly string[], ticked: readonly string[]): Ticks => ({
  ticked,
  order: ids.filter((id) => ticked.includes(id)),
});

export const tickedInOrder = ({ ticked, order }: Ticks) => order.filter((id) => ticked.includes(id));

/** Ticks a record, or unticks it. When `most` records are ticked, no further one can be. */
export function toggleTick({ ticked, order }: Ticks, id: string, most = 0): Ticks {
  if (ticked.includes(id)) return { ticked: ticked.filter((other) => other !== id), order };
  if (most && ticked.length >= most) return { ticked, order };
  return { ticked: [...ticked, id], order: order.includes(id) ? order : [...order, id] };
}
