import type { View } from 'react-native';
import { strings } from '../services/translations';
import { ShownError } from '../utils/shownError';

/** Also on a plain screen a picture that is sent on has to be sharp. */
const LEAST_DENSITY = 2;

export const prepareCapture = () => import('html-to-image');

/** Pictures of other hosts are in it only where those hosts allow it. */
export async function captureView(view: View) {
  const { toPng } = await prepareCapture();
  // A browser reports a picture that it cannot read with an event in place of an error.
  const address = await toPng(view as unknown as HTMLElement, {
    skipFonts: true,
    pixelRatio: Math.max(devicePixelRatio, LEAST_DENSITY),
  }).catch(() => {
    throw new ShownError(strings('common.fetchError'));
  });
  return address.slice(address.indexOf(',') + 1);
}
