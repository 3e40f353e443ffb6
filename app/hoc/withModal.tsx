import { type ComponentType, useState } from 'react';
import { MaskedModal } from '../components/Modal/MaskedModal';
import type { PopUpProps } from '../components/Overlay/showPopUp';

interface ModalProps extends PopUpProps {
  /** A tap beside the content closes the window. */
  maskCloseable?: boolean;
}

/** Puts a component in a fading window over a dark mask and gives it `onClose`. */
export function withModal<Props extends { onClose: () => void }>(Content: ComponentType<Props>) {
  return function InModal({
    modalVisible = false,
    maskCloseable,
    handleClose,
    ...props
  }: Omit<Props, 'onClose'> & ModalProps) {
    const [open, setOpen] = useState(modalVisible);
    const close = () => {
      handleClose?.();
      setOpen(false);
    };
    return (
      <MaskedModal visible={open} animationType="fade" onPressMask={maskCloseable ? close : undefined}>
        <Content {...(props as unknown as Props)} onClose={close} />
      </MaskedModal>
    );
  };
}
