import { useRef } from 'react';
import type { ColleagueQuery } from '../../state/colleagues/actions';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { TYPING_PAUSE, useLater } from '../../utils/useLater';

const take = 30;

/** Asks for people while the member types: for all of them at first, then for those whom the text names. */
export function usePeopleSearch(ask: (query: ColleagueQuery) => void) {
  const later = useLater(TYPING_PAUSE);
  /** The text by which the current rows were found. The next page has to use the same text. */
  const st = useRef('');
  const refresh = () => ask({ skip: 0, take, st: st.current });

  useBeforePaint(refresh);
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
