import { type ComponentRef, useImperativeHandle, useRef } from 'react';
import { WebView as PlatformWebView } from 'react-native-webview';
import type { WebViewProps } from './webViewProps';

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
  const view = useRef<ComponentRef<typeof PlatformWebView>>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    postMessage: (text) => view.current?.postMessage(text),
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
