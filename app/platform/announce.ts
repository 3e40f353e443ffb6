import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say what has just happened elsewhere on the screen. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
