import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from 'react-native';

/** Keeps the active tab of a strip that scrolls sideways in the middle of what is seen, as far as the strip goes. */
export function useTabInSight(active: number, animated = true) {
  const strip = useRef<ScrollView>(null);
  const stripWidth = useRef(0);
  const places = useRef<LayoutRectangle[]>([]);

  const showActive = (slides: boolean) => {
    const place = places.current[active];
    if (!place || !stripWidth.current) return;
    strip.current?.scrollTo({ x: Math.max(0, place.x + (place.width - stripWidth.current) / 2), animated: slides });
  };
  // oxlint-disable-next-line react/exhaustive-deps -- only another tab moves the strip
  useEffect(() => showActive(animated), [active]);

  return {
    strip,
    measureStrip({ nativeEvent }: LayoutChangeEvent) {
      stripWidth.current = nativeEvent.layout.width;
      showActive(false);
    },
    measureTab: (index: number) => (event: LayoutChangeEvent) => {
      places.current[index] = event.nativeEvent.layout;
      if (index === active) showActive(false);
    },
  };
}
