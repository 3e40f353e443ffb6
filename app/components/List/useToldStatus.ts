import { useState } from 'react';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';

const { IDLE, LOADING, FINISH, FAILED } = LIST_PAGE_STATUS;

interface Told {
  /** The number of rows held. */
  count: number;
  canLoadMore: boolean;
  isLoading?: boolean;
  /** What the last request of the slice failed with. */
  error?: unknown;
}

/** The status of a list whose slice keeps none, told from its rows: a new error while a page is awaited is that page's. */
export function useToldStatus({ count, canLoadMore, isLoading, error }: Told, loadMore: () => void) {
  const [asked, setAsked] = useState<{ count: number; error: unknown }>();
  const hasFailed = asked && error !== asked.error;
  // While the slice still loads, the page is on its way and something else has failed, or all rows come anew.
  if (asked && (!canLoadMore || count !== asked.count || (hasFailed && isLoading))) setAsked(undefined);
  const ofPage = asked && (hasFailed ? FAILED : LOADING);
  const ofRows = isLoading ? LOADING : canLoadMore ? IDLE : FINISH;
  return {
    status: (ofPage ?? ofRows) as ListPageStatus,
    onEndReached() {
      setAsked({ count, error });
      loadMore();
    },
  };
}
