import { collection } from '../records';

interface Follows {
  members: string[];
  institutions: string[];
  tags: string[];
  /** Suggested members whom the account does not want to follow. */
  skipped: string[];
  /** Tags under which new content is announced. */
  subscriptions: string[];
}
export type Followed = keyof Follows;

const follows = collection<Follows>('follows');

const NOTHING: Follows = { members: [], institutions: [], tags: [], skipped: [], subscriptions: [] };

export const followsOf = (accountId: string): Follows => ({ ...NOTHING, ...follows.get(accountId) });

export function addFollows(accountId: string, kind: Followed, ids: readonly string[]) {
  const known = followsOf(accountId);
  follows.put(accountId, { ...known, [kind]: [...new Set([...known[kind], ...ids])] });
}

export function removeFollows(accountId: string, kind: Followed, ids: readonly string[]) {
  const known = followsOf(accountId);
  follows.put(accountId, { ...known, [kind]: known[kind].filter((id) => !ids.includes(id)) });
}
