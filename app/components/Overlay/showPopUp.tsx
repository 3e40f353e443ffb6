import type { ComponentType } from 'react';
import { type OverlayEntry, showOverlay } from './overlay';

export interface PopUpProps {
  /** Taken when the pop-up is created. */
  modalVisible?: boolean;
  /** Called when the pop-up starts to close. */
  handleClose?: () => void;
}

/** Longer than any platform takes to fade a window out. */
const FADE_TIME = 600;

/** Shows a pop-up above all screens, until it has closed itself and faded away. */
export function showPopUp<Props extends PopUpProps>(
  PopUp: ComponentType<Props>,
  props: Omit<Props, 'modalVisible'>,
): OverlayEntry {
  const handleClose = () => {
    setTimeout(entry.remove, FADE_TIME);
    props.handleClose?.();
  };
  const entry: OverlayEntry = showOverlay(<PopUp {...(props as Props)} modalVisible handleClose={handleClose} />, {
    isPopUp: true,
    onLeft: props.handleClose,
  });
  return entry;
}
