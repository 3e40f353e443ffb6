import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { webAddressOf } from '../../platform/openWebPage';
import { WebView } from '../../platform/webView';
import type { WebViewHandle } from '../../platform/webViewProps';
import { SHARE_TYPE } from '../../services/constants/share';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { getQueryStringParameter } from '../../utils/webAddresses';
import { ShareAction, type ShareActionHandle } from '../ShareAction/ShareAction';
import { WebPageBar } from './WebPageBar';
import { WebViewProgressBar } from './WebViewProgressBar';

/** How long the full line is seen before it goes. */
const FULL_LINE_TIME = 200;

/** Until a page has a title, the bar tells whose it is. */
const hostOf = (url: string) => /^\w+:\/\/([^/?#]+)/.exec(url)?.[1] ?? strings('common.error_link');

/**
 * Removes the reader's name from an address that is shared. Pages with `setName` in their address greet their reader by
 * it.
 */
const withoutReader = (url: string) =>
  getQueryStringParameter('setName', url) ? url.replace(/&username=[^&#]*/, '') : url;

interface Props {
  url: string;
  /** Shown until the page tells its own. */
  title?: string;
}

/** A page of the web in the application: under a bar that goes back in the page, closes it and shares it. */
export default function NavbarWebView({ url, title = '' }: Props) {
  useTheme();
  const [sourceURL] = useState(() => webAddressOf(url) ?? '');
  const [page, setPage] = useState({ title, url: sourceURL });
  const [progress, setProgress] = useState(0);
  const view = useRef<WebViewHandle>(null);
  const sheet = useRef<ShareActionHandle>(null);
  const queryValue = (name: string) => getQueryStringParameter(name, sourceURL);
  const isShareHidden = !sourceURL || Boolean(queryValue('hiddenShare'));

  const showProgress = (value: number) => {
    setProgress(value);
    if (value === 1) setTimeout(() => setProgress(0), FULL_LINE_TIME);
  };
  const share = () =>
    sheet.current?.onShare(
      { link: withoutReader(page.url), title: queryValue('title') || page.title, desc: queryValue('desc') },
      true,
      SHARE_TYPE.NavbarWebView,
    );

  return (
    <View style={styles.screen}>
      <WebPageBar
        title={page.title || hostOf(page.url)}
        goBack={() => view.current?.goBack()}
        imageSourceRight={isShareHidden ? undefined : Images.nav.invite_share}
        rightLabel={strings('common.share')}
        onPressRight={isShareHidden ? undefined : share}
      />
      <WebViewProgressBar progress={progress} />
      {sourceURL && (
        <WebView
          ref={view}
          source={{ uri: sourceURL }}
          onProgress={showProgress}
          onLoadEnd={() => progress !== 1 && showProgress(1)}
          onNavigate={setPage}
        />
      )}
      <ShareAction ref={sheet} canSendToHalvoraFriend={false} />
    </View>
  );
}

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundThirdColor' } });
