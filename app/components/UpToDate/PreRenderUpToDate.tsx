import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { WebViewHandle } from '../../platform/webViewProps';
import { session } from '../../services/session';
import type { RootState } from '../../state/rootReducer';
import { setLoadStatus } from '../../state/uptodate/actions';
import { search_domain } from '../../state/uptodate/utdConstants';
import { HiddenPage } from './HiddenPage';
import type { UtdWebMessage } from './pageScripts/channel';
import { preInjectedUtdPage } from './pageScripts/utdInjectedScripts';

const TIDYING_INTERVAL = 3000;
const TIDYING_ROUNDS = 11;
/** After this long, articles may be opened in any case. */
const PATIENCE = 5000;

/** Opens the site's session with a page that nobody sees, so that the articles open at once later on. */
export function PreRenderUpToDate() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const hasCookies = useSelector(({ users }: RootState) => Boolean(users.updCookies?.length));
  const createTime = useSelector(({ users }: RootState) => users.updCookieCreateTime);
  const [isReady, setReady] = useState(Boolean(session.upToDate.isReady));
  const [isLoginFailed, setLoginFailed] = useState(false);
  const page = useRef<WebViewHandle>(null);
  const tell = (message: UtdWebMessage) => page.current?.postMessage(message);

  const endLoading = () => {
    if (!store.getState().uptodate.loadStatus) dispatch(setLoadStatus(true));
  };
  const becomeReady = () => {
    session.upToDate.isReady = true;
    endLoading();
    setReady(true);
    setTimeout(() => tell('HIDE_COVER'), 5000);
    setTimeout(() => tell('REMOVE_NAME'), 6000);
  };

  useEffect(() => {
    let rounds = 0;
    const tidying = setInterval(() => {
      tell('INIT_PAGE');
      tell('HIDE_COVER');
      if (++rounds === TIDYING_ROUNDS) clearInterval(tidying);
    }, TIDYING_INTERVAL);
    const waiting = setTimeout(becomeReady, PATIENCE);
    return () => {
      clearInterval(tidying);
      clearTimeout(waiting);
    };
    // oxlint-disable-next-line react/exhaustive-deps -- an earlier `becomeReady` does the same
  }, []);

  if (!hasCookies || isLoginFailed || !isReady) return null;
  return (
    <HiddenPage
      ref={page}
      source={{ uri: `${search_domain}/contents/search?time=${createTime}` }}
      script={preInjectedUtdPage}
      onLoadEnd={endLoading}
      onMessage={(message: UtdWebMessage) => (message === 'LoginFailed' ? setLoginFailed(true) : becomeReady())}
    />
  );
}
