import { Dimensions, Platform, StatusBar, type TextStyle } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

const isBrowser = Platform.OS === 'web';

export const IsAndroid = () => Platform.OS === 'android';

/** The browser takes the iOS side wherever a rule knows only the two phones. */
export const isIOS = !IsAndroid();

// Read once: a later rotation does not change the phone.
const { width, height } = Dimensions.get('window');
/** Browsers tell their insets only after a first drawing, which would be empty without these. */
export const startMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width, height },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
// Set to larger text, an iPhone with a notch has no more points than an old one. Its home bar tells them apart.
const hasNotch = Platform.OS === 'ios' && (Math.max(width, height) > 800 || startMetrics.insets.bottom > 0);
/** The camera of newer iPhones reaches further down than the first notches did. */
const notchHeight = Math.max(44, startMetrics.insets.top);

export const isIphoneX = () => hasNotch;

export const ifIphoneX = <Notched, Other>(notched: Notched, other: Other) => (hasNotch ? notched : other);

export const getAndroidStatusBarHeight = () => StatusBar.currentHeight ?? 0;

export function getStatusBarHeight(tall = false) {
  if (isBrowser) return 0;
  if (IsAndroid()) return getAndroidStatusBarHeight();
  return hasNotch ? (tall ? notchHeight : 30) : 20;
}

export function getSafeAreaInset() {
  if (isBrowser) return { top: 0, bottom: 0 };
  return hasNotch ? { top: notchHeight, bottom: 34 } : { top: 20, bottom: 0 };
}

/** Android draws the application's font in two weights only. */
export function checkFontWeight(weight: TextStyle['fontWeight'] = 'normal'): TextStyle['fontWeight'] {
  if (!IsAndroid() || Number.isNaN(Number(weight))) return weight;
  return Number(weight) >= 500 ? 'bold' : 'normal';
}
