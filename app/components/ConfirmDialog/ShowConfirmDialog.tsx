import { useEffect } from 'react';
import { type OverlayEntry, showOverlay } from '../Overlay/overlay';
import { ConfirmDialog, type ConfirmDialogProps } from './ConfirmDialog';

interface Shown extends Omit<ConfirmDialogProps, 'modalVisible' | 'onClosed'> {
  /** Called when the dialog goes without an answer. */
  onLeft?: () => void;
}

function show({ onLeft, ...dialog }: Shown): OverlayEntry {
  const entry: OverlayEntry = showOverlay(<ConfirmDialog {...dialog} modalVisible onClosed={() => entry.remove()} />, {
    onLeft,
  });
  return entry;
}

/** Placed in a screen it shows its dialog for as long as it stands there; its functions show one from anywhere. */
export function ShowConfirmDialog(dialog: Shown) {
  useEffect(() => {
    const entry = show(dialog);
    return () => entry.remove();
    // oxlint-disable-next-line react/exhaustive-deps -- the dialog is taken as it was when the screen came
  }, []);
  return null;
}

ShowConfirmDialog.show = show;
ShowConfirmDialog.showWithoutBottomButton = (dialog: Shown) => show({ ...dialog, showBottomButton: false });
