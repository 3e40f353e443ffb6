import { buildStyles } from '../app/theme/styleSheet';
import { themeValues } from '../app/theme/themeValues';

// The first render can take long: it compiles half the application while other tests do the same.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 20_000 });
  // Otherwise React warns of what changes between two steps of a test. On a busy machine that can be anything.
  globalThis.beforeAll(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }));
  return library;
});
jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
// Phones draw lists with `FlashList`, which mounts every row under jest.
jest.mock('@shopify/flash-list', () => {
  class FlashList extends jest.requireActual('react-native').FlatList {
    getLayout = () => undefined;
    getFirstItemOffset = () => 0;
    getAbsoluteLastScrollOffset = () => 0;
  }
  return { FlashList };
});
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-pdf', () => 'Pdf');
jest.mock('react-native-blob-util', () => ({ __esModule: true, default: { config: jest.fn(), fs: { dirs: {} } } }));
jest.mock('expo-audio', () => ({}));
jest.mock('expo-video', () => ({ VideoView: 'VideoView', useVideoPlayer: jest.fn() }));
jest.mock('expo-calendar', () => ({}));
jest.mock('expo-media-library', () => ({}));
jest.mock('expo-contacts', () => ({}), { virtual: true });
jest.mock('@preeternal/react-native-cookie-manager', () => ({ __esModule: true, default: {} }));

buildStyles(themeValues.light);
