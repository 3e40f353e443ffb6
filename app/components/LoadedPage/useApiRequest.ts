import { useCallback, useEffect, useRef, useState } from 'react';
import { useReturn } from '../../navigations/useReturn';
import { isDecided, type RequestError } from '../../services/api/http';
import { isByItself } from '../../services/api/losses';
import { loadTogether } from '../../services/api/operations';
import { showError } from '../../utils/rootToast';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useNewest } from '../../utils/useNewest';
import { useStaysCurrent } from '../../utils/useReconnected';

interface Answer<Data> {
  /** What the last answer brought; null before the first one. */
  data: Data | null;
  loading: boolean;
  /** What the last load failed with, until the next one. */
  error: unknown;
}
export interface ApiRequest<Data> extends Answer<Data> {
  run(): Promise<void>;
}

/**
 * Asks the server when the component is first shown, whenever `key` changes, and at each `run`. Only the newest request
 * counts, so a late answer never appears under another key. With `isQuiet`, the component itself reports a failure.
 * `change` shows what the member has just done, until the server's next answer.
 *
 * `staysCurrent` is for what other pages, other people or a failed change may have altered: it is then read again each
 * time the screen is shown, and after each change that failed.
 */
export function useApiRequest<Data>(
  load: () => Promise<Data>,
  key: unknown = null,
  { isQuiet = false, staysCurrent = false } = {},
) {
  const [request, setRequest] = useState<Answer<Data>>({ data: null, loading: true, error: null });
  const newestLoad = useNewest(load);
  const number = useRef(0);
  /** Known before the next drawing: a return to the page and the end of a gap can be told in the same moment. */
  const isLost = useRef(false);

  const run = useCallback(async () => {
    const own = ++number.current;
    isLost.current = false;
    // What `load` reads after its first answer is sent too late for `byItself`.
    const wasByItself = isByItself;
    setRequest((held) => ({ ...held, loading: true, error: null }));
    try {
      const data = await loadTogether(newestLoad.current);
      if (own === number.current) setRequest({ data, loading: false, error: null });
    } catch (error) {
      if (own !== number.current) return;
      isLost.current = !isDecided(error as RequestError);
      setRequest((held) => ({ ...held, loading: false, error }));
      if (!isQuiet && !wasByItself) showError(error);
    }
  }, [newestLoad, isQuiet]);

  const change = useCallback(
    (changed: (data: Data) => Data) =>
      setRequest((held) => (held.data === null ? held : { ...held, data: changed(held.data) })),
    [],
  );

  useBeforePaint(() => {
    setRequest({ data: null, loading: true, error: null });
    void run();
  }, key);
  const runAgain = () => {
    if (staysCurrent || isLost.current) void run();
  };
  useStaysCurrent(runAgain);
  useReturn(runAgain);
  useEffect(
    () => () => {
      number.current++;
    },
    [],
  );
  return { ...request, run, change };
}
