import { AndroidHaptics, ImpactFeedbackStyle, impactAsync, performAndroidHapticsAsync } from 'expo-haptics';
import { IsAndroid } from './screen';

/** The light tap by which the phone confirms a small choice. Not every phone has one. */
export const lightTap = () =>
  // Android's own taps obey its setting for touch feedback; an impact there vibrates whatever the member has set.
  void (
    IsAndroid() ? performAndroidHapticsAsync(AndroidHaptics.Virtual_Key) : impactAsync(ImpactFeedbackStyle.Light)
  ).catch(() => undefined);
