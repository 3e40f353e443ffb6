import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { WebView as PlatformWebView } from 'react-native-webview';
import type { WebViewProps } from './webViewProps';
import { useHandle } from '../utils/useHandle';

type Page = ComponentRef<typeof PlatformWebView>;
type Order = (page: Page) => void;

/** A page of the web. Its scripts have no rights in the application: all that they can do is send texts to `onMessage`. */
export function WebView({
  source,
  script,
  onMessage,
  onNavigate,
  onProgress,
  onLoadEnd,
  renderLoading,
  renderError,
  scrollEnabled = true,
  style,
  containerStyle,
  ref,
}: WebViewProps) {
  const view = useRef<Page>(null);
  const waiting = useRef<Order[]>([]);
  /** While a scene is frozen nothing reaches its views: the page is told when it shows again. */
  const tell = (order: Order) => {
    if (view.current) order(view.current);
    else waiting.current.push(order);
  };
  useLayoutEffect(() => waiting.current.splice(0).forEach(tell));
  useHandle(ref, () => ({
    goBack: () => tell((page) => page.goBack()),
    reload: () => tell((page) => page.reload()),
    postMessage: (text) => tell((page) => page.postMessage(text)),
  }));
  const isText = 'html' in source;

  return (
    <PlatformWebView
      ref={view}
      source={source}
      style={style}
      containerStyle={containerStyle}
      // The page's script must end in a value that can be handed over.
      injectedJavaScript={script && `${script};true;`}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onNavigationStateChange={onNavigate && (({ title = '', url, loading }) => !loading && onNavigate({ title, url }))}
      onLoadProgress={onProgress && (({ nativeEvent }) => onProgress(nativeEvent.progress))}
      onLoadEnd={onLoadEnd}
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
      // A text stays what it is: its links are the owner's business. Android asks for the top frame only and does not say so.
      onShouldStartLoadWithRequest={
        isText ? ({ isTopFrame, url }) => isTopFrame === false || !/^https?:/.test(url) : undefined
      }
      setSupportMultipleWindows={false}
      allowsBackForwardNavigationGestures={!isText}
      hideKeyboardAccessoryView
    />
  );
}
