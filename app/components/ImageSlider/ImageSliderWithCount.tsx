import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { strings } from '../../services/translations';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Carousel } from '../Banner/Carousel';
import { LoadingPicture } from '../ImageViewer/LoadingPicture';

interface Props {
  /** The addresses of the pictures. */
  images: readonly string[];
  onPress: (pressed: { index: number; item: string }) => void;
}

const HEIGHT = 220;
const keyOf = (_: string, index: number) => String(index);

/** Pictures to swipe along in a circle, with a small counter. */
export function ImageSliderWithCount({ images, onPress }: Props) {
  const [width, setWidth] = useState(0);
  const [current, setCurrent] = useState(0);
  const press = useGuardedPress(onPress);
  return (
    <View style={styles.slider} onLayout={({ nativeEvent: { layout } }) => setWidth((last) => layout.width || last)}>
      {width > 0 && (
        <Carousel
          isRing
          width={width}
          height={HEIGHT}
          data={images}
          keyOf={keyOf}
          onChange={setCurrent}
          renderItem={(item, index) => (
            <Pressable
              testID={`slide_${index}`}
              accessibilityRole="button"
              accessibilityLabel={`${strings('common.picture')} ${index + 1}`}
              unstable_pressDelay={200}
              onPress={() => press({ index, item })}
            >
              <LoadingPicture
                source={item}
                priority={index === 0 ? 'high' : 'low'}
                style={[styles.picture, { width }]}
              />
            </Pressable>
          )}
        />
      )}
      <View style={styles.counter}>
        <Text style={styles.counterText}>{`${current + 1} / ${images.length}`}</Text>
      </View>
    </View>
  );
}

const styles = createStyles({
  slider: { height: HEIGHT },
  picture: { height: HEIGHT },
  counter: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 30,
    height: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  counterText: { fontSize: 10, lineHeight: 14, color: ThemeColors.white },
});
