import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '../../state/rootReducer';
import { setUTDLoginStatus } from '../../state/uptodate/actions';

/** A browser lets nobody look into the site's pages: a new credential is taken at its word. */
export function PreCheckLogin(_props: { initCheck?: boolean }) {
  const dispatch = useDispatch();
  const createTime = useSelector(({ users }: RootState) => users.updCookieCreateTime);
  const seen = useRef(createTime);
  useEffect(() => {
    if (createTime && createTime !== seen.current) dispatch(setUTDLoginStatus(true));
    seen.current = createTime;
  }, [dispatch, createTime]);
  return null;
}
