import { type Page, pagedList } from '../pagedList';
import { on, type RequestTypes } from '../requests';

/** What the lists of the own résumé have in common. */
interface Row {
  kqvId?: string;
}

/**
 * Where the next page of each list begins. Rows that were added since may belong further down, so they do not count.
 */
export type NextPages<List extends string> = Partial<Record<List, number>>;

/** Keeps one of these lists, whose rows the server may send twice after some were added. */
export const resumeList = <State extends { next: NextPages<string> }>(
  family: RequestTypes<object, Page<unknown>>,
  list: Parameters<typeof pagedList<State>>[1],
  status: Parameters<typeof pagedList<State>>[2],
) => [
  ...pagedList<State>(family, list, status, ({ kqvId }: Row) => kqvId),
  on<State, typeof family.SUCCESS>(family.SUCCESS, ({ next }, { skip, rows }) => {
    next[list as string] = skip + rows.length;
  }),
];

/** Takes the place of its former self, or comes first. */
export function putRow<Entry extends Row>(rows: Entry[], saved: Entry) {
  const place = rows.findIndex(({ kqvId }) => kqvId === saved.kqvId);
  if (place >= 0) rows[place] = saved;
  else rows.unshift(saved);
}

/** Removes a row. The rows below it move up at the server, too, so the next page begins one row earlier. */
export function removeRow<List extends string>(
  state: { next: NextPages<List> } & Record<List, Row[]>,
  list: List,
  id: string,
) {
  const place = state[list].findIndex(({ kqvId }) => kqvId === id);
  if (place < 0) return place;
  state[list].splice(place, 1);
  state.next[list] = Math.max(0, (state.next[list] ?? 0) - 1);
  return place;
}

interface Period {
  StartDate?: number | null;
  EndDate?: number | null;
}
/** Puts the entry that began last first. If both began at the same time, the one that ended last comes first. */
export const byPeriod = (one: Period, other: Period) =>
  (other.StartDate || 0) - (one.StartDate || 0) || (other.EndDate || 0) - (one.EndDate || 0);
