/*
 * Gives the pickers their common frame: a masked modal with a rounded panel for the content. A
 * press on the mask calls `onHide`, and the owner answers by changing `visible`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { ifIphoneX } from '../../platform/screen';
import { createStyles } from '../../theme/styleSheet';
import { MaskedModal } from '../Modal/MaskedModal';

interface Props {
  visible: boolean;
  label: string;
  onHide: () => void;
  children: ReactNode;
}

export function PickerSheet({ visible, label, onHide, children }: Props) {
  useTheme();
  return (
    <MaskedModal visible={visible} animationType="fade" label={label} style={styles.mask} onPressMask={onHide}>
      <View style={styles.sheet}>{children}</View>
    </MaskedModal>
  );
}

/**
 * `flex-end` puts the panel at the foot of the screen. The padding there is 54 or 20, depending on
 * which value `ifIphoneX` yields.
 */
const styles = createStyles({
  mask: { justifyContent: 'flex-end' },
  sheet: {
    width: '100%',
    maxWidth: 480,
    paddingTop: 20,
    paddingBottom: ifIphoneX(34, 0) + 20,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: '$backgroundThirdColor',
  },
});
