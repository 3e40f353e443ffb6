import { useRef } from 'react';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import type { ColleagueQuery } from '../../state/colleagues/actions';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { TYPING_PAUSE, useLater } from '../../utils/useLater';
import { useReconnected } from '../../utils/useReconnected';

const take = 30;

/** Asks for people while the member types: for all of them at first, then for those whom the text names. */
export function usePeopleSearch(status: ListPageStatus, ask: (query: ColleagueQuery) => void) {
  const later = useLater(TYPING_PAUSE);
  /** The text by which the current rows were found. The next page has to use the same text. */
  const st = useRef('');
  const refresh = () => ask({ skip: 0, take, st: st.current });

  useBeforePaint(refresh);
  useReconnected(() => {
    if (status === LIST_PAGE_STATUS.FAILED) refresh();
  });
  return {
    refresh,
    more: () => ask({ take, st: st.current }),
    search: (text: string) =>
      later(() => {
        st.current = text;
        refresh();
      }),
  };
}
