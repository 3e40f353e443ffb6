// Only phones' browsers can turn the screen, and only while a page has all of it: any other refuses.
const orientation = screen.orientation as Partial<ScreenOrientation & { lock: (to: string) => Promise<void> }>;
const lock = (to: string) => void orientation.lock?.(to).catch(() => undefined);

export const lockToPortrait = () => lock('portrait-primary');
export const lockToLandscape = () => lock('landscape');
export const unlockOrientation = () => orientation.unlock?.();
