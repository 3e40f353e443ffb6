import * as haptics from 'expo-haptics';
import { IsAndroid } from './screen';

/** Not every phone has taps. Android's own obey its setting for touch feedback; others vibrate whatever the member has set. */
const tap = (onAndroid: haptics.AndroidHaptics, elsewhere: () => Promise<void>) => () =>
  void (IsAndroid() ? haptics.performAndroidHapticsAsync(onAndroid) : elsewhere()).catch(() => undefined);

/** Confirms a small choice. */
export const lightTap = tap(haptics.AndroidHaptics.Virtual_Key, () =>
  haptics.impactAsync(haptics.ImpactFeedbackStyle.Light),
);
/** Says that something has succeeded. */
export const successTap = tap(haptics.AndroidHaptics.Confirm, () =>
  haptics.notificationAsync(haptics.NotificationFeedbackType.Success),
);
