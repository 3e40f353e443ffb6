import { useEffect, useRef, useState } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { rowsOf, usePages } from '../../components/List/usePages';
import { api } from '../../services/api';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { clearFriendList, getAndSearchFriends } from '../../state/connection/actions';
import { DEFAULT_TAKE } from '../../state/connection/connectionEnums';
import type { ListedMember } from '../../state/connection/memberSummary';
import type { RootState } from '../../state/rootReducer';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { TYPING_PAUSE, useLater } from '../../utils/useLater';
import { useNewest } from '../../utils/useNewest';

/**
 * The friends of a member, who can be searched. Those of the signed-in member are held by the store; everybody else's,
 * and what a search finds, belong to the screen.
 */
export function useFriends(mId?: string) {
  const dispatch = useDispatch();
  const own = useSelector(
    ({ connection, users }: RootState) => ({
      isOwn: !mId || mId === users.memberId,
      data: connection.friendsList,
      status: connection.friendsStatus,
      friendNum: connection.friendNum,
    }),
    shallowEqual,
  );
  const { rows, status, pages } = usePages<ListedMember>({ pageSize: DEFAULT_TAKE, keepsRows: true });
  const later = useLater(TYPING_PAUSE);
  /** The typed text, and the text by which the current rows were found. */
  const [term, setTerm] = useState('');
  const [foundBy, setFoundBy] = useState('');
  const newest = useNewest(term);
  const showsOwn = own.isOwn && !term;

  const load = (st: string) => {
    if (own.isOwn && !st) {
      setFoundBy('');
      dispatch(getAndSearchFriends({ skip: 0 }));
      return;
    }
    pages.start(async (_, skip) => {
      const found = await api.getAndSearchFriends({ mId, skip, take: DEFAULT_TAKE, ...(st && { st }) });
      setFoundBy(st);
      return rowsOf<ListedMember>(found);
    }, true);
  };
  useBeforePaint(() => {
    // Those of an earlier visit may be friends no more.
    if (own.isOwn) dispatch(clearFriendList());
    load('');
  }, mId);

  const search = (text: string) => {
    const wanted = text.trim();
    if (wanted === newest.current) return;
    setTerm(wanted);
    later(() => load(wanted));
  };

  // A friend was won or lost here, on a page above, or by the other one's answer. The store drops lost ones by itself.
  const counted = useRef(own.friendNum);
  useEffect(() => {
    const isMore = own.friendNum > counted.current;
    const isSame = own.friendNum === counted.current;
    counted.current = own.friendNum;
    if (!own.isOwn || isSame) return;
    if (term) pages.restart();
    else if (isMore) dispatch(getAndSearchFriends({ skip: 0 }));
    // oxlint-disable-next-line react/exhaustive-deps -- only another number asks
  }, [own.friendNum]);

  return {
    term,
    search,
    isSearching: !showsOwn && term !== foundBy && status !== LIST_PAGE_STATUS.FAILED,
    list: showsOwn
      ? {
          data: own.data,
          status: own.status,
          onRefresh: () => load(''),
          onEndReached: () => void dispatch(getAndSearchFriends()),
        }
      : { data: rows, status, onRefresh: pages.restart, onEndReached: pages.more },
  };
}
