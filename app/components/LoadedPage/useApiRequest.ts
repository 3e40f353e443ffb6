import { useCallback, useEffect, useRef, useState } from 'react';
import { showError } from '../../utils/rootToast';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useNewest } from '../../utils/useNewest';
import { useReconnected } from '../../utils/useReconnected';

interface Request<Data> {
  /** What the last answer brought; null before the first one. */
  data: Data | null;
  loading: boolean;
  /** What the last load failed with, until the next one. */
  error: unknown;
}

/**
 * Asks the server when the component is first shown, whenever `key` changes, and at each `run`. Only the newest
 * request counts: what comes late never stands under another key. `isQuiet`: the component tells of a failure itself.
 */
export function useApiRequest<Data>(load: () => Promise<Data>, key: unknown = null, { isQuiet = false } = {}) {
  const [request, setRequest] = useState<Request<Data>>({ data: null, loading: true, error: null });
  const newestLoad = useNewest(load);
  const number = useRef(0);

  const run = useCallback(async () => {
    const own = ++number.current;
    setRequest((held) => ({ ...held, loading: true, error: null }));
    try {
      const data = await newestLoad.current();
      if (own === number.current) setRequest({ data, loading: false, error: null });
    } catch (error) {
      if (own !== number.current) return;
      setRequest((held) => ({ ...held, loading: false, error }));
      if (!isQuiet) showError(error);
    }
  }, [newestLoad, isQuiet]);

  useBeforePaint(() => {
    setRequest({ data: null, loading: true, error: null });
    void run();
  }, key);
  useReconnected(() => {
    if (request.error) void run();
  });
  useEffect(
    () => () => {
      number.current++;
    },
    [],
  );
  return { ...request, run };
}
