import { Modal, type ModalProps } from 'react-native';

const stayOpen = () => undefined;

/** The platform's modal window. The back button and the Escape key leave it open unless the caller says otherwise. */
export const WrapperModal = ({ onRequestClose = stayOpen, ...props }: ModalProps) => (
  <Modal {...props} onRequestClose={onRequestClose} />
);
