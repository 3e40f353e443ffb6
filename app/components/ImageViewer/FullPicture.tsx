import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { getStatusBarHeight } from '../../platform/screen';
import { strings } from '../../services/translations';
import { Pictures } from '../../theme/morePictures';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureSource } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { ZoomablePicture } from './ZoomablePicture';

interface Props {
  source: PictureSource;
  onClose: () => void;
  onError?: () => void;
  /** Further buttons above the picture. */
  children?: ReactNode;
}

/** A picture to look at closely, on black, as large as the window. */
export function FullPicture({ source, onClose, onError, children }: Props) {
  const { width, height } = useWindowDimensions();
  return (
    <View style={styles.ground}>
      <ZoomablePicture source={source} width={width} height={height} onError={onError} />
      <PressableOpacity
        testID="close_picture"
        accessibilityLabel={strings('common.close')}
        style={styles.close}
        onPress={onClose}
      >
        <Picture source={Pictures.closeCircleGrey} style={styles.closeIcon} />
      </PressableOpacity>
      {children}
    </View>
  );
}

const styles = createStyles({
  ground: { flex: 1, backgroundColor: ThemeColors.black000 },
  close: {
    position: 'absolute',
    // The touch area of 44 points reaches 10 points beyond the icon.
    top: Math.max(20, getStatusBarHeight(true)) - 10,
    right: 10,
    padding: 10,
  },
  closeIcon: { width: 24, height: 24 },
});
