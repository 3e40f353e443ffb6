import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useRef } from 'react';
import type { GestureResponderEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { PlaceContext, usePlace } from '../../navigations/usePlace';
import type { ListHandle, ListProps } from './listProps';

type Own = Pick<ListProps<never>, 'horizontal' | 'onScroll' | 'onContentSizeChange' | 'onTouchStart'> & {
  /** Only browsers have these. */
  onWheel?: (event: unknown) => void;
  onMouseDown?: (event: unknown) => void;
};

/** Scrolls down to where a visitor was before the sign-in. Where that takes further rows, the list's end loads them. */
export function useListPlace(
  list: RefObject<Pick<ListHandle, 'scrollToOffset'> | null>,
  { horizontal, onScroll, onContentSizeChange, onTouchStart, onWheel, onMouseDown }: Own,
) {
  const scene = useContext(NavigationContext);
  const { isForVisitor } = useContext(PlaceContext);
  const [left, note] = usePlace<number>(horizontal ? 'strip' : 'list');
  const goal = useRef(left);
  if (horizontal || !(isForVisitor || left)) return {};
  /** Whoever touches the list wants to be where it is now. */
  const giveUpAnd =
    <Event>(handle?: (event: Event) => void) =>
    (event: Event) => {
      goal.current = undefined;
      handle?.(event);
    };
  return {
    onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
      const { y } = event.nativeEvent.contentOffset;
      // A list that gets covered is told that it stands at its top.
      if (scene?.isFocused() !== false) note(y);
      if (goal.current && y + 1 >= goal.current) goal.current = undefined;
      onScroll?.(event);
    },
    onContentSizeChange(width: number, height: number) {
      onContentSizeChange?.(width, height);
      if (goal.current) list.current?.scrollToOffset({ offset: goal.current, animated: false });
    },
    onTouchStart: giveUpAnd<GestureResponderEvent>(onTouchStart),
    onWheel: giveUpAnd(onWheel),
    onMouseDown: giveUpAnd(onMouseDown),
  };
}
