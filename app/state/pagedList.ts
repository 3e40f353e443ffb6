import { call, type SagaGenerator, select } from 'typed-redux-saga';
import { DEFAULT_TAKE, LIST_PAGE_STATUS, type ListPageStatus } from '../services/constants/lists';
import { addPage, hasFurtherRows, type Paging } from './paging';
import { type Action, latestPer, on, type RequestTypes } from './requests';
import type { RootState } from './rootReducer';

/** A page that has arrived. */
export interface Page<Row> {
  rows: readonly Row[];
  skip: number;
  isLast: boolean;
  /** How many rows there are in all, where the server tells. */
  total?: number;
}

/** A list that arrives page by page, and how its loading stands. */
export interface PagedList<Row> {
  rows: Row[];
  status: ListPageStatus;
}
export const emptyList: PagedList<never> = { rows: [], status: LIST_PAGE_STATUS.LOADING };

type PageRequest = Paging | { params: Paging } | { data?: Paging };
export type PageFamily<Request, Row> = RequestTypes<Request, Request & Page<Row>>;

const pagingOf = (request: PageRequest): Paging =>
  'params' in request ? request.params : 'data' in request ? (request.data ?? {}) : (request as Paging);
const isFirst = (request: PageRequest) => pagingOf(request).skip === 0;
const searchedFor = (request: PageRequest) => (pagingOf(request) as { st?: string }).st || '';

/** What the server answers with: the rows alone, or how many there are in all as well. */
type Answer<Row> = readonly Row[] | { rows?: readonly Row[]; total?: number } | null | undefined;

interface Source<Request, Row> {
  read: (window: { skip: number; take: number }, request: Request) => Promise<Answer<Row>>;
  /** How many rows of the server's list are held. */
  held: (state: RootState, request: Request) => number;
  /** Does something before or after the reading. */
  around?: (readPage: () => SagaGenerator<Page<Row>>, request: Request) => SagaGenerator<Page<Row>>;
  /** Names the list, where one family serves several. */
  listOf?: (request: Request) => unknown;
  /** Nothing follows the first page. */
  isSinglePage?: (request: Request) => boolean;
  take?: number;
}

type Held = (state: RootState, request: never) => number;
const heldRows = new Map<string, Held>();

/** Whether this request would begin a list anew that has rows. Who has scrolled down in it would lose the place. */
export const isOfKnownList = (state: RootState, request: Action) =>
  Boolean(heldRows.get(request.type)?.(state, request as never));

/**
 * Reads a list page by page. A request for the first page drops those that still run for the list. A request for a
 * further page waits for them, so that it follows the rows that they bring.
 */
export const readPages = <Request extends PageRequest, Row>(
  family: PageFamily<Request, Row>,
  {
    read,
    held,
    around = (readPage) => readPage(),
    listOf = () => family,
    isSinglePage = () => false,
    take = DEFAULT_TAKE,
  }: Source<Request, Row>,
) => {
  heldRows.set(family.REQUEST, held);
  return latestPer(
    family,
    listOf,
    function* (request) {
      const page = yield* around(function* () {
        const rowsHeld = held(yield* select(), request);
        const skip = isFirst(request) ? 0 : rowsHeld;
        const { take: asked = take, isNews } = pagingOf(request);
        const window = { skip, take: isNews ? takeAnew(rowsHeld, asked) : asked };
        const answer = (yield* call(read, window, request)) ?? [];
        const { rows = [], total } = 'length' in answer ? { rows: answer } : answer;
        return { rows, skip, isLast: isSinglePage(request) || !hasFurtherRows(rows, skip, asked, total), total };
      }, request);
      return { ...request, ...page };
    },
    (request) => !isFirst(request),
  );
};

/** The most rows that are read anew at once. */
const MOST_ANEW = 50;

/**
 * How many rows to read when a list is refreshed. After a long absence, more rows are new or have moved up than the
 * first page holds.
 */
export const takeAnew = (held: number, take: number) => Math.max(take, Math.min(held, MOST_ANEW));

/**
 * The held rows that stay below a refreshed first page. If the page has none of them, unknown rows lie in between, and
 * none stay.
 *
 * `placeOf` is for lists in which rows can move up: it gives another value for a row that has moved.
 */
export function rowsBelow<Row>(
  held: readonly Row[],
  page: readonly Row[],
  keyOf: (row: Row) => unknown,
  placeOf = keyOf,
) {
  const [keys, places] = [new Set(page.map(keyOf)), new Set(page.map(placeOf))];
  const last = held.findLastIndex((row) => places.has(placeOf(row)));
  return last < 0 ? [] : held.slice(last + 1).filter((row) => !keys.has(keyOf(row)));
}

type FieldOf<State, Type> = { [Field in keyof State]: State[Field] extends Type ? Field : never }[keyof State];
type AnyPageFamily = RequestTypes<object, Page<unknown>>;

/** Keeps the rows and the status of a list that `readPages` reads. */
export function pagedList<State>(
  family: AnyPageFamily,
  rowsField: FieldOf<State, unknown[]>,
  statusField: FieldOf<State, ListPageStatus>,
  /** Identifies a row. Newer rows can push a held one onto the next page: with this key it does not appear twice. */
  keyOf?: (row: never) => unknown,
) {
  type Lists = Record<PropertyKey, unknown>;
  const rowsIn = (state: unknown) => (state as Lists)[rowsField] as unknown[];
  /** The field that holds the search text of the present rows. */
  const textField = `${String(rowsField)}FoundBy`;
  const setStatus = (state: unknown, status: ListPageStatus) => {
    (state as Lists)[statusField] = status;
  };
  const key = keyOf as ((row: unknown) => unknown) | undefined;
  return [
    on<State, string>(family.REQUEST, (state) => setStatus(state, LIST_PAGE_STATUS.LOADING)),
    on<State, AnyPageFamily['SUCCESS']>(family.SUCCESS, (state, { rows, skip, isLast, ...request }) => {
      const held = rowsIn(state);
      const { isNews } = pagingOf(request as PageRequest);
      const below = isNews && key && !isLast ? rowsBelow(held, rows, key) : [];
      // What the member is still sending is not at the server yet.
      const sending = skip ? [] : held.filter((row) => (row as { sending?: boolean }).sending);
      const known = key && skip ? new Set(held.map(key)) : undefined;
      addPage(held, known && key ? rows.filter((row) => !known.has(key(row))) : rows, skip === 0);
      held.unshift(...sending);
      held.push(...below);
      if (skip === 0) (state as Lists)[textField] = searchedFor(request as PageRequest);
      setStatus(state, isLast ? LIST_PAGE_STATUS.FINISH : LIST_PAGE_STATUS.IDLE);
    }),
    // When a refresh fails, the rows stay and further pages can follow. Rows of another search text are removed.
    on<State, AnyPageFamily['FAILURE']>(family.FAILURE, (state, failed) => {
      const request = failed as PageRequest;
      const isOther = isFirst(request) && searchedFor(request) !== ((state as Lists)[textField] ?? '');
      if (isOther) rowsIn(state).length = 0;
      const keepsRows = isFirst(request) && rowsIn(state).length;
      setStatus(state, keepsRows ? LIST_PAGE_STATUS.IDLE : LIST_PAGE_STATUS.FAILED);
    }),
  ];
}
