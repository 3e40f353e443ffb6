import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';

/** The light tap by which the phone confirms a small choice. Not every phone has one. */
export const lightTap = () => void impactAsync(ImpactFeedbackStyle.Light).catch(() => undefined);
