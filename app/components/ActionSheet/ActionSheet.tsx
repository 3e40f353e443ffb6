import { createRef } from 'react';
import { type OverlayEntry, showOverlay } from '../Overlay/overlay';
import { Sheet, type SheetControl, type SheetProps } from './Sheet';

let newest = createRef<SheetControl>();

interface OpenSheet extends OverlayEntry {
  /** Closes this sheet only, even when another one has been opened since. */
  hide(): void;
}

/** The sheet that slides up from the bottom edge with a column of choices. */
export const ActionSheet = {
  show(sheet: SheetProps): OpenSheet {
    const control = createRef<SheetControl>();
    newest = control;
    const entry: OverlayEntry = showOverlay(<Sheet {...sheet} ref={control} onGone={() => entry.remove()} />, {
      onLeft: sheet.handleClose,
    });
    return { ...entry, hide: () => control.current?.dismiss() };
  },

  /** Closes the newest sheet if it is still open. For presses whose action need not wait until the sheet has gone. */
  hide: () => newest.current?.dismiss(),

  /** Closes it quickly and calls the function once it has gone. */
  hideWithCallback: (callback: () => void) => newest.current?.dismissThen(callback),
};
