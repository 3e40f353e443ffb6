import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';

// A desktop has no orientation to lock and refuses.
const lock = (to: OrientationLock) => void lockAsync(to).catch(() => undefined);

export const lockToPortrait = () => lock(OrientationLock.PORTRAIT_UP);
export const lockToLandscape = () => lock(OrientationLock.LANDSCAPE);
export const unlockOrientation = () => void unlockAsync().catch(() => undefined);
