import { type OverlayEntry, showOverlay } from '../Overlay/overlay';
import { ToastMessage, type ToastOptions, toastDurations, toastPositions } from './ToastMessage';

/** In milliseconds. A message shown this shortly before a page changes is meant for the next page. */
const TIME_OF_A_CHANGE = 1000;

const open = new Set<unknown>();
let shown: { entry?: OverlayEntry; since: number } = { since: 0 };

/** Short messages above all screens. A new one takes the place of the one before it; the last goes by itself. */
export const RootToast = {
  durations: toastDurations,
  positions: toastPositions,

  show(text: string, options: ToastOptions = {}): OverlayEntry {
    const replaceShown = () => {
      RootToast.hide(shown.entry);
      shown = { entry, since: Date.now() };
      options.onShow?.();
    };
    const entry: OverlayEntry = showOverlay(
      <ToastMessage text={text} {...options} onShow={replaceShown} onGone={() => RootToast.hide(entry)} />,
      { isMessage: true },
    );
    open.add(entry);
    return entry;
  },

  isShowing: () => open.size > 0,

  /** Takes back a message that still shows; any other value is ignored. */
  hide(handle: unknown) {
    if (open.delete(handle)) (handle as OverlayEntry).remove();
  },

  /** To be called when another page is shown: a message about the page before it is removed. */
  turnPage() {
    if (Date.now() - shown.since > TIME_OF_A_CHANGE) RootToast.hide(shown.entry);
  },
};
