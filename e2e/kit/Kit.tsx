/*
 * Shows a single page from kit-pages in the browser, wrapped in the store, theme, navigation and
 * overlays that the application's components expect. The part of the address after # names the
 * page, and the query chooses theme and language. Without a known name, a list of all pages
 * appears, and each entry leads to its own address.
 */
import { NavigationContext } from '@react-navigation/native';
import { registerRootComponent } from 'expo';
import { pages } from 'kit-pages';
import { type ComponentType, useEffect, useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { OverlayHost } from '../../app/components/Overlay/overlay';
import { ThemeContext } from '../../app/context/ThemeManager';
import type { ThemeMode } from '../../app/services/constants/theme';
import { session } from '../../app/services/session';
import { translations, translationsReady } from '../../app/services/translations';
import { buildStyles, createStyles } from '../../app/theme/styleSheet';
import { themeValues } from '../../app/theme/themeValues';

/**
 * For example, ?theme=dark&language=de#Name. Any theme other than "dark" counts as light, and a
 * missing language as English.
 */
const asked = new URLSearchParams(location.search);
const theme: ThemeMode = asked.get('theme') === 'dark' ? 'dark' : 'light';
const language = asked.get('language') ?? 'en';

// Runs before the styles at the end of the module are created and before a page is loaded, as
// pages come in later through load().
buildStyles(themeValues[theme]);
session.appTheme = theme;
session.user.language = language;
const ready = translationsReady.then(() => translations.changeLanguage(language));

/** A store that holds what the page exports as `state` and prints what is dispatched. */
const storeOf = (state: object = {}) => ({
  getState: () => state,
  // The state does not change, so subscribers have nothing to hear, and nothing has to be undone
  // when they leave.
  subscribe: () => () => {},
  dispatch: <Action,>(action: Action) => {
    // JSON has no form for functions, so a dispatched function is printed as undefined.
    console.log('dispatched', JSON.stringify(action));
    return action;
  },
  replaceReducer: () => {},
  [Symbol.observable]: () => {
    throw new Error('The store of the kit cannot be observed');
  },
});

/** Every page is a scene that shows. */
const scene = { isFocused: () => true, addListener: () => () => {} };

function Kit() {
  const [page, setPage] = useState<{ Page: ComponentType; store: ReturnType<typeof storeOf> }>();
  // Browsers may encode characters in the address, so "#My%20Page" has to become "My Page" before
  // it is looked up.
  const name = decodeURIComponent(location.hash.slice(1));

  useEffect(() => {
    // A new hash alone does not load the document again. The reload runs the whole module once
    // more, so nothing of the last page stays behind.
    const reload = () => location.reload();
    window.addEventListener('hashchange', reload);
    const load = pages[name];
    if (load) {
      // The page appears once both its module and the translations are there. It is stored
      // together with its store, so neither is drawn without the other.
      void Promise.all([load(), ready]).then(([{ default: Page, state }]) => setPage({ Page, store: storeOf(state) }));
    }
    return () => window.removeEventListener('hashchange', reload);
  }, [name]);

  if (!pages[name]) {
    return (
      <ScrollView style={styles.page}>
        {Object.keys(pages).map((key) => (
          <Text key={key} style={styles.link} onPress={() => location.assign(`#${key}`)}>
            {key}
          </Text>
        ))}
      </ScrollView>
    );
  }
  return (
    <SafeAreaProvider>
      <OverlayHost>
        {page && (
          <StoreProvider store={page.store as never}>
            <ThemeContext.Provider value={theme}>
              <NavigationContext.Provider value={scene as never}>
                <ScrollView testID="kit_page" style={styles.page} contentContainerStyle={styles.content}>
                  <page.Page />
                </ScrollView>
              </NavigationContext.Provider>
            </ThemeContext.Provider>
          </StoreProvider>
        )}
      </OverlayHost>
    </SafeAreaProvider>
  );
}

/**
 * With flexGrow, a short page still fills the height of the scroll view, while a long one can grow
 * beyond it.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { flexGrow: 1 },
  link: { padding: 12, fontSize: 16, color: '$themeColor' },
});

registerRootComponent(Kit);
