import { useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Pressable, ScrollView, Text, View } from 'react-native';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { strings } from '../../services/translations';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { LoadingPicture } from '../ImageViewer/LoadingPicture';

interface Props {
  /** The addresses of the pictures. */
  images: readonly string[];
  onPress: (pressed: { index: number; item: string }) => void;
}

/** Pictures to swipe along in a circle, with a small counter. */
export function ImageSliderWithCount({ images, onPress }: Props) {
  const scroller = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const [current, setCurrent] = useState(0);
  const press = useGuardedPress(onPress);
  const count = images.length;
  const turns = count > 1;
  // The neighbours of the first and the last slide are copies, from which the slider steps over to the real one unseen.
  const slides = turns ? [count - 1, ...images.keys(), 0] : [0];

  const showSlide = (slide: number) => scroller.current?.scrollTo({ x: slide * width, animated: false });
  useEffect(() => {
    if (turns && width) showSlide(current + 1);
    // Only a new width moves the slides from their places.
  }, [width, turns]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!turns || !width) return;
    const slide = nativeEvent.contentOffset.x / width;
    const nearest = Math.round(slide);
    setCurrent(slides[nearest] ?? 0);
    if (Math.abs(slide - nearest) > 0.01) return;
    if (nearest === 0) showSlide(count);
    else if (nearest === count + 1) showSlide(1);
  };

  return (
    <View style={styles.slider} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        scrollEnabled={turns}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        onScroll={follow}
      >
        {width > 0 &&
          slides.map((index, slide) => (
            <Pressable
              key={slide}
              testID={`slide_${index}`}
              accessibilityRole="button"
              accessibilityLabel={`${strings('common.picture')} ${index + 1}`}
              aria-hidden={turns && (slide === 0 || slide === count + 1)}
              unstable_pressDelay={200}
              onPress={() => press({ index, item: images[index] })}
            >
              <LoadingPicture
                source={images[index]}
                priority={index === 0 ? 'high' : 'low'}
                style={[styles.picture, { width }]}
              />
            </Pressable>
          ))}
      </ScrollView>
      <View style={styles.counter}>
        <Text style={styles.counterText}>{`${current + 1} / ${count}`}</Text>
      </View>
    </View>
  );
}

const styles = createStyles({
  slider: { height: 220 },
  picture: { height: 220 },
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
