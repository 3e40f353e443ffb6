import { useEffect, useState } from 'react';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import { hasFurtherRows } from '../../state/paging';
import { showError } from '../../utils/rootToast';
import { ShownError } from '../../utils/shownError';
import { useReconnected } from '../../utils/useReconnected';

const { IDLE, LOADING, FINISH, FAILED } = LIST_PAGE_STATUS;

/** A page of a list whose total length the server tells. Without a total, a page that is not full is the last one. */
interface CountedPage<Row> {
  rows: readonly Row[];
  total: number;
}

/** Asks for one page; pages count from 1, `held` is the number of rows already shown. */
type FetchPage<Row> = (page: number, held: number) => Promise<readonly Row[] | CountedPage<Row>>;

interface Shown<Row> {
  /** Missing until the first answer. */
  rows?: readonly Row[];
  /** How many rows there are at the server, if it tells. */
  total?: number;
  status?: ListPageStatus;
  /** The last page was a full one, so that another may follow. */
  hasMore: boolean;
  /** A load from the first page is on its way. */
  refreshing: boolean;
}

interface Options {
  /** Only needed where pages come without a total. */
  pageSize?: number;
  /** The old rows stay until a new first page is there, and for good when it fails. */
  keepsRows?: boolean;
}

/** The rows of a reply: the reply itself, or its field `key`. A reply without them is an empty page; no reply, a failure. */
export function rowsOf<Row>(reply: unknown, key?: string): readonly Row[] {
  if (reply === null || reply === undefined) throw new ShownError(strings('common.fetchError'));
  const rows = Array.isArray(reply) || !key ? reply : (reply as Record<string, unknown>)[key];
  return Array.isArray(rows) ? rows : [];
}

const NOTHING_YET = { hasMore: false, refreshing: false };

function createPages<Row>({ pageSize = 1, keepsRows }: Options, draw: (shown: Shown<Row>) => void) {
  let shown: Shown<Row> = NOTHING_YET;
  /** Only the newest load counts, so that a late answer never mixes into other rows. */
  let newestLoad = 0;
  /** The request that brought the last page of the current rows. */
  let last: { page: number; fetchPage?: FetchPage<Row> } = { page: 0 };
  let failed: { page: number; fetchPage: FetchPage<Row> } | undefined;
  let started: FetchPage<Row> | undefined;
  /** The rows shown belong to something else than those that are being loaded, also after a refresh meanwhile. */
  let areOthers = false;

  const show = (change: Partial<Shown<Row>>) => draw((shown = { ...shown, ...change }));

  async function load(page: number, fetchPage: FetchPage<Row>) {
    const number = ++newestLoad;
    failed = undefined;
    show({ status: LOADING });
    try {
      const answer = await fetchPage(page, page === 1 ? 0 : (shown.rows?.length ?? 0));
      if (number !== newestLoad) return;
      last = { page, fetchPage };
      const { rows: newRows, total } = 'rows' in answer ? answer : { rows: answer, total: undefined };
      const rows = page === 1 ? newRows : [...(shown.rows ?? []), ...newRows];
      const hasMore = hasFurtherRows(newRows, rows.length - newRows.length, pageSize, total);
      areOthers = false;
      show({
        rows,
        total,
        hasMore,
        status: hasMore ? IDLE : FINISH,
        refreshing: false,
      });
    } catch (error) {
      if (number !== newestLoad) return;
      failed = { page, fetchPage };
      // After a failed refresh the old rows are as good as before. In place of other rows they would be a wrong answer.
      const isRefresh = keepsRows && page === 1 && !areOthers && shown.rows?.length;
      show({
        ...(areOthers && { rows: [] }),
        status: isRefresh ? (shown.hasMore ? IDLE : FINISH) : FAILED,
        refreshing: false,
      });
      areOthers = false;
      showError(error);
    }
  }

  const start = (fetchPage: FetchPage<Row>, forOthers = false) => {
    started = fetchPage;
    areOthers ||= forOthers;
    show({ refreshing: true, ...(!keepsRows && { rows: [] }) });
    void load(1, fetchPage);
  };

  const edit = (change: (rows: readonly Row[]) => readonly Row[]) => {
    const { rows: before = [], total } = shown;
    const rows = change(before);
    show({ rows, total: total === undefined ? total : total + rows.length - before.length });
  };

  return {
    /**
     * Loads the first page. The given function also loads the next ones, so that all pages have the same parameters.
     * `forOthers` says that the current rows belong to something else: they go even when the new ones cannot be loaded.
     */
    start,
    /** Loads the first page once more. */
    restart() {
      if (started) start(started);
    },
    /** Puts what is new or has changed on the first page above the rows held, so that nobody loses their place. */
    async renew(keyOf: (row: Row) => unknown) {
      const loaded = newestLoad;
      const answer = await started?.(1, 0).catch(() => undefined);
      if (!answer || loaded !== newestLoad) return;
      const latest = 'rows' in answer ? answer.rows : answer;
      const known = new Set(latest.map(keyOf));
      edit((held) => [...latest, ...held.filter((row) => !known.has(keyOf(row)))]);
    },
    /** Loads the next page or the one that failed, unless a load runs or nothing follows. */
    more() {
      if (shown.status === IDLE && last.fetchPage) void load(last.page + 1, last.fetchPage);
      else if (shown.status === FAILED && failed) void load(failed.page, failed.fetchPage);
    },
    /** Loads what failed last once more. */
    retry() {
      if (failed) void load(failed.page, failed.fetchPage);
    },
    /** Marks the list as complete with the rows that it has. */
    finish() {
      if (shown.status === IDLE) show({ hasMore: false, status: FINISH });
    },
    edit,
    /** Goes back to the state before the first load. Answers that are still on their way are ignored. */
    clear() {
      newestLoad++;
      last = { page: 0 };
      failed = undefined;
      started = undefined;
      draw((shown = NOTHING_YET));
    },
    close() {
      newestLoad++;
    },
  };
}

/** Rows that arrive page by page from the server. */
export function usePages<Row>(options: Options = {}) {
  const [shown, draw] = useState<Shown<Row>>(NOTHING_YET);
  const [pages] = useState(() => createPages<Row>(options, draw));
  useEffect(() => pages.close, [pages]);
  useReconnected(pages.retry);
  return { ...shown, pages };
}
