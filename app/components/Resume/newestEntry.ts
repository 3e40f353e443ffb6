import type { ResumeQuery } from '../../state/profile/serverRequests';
import type { useLastTry } from '../../utils/useLastTry';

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

interface WithId {
  kqvId?: string;
}

/** The entry as it is to be sent. A new one that was changed after it had arrived without an answer stays one. */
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
