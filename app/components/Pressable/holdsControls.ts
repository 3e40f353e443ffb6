import { Platform, type PressableProps } from 'react-native';

/**
 * Goes to the touchable of a card that has further controls in it. Screen readers hear a button as one piece: an iPhone's
 * would never come to what is inside, and a browser's takes that for a part of its name.
 */
export const holdsControls: Pick<PressableProps, 'accessible' | 'accessibilityRole'> = Platform.select({
  ios: { accessible: false },
  web: { accessibilityRole: 'link' },
  default: {},
});
