import { useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureProps } from '../Picture/Picture';

const SIZE = 36;
const MIDDLE = SIZE / 2;
const RADIUS = MIDDLE - 4;

/** A slice from the top, clockwise, for a part between 0 and 1. */
function slice(part: number) {
  const angle = 2 * Math.PI * Math.min(part, 0.999);
  const x = MIDDLE + RADIUS * Math.sin(angle);
  const y = MIDDLE - RADIUS * Math.cos(angle);
  return `M${MIDDLE} ${MIDDLE}V${MIDDLE - RADIUS}A${RADIUS} ${RADIUS} 0 ${part > 0.5 ? 1 : 0} 1 ${x} ${y}Z`;
}

interface Props extends Omit<PictureProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** A picture that shows how much of it has arrived. The browser does not say how much, so there it only shows activity. */
export function LoadingPicture({ style, ...props }: Props) {
  const [loaded, setLoaded] = useState(0);
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={style}>
      <Picture
        {...props}
        // Hidden until it is loaded: before that, the shape that it has to fill is unknown.
        style={[styles.picture, props.contentFit === 'fill' && isLoading && styles.hidden]}
        onLoadStart={() => {
          setLoading(true);
          props.onLoadStart?.();
        }}
        onProgress={(event) => {
          setLoaded(event.total > 0 ? event.loaded / event.total : 0);
          props.onProgress?.(event);
        }}
        onLoadEnd={() => {
          setLoading(false);
          props.onLoadEnd?.();
        }}
      />
      {isLoading && (
        <View style={styles.overlay}>
          {loaded ? (
            <Svg width={SIZE} height={SIZE}>
              <Circle cx={MIDDLE} cy={MIDDLE} r={MIDDLE - 1} stroke={ThemeColors.theme} strokeWidth={1.5} fill="none" />
              <Path d={slice(loaded)} fill={ThemeColors.theme} />
            </Svg>
          ) : (
            <ActivityIndicator color={ThemeColors.theme} />
          )}
        </View>
      )}
    </View>
  );
}

const styles = createStyles({
  picture: { width: '100%', height: '100%' },
  hidden: { opacity: 0 },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
