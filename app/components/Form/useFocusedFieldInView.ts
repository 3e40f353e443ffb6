import { useRef } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollView,
  TextInput,
  type View,
} from 'react-native';

/** What stays free below the field. */
const MARGIN = 16;

/** Scrolls a field that the keyboard would cover back into view. Browsers do so by themselves. */
export function useFocusedFieldInView() {
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null as never);
  const height = useRef(0);
  const offset = useRef(0);

  const showField = () => {
    if (Platform.OS === 'web' || !content.current) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(content.current, (_left, top, _width, fieldHeight) => {
      const end = top + fieldHeight + MARGIN;
      // In a field that is higher than the window only the phone knows where the caret is.
      if (fieldHeight > height.current || end <= offset.current + height.current) return;
      scroll.current?.scrollTo({ y: end - height.current });
    });
  };

  return {
    ref: scroll,
    innerViewRef: content,
    onFocus: showField,
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      height.current = nativeEvent.layout.height;
      showField();
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offset.current = nativeEvent.contentOffset.y;
    },
  };
}
