import { collection } from '../records';

interface Follows {
  members: string[];
  institutions: string[];
  tags: string[];
  /** Suggested members whom the account does not want to follow. */
  skipped: string[];
}
export type Followed = keyof Follows;

const follows = collection<Follows>('follows');

export const followsOf = (accountId: string): Follows =>
  follows.get(accountId) ?? { members: [], institutions: [], tags: [], skipped: [] };

export function addFollows(accountId: string, kind: Followed, ids: readonly string[]) {
  const known = followsOf(accountId);
  follows.put(accountId, { ...known, [kind]: [...new Set([...known[kind], ...ids])] });
}

export function removeFollows(accountId: string, kind: Followed, ids: readonly string[]) {
  const known = followsOf(accountId);
  follows.put(accountId, { ...known, [kind]: known[kind].filter((id) => !ids.includes(id)) });
}
