import { Platform, type PressableProps } from 'react-native';

/**
 * For the touchable of a card that has further controls in it. Screen readers treat a button as one piece. On an iPhone
 * they would never reach the controls inside, and in a browser they would read them as a part of the button's name.
 */
export const holdsControls: Pick<PressableProps, 'accessible' | 'accessibilityRole'> = Platform.select({
  ios: { accessible: false },
  web: { accessibilityRole: 'link' },
  default: {},
});
