import { ToastAndroid } from 'react-native';
import { RootToast } from '../components/Toast/RootToast';
import { IsAndroid } from '../platform/screen';
import { ERROR_MESSAGE } from '../services/constants/errors';
import { Language } from '../services/constants/locale';
import { strings } from '../services/translations';
import { ThemeColors } from '../theme/palette';

type ToastOptions = NonNullable<Parameters<typeof RootToast.show>[1]>;

/** Shows a text briefly. What a request failed with can be handed on as it is: only a text to read is shown. */
export function showRootToast(text: unknown, error = false, options?: ToastOptions) {
  if (typeof text !== 'string' || !text || text.includes(ERROR_MESSAGE.invalidUserTokenUTM)) return;
  if (IsAndroid()) {
    ToastAndroid.show(text, ToastAndroid.SHORT);
    return;
  }
  RootToast.show(text, { position: RootToast.positions.TOP, shadow: false, error, ...options });
}

/** The pill that tells of newly loaded posts, at a distance from the top edge. */
export function showContentUpdatedToast(language: string, position: number) {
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
