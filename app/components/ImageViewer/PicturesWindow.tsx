import type { ComponentProps } from 'react';
import { WrapperModal } from '../Modal/WrapperModal';
import { PicturesPage } from './PicturesPage';

interface Props extends Omit<ComponentProps<typeof PicturesPage>, 'onPress'> {
  visible: boolean;
  onClose: () => void;
}

/** Shows pictures above a screen, until one is tapped. */
export const PicturesWindow = ({ visible, onClose, ...pictures }: Props) => (
  <WrapperModal transparent visible={visible} animationType="fade" onRequestClose={onClose}>
    <PicturesPage {...pictures} onPress={onClose} />
  </WrapperModal>
);
