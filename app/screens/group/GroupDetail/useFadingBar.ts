import { useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useNativeDriver } from '../../../theme/motion';

/** A bar that goes while the page scrolls down, and comes back as soon as it scrolls up. */
export function useFadingBar() {
  const [opacity] = useState(() => new Animated.Value(1));
  const [isShown, setShown] = useState(true);
  const last = useRef(0);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // At its ends a page springs back.
    const top = Math.max(0, nativeEvent.contentOffset.y);
    const shows = top < last.current || top === 0;
    const hasMoved = top !== last.current;
    last.current = top;
    if (!hasMoved || shows === isShown) return;
    setShown(shows);
    Animated.timing(opacity, { toValue: shows ? 1 : 0, duration: shows ? 100 : 200, useNativeDriver }).start();
  };
  return { follow, look: { opacity, pointerEvents: isShown ? ('auto' as const) : ('none' as const) } };
}
