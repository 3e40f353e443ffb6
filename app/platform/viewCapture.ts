import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** What a view shows, as a PNG picture in base64 text. */
export const captureView = (view: View) => captureRef(view, { format: 'png', quality: 1, result: 'base64' });
