import { createRef } from 'react';
import { type OverlayEntry, showOverlay } from '../Overlay/overlay';
import { Sheet, type SheetControl, type SheetProps } from './Sheet';

let newest = createRef<SheetControl>();

/** The sheet that slides up from the bottom edge with a column of choices. */
export const ActionSheet = {
  show(sheet: SheetProps): OverlayEntry {
    newest = createRef();
    const entry: OverlayEntry = showOverlay(<Sheet {...sheet} ref={newest} onGone={() => entry.remove()} />, {
      onLeft: sheet.handleClose,
    });
    return entry;
  },

  /** Closes the sheet that was shown last, if it is still there. */
  hide: () => newest.current?.dismiss(),

  /** Closes it quickly and calls the function once it has gone. */
  hideWithCallback: (callback: () => void) => newest.current?.dismissThen(callback),
};
