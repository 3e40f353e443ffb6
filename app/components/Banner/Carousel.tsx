import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { useNativeDriver } from '../../theme/motion';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';

interface Props<Item> {
  data: readonly Item[];
  keyOf: (item: Item, index: number) => string;
  /** In a ring, a copy of an item stands at each end. Copies are only there to be seen. */
  renderItem: (item: Item, index: number, isCopy: boolean) => ReactNode;
  width: number;
  height: number;
  /** When it is narrower than the carousel, the neighbours of the current item are visible, too. */
  itemWidth?: number;
  /** How the neighbours look. */
  beside?: { scale: number; opacity: number };
  /** The first item follows the last one. */
  isRing?: boolean;
  /** Goes on by itself after so many milliseconds, while its scene shows and nobody holds it. */
  interval?: number;
  /** The item that shows first. */
  first?: number;
  /** Receives the place of each item that comes into the middle. */
  onChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A component of its own, so that the items are not drawn again whenever the scene is covered or shows again. */
function Turning({ interval, turn }: { interval: number; turn: () => void }) {
  const isShown = useIsFocused();
  const onTurn = useEffectEvent(turn);
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => onTurn(), interval);
    return () => clearTimeout(timer);
  }, [isShown, interval]);
  return null;
}

/** Items to swipe along, one at a time. */
export function Carousel<Item>({ data, keyOf, renderItem, width, height, first = 0, ...props }: Props<Item>) {
  const { itemWidth = width, beside, interval, onChange } = props;
  const count = data.length;
  const isRing = Boolean(props.isRing) && count > 1;
  // In a ring, a copy of the last item stands before the first one, and a copy of the first one after the last. So the
  // member can swipe on in both directions. On a copy, the carousel jumps to the item itself, which nobody notices.
  const before = Number(isRing);
  const slides = isRing ? [count - 1, ...data.keys(), 0] : [...data.keys()];
  const scroller = useRef<ScrollView>(null);
  const [offset] = useState(() => new Animated.Value((first + before) * itemWidth));
  const [current, setCurrent] = useState(first);
  const [isHeld, setHeld] = useState(false);

  const goTo = (slide: number, animated: boolean) => scroller.current?.scrollTo({ x: slide * itemWidth, animated });
  useBeforePaint(() => {
    if (current + before) goTo(current + before, false);
  }, `${isRing} ${itemWidth}`);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / itemWidth;
    const slide = Math.min(Math.max(Math.round(position), 0), slides.length - 1);
    const index = slides[slide];
    if (index !== current) {
      setCurrent(index);
      onChange?.(index);
    }
    if (slide !== index + before && Math.abs(position - slide) < 0.01) goTo(index + before, false);
  };

  const lookOf = (slide: number) => {
    if (!beside) return undefined;
    const inputRange = [slide - 1, slide, slide + 1].map((place) => place * itemWidth);
    const between = (side: number) =>
      offset.interpolate({ inputRange, outputRange: [side, 1, side], extrapolate: 'clamp' });
    return { opacity: between(beside.opacity), transform: [{ scale: between(beside.scale) }] };
  };
  const side = (width - itemWidth) / 2;
  const next = isRing ? current + 2 : (current + 1) % count;
  return (
    <>
      {Boolean(interval) && count > 1 && !isHeld && (
        <Turning key={current} interval={interval!} turn={() => goTo(next, true)} />
      )}
      <Animated.ScrollView
        ref={scroller}
        horizontal
        scrollEnabled={count > 1}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        decelerationRate="fast"
        disableIntervalMomentum
        snapToInterval={itemWidth}
        contentOffset={{ x: (first + before) * itemWidth, y: 0 }}
        style={[styles.strip, SNAPPING, { width, height }, props.style]}
        contentContainerStyle={{ paddingHorizontal: side }}
        onScroll={
          // oxlint-disable-next-line react/refs -- the listener runs on scrolling, not now
          Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], { useNativeDriver, listener: follow })
        }
        onTouchStart={() => setHeld(true)}
        onTouchEnd={() => setHeld(false)}
        onTouchCancel={() => setHeld(false)}
      >
        {slides.map((index, slide) => {
          const isCopy = slide !== index + before;
          return (
            <Animated.View
              key={`${keyOf(data[index], index)}${isCopy ? slide : ''}`}
              aria-hidden={isCopy}
              {...(isCopy && UNREACHABLE)}
              style={[SNAPPED, { width: itemWidth, height }, lookOf(slide)]}
            >
              {renderItem(data[index], index, isCopy)}
            </Animated.View>
          );
        })}
      </Animated.ScrollView>
    </>
  );
}

/** A mark for each item, the one of the current item in its own look. */
export const PageMarks = ({ count, current, ...styled }: MarksProps) => (
  <View style={[styles.marks, styled.style]}>
    {Array.from({ length: count }, (_, index) => (
      <View key={index} style={[styled.markStyle, index === current && styled.currentStyle]} />
    ))}
  </View>
);

interface MarksProps {
  count: number;
  current: number;
  style?: StyleProp<ViewStyle>;
  markStyle: StyleProp<ViewStyle>;
  currentStyle: StyleProp<ViewStyle>;
}

// Browsers do not support `snapToInterval`, but can snap to each item.
const inBrowser = Platform.OS === 'web';
/** The keyboard focus skips the copies. */
const UNREACHABLE = inBrowser && { inert: true };
const SNAPPING = inBrowser && ({ scrollSnapType: 'x mandatory' } as ViewStyle);
const SNAPPED = inBrowser && ({ scrollSnapAlign: 'center', scrollSnapStop: 'always' } as ViewStyle);

const styles = createStyles({
  strip: { flexGrow: 0 },
  marks: { flexDirection: 'row', justifyContent: 'center', pointerEvents: 'none' },
});
