import { Platform } from 'react-native';

/** For animations that only move, turn or fade: phones run them without JavaScript. The browser has no such driver. */
export const useNativeDriver = Platform.OS !== 'web';
