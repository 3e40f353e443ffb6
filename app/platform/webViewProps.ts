import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewHandle {
  /** One step back in the page's own history; false when it has none. */
  goBack(): boolean;
  /** Undoes one `goBack`. */
  goForward(): void;
  reload(): void;
  /** The page receives the text as a `message` event, on its window or its document. */
  postMessage(text: string): void;
}

export interface WebViewProps {
  /** A page's whole text, or an address; a body is sent as a form. */
  source: { html: string } | { uri: string; method?: 'GET' | 'POST'; headers?: Record<string, string>; body?: string };
  /**
   * An address of the site that the page belongs to. Links can lead away from it: pages elsewhere get neither `script`
   * nor messages, and are not listened to. Its own pages have the cookies of `cookieStore`.
   */
  site?: string;
  /** Runs in each page once its text is there. In a browser only a page given as text can run it. */
  script?: string;
  /** Receives what the page says by `window.ReactNativeWebView.postMessage(text)`, which exists only with this handler. */
  onMessage?(text: string): void;
  /** Called for each page that is shown in turn. A browser does not tell of pages of other sites. */
  onNavigate?: (page: { title: string; url: string }) => void;
  /** From 0 to 1. A browser reports none. */
  onProgress?: (progress: number) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  /** The page cannot be loaded. In a browser only with `renderError`, and when its host cannot be reached. */
  onError?: () => void;
  /** Stands over the page until it has loaded. */
  renderLoading?: () => ReactElement;
  /** Stands in place of a page that cannot be loaded, until `reload`. */
  renderError?: () => ReactElement;
  /** Off: the view is as high as its content, and the screen around it scrolls. */
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<WebViewHandle>;
}
