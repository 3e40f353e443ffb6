import { useEffect, useRef, useState } from 'react';
import { Animated, Pressable, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { getSafeAreaInset } from '../../platform/screen';
import { useNativeDriver } from '../../theme/motion';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureSource } from '../Picture/Picture';
import { ToastLayer } from './ToastLayer';

/** In milliseconds. */
export const toastDurations = { SHORT: 2000, LONG: 3500 } as const;
export const toastPositions = { TOP: 'top', BOTTOM: 'bottom' } as const;

export interface ToastOptions {
  duration?: number;
  /** A number is the distance from the top edge. */
  position?: 'top' | 'bottom' | number;
  shadow?: boolean;
  animation?: boolean;
  hideOnPress?: boolean;
  /** Time in milliseconds before the message comes. */
  delay?: number;
  error?: boolean;
  backgroundColor?: string;
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  wrapStyle?: StyleProp<ViewStyle>;
  /** A picture before the text. */
  iconSource?: PictureSource;
  width?: number;
  onShow?: () => void;
  onShown?: () => void;
  onHide?: () => void;
  onHidden?: () => void;
  /** Without effect. */
  useOffSet?: boolean;
}

const FADE_TIME = 200;
// Clear of the navigation bar at the top and of the tab bar at the bottom.
const inset = getSafeAreaInset();
const places: Record<'top' | 'bottom', ViewStyle> = {
  top: { top: inset.top + 54 },
  bottom: { bottom: inset.bottom + 70 },
};

export function ToastMessage({
  text,
  duration = toastDurations.SHORT,
  position = toastPositions.BOTTOM,
  shadow = true,
  animation = true,
  hideOnPress = true,
  delay = 0,
  error = false,
  backgroundColor,
  textColor,
  textStyle,
  containerStyle,
  wrapStyle,
  iconSource,
  width,
  onShow,
  onShown,
  onHide,
  onHidden,
  onGone,
}: ToastOptions & { text: string; onGone: () => void }) {
  const [waiting, setWaiting] = useState(delay > 0);
  const [opacity] = useState(() => new Animated.Value(0));
  const leaving = useRef(false);

  const fade = (toValue: number, then: () => void) =>
    Animated.timing(opacity, {
      toValue,
      duration: animation ? FADE_TIME : 0,
      useNativeDriver,
    }).start(then);
  const leave = () => {
    if (leaving.current) return;
    leaving.current = true;
    onHide?.();
    fade(0, () => {
      onGone();
      onHidden?.();
    });
  };

  useEffect(() => {
    if (waiting) {
      const timer = setTimeout(() => setWaiting(false), delay);
      return () => clearTimeout(timer);
    }
    onShow?.();
    fade(1, () => onShown?.());
    const timer = setTimeout(leave, duration + FADE_TIME);
    return () => clearTimeout(timer);
    // oxlint-disable-next-line react/exhaustive-deps -- a message stays as it was when it was asked for
  }, [waiting]);

  if (waiting) return null;
  return (
    <ToastLayer text={text}>
      <Animated.View
        pointerEvents={hideOnPress ? 'box-none' : 'none'}
        style={[
          styles.wrap,
          typeof position === 'number' ? { top: position } : places[position],
          wrapStyle,
          { opacity },
        ]}
      >
        <Pressable accessible={false} focusable={false} style={styles.touch} onPress={leave}>
          <View
            accessibilityRole="alert"
            accessibilityLiveRegion="polite"
            style={[
              styles.box,
              shadow && styles.shadow,
              error && styles.error,
              backgroundColor !== undefined && { backgroundColor },
              { width },
              containerStyle,
            ]}
          >
            {iconSource && <Picture source={iconSource} style={styles.icon} />}
            <Text
              style={[
                styles.text,
                error && styles.errorText,
                textColor !== undefined && { color: textColor },
                textStyle,
              ]}
            >
              {text}
            </Text>
          </View>
        </Pressable>
      </Animated.View>
    </ToastLayer>
  );
}

const styles = createStyles({
  wrap: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  touch: { maxWidth: '86%' },
  box: {
    maxWidth: 420,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 6,
    backgroundColor: '$color333',
  },
  shadow: {
    shadowColor: ThemeColors.black000,
    shadowOpacity: 0.2,
    shadowRadius: 8,
    shadowOffset: { width: 0, height: 2 },
    elevation: 4,
  },
  error: { backgroundColor: ThemeColors.formError },
  icon: { width: 18, height: 18, marginRight: 8 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, textAlign: 'center', color: '$whiteAndDark' },
  errorText: { color: ThemeColors.white },
});
