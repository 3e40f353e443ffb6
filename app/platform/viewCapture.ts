import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Fetches in advance what `captureView` needs. */
export const prepareCapture = async (): Promise<unknown> => undefined;

/** What a view shows, as a PNG picture in base64 text. */
export const captureView = (view: View) => captureRef(view, { format: 'png', quality: 1, result: 'base64' });
