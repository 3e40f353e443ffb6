import { ifIphoneX } from '../platform/screen';

/** The outermost box of a screen, which keeps clear of the phone's home bar. */
export const AppStyles = { screen: { mainContainer: { flex: 1, paddingBottom: ifIphoneX(34, 0) } } };
