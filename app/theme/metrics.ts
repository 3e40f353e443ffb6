import { Dimensions, Platform } from 'react-native';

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
