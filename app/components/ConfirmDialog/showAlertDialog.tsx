/*
 * Shows an alert in the app's own overlay and takes the same arguments as React Native's
 * Alert.alert. Each button's handler is wrapped so that a press removes the overlay entry and then
 * runs what the caller gave.
 */
import type { Alert } from 'react-native';
import { MaskedModal } from '../Modal/MaskedModal';
import { type OverlayEntry, showOverlay } from '../Overlay/overlay';
import { DialogBox, dialogLabel } from './DialogBox';

/** Draws what the phone's own message window would show. */
export function showAlertDialog(...[title, message, buttons = [], options]: Parameters<typeof Alert.alert>) {
  // Builds a handler without running it. It reads entry only on a press, when showOverlay has long
  // returned and the constant is set.
  const close = (then?: () => void) => () => {
    entry.remove();
    then?.();
  };
  // Without buttons the dialog would offer nothing to press, so an empty list becomes a single OK
  // that only closes.
  const shown = buttons.length ? buttons : [{ text: 'OK' }];
  const entry: OverlayEntry = showOverlay(
    <MaskedModal
      visible
      label={dialogLabel(title, message)}
      onPressMask={options?.cancelable ? close(options.onDismiss) : undefined}
    >
      <DialogBox
        title={title}
        message={message}
        buttons={shown.map(({ text = 'OK', style, onPress }) => ({
          text,
          quiet: style === 'cancel',
          onPress: close(onPress),
        }))}
      />
    </MaskedModal>,
  );
}
