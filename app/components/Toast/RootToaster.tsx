import { useEffect, useState } from 'react';
import { Animated, Easing, Text, View } from 'react-native';
import type { ToastState } from '../../state/shell/toastSlice';
import { adaptStyles } from '../../theme/adaptStyles';
import { useNativeDriver } from '../../theme/motion';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  /** The `toast` slice. */
  message: ToastState;
  /** Called each time a message has gone. */
  onHidden: () => void;
}

/** Shows the messages of the `toast` slice one after the other, below the bar with its way back and its buttons. */
export function RootToaster({ message, onHidden }: Props) {
  const [queue, setQueue] = useState<ToastState[]>([]);
  const [newest, setNewest] = useState<ToastState>();
  if (message !== newest) {
    setNewest(message);
    if (message.message) setQueue([...queue, message]);
  }

  const [first] = queue;
  if (!first) return null;
  const next = () => {
    setQueue((waiting) => waiting.slice(1));
    onHidden();
  };
  return <Banner toast={first} onGone={next} />;
}

const SLIDE_TIME = 350;

function Banner({ toast, onGone }: { toast: ToastState; onGone: () => void }) {
  const [shown] = useState(() => new Animated.Value(0));
  // Higher than any banner until it has been measured.
  const [height, setHeight] = useState(200);
  const { message, error, warning, duration } = toast;

  useEffect(() => {
    const timing = { duration: SLIDE_TIME, easing: Easing.out(Easing.ease), useNativeDriver };
    const slides = Animated.sequence([
      Animated.timing(shown, { ...timing, toValue: 1 }),
      Animated.delay(duration),
      Animated.timing(shown, { ...timing, toValue: 0 }),
    ]);
    slides.start(({ finished }) => finished && onGone());
    return () => slides.stop();
    // oxlint-disable-next-line react/exhaustive-deps -- each message slides in once
  }, [toast]);

  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] });
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <Animated.View
        accessibilityRole="alert"
        accessibilityLiveRegion="polite"
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={{ transform: [{ translateY }] }}
      >
        {typeof message === 'string' ? (
          <View style={[styles.text, error && styles.error, warning && styles.warning]}>
            <Text style={styles.words}>{message}</Text>
          </View>
        ) : (
          message
        )}
      </Animated.View>
    </View>
  );
}

const styles = createStyles({
  // It comes out from under the bar.
  place: { position: 'absolute', top: adaptStyles.navWrap.height, left: 0, right: 0, zIndex: 1, overflow: 'hidden' },
  text: { paddingVertical: 12, paddingHorizontal: 16, backgroundColor: '$btnTheme' },
  error: { backgroundColor: ThemeColors.formError },
  warning: { backgroundColor: ThemeColors.orangeTip },
  words: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: ThemeColors.white },
});
