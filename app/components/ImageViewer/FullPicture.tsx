import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { getStatusBarHeight } from '../../platform/screen';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import type { PictureSource } from '../Picture/Picture';
import { ClosePicture } from './ClosePicture';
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
      <ClosePicture style={styles.close} onPress={onClose} />
      {children}
    </View>
  );
}

const styles = createStyles({
  ground: { flex: 1, backgroundColor: ThemeColors.black000 },
  // The touch area of 44 points reaches 10 points beyond the icon.
  close: { top: Math.max(20, getStatusBarHeight(true)) - 10 },
});
