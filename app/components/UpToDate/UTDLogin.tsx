import { useRef } from 'react';
import { WebView } from '../../platform/webView';
import type { WebViewHandle } from '../../platform/webViewProps';
import { strings } from '../../services/translations';
import { search_domain } from '../../state/uptodate/utdConstants';
import { LoadingView } from '../LoadingView';
import type { UtdWebMessage } from './pageScripts/channel';
import { preInjectedLogin } from './pageScripts/utdLoginScripts';
import { ReferenceNotice } from './ReferenceNotice';

interface Props {
  updUserName: string;
  updPassword: string;
  /** Learns whether the site has taken the account. */
  onCallBack: (isSignedIn: boolean) => void;
}

const formOf = (fields: Record<string, string>) =>
  Object.entries(fields)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');

/** Signs in to the clinical reference with the member's account there. */
export function UTDLogin({ updUserName, updPassword, onCallBack }: Props) {
  const page = useRef<WebViewHandle>(null);
  const body = formOf({
    userName: updUserName,
    password: updPassword,
    saveUserName: 'false',
    isSubmitting: 'true',
    loginText: '登录',
  });
  return (
    <WebView
      ref={page}
      site={search_domain}
      source={{
        uri: `${search_domain}/services/app/login/json`,
        method: 'POST',
        headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
        body,
      }}
      script={preInjectedLogin}
      onMessage={(message: UtdWebMessage) => {
        if (message === 'successful') onCallBack(true);
        else if (message === 'failed') onCallBack(false);
      }}
      renderLoading={() => <LoadingView />}
      renderError={() => (
        <ReferenceNotice text={strings('common.webview_msg')} onRefresh={() => page.current?.reload()} />
      )}
    />
  );
}
