import { type ComponentType, memo, useRef } from 'react';
import { Platform } from 'react-native';

const QUIET_TIME = Platform.OS === 'android' ? 1500 : 1000;

/** A press that passes only when none has reached the same control for a while, so that a burst of taps counts once. */
export function useGuardedPress<Arguments extends unknown[]>(onPress?: (...given: Arguments) => void) {
  const lastPress = useRef(-Infinity);
  return (...given: Arguments) => {
    const now = performance.now();
    const passes = now - lastPress.current > QUIET_TIME;
    lastPress.current = now;
    if (passes) onPress?.(...given);
  };
}

/** Gives a touchable the double-tap guard. Its handler is called without arguments. */
export function withPreventDoubleTap<Props extends { onPress?: unknown }>(Touchable: ComponentType<Props>) {
  return memo(function Guarded(props: Omit<Props, 'onPress'> & { onPress?: () => void }) {
    const press = useGuardedPress(props.onPress);
    return <Touchable {...(props as unknown as Props)} onPress={() => press()} />;
  });
}
