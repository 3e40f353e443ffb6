import type { ImageLoadEventData } from 'expo-image';
import { useState } from 'react';
import { Platform, Pressable } from 'react-native';
import { OSS_IMAGE_SIZE } from '../../services/constants/uploads';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { LoadingPicture } from '../ImageViewer/LoadingPicture';

/** The width of the previews that the storage returns. A picture that is not stored yet comes in its full size. */
const WIDTH = 210;
/** Android reports the size of a picture in pixels. */
const SCALE = Platform.OS === 'android' ? 0.5 : 1;

/** The sizes of pictures shown before, so that a picture which comes back into sight has its size at once. */
const sizes = new Map<string, { width: number; height: number }>();

interface Props {
  source: string;
  original: string;
  /** The picture is stored already, so it comes in the size of a preview. */
  isStored: boolean;
  onPress: (original: string) => void;
  onLongPress: () => void;
}

/** A small form of a picture, which opens it in full. */
export function ChatImagePreview({ source, original, isStored, onPress, onLongPress }: Props) {
  const [size, setSize] = useState(() => sizes.get(source) ?? { width: 200, height: 210 });
  const fit = ({ source: { width, height } }: ImageLoadEventData) => {
    const scale = Math.min(1, WIDTH / width) * SCALE;
    const fitting = { width: width * scale, height: height * scale };
    if (isStored) sizes.set(source, fitting);
    setSize(fitting);
  };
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

const styles = createStyles({
  picture: { borderRadius: 10, overflow: 'hidden', backgroundColor: '$bubbleLeftBackground' },
});
