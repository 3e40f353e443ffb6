import { useEffect } from 'react';
import { Modal, type ModalProps, Platform } from 'react-native';
import { TapShield } from '../../navigations/TapShield';
import { useIsInSight } from '../../navigations/useIsInSight';
import { styleVariable } from '../../theme/styleSheet';
import { AboveNavigationBar } from '../AboveNavigationBar';
import { openWindows } from './openWindows';

const stayOpen = () => undefined;

/**
 * The platform's modal window. The back button and the Escape key leave it open unless the caller says otherwise. By
 * itself it would cover every scene. So it is hidden while a notification has opened another scene, and comes back with
 * its own.
 */
export function WrapperModal({ visible = true, onRequestClose = stayOpen, children, ...props }: ModalProps) {
  const isInSight = useIsInSight();
  const isOpen = visible && isInSight;
  useEffect(() => (isOpen ? openWindows.add() : undefined), [isOpen]);
  // In a browser a window that fades out lets taps through, but takes the focus from the field that was tapped.
  const closesAtOnce = Platform.OS === 'web' && !isOpen;
  return (
    <Modal
      backdropColor={props.transparent ? undefined : styleVariable('$backgroundColor')}
      {...props}
      animationType={closesAtOnce ? 'none' : props.animationType}
      visible={isOpen}
      onRequestClose={onRequestClose}
    >
      <AboveNavigationBar>{children}</AboveNavigationBar>
      <TapShield />
    </Modal>
  );
}
