import { useRef } from 'react';
import { Text, View } from 'react-native';
import { LoadingView } from '../../components/LoadingView';
import { WebPageBar } from '../../components/WebView/WebPageBar';
import { useTheme } from '../../context/ThemeManager';
import { useBackPress } from '../../platform/useBackPress';
import { WebView } from '../../platform/webView';
import type { WebViewHandle } from '../../platform/webViewProps';
import { config } from '../../services/config';
import { strings } from '../../services/translations';
import { Pictures } from '../../theme/morePictures';
import { createStyles } from '../../theme/styleSheet';

/** Names this application to the web application. */
const WEB_APP_KEY = process.env.EXPO_PUBLIC_WEB_APP_KEY ?? '';
const ADDRESS = `${config.appWebUrl}/login?appkey=${WEB_APP_KEY}&language=zh&account=`;

const Failure = () => (
  <View style={styles.failure}>
    <Text style={styles.text}>renderError回调了，出现错误</Text>
  </View>
);

/** The companion web application. Android's back button neither goes back in it nor leaves it. */
export default function WebApp() {
  useTheme();
  const view = useRef<WebViewHandle>(null);
  useBackPress(() => true);
  return (
    <View style={styles.screen}>
      <WebPageBar
        title="Halvora"
        goBack={() => view.current?.goBack()}
        imageSourceRight={Pictures.refresh}
        imageStyle={styles.refresh}
        rightLabel={strings('common.refresh')}
        onPressRight={() => view.current?.reload()}
      />
      <WebView
        ref={view}
        source={{ uri: ADDRESS }}
        renderLoading={() => <LoadingView />}
        renderError={() => <Failure />}
      />
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  refresh: { width: 18, height: 18 },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '$backgroundThirdColor' },
  text: { fontSize: 16, color: '$fontColor2' },
});
