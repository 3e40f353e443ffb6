import { useMemo, useState } from 'react';
import { PanResponder } from 'react-native';

/** Which of a chart's places, each `step` wide from `left` on, is touched or pointed at; with what its frame needs. */
export function useTouchedPlace({ left, step, number }: { left: number; step: number; number: number }) {
  const [touched, setTouched] = useState<number>();
  const { panHandlers } = useMemo(() => {
    const touch = (x: number) => setTouched(Math.floor((x - left) / step));
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // The page scrolls under the finger.
      onShouldBlockNativeResponder: () => false,
      onPanResponderGrant: ({ nativeEvent }) => touch(nativeEvent.locationX),
      onPanResponderMove: ({ nativeEvent }) => touch(nativeEvent.locationX),
      onPanResponderTerminate: () => setTouched(undefined),
    });
  }, [left, step]);
  /** Only a browser has a pointer that touches nothing. */
  const pointer = {
    onMouseMove: ({ nativeEvent }: { nativeEvent: MouseEvent }) =>
      setTouched(Math.floor((nativeEvent.offsetX - left) / step)),
    onMouseLeave: () => setTouched(undefined),
  };
  const place = touched !== undefined && touched >= 0 && touched < number ? touched : undefined;
  return [place, { ...panHandlers, ...pointer }] as const;
}
