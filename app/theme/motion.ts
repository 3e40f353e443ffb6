import { Platform } from 'react-native';

/** For what only moves, turns or fades: phones animate that without the script. The browser has no such driver. */
export const useNativeDriver = Platform.OS !== 'web';
