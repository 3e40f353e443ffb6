import type { ReactNode } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  children: ReactNode;
  onClose: () => void;
  closeTestID?: string;
  style?: StyleProp<ViewStyle>;
}

const SIDE_SPACE = 70;
const WIDEST = 360;

/** The card of a small pop-up: its content in the middle, and a cross in the corner. */
export function PopUpCard({ children, onClose, closeTestID = 'pop_up_close', style }: Props) {
  const window = useWindowDimensions();
  return (
    <View style={[styles.card, { width: Math.min(window.width - SIDE_SPACE, WIDEST) }, style]}>
      {children}
      <PressableOpacity
        testID={closeTestID}
        accessibilityLabel={strings('common.close')}
        style={styles.close}
        onPress={onClose}
      >
        <Picture source={Images.nav.close} style={styles.cross} />
      </PressableOpacity>
    </View>
  );
}

const styles = createStyles({
  card: {
    alignItems: 'center',
    paddingTop: 44,
    paddingBottom: 28,
    paddingHorizontal: 24,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: '$backgroundThirdColor',
  },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: 20, height: 20 },
});
