import { useState } from 'react';
import { WrapperModal } from '../Modal/WrapperModal';
import { FullPicture } from './FullPicture';

interface Props {
  previewSrc: string;
  /** Tried when the picture cannot be loaded. */
  fallbackSrc?: string;
  onClose?: (isShown: false) => void;
}

/** Shows one picture over the whole window, to enlarge and to move around. */
export function SingleImageViewer({ previewSrc, fallbackSrc, onClose }: Props) {
  const [visible, setVisible] = useState(true);
  const [imageUrl, setImageUrl] = useState(previewSrc);
  const close = () => {
    setVisible(false);
    onClose?.(false);
  };
  return (
    <WrapperModal transparent visible={visible} animationType="none" onRequestClose={close}>
      <FullPicture source={imageUrl} onClose={close} onError={() => fallbackSrc && setImageUrl(fallbackSrc)} />
    </WrapperModal>
  );
}
