import type { ApplicationComment } from '../../../state/opportunity/application';

const timeOf = ({ CreatedDate = '' }: ApplicationComment) => Date.parse(CreatedDate) || 0;

/** Adds new comments to the thread, the latest first. They are sorted, because responses can arrive out of order. */
export function joined(held: ApplicationComment[], more: readonly ApplicationComment[]) {
  const known = new Set(held.map(({ kqvId }) => kqvId));
  const fresh = more.filter(({ kqvId }) => !known.has(kqvId));
  return fresh.length ? [...held, ...fresh].sort((one, other) => timeOf(other) - timeOf(one)) : held;
}

/**
 * The date from which comments of the other side may be missing here. Own comments do not count: the other side may
 * have written before the last of them.
 */
export const readUntil = (held: ApplicationComment[], userId: string | null) =>
  held.find(({ UserId }) => UserId !== userId)?.CreatedDate;
