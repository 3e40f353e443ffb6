import { type OverlayEntry, showOverlay } from '../Overlay/overlay';
import { ToastMessage, type ToastOptions, toastDurations, toastPositions } from './ToastMessage';

const shown = new Set<unknown>();

/** Short messages above all screens. Each call shows one of its own, which goes by itself. */
export const RootToast = {
  durations: toastDurations,
  positions: toastPositions,

  show(text: string, options: ToastOptions = {}): OverlayEntry {
    const entry: OverlayEntry = showOverlay(
      <ToastMessage text={text} {...options} onGone={() => RootToast.hide(entry)} />,
      { isMessage: true },
    );
    shown.add(entry);
    return entry;
  },

  /** Takes back a message that still shows; any other value is ignored. */
  hide(handle: unknown) {
    if (shown.delete(handle)) (handle as OverlayEntry).remove();
  },
};
