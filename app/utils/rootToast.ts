// Code of every kind reports failures through this module.
// oxlint-disable-next-line no-restricted-imports
import { RootToast } from '../components/Toast/RootToast';
import { ToastAndroid } from '../platform/androidOnly';
import { IsAndroid } from '../platform/screen';
import { isSessionCode } from '../services/constants/errors';
import { Language } from '../services/constants/locale';
import { strings } from '../services/translations';
import { ThemeColors } from '../theme/palette';
import { ShownError } from './shownError';

const NO_NETWORK = /(\w*Error: )?(Network request failed|Network Error)/;

type ToastOptions = NonNullable<Parameters<typeof RootToast.show>[1]>;

/**
 * Shows a text briefly. Any caught error may be passed: what is not a text is ignored. So are the errors of an ended
 * session, since the sign-in screen that follows says enough.
 */
export function showRootToast(message: unknown, error = false, options?: ToastOptions) {
  if (typeof message !== 'string' || !message || isSessionCode(message)) return;
  // A name can stand before these words.
  const text = message.replace(NO_NETWORK, strings('common.notnetwork_text'));
  if (IsAndroid()) {
    ToastAndroid.show(text, ToastAndroid.SHORT);
    return;
  }
  RootToast.show(text, { position: RootToast.positions.TOP, shadow: false, error, ...options });
}

const SILENCE = 5000;
let last = { text: '', time: -Infinity, isAwaited: false };

/**
 * Tells the member why something failed. The same text is not repeated for a while, and what the member has sent and
 * waits to hear of is not replaced by anything else: without a connection the reads of the page fail right after it.
 */
export function showError(error: unknown) {
  if (error instanceof ShownError && error.isQuiet) return;
  const isReadable = typeof error === 'string' || error instanceof ShownError;
  const text = isReadable ? (typeof error === 'string' ? error : error.message) : strings('common.fetchError');
  const time = Date.now();
  const isAwaited = error instanceof ShownError && Boolean(error.isAwaited);
  const isRecent = Math.abs(time - last.time) <= SILENCE;
  if (!isAwaited && isRecent && (last.isAwaited || text === last.text)) return;
  last = { text, time, isAwaited };
  showRootToast(text, true);
}

/** The pill that tells of newly loaded posts, at a distance from the top edge. */
export function showContentUpdatedToast(language: string, position: number) {
  // The message that is being shown matters more.
  if (RootToast.isShowing()) return;
  RootToast.show(strings('feeds.content_updated'), {
    duration: 1000,
    position,
    shadow: false,
    backgroundColor: ThemeColors.theme,
    textColor: ThemeColors.white,
    width: language === Language.ZH && !IsAndroid() ? 100 : 180,
    containerStyle: { height: 28, borderRadius: 14, paddingVertical: 0, paddingHorizontal: 0 },
  });
}
