import { useDispatch, useSelector } from 'react-redux';
import { setfollowSummary } from '../../state/connection/actions';
import { useFollowedRecords } from '../../state/followedRecords';
import type { Paging } from '../../state/paging';
import type { RootState } from '../../state/rootReducer';
import { showError } from '../../utils/rootToast';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useNewest } from '../../utils/useNewest';
import { useStaysCurrent } from '../../utils/useReconnected';
import { usePages } from '../List/usePages';
import { showAtOnce } from './showAtOnce';

interface Source<Row> {
  /** Whose list it is. */
  mId: string;
  pageSize: number;
  idOf: (row: Row) => string;
  read: (query: Paging & { mId: string }) => Promise<readonly Row[] | null>;
  /** Tells the server that the row is followed from now on, or no longer. Some cards do so themselves. */
  change?: (row: Row, follows: boolean) => Promise<unknown>;
  /** In the member's own list, unfollowed rows also disappear at the server. */
  losesRows?: boolean;
}

/** A list whose rows can be followed, and the press that does it. */
export function useFollowList<Row extends { FollowedByMe: boolean }>({ pageSize, idOf, ...source }: Source<Row>) {
  const dispatch = useDispatch();
  const isOwn = useSelector(({ users }: RootState) => source.mId === users.memberId);
  const { rows = [], status, pages } = usePages<Row>({ pageSize, keepsRows: true });
  const newest = useNewest({ rows, source });
  useFollowedRecords(pages, 'Followee');

  const load = (take = pageSize) =>
    pages.start(async (page) => {
      const { mId, read, losesRows } = newest.current.source;
      const held = page === 1 ? [] : newest.current.rows;
      const left = isOwn && losesRows ? held.filter(({ FollowedByMe }) => FollowedByMe) : held;
      return (await read({ mId, skip: left.length, take: page === 1 ? take : pageSize })) ?? [];
    });
  const refresh = () => load();
  useBeforePaint(refresh, source.mId);
  // As many rows as before, so that nobody loses their place.
  useStaysCurrent(() => load(Math.max(pageSize, rows.length)));

  const toggle = (row: Row) => {
    const follows = !row.FollowedByMe;
    const show = (isOn: boolean) => dispatch(setfollowSummary({ deltaFolloweeNum: isOn ? 1 : -1, id: idOf(row) }));
    showAtOnce(show, follows, async () => source.change?.(row, follows)).catch(showError);
  };
  const list = { data: rows, status, keyExtractor: idOf, onRefresh: refresh, onEndReached: pages.more };
  return { list, toggle };
}
