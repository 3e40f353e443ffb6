import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export interface ScrollListeners {
  onLayout?: ((event: LayoutChangeEvent) => void) | null;
  onContentSizeChange?: ((width: number, height: number) => void) | null;
  onScroll?: ((event: NativeSyntheticEvent<NativeScrollEvent>) => void) | null;
}

/**
 * Tells at any time whether a list is scrolled to its end. The list itself reports that only once, when it gets there,
 * and whoever has no use for the report at that moment would wait for the next one in vain.
 */
export function useNearEnd({ onLayout, onContentSizeChange, onScroll }: ScrollListeners, threshold: number) {
  const height = useRef(0);
  const content = useRef(0);
  const offset = useRef(0);
  const view = useRef<Partial<Element>>(undefined);
  // Browsers do not report new rows in a covered list, so its end would seem to stay where it was.
  const isMeasured = () => height.current > 0 && view.current?.checkVisibility?.() !== false;
  return {
    isNearEnd: (within = threshold) =>
      isMeasured() && content.current - offset.current - height.current <= within * height.current + 1,
    listeners: {
      onLayout(event: LayoutChangeEvent) {
        height.current = event.nativeEvent.layout.height;
        view.current = (event.nativeEvent as { target?: Partial<Element> }).target;
        onLayout?.(event);
      },
      onContentSizeChange(width: number, contentHeight: number) {
        content.current = contentHeight;
        onContentSizeChange?.(width, contentHeight);
      },
      onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      },
    },
  };
}
