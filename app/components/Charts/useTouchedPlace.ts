import { useMemo, useState } from 'react';
import { PanResponder } from 'react-native';

/**
 * Which place of a chart is touched or pointed at, and the event handlers for the chart's frame. Each place is `step`
 * wide, and the first one begins at `left`.
 */
export function useTouchedPlace({ left, step, number }: { left: number; step: number; number: number }) {
  const [touched, setTouched] = useState<number>();
  const { panHandlers } = useMemo(() => {
    const touch = (x: number) => setTouched(Math.floor((x - left) / step));
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // The page can still scroll while a finger is on the chart.
      onShouldBlockNativeResponder: () => false,
      onPanResponderGrant: ({ nativeEvent }) => touch(nativeEvent.locationX),
      onPanResponderMove: ({ nativeEvent }) => touch(nativeEvent.locationX),
      onPanResponderTerminate: () => setTouched(undefined),
    });
  }, [left, step]);
  /** Only browsers have a mouse, which can point at a day without touching it. */
  const pointer = {
    onMouseMove: ({ nativeEvent }: { nativeEvent: MouseEvent }) =>
      setTouched(Math.floor((nativeEvent.offsetX - left) / step)),
    onMouseLeave: () => setTouched(undefined),
  };
  const place = touched !== undefined && touched >= 0 && touched < number ? touched : undefined;
  return [place, { ...panHandlers, ...pointer }] as const;
}
