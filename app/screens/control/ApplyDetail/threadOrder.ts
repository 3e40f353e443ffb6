import type { ApplicationComment } from '../../../state/opportunity/application';

const timeOf = ({ CreatedDate = '' }: ApplicationComment) => Date.parse(CreatedDate) || 0;

/** The thread with what has come, the latest first; answers overtake each other. */
export function joined(held: ApplicationComment[], more: readonly ApplicationComment[]) {
  const known = new Set(held.map(({ kqvId }) => kqvId));
  const fresh = more.filter(({ kqvId }) => !known.has(kqvId));
  return fresh.length ? [...held, ...fresh].sort((one, other) => timeOf(other) - timeOf(one)) : held;
}

/**
 * Since when the other side may have written something that is not shown. One's own comments say nothing about it: the
 * answer to an earlier one can be older than the last.
 */
export const readUntil = (held: ApplicationComment[], userId: string | null) =>
  held.find(({ UserId }) => UserId !== userId)?.CreatedDate;
