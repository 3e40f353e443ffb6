/** What the lists of the own résumé have in common. */
interface Row {
  kqvId?: string;
}

interface ResumeState {
  /**
   * The rows that were added since the lists were read. They may belong further down, so the next page of a list is
   * asked for as if they were not there.
   */
  added: string[];
}

/** Takes the place of its former self, or comes first. */
export function putRow<Entry extends Row>(state: ResumeState, rows: Entry[], saved: Entry) {
  const place = rows.findIndex(({ kqvId }) => kqvId === saved.kqvId);
  if (place >= 0) {
    rows[place] = saved;
    return;
  }
  rows.unshift(saved);
  if (saved.kqvId) state.added.push(saved.kqvId);
}

/** How many rows of the server's list are held. */
export const heldRows = (state: ResumeState, rows: readonly Row[]) =>
  rows.filter(({ kqvId = '' }) => !state.added.includes(kqvId)).length;

export const withoutRow = <Entry extends Row>(rows: Entry[], id: string) => rows.filter(({ kqvId }) => kqvId !== id);

interface Period {
  StartDate?: number | null;
  EndDate?: number | null;
}
/** Orders what began last before the rest, and what ended last where that says nothing. */
export const byPeriod = (one: Period, other: Period) =>
  (other.StartDate || 0) - (one.StartDate || 0) || (other.EndDate || 0) - (one.EndDate || 0);
