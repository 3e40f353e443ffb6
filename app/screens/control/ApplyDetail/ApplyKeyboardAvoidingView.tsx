/*
 * Lays out a header with a thread below it, and slides the header up and out of sight while the
 * keyboard is open. The keyboard events set a flag, the flag starts an animation between 0 and 1,
 * and the measured heights turn that value into a shift. A read-only thread gets a plain column
 * without any of this.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Keyboard, View } from 'react-native';
import { AboveKeyboard } from '../../../components/Form/AboveKeyboard';
import { ifIphoneX } from '../../../platform/screen';
import { commonStyles } from '../../../theme/commonStyles';
import { createStyles } from '../../../theme/styleSheet';

/**
 * In milliseconds, for folding and unfolding alike.
 */
const DURATION = 500;

interface Props {
  header: ReactNode;
  /** Nothing more can be written, so nothing has to make room for a keyboard. */
  isRead: boolean;
  children: ReactNode;
}

/** A thread under its header, which folds while the keyboard is open. */
export function ApplyKeyboardAvoidingView({ header, isRead, children }: Props) {
  const [isFolded, setFolded] = useState(false);
  const [height, setHeight] = useState(0);
  const [headerHeight, setHeaderHeight] = useState(0);
  // Made once through the state initialiser, so renders in between do not restart the animation
  // from 0.
  const [fold] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setFolded(true)),
      Keyboard.addListener('keyboardDidHide', () => setFolded(false)),
    ];
    // Without this the listeners would go on setting state after the view has gone.
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  useEffect(() => {
    const toValue = isFolded ? 1 : 0;
    // The native driver can move and fade a view but not change its height, hence the shift below.
    Animated.timing(fold, { toValue, duration: DURATION, easing: Easing.linear, useNativeDriver: true }).start();
  }, [isFolded, fold]);

  // Comes after the hooks, which have to run in the same order on every render.
  if (isRead) {
    return (
      <View style={commonStyles.flex1}>
        {header}
        {children}
      </View>
    );
  }
  // With an area of 400 and a header of 160, the thread has 240. Folded, both move up by 160 and
  // the thread gets the full 400; without that height a gap of 160 would open below it.
  const translateY = fold.interpolate({ inputRange: [0, 1], outputRange: [0, -headerHeight] });
  const opacity = fold.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return (
    <AboveKeyboard>
      <View style={styles.area} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <Animated.View
          style={{ opacity, transform: [{ translateY }] }}
          onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
        >
          {header}
        </Animated.View>
        <Animated.View style={[styles.rest, isFolded ? { height } : styles.aboveEdge, { transform: [{ translateY }] }]}>
          {children}
        </Animated.View>
      </View>
    </AboveKeyboard>
  );
}

const styles = createStyles({
  area: { flex: 1, overflow: 'hidden' },
  rest: { backgroundColor: '$backgroundThirdColor' },
  aboveEdge: { flex: 1, paddingBottom: ifIphoneX(34, 0) },
});
