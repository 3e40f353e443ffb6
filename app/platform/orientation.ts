import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';

// Some devices refuse.
const lock = (to: OrientationLock) => void lockAsync(to).catch(() => undefined);

export const lockToPortrait = () => lock(OrientationLock.PORTRAIT_UP);
export const lockToLandscape = () => lock(OrientationLock.LANDSCAPE);
export function unlockOrientation() {
  unlockAsync().catch(() => undefined);
}
