import { useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useNativeDriver } from '../../theme/motion';

/** Shorter moves say nothing about where the member wants to go. */
const STEP = 10;
const SHRINK_TIME = 150;

function createSize() {
  const size = new Animated.Value(1);
  let offset = 0;
  let isAway = false;
  return {
    size,
    follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { y } = nativeEvent.contentOffset;
      const moved = y - offset;
      if (Math.abs(moved) < STEP && y > 0) return;
      offset = y;
      const goesDown = moved > 0 && y > 0;
      if (goesDown === isAway) return;
      isAway = goesDown;
      Animated.timing(size, { toValue: isAway ? 0 : 1, duration: SHRINK_TIME, useNativeDriver }).start();
    },
  };
}

/** For what floats over a list: it shrinks away while the member scrolls down, and is back on the way up. */
export function useAwayOnScroll() {
  const [{ size, follow }] = useState(createSize);
  return { follow, style: { transform: [{ scale: size }] } };
}
