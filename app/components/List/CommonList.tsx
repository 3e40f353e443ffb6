import { memo, type ReactElement, type Ref, useEffect, useState } from 'react';
import { DEFAULT_TAKE, LIST_PAGE_STATUS, ROWS_THAT_NEED_NO_END } from '../../services/constants/lists';
import { BaseColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { LinesPlaceholder } from '../CustomPlaceholder/LinesPlaceholder';
import { EmptyWithoutButton } from '../Empty/EmptyWithoutButton';
import { List } from './List';
import { ListFooterComponent } from './ListFooterComponent';
import type { ListProps } from './listProps';
import { Refresh } from './Refresh';
import { useListEnd } from './useListEnd';
import { rowsOf, usePages } from './usePages';
import { useHandle } from '../../utils/useHandle';

const { FAILED, FINISH } = LIST_PAGE_STATUS;
/** How near the end has to be, in visible heights. */
const END_THRESHOLD = 0.01;

/** Names the rows to change by a field and its value, and says what changes. */
interface RowChange {
  itemId?: string;
  changeId: unknown;
  params?: object;
  ILiked?: boolean;
}

interface LikeChange {
  FeedItemId: unknown;
  ILiked?: boolean;
}

export interface CommonListHandle {
  /** Lays `params` over the rows; with the kind "Like", counts a like of the feed item `changeId` instead. */
  syncItemForDataList(change: RowChange, kind?: string): void;
  syncFeedItemLike(change: LikeChange): void;
  deleteItemForDataList(change: RowChange): void;
}

interface Props<Row> extends Omit<ListProps<Row>, 'data' | 'ref' | 'ListEmptyComponent' | 'onEndReached'> {
  /** An operation of the server, called with `requestParams` and the page wanted. */
  requestFunc: (params: never) => Promise<unknown>;
  /** Other values load the list anew. `pageSize` among them sets the size of the pages, once. */
  requestParams: object;
  /** The field of the reply that holds the rows, when the reply is no list. */
  dataKey?: string;
  /** The operation names the page by `Skip` and `Take`. */
  isPostMethed?: boolean;
  /** Off: only the first page is loaded. */
  canEndReached?: boolean;
  /** Called at every load from the first page. */
  onRefresh?: () => void;
  keyExtractor: (row: Row, index: number) => string;
  ListEmptyComponent?: ReactElement;
  /** Stands for the first rows until they come. */
  skeleton?: ReactElement;
  finishText?: string;
  /** From how many rows on the list tells that it has come to its end. */
  endFrom?: number;
  /** Hands changes of the rows to the list from when it opens until it closes, also while it is covered. */
  follow?: (edit: (change: (rows: readonly Row[]) => readonly Row[]) => void) => () => void;
  ref?: Ref<CommonListHandle>;
}

const hasField = (row: unknown, { itemId = '', changeId }: RowChange) =>
  (row as Record<string, unknown>)[itemId] === changeId;

/** A list that asks the server for its rows itself, page by page. */
function PagedList<Row>(props: Props<Row>) {
  const {
    ref,
    requestFunc,
    requestParams,
    dataKey,
    isPostMethed,
    canEndReached = true,
    onRefresh,
    finishText,
    endFrom = ROWS_THAT_NEED_NO_END,
    follow,
    ListEmptyComponent = <EmptyWithoutButton />,
    skeleton = <LinesPlaceholder />,
    contentContainerStyle,
    ...listProps
  } = props;
  const [pageSize] = useState((requestParams as { pageSize?: number }).pageSize ?? DEFAULT_TAKE);
  const { rows = [], status, refreshing, pages } = usePages<Row>({ pageSize });
  const more = canEndReached ? pages.more : pages.finish;
  const endProps = useListEnd(props, { rows, status, threshold: END_THRESHOLD, more });

  const reload = () => {
    onRefresh?.();
    // Rows that were deleted since are missing at the server, too.
    pages.start(async (_page, skip) => {
      const window = isPostMethed ? { Skip: skip, Take: pageSize } : { skip, take: pageSize };
      return rowsOf<Row>(await requestFunc({ ...requestParams, ...window } as never), dataKey);
    });
  };

  useEffect(() => follow?.(pages.edit), [follow, pages]);

  // Loads before the next paint, so that rows of the old parameters are never seen under the new ones.
  useBeforePaint(reload, JSON.stringify(requestParams));

  useHandle(ref, () => {
    const update = (change: RowChange, updated: (row: Row) => Row) =>
      pages.edit((held) => held.map((row) => (hasField(row, change) ? updated(row) : row)));
    const syncFeedItemLike = ({ FeedItemId, ILiked }: LikeChange) =>
      update({ itemId: 'FeedItemId', changeId: FeedItemId }, (row) => {
        const { LikeCount = 0 } = row as { LikeCount?: number };
        return { ...row, ILiked, LikeCount: Math.max(0, LikeCount + (ILiked ? 1 : -1)) };
      });
    return {
      syncFeedItemLike,
      syncItemForDataList(change, kind) {
        if (kind === 'Like') syncFeedItemLike({ FeedItemId: change.changeId, ILiked: change.ILiked });
        else if (!kind) update(change, (row) => ({ ...row, ...change.params }));
      },
      deleteItemForDataList: (change) => pages.edit((held) => held.filter((row) => !hasField(row, change))),
    };
  });

  const isEmpty = !rows.length;
  const isAwaited = isEmpty && status !== FINISH && status !== FAILED;
  const emptyView = status === FINISH ? ListEmptyComponent : null;
  return (
    <List
      showsVerticalScrollIndicator={false}
      keyboardDismissMode="on-drag"
      accessible={false}
      {...listProps}
      {...endProps}
      data={rows}
      extraData={props}
      contentContainerStyle={isEmpty && [styles.filled, contentContainerStyle]}
      refreshControl={<Refresh refreshing={refreshing && !isAwaited} onRefresh={reload} />}
      ListEmptyComponent={isAwaited ? skeleton : emptyView}
      ListFooterComponent={
        isAwaited || (status === FINISH && rows.length < endFrom) ? null : (
          <ListFooterComponent
            status={status}
            dataList={rows}
            finishText={finishText}
            onRefresh={pages.more}
            textStyle={[styles.footerText, refreshing && styles.belowIndicator]}
          />
        )
      }
    />
  );
}

export const CommonList = memo(PagedList) as typeof PagedList;

const styles = createStyles({
  filled: { flexGrow: 1 },
  footerText: { color: BaseColors.gray55 },
  belowIndicator: { marginTop: 48 },
});
