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
  const view = useRef({ height: 0, content: 0, offset: 0 }).current;
  return {
    isNearEnd: () => view.height > 0 && view.content - view.offset - view.height <= threshold * view.height + 1,
    listeners: {
      onLayout(event: LayoutChangeEvent) {
        view.height = event.nativeEvent.layout.height;
        onLayout?.(event);
      },
      onContentSizeChange(width: number, height: number) {
        view.content = height;
        onContentSizeChange?.(width, height);
      },
      onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
        view.offset = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      },
    },
  };
}
