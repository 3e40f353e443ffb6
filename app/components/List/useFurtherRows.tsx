import { useState } from 'react';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { Footer } from './Footer';
import { ListFooterComponent } from './ListFooterComponent';
import { useFailedRows } from './useFailedRows';
import { useListEnd } from './useListEnd';
import type { ScrollListeners } from './useNearEnd';

const { LOADING, FINISH, FAILED } = LIST_PAGE_STATUS;

export interface FurtherRowsProps extends ScrollListeners {
  data: readonly unknown[] | null | undefined;
  /** How the loading of the rows stands, as `usePages` and the slices tell it. */
  status?: ListPageStatus;
  /** Loads the next page, or the one that failed. */
  onEndReached?: (() => void) | null;
  /** How near the end has to be for that, in visible heights. */
  onEndReachedThreshold?: number | null;
  /** Loads the rows anew. */
  onRefresh?: () => void;
  hideFooter?: boolean;
}

/** How a list whose rows belong to its owner asks for more of them and tells how that stands. */
export function useFurtherRows({ data, status, onEndReached, onRefresh, hideFooter, ...props }: FurtherRowsProps) {
  const more = () => onEndReached?.();
  const endProps = useListEnd(props, { rows: data, status, threshold: props.onEndReachedThreshold ?? 0.1, more });
  useFailedRows(Boolean(data?.length) && status === FAILED, more);
  const [isPulled, setPulled] = useState(false);
  if (isPulled && status !== LOADING) setPulled(false);

  const footer = () => {
    if (hideFooter || !data?.length || isPulled) return null;
    if (status === FAILED) return <ListFooterComponent status={status} onRefresh={more} />;
    return status && <Footer canLoadMore={status !== FINISH} loadMore={status === LOADING} />;
  };
  return {
    /** The member has pulled the list, and its rows are on their way. */
    isPulled,
    refresh() {
      setPulled(true);
      onRefresh?.();
    },
    listProps: { ...endProps, ListFooterComponent: footer() || null },
  };
}
