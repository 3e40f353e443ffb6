import { Modal, type ModalProps } from 'react-native';
import { useIsInSight } from '../../navigations/useIsInSight';

const stayOpen = () => undefined;

/**
 * The platform's modal window. The back button and the Escape key leave it open unless the caller says otherwise. It
 * would lie over every scene: while a notification has opened another one, it waits for its own to be shown again.
 */
export function WrapperModal({ visible = true, onRequestClose = stayOpen, ...props }: ModalProps) {
  const isInSight = useIsInSight();
  return <Modal {...props} visible={visible && isInSight} onRequestClose={onRequestClose} />;
}
