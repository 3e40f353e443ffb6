import NetInfo from '@react-native-community/netinfo';
import * as SplashScreen from 'expo-splash-screen';
import { type ReactNode, useEffect, useState } from 'react';
import { Appearance } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AboveNavigationBar } from './components/AboveNavigationBar';
import { OverlayHost } from './components/Overlay/overlay';
import { ThemeManager } from './context/ThemeManager';
import { Main } from './Main';
import { fetchFirstScene } from './navigations/Router';
import { lightTap } from './platform/haptics';
import { startMetrics } from './platform/screen';
import { config } from './services/config';
import { translationsReady } from './services/translations';
import { configureStore } from './state/store';
import { buildStyles } from './theme/styleSheet';
import { themeValues } from './theme/themeValues';
import { afterPaint } from './utils/afterPaint';

const LONG_TIMEOUT = 60_000;
const SHORT_TIMEOUT = 5000;
/** On a slow line the frame is drawn without its scene after this time. */
const LONGEST_WAIT = 1000;

const { store, persistor } = configureStore();

void SplashScreen.preventAutoHideAsync().catch(() => undefined);

function prepare() {
  try {
    buildStyles(themeValues[Appearance.getColorScheme() === 'dark' ? 'dark' : 'light']);
    NetInfo.configure({
      // A phone judges by its maker's address, which hospitals and some countries block, and not by our server.
      useNativeReachability: false,
      reachabilityUrl: `${config.baseUrl}/static/img/tmp/check_git.html`,
      reachabilityTest: async ({ status }) => status === 200 || status === 204,
      reachabilityLongTimeout: LONG_TIMEOUT,
      reachabilityShortTimeout: SHORT_TIMEOUT,
      reachabilityRequestTimeout: LONG_TIMEOUT,
    });
  } catch {
    // The application starts all the same.
  }
}
prepare();

/** Resolves once what was saved is back in the store, and the texts and the code of the first scene are there. */
async function prepareFirstScene() {
  await persistor.restored;
  const limit = new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT));
  // A scene whose code cannot be had shows that itself.
  const scene = fetchFirstScene(store.getState()).catch(() => undefined);
  await Promise.all([translationsReady, Promise.race([scene, limit])]);
}

/** Is read at the first drawing: what is ready by then needs no empty one before it. */
let isPrepared = false;
const preparing = prepareFirstScene().then(() => (isPrepared = true));

/** Draws nothing until the first scene can be drawn; then the splash screen gives way to it. */
function StartGate({ children }: { children: ReactNode }) {
  const [isReady, setReady] = useState(isPrepared);
  useEffect(() => void preparing.then(setReady), []);
  useEffect(() => {
    if (!isReady) return;
    return afterPaint(() => {
      void SplashScreen.hideAsync().catch(() => undefined);
      lightTap();
    });
  }, [isReady]);
  return isReady ? children : null;
}

export function App() {
  return (
    <SafeAreaProvider initialMetrics={startMetrics}>
      <StartGate>
        <AboveNavigationBar>
          <OverlayHost>
            <Provider store={store}>
              <ThemeManager>
                <Main />
              </ThemeManager>
            </Provider>
          </OverlayHost>
        </AboveNavigationBar>
      </StartGate>
    </SafeAreaProvider>
  );
}
