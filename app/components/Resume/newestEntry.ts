import type { ResumeQuery } from '../../state/profile/serverRequests';
import type { useLastTry } from '../../utils/useLastTry';

const TAKE = 50;

/** The current version of an own entry. The server returns entries only in lists. */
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
  // The entry is new or was removed. If it was removed, the server says so when it is saved.
  return entry;
}

interface WithId {
  kqvId?: string;
}

/**
 * The entry as it is to be sent. A new entry may have reached the server although no answer came. If it was changed
 * since, it keeps the id that it got there, so that it is not stored twice.
 */
export async function nextTry<Sent extends WithId, Reply extends WithId | null>(
  entry: Sent,
  lastTry: ReturnType<typeof useLastTry<Sent, Reply>>,
): Promise<Sent> {
  const arrived = entry.kqvId ? undefined : await lastTry.find(entry);
  const kqvId = entry.kqvId || arrived?.reply.kqvId || (await lastTry.read())?.sent.kqvId;
  const next = kqvId ? { ...entry, kqvId } : entry;
  lastTry.keep(next);
  return next;
}
