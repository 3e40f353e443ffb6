import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { consoleLogger } from '../../services/consoleLogger';
import type { RootState } from '../../state/rootReducer';
import { setUTDLoginStatus } from '../../state/uptodate/actions';
import { search_domain } from '../../state/uptodate/utdConstants';
import { HiddenPage } from './HiddenPage';
import type { UtdWebMessage } from './pageScripts/channel';
import { preInjectedCheckLogin } from './pageScripts/utdLoginScripts';

const INTERVAL = 5000;
/** How long the site is checked, in milliseconds. A new credential starts this time again. */
const LONGEST = 180_000;
const ARTICLE = `${search_domain}/contents/zh-Hans/evaluation-of-headache-in-adults?search=头疼&source=search_result&selectedTitle=1~150&usage_type=default`;

interface Props {
  /** Looks once, and not again and again. */
  initCheck?: boolean;
}

/** Finds out whether the site shows its articles to the member, by opening one unseen. */
export function PreCheckLogin({ initCheck = false }: Props) {
  const dispatch = useDispatch();
  const createTime = useSelector(({ users }: RootState) => users.updCookieCreateTime);
  const [refreshTime, setRefreshTime] = useState(0);

  useEffect(() => {
    if (initCheck) return;
    const begin = Date.now();
    const polling = setInterval(() => {
      if (Date.now() - begin > LONGEST) clearInterval(polling);
      else setRefreshTime((count) => count + 1);
    }, INTERVAL);
    return () => clearInterval(polling);
  }, [initCheck, createTime]);

  if (!createTime) return null;
  return (
    <HiddenPage
      source={{ uri: `${ARTICLE}&time=${refreshTime}` }}
      script={preInjectedCheckLogin}
      onMessage={(message: UtdWebMessage) => {
        const isLogin = message === 'Ready';
        dispatch(setUTDLoginStatus(isLogin));
        if (isLogin) consoleLogger.log('UPTODATE IS LOGIN');
        else if (message === 'LoginFailed') consoleLogger.log('UPTODATE IS NOT LOGIN ERROR...', refreshTime);
      }}
    />
  );
}
