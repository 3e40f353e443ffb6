import { Platform, type ViewStyle } from 'react-native';
import { getAndroidStatusBarHeight, getStatusBarHeight, IsAndroid, isIphoneX } from '../platform/screen';
import { BaseColors } from './palette';

interface AdaptStyles {
  avatar: ViewStyle;
  avatarCommon: ViewStyle;
  postContainer: ViewStyle;
  navStyle: ViewStyle;
  /** The outer box of navigation and search bars. */
  navWrap: ViewStyle;
  commonNavStyle: ViewStyle;
  adaptCommentInput: ViewStyle;
  adaptsafeAreaContainer: ViewStyle;
  /** How comment inputs keep clear of the keyboard. */
  adaptComment: 'height' | 'position';
  /** The corner radius of group avatars. */
  adaptAvatarGroup: number;
  /** The space above the error view of embedded pages. */
  adaptUptodateStyle: number;
}

const barHeight = getAndroidStatusBarHeight();
const BAR = 44;

const android: AdaptStyles = {
  avatar: {},
  avatarCommon: {},
  postContainer: { paddingLeft: 10 },
  navStyle: { paddingTop: barHeight, height: 70, borderBottomWidth: 0 },
  navWrap: { paddingTop: barHeight, height: barHeight + BAR },
  commonNavStyle: { paddingTop: barHeight, height: 70 },
  adaptCommentInput: { borderTopWidth: 0.5, borderTopColor: BaseColors.borderColor },
  adaptsafeAreaContainer: {},
  adaptComment: 'height',
  adaptAvatarGroup: 20,
  adaptUptodateStyle: 30,
};

// A browser has no status bar of its own to keep clear of.
const top = getStatusBarHeight(true);
const iosBar = { paddingTop: top, height: top + BAR };

const ios: AdaptStyles = {
  avatar: { borderWidth: 1, borderColor: BaseColors.greyf7 },
  avatarCommon: { borderWidth: 0.5, borderColor: BaseColors.greyf7 },
  postContainer: { paddingLeft: 30 },
  navStyle: { paddingTop: Platform.OS === 'web' ? 0 : 30, borderBottomWidth: 0 },
  navWrap: iosBar,
  commonNavStyle: iosBar,
  adaptCommentInput: {},
  adaptsafeAreaContainer: { paddingTop: 0, height: BAR },
  adaptComment: 'position',
  adaptAvatarGroup: 10,
  adaptUptodateStyle: isIphoneX() ? 25 : 10,
};

/** What differs between Android, iPhones with a notch and other iPhones. Its colours are those of the light mode. */
export const adaptStyles = IsAndroid() ? android : ios;

/** How far a navigation bar reaches down. */
export const NAV_BAR_HEIGHT = Number(adaptStyles.navWrap.height);
