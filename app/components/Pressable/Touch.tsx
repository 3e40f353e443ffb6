import { useRef } from 'react';
import {
  TouchableHighlight,
  type TouchableHighlightProps,
  TouchableOpacity,
  TouchableWithoutFeedback,
} from 'react-native';

const QUIET_TIME = 800;

interface Props extends Omit<TouchableHighlightProps, 'onPress'> {
  noFeedBack?: boolean;
  highlight?: boolean;
  onPress?: () => void;
}

/**
 * A touchable that passes at most one press in 800 ms. Presses that are held back do not start this time again, so
 * steady taps still get through.
 */
export function Touch({ noFeedBack, highlight, onPress, ...props }: Props) {
  const lastPassed = useRef(-Infinity);
  const press = () => {
    const now = performance.now();
    if (now - lastPassed.current <= QUIET_TIME) return;
    lastPassed.current = now;
    onPress?.();
  };
  const Touchable = noFeedBack ? TouchableWithoutFeedback : highlight ? TouchableHighlight : TouchableOpacity;
  return <Touchable accessibilityRole="button" {...props} onPress={press} testID="touch_box" />;
}
