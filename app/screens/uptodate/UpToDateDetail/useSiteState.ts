import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '../../../state/rootReducer';

/** The site takes a moment until it knows a new session. */
const SETTLING_TIME = 3000;

/** Whether the site can be shown: its session is too fresh ("waiting"), could not be had ("failed"), is missing, or there. */
export function useSiteState() {
  const createTime = useSelector(({ users }: RootState) => users.updCookieCreateTime);
  const hasCookies = useSelector(({ users }: RootState) => Boolean(users.updCookies?.length));
  const isLoaded = useSelector(({ uptodate }: RootState) => uptodate.loadStatus);
  const loadEndTime = useSelector(({ uptodate }: RootState) => uptodate.loadEndTime);
  const isKnown = Boolean(createTime && loadEndTime);
  const readyAt = Math.max(createTime ?? 0, loadEndTime ?? 0) + SETTLING_TIME;
  const [settledAt, setSettledAt] = useState(() => (Date.now() > readyAt ? readyAt : 0));
  /** Once shown, the page stays, even when the session is renewed while the member reads. */
  const [isShown, setShown] = useState(false);

  useEffect(() => {
    if (!isKnown) return;
    // No longer than that either when the phone's clock has been put back since.
    const rest = Math.min(SETTLING_TIME, Math.max(0, readyAt - Date.now()));
    const timer = setTimeout(() => setSettledAt(readyAt), rest + 1);
    return () => clearTimeout(timer);
  }, [isKnown, readyAt]);

  if (isShown) return 'ready';
  if (createTime === 0) return 'failed';
  if (!isKnown || settledAt !== readyAt) return 'waiting';
  if (!hasCookies || !isLoaded) return 'missing';
  setShown(true);
  return 'ready';
}
