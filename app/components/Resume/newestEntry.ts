import type { ResumeQuery } from '../../state/profile/serverRequests';

const TAKE = 50;

/** An own entry as it is by now. The server tells of entries in lists only. */
export async function newestEntry<Entry extends { kqvId?: string }>(
  entry: Entry,
  read: (query: ResumeQuery) => Promise<Entry[] | null>,
): Promise<Entry> {
  let rows: Entry[] = [];
  for (let skip = 0; entry.kqvId && (!skip || rows.length); skip += rows.length) {
    rows = (await read({ skip, take: TAKE })) ?? [];
    const found = rows.find(({ kqvId }) => kqvId === entry.kqvId);
    if (found) return found;
  }
  // It is new, or was removed: then the server says so.
  return entry;
}
