import type { ReactNode } from 'react';
import { type ModalProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { AboveKeyboard } from '../Form/AboveKeyboard';
import { TouchBeside } from './TouchBeside';
import { TopWindow } from './TopWindow';

interface Props {
  visible: boolean;
  children: ReactNode;
  animationType?: ModalProps['animationType'];
  /** Makes a tap beside the content, the back button and the Escape key close the window. */
  onPressMask?: () => void;
  /** What a screen reader calls the window. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** A window over a dark mask, its content in the middle. */
export function MaskedModal({ visible, children, animationType = 'none', onPressMask, label, style }: Props) {
  const pressMask = useGuardedPress(onPressMask);
  return (
    <TopWindow
      transparent
      visible={visible}
      animationType={animationType}
      accessibilityLabel={label}
      onRequestClose={onPressMask}
    >
      <AboveKeyboard>
        <View style={[styles.mask, style]}>
          <TouchBeside testID="modal_mask" onTouch={onPressMask && pressMask} />
          {children}
        </View>
      </AboveKeyboard>
    </TopWindow>
  );
}

const styles = StyleSheet.create({
  mask: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.6)' },
});
