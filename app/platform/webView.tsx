import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { PixelRatio, Platform } from 'react-native';
import { WebView as PlatformWebView } from 'react-native-webview';
import { useHandle } from '../utils/useHandle';
import { withOwnScriptsOnly } from './textPage';
import type { WebViewProps } from './webViewProps';

type Page = ComponentRef<typeof PlatformWebView>;
type Order = (page: Page) => void;

const isWebAddress = (url: string) => /^https?:/i.test(url);
/** What a page makes itself. Any other address would open another application: the dialler, a message, a shop. */
const isOwnContent = (url: string) => /^(about|blob|data):/i.test(url);

const originOf = (url: string) => {
  try {
    return new URL(url).origin;
  } catch {
    return undefined;
  }
};
/** The page itself checks its site: by the time that the script arrives, another page may be shown. */
const onlyAt = (site: string | undefined, script: string) =>
  site === undefined ? script : `if(location.origin===${JSON.stringify(originOf(site))}){${script}}`;
const messageScript = (text: string) =>
  `window.dispatchEvent(new MessageEvent('message',{data:${JSON.stringify(text)}}))`;

/** Android's pages follow the phone's text size by themselves. */
const textSize = () =>
  Platform.OS === 'ios'
    ? `<style>html{-webkit-text-size-adjust:${Math.round(PixelRatio.getFontScale() * 100)}%}</style>`
    : '';

/** A page of the web. Its scripts have no rights in the application: all that they can do is send texts to `onMessage`. */
export function WebView({
  source,
  site,
  script,
  onMessage,
  onNavigate,
  onProgress,
  onLoadStart,
  onLoadEnd,
  onError,
  renderLoading,
  renderError,
  scrollEnabled = true,
  style,
  containerStyle,
  ref,
}: WebViewProps) {
  const view = useRef<Page>(null);
  const waiting = useRef<Order[]>([]);
  const hasEarlierPage = useRef(false);
  /** While a scene is frozen nothing reaches its views: the page is told when it shows again. */
  const tell = (order: Order) => {
    if (view.current) order(view.current);
    else waiting.current.push(order);
  };
  useLayoutEffect(() => waiting.current.splice(0).forEach(tell));
  useHandle(ref, () => ({
    goBack() {
      if (hasEarlierPage.current) tell((page) => page.goBack());
      return hasEarlierPage.current;
    },
    goForward: () => tell((page) => page.goForward()),
    reload: () => tell((page) => page.reload()),
    postMessage: (text) =>
      tell((page) =>
        site === undefined
          ? page.postMessage(text)
          : page.injectJavaScript(`${onlyAt(site, messageScript(text))};true;`),
      ),
  }));
  const isText = 'html' in source;
  /**
   * Whether messages from this address count. Pages of other sites can send some, too: those inside a text, and those
   * that a link has led to.
   */
  const isHeard = (url: string) =>
    site === undefined ? !(isText && isWebAddress(url)) : originOf(url) === originOf(site);

  return (
    <PlatformWebView
      ref={view}
      source={isText ? { html: withOwnScriptsOnly(source.html, undefined, textSize()) } : source}
      style={style}
      containerStyle={containerStyle}
      // The page's script must end in a value that can be handed over.
      injectedJavaScript={script && `${onlyAt(site, script)};true;`}
      onMessage={onMessage && (({ nativeEvent: { data, url } }) => isHeard(url) && onMessage(data))}
      sharedCookiesEnabled={site !== undefined}
      onNavigationStateChange={({ title = '', url, loading, canGoBack }) => {
        hasEarlierPage.current = canGoBack;
        if (!loading) onNavigate?.({ title, url });
      }}
      onLoadProgress={onProgress && (({ nativeEvent }) => onProgress(nativeEvent.progress))}
      onLoadStart={onLoadStart}
      onLoadEnd={onLoadEnd}
      onError={onError}
      startInLoadingState={Boolean(renderLoading)}
      renderLoading={renderLoading}
      renderError={renderError}
      scrollEnabled={scrollEnabled}
      showsVerticalScrollIndicator={scrollEnabled}
      nestedScrollEnabled={scrollEnabled}
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mixedContentMode={isText ? 'always' : 'compatibility'}
      // With a narrower list, the kit would hand all other addresses to the phone, and any script could ask for that.
      originWhitelist={['*']}
      // Links never replace a page given as text. Android asks about the top frame only, and leaves out `isTopFrame`.
      onShouldStartLoadWithRequest={({ isTopFrame, url }) =>
        isOwnContent(url) || (isWebAddress(url) && (!isText || isTopFrame === false))
      }
      setSupportMultipleWindows={false}
      allowsBackForwardNavigationGestures={!isText}
      hideKeyboardAccessoryView
    />
  );
}
