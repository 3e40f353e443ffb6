import { setBackgroundColorAsync } from 'expo-system-ui';

/** The colour behind the application. It is seen below it on Android, and where a screen is still to be drawn. */
export const colourGround = (colour: string) => void setBackgroundColorAsync(colour).catch(() => undefined);
