import { Dimensions, PixelRatio, Platform } from 'react-native';

const window = Dimensions.get('window');
const width = Math.min(window.width, window.height);
const height = Math.max(window.width, window.height);
const onIOS = <Value>(ios: Value, other: Value) => (Platform.OS === 'ios' ? ios : other);

/** Measured once: the short side is the width, whichever way the phone is held. */
export const ScreenMetrics = {
  screen: {
    height,
    width,
    widthHalf: width * 0.5,
    widthThird: width * 0.333,
    widthTwoThirds: width * 0.666,
    widthQuarter: width * 0.25,
    widthThreeQuarters: width * 0.75,
  },
  navbarHeight: onIOS(64, 54),
  statusBarHeight: onIOS(16, 0),
  tabbarHeight: 51,
  padding: 20,
  paddingSml: 10,
  borderRadius: 2,
};

/** The window as it was at the start. */
export const PageLayout = { width: window.width, height: window.height };
/** The thinnest line that the screen can draw. */
export const onePixel = 1 / PixelRatio.get();
export const pageHeader = 50;

/** The separators of the academy's lists. */
export const itemSeparatorWidth = window.width - 30;

export const Metrics = {
  marginHorizontal: 10,
  marginVertical: 10,
  section: 25,
  baseSpace: 10,
  smallSpace: 5,
  doubleSpace: 20,
  baseMargin: 10,
  doubleBaseMargin: 20,
  smallMargin: 5,
  doubleSection: 50,
  borderLine: 0.5,
  line: 1,
  smallLine: 0.5,
  horizontalLineHeight: 1,
  baseRadius: 4,
  buttonRadius: 4,
  inputHeight: 44,
  buttonHeight: 44,
  searchBarHeight: 30,
  statusBar: 0,
  statusBarHeight: onIOS(18, 0),
  navBarHeight: onIOS(64, 54),
  screenWidth: width,
  screenHeight: height,
  icons: { tiny: 15, small: 20, medium: 30, large: 45, xl: 50 },
  images: { small: 20, medium: 40, large: 60, logo: 200 },
};
