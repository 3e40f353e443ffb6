import type { ImageLoadEventData } from 'expo-image';
import { useState } from 'react';
import { Platform, Pressable } from 'react-native';
import { OSS_IMAGE_SIZE } from '../../services/constants/uploads';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { LoadingPicture } from '../ImageViewer/LoadingPicture';

const WIDEST = 260;
/** Android counts in pixels. */
const SCALE = Platform.OS === 'android' ? 0.5 : 1;

interface Props {
  source: string;
  original: string;
  /** The storage returns it in the size of a preview. */
  isStored: boolean;
  onPress: (original: string) => void;
  onLongPress: () => void;
}

/** A small form of a picture, which opens it in full. */
export function ChatImagePreview({ source, original, isStored, onPress, onLongPress }: Props) {
  const [size, setSize] = useState({ width: 200, height: 210 });
  const fit = ({ source: { width, height } }: ImageLoadEventData) =>
    setSize({ width: Math.min(width * SCALE, WIDEST), height: height * SCALE });
  return (
    <Pressable
      accessibilityRole="imagebutton"
      accessibilityLabel={strings('common.picture')}
      onPress={() => onPress(original)}
      onLongPress={onLongPress}
    >
      <LoadingPicture
        source={isStored ? source + OSS_IMAGE_SIZE.SMALL_W : source}
        priority="normal"
        contentFit="cover"
        style={[styles.picture, size]}
        onLoad={fit}
      />
    </Pressable>
  );
}

const styles = createStyles({ picture: { borderRadius: 10, overflow: 'hidden' } });
