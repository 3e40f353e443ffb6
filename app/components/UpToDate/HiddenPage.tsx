import { StyleSheet, View } from 'react-native';
import { WebView } from '../../platform/webView';
import type { WebViewProps } from '../../platform/webViewProps';
import { search_domain } from '../../state/uptodate/utdConstants';

const nothing = () => <View />;

/** A page of the clinical reference that works unseen. */
export const HiddenPage = (page: Omit<WebViewProps, 'site' | 'renderError'>) => (
  <View aria-hidden pointerEvents="none" style={styles.box}>
    <WebView {...page} site={search_domain} renderError={nothing} />
  </View>
);

const styles = StyleSheet.create({
  box: { position: 'absolute', width: 0, height: 0, opacity: 0, overflow: 'hidden' },
});
