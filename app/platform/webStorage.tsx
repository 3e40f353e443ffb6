import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { showOverlay } from '../components/Overlay/overlay';
import { config } from '../services/config';

const ENOUGH_TIME = 10_000;

/** Those of our own pages in which members are signed in. */
const sites = () => {
  const { baseUrl, appWebUrl, baseShareUrl, patientRegistration, referenceSite, zirEzoEndPoint } = config;
  const addresses = [baseUrl, appWebUrl, baseShareUrl, patientRegistration, referenceSite, zirEzoEndPoint];
  return new Set(addresses.map((address) => new URL(address).origin));
};

const EMPTYING = `<script>
localStorage.clear();
indexedDB.databases().then((all) => all.forEach(({ name }) => indexedDB.deleteDatabase(name)));
</script>`;

/** Shows, unseen, a page that passes for one of the site: only such a page can delete what the others have stored. */
function emptySite(site: string) {
  const view = createRef<WebView>();
  const page = showOverlay(
    <WebView
      ref={view}
      source={{ html: EMPTYING, baseUrl: site }}
      originWhitelist={['*']}
      containerStyle={styles.unseen}
      // Deletes the pages that the phone has cached. An iPhone also deletes everything that any site has stored.
      onLoadEnd={() => view.current?.clearCache?.(true)}
    />,
    { isMessage: true },
  );
  setTimeout(page.remove, ENOUGH_TIME);
}

/** Deletes what web pages keep beside cookies: it can sign a member in again. */
export const emptyWebStorage = () => sites().forEach(emptySite);

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' },
});
