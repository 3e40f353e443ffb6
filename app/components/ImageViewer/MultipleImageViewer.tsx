import { useState } from 'react';
import { Text, View } from 'react-native';
import { IsAndroid } from '../../platform/screen';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Pager } from '../ScrollableTabView/Pager';
import { ClosePicture } from './ClosePicture';
import { DownloadImageButton } from './DownloadImageButton';
import { ZoomablePicture } from './ZoomablePicture';

interface Props {
  imageUrls: readonly { url: string }[];
  initialIndex?: number;
  /** A tap on a picture. */
  onPress?: () => void;
}

/** Pictures to look at closely, a page each. */
export function MultipleImageViewer({ imageUrls, initialIndex = 0, onPress }: Props) {
  const [size, setSize] = useState<{ width: number; height: number }>();
  const [page, setPage] = useState(initialIndex);
  const [isHeld, setHeld] = useState(false);
  return (
    <View style={styles.viewer} onLayout={({ nativeEvent: { layout } }) => setSize(layout)}>
      {onPress && <ClosePicture style={styles.close} onPress={onPress} />}
      {size && (
        <Pager page={page} locked={isHeld} onChangePage={setPage}>
          {imageUrls.map(({ url }, index) => (
            <View key={`${index}-${url}`} style={styles.viewer}>
              {/* In full size more than the neighbours would not fit into a phone's memory. */}
              {Math.abs(index - page) <= 1 && (
                <ZoomablePicture
                  source={url}
                  width={size.width}
                  height={size.height}
                  priority={index === initialIndex ? 'high' : 'normal'}
                  onHold={setHeld}
                  onPress={onPress}
                />
              )}
              <Text style={styles.position}>{`${index + 1}/${imageUrls.length}`}</Text>
              <DownloadImageButton imageUrl={url} />
            </View>
          ))}
        </Pager>
      )}
    </View>
  );
}

const styles = createStyles({
  viewer: { flex: 1, backgroundColor: ThemeColors.black000 },
  // Level with the number of the picture.
  close: { top: IsAndroid() ? 20 : 0 },
  position: {
    position: 'absolute',
    top: IsAndroid() ? 30 : 0,
    left: 0,
    right: 0,
    height: 24,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
    color: ThemeColors.white,
    backgroundColor: ThemeColors.black000,
  },
});
