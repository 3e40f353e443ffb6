import { isValidElement, type ReactElement, type ReactNode, type Ref, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useTheme } from '../context/ThemeManager';
import { MustFit } from '../platform/mustFit';
import { unlessCovered } from '../platform/unlessCovered';
import { useNativeDriver } from '../theme/motion';
import { createStyles } from '../theme/styleSheet';
import { useHandle } from '../utils/useHandle';
import { Picture, type PictureSource } from './Picture/Picture';

interface Props extends ScrollViewProps {
  /** Lies behind the head of the page. */
  picture?: PictureSource | ReactElement;
  height: number;
  /** What is left of the head once the page has scrolled on: the room of the bar. */
  foldedHeight: number;
  /** Stands on the picture, and fades while the head folds. */
  foreground?: ReactNode;
  /** Draws what stays on top of the page. `covered` tells how much of the picture has gone, from 0 to 1. */
  bar: (isFolded: boolean, covered: number) => ReactNode;
  /** How far the picture lags behind the page, as a share of the scrolled distance. */
  parallax?: number;
  /** The height of the strip at the lower edge of the picture that the page covers from the start. */
  overlap?: number;
  /** The colour that covers the picture. */
  coverStyle?: StyleProp<ViewStyle>;
}

/** So many looks has the bar on its way, not one for each move of the finger. */
const STEPS = 20;

type ShowCovered = (covered: number) => void;

/** Holds by itself how much is covered. A phone would otherwise connect page and picture anew for each look. */
function Bar({ draw, ref }: { draw: Props['bar']; ref: Ref<ShowCovered> }) {
  const [covered, setCovered] = useState(0);
  useHandle<ShowCovered>(ref, () => setCovered);
  return draw(covered > 0.5, covered);
}

/** A page under a picture, which folds into a bar while the page scrolls. */
export function CollapsingHeader({
  picture,
  height,
  foldedHeight,
  foreground,
  bar,
  parallax = 0.1,
  overlap = 0,
  coverStyle,
  children,
  ...props
}: Props) {
  useTheme();
  const [offset] = useState(() => new Animated.Value(0));
  const showCovered = useRef<ShowCovered>(null);
  const way = height - foldedHeight;
  const wayToBar = way - overlap;

  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    props.onScroll?.(event);
    const { y } = event.nativeEvent.contentOffset;
    const share = y > (overlap ? 0 : foldedHeight) ? Math.min(1, y / wayToBar) : 0;
    showCovered.current?.(Math.round(share * STEPS) / STEPS);
  };
  const during = (inputRange: number[], outputRange: number[]) =>
    offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });

  // On iPhones the page can be pulled down beyond its start. The picture then grows to fill the gap.
  const pictureMoves = {
    transform: [
      { translateY: during([-height, 0, height], [-height / 2, 0, parallax * height]) },
      { scale: during([-height, 0], [2, 1]) },
    ],
  };
  return (
    <View style={styles.page}>
      <View style={[styles.bar, { height: foldedHeight }]}>
        {/* From here on the page passes below the bar. By then the picture has the same colour. */}
        <Animated.View
          style={[styles.cover, coverStyle, { opacity: during([overlap ? 0 : way - 1, wayToBar], [0, 1]) }]}
        />
        <Bar ref={showCovered} draw={bar} />
      </View>
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        {...props}
        onScroll={unlessCovered(
          // oxlint-disable-next-line react/refs -- the listener runs on scrolling, not now
          Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], { useNativeDriver, listener: follow }),
        )}
      >
        <View style={{ height }}>
          <View style={[styles.clip, { top: -height }]}>
            <Animated.View style={[styles.ground, { height }, pictureMoves]}>
              {isValidElement(picture) ? (
                picture
              ) : (
                <Picture source={picture} contentFit="cover" style={StyleSheet.absoluteFill} />
              )}
            </Animated.View>
          </View>
          <Animated.View style={[styles.cover, coverStyle, { opacity: during([0, way], [0, 1]) }]} />
          <MustFit value>
            <Animated.View style={[StyleSheet.absoluteFill, { opacity: during([0, way], [1, 0]) }]}>
              {foreground}
            </Animated.View>
          </MustFit>
        </View>
        <View style={{ marginTop: -overlap }}>{children}</View>
      </Animated.ScrollView>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1 },
  // Shown until the picture is there: white texts and controls stand on it.
  ground: { backgroundColor: '#7F8FA6' },
  clip: { position: 'absolute', right: 0, bottom: 0, left: 0, justifyContent: 'flex-end', overflow: 'hidden' },
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none', backgroundColor: '$backgroundThirdColor' },
  bar: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    right: 0,
    left: 0,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
});
