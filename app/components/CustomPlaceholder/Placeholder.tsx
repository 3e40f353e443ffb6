import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type DimensionValue, Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useNativeDriver } from '../../theme/motion';
import { createStyles } from '../../theme/styleSheet';

const HALF_PULSE = 700;

export interface PlaceholderProps {
  /** "fade" lets the shapes pulse. */
  animate?: 'fade';
  /** What the shapes stand for is there and takes their place. */
  onReady?: boolean;
}

interface Props extends PlaceholderProps {
  shapes: ReactNode;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Shows grey shapes in place of content that is still loading. */
export const Placeholder = ({ animate, onReady, shapes, children, style }: Props) =>
  onReady ? (
    children
  ) : (
    <View aria-hidden style={style}>
      {animate ? <Pulsing>{shapes}</Pulsing> : shapes}
    </View>
  );

/** The browser's own animation does not keep the script busy while the screen loads. */
const Pulsing = Platform.select({
  web: ({ children }: { children: ReactNode }) => <View style={styles.pulsing}>{children}</View>,
  default: function Pulsing({ children }: { children: ReactNode }) {
    const [opacity] = useState(() => new Animated.Value(1));
    useEffect(() => {
      const to = (toValue: number) => Animated.timing(opacity, { toValue, duration: HALF_PULSE, useNativeDriver });
      const pulse = Animated.loop(Animated.sequence([to(0.4), to(1)]));
      pulse.start();
      return () => pulse.stop();
    }, [opacity]);
    return <Animated.View style={{ opacity }}>{children}</Animated.View>;
  },
});

interface ShapeProps {
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

export function PlaceholderBlock({ width = '100%', height = 80, style }: ShapeProps) {
  useTheme();
  return <View style={[styles.block, { width, height }, style]} />;
}

/** Stands for a line of text. */
export const PlaceholderLine = ({ width, height = 12, style }: ShapeProps) => (
  <PlaceholderBlock width={width} height={height} style={[styles.line, style]} />
);

export const PlaceholderRound = ({ size = 40, style }: { size?: number; style?: StyleProp<ViewStyle> }) => (
  <PlaceholderBlock width={size} height={size} style={[{ borderRadius: size / 2 }, style]} />
);

const styles = createStyles({
  pulsing: {
    animationKeyframes: { '0%': { opacity: 1 }, '50%': { opacity: 0.4 }, '100%': { opacity: 1 } },
    animationDuration: `${2 * HALF_PULSE}ms`,
    animationIterationCount: 'infinite',
  } as object,
  block: { borderRadius: 4, backgroundColor: '$backgroundSecondColor' },
  line: { marginBottom: 8 },
});
