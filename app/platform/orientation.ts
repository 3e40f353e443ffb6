import { lockAsync, OrientationLock } from 'expo-screen-orientation';

// A desktop has no orientation to lock and refuses.
const lock = (to: OrientationLock) => void lockAsync(to).catch(() => undefined);

export const lockToPortrait = () => lock(OrientationLock.PORTRAIT_UP);
export const lockToLandscape = () => lock(OrientationLock.LANDSCAPE);
