import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { withPreventDoubleTap } from '../../hoc/withPreventDoubleTap';

export interface DimmingPressableProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  /** How much of the control still shows while the finger is down. */
  opacity?: number;
}

/** A touchable that dims while the finger is down, and passes every press. */
export const DimmingPressable = ({ style, opacity = 0.2, ...props }: DimmingPressableProps) => (
  <Pressable accessibilityRole="button" {...props} style={({ pressed }) => [style, pressed && { opacity }]} />
);

/** The same behind the double-tap guard: the one to take for whatever starts an action. */
export const PressableOpacity = withPreventDoubleTap(DimmingPressable);
