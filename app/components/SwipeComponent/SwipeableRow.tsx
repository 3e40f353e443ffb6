import { type ReactNode, type Ref, useEffect, useLayoutEffect, useState } from 'react';
import { Animated, PanResponder, Platform, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { dropClick } from '../../platform/dropClick';
import { useNativeDriver } from '../../theme/motion';
import { useHandle } from '../../utils/useHandle';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';

export interface SwipeRowHandle {
  closeRow: () => void;
}

interface Props {
  ref?: Ref<SwipeRowHandle>;
  /**
   * What lies behind the row, at its right end. Its button hands its action to `press`. Somebody who reaches the button
   * by keyboard or screen reader, without a swipe, is asked first.
   */
  hidden: (press: (label: string, act: () => void) => void) => ReactNode;
  /** How far the row slides to the left to uncover it. */
  openWidth: number;
  /** The row itself. */
  children: ReactNode;
  disableLeftSwipe?: boolean;
  disableRightSwipe?: boolean;
  onOpen?: (row: SwipeRowHandle) => void;
  onClose?: () => void;
}

const inBrowser = Platform.OS === 'web';
const SLOP = 8;
const FLING = 0.3;

/** After a question the browser gives the focus back to the button. That must not open the row again. */
const isReached = ({ target }: { target: unknown }) => !inBrowser || (target as Element).matches(':focus-visible');

/** At most one row stands open. */
let openRow: SwipeRowHandle | null = null;

/** The moves of one row, from its first drawing on. */
function createSwipe() {
  const offset = new Animated.Value(0);
  let props: Props;
  let open = false;
  let isSwiped = false;
  let from = 0;

  const slide = (opens: boolean) => {
    const changes = opens !== open;
    open = opens;
    if (opens) {
      if (openRow !== row) openRow?.closeRow();
      openRow = row;
    } else {
      isSwiped = false;
      if (openRow === row) openRow = null;
    }
    const toValue = opens ? -props.openWidth : 0;
    Animated.timing(offset, { toValue, duration: 200, useNativeDriver }).start(({ finished }) => {
      if (!finished || !changes) return;
      if (opens) props.onOpen?.(row);
      else props.onClose?.();
    });
  };
  const row: SwipeRowHandle = { closeRow: () => open && slide(false) };

  const pan = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => {
      if (Math.abs(dy) > SLOP && Math.abs(dy) > Math.abs(dx)) openRow?.closeRow();
      if (Math.abs(dx) < SLOP || Math.abs(dx) < 2 * Math.abs(dy)) return false;
      return open || !(dx < 0 ? props.disableLeftSwipe : props.disableRightSwipe);
    },
    onPanResponderGrant: () => {
      if (openRow !== row) openRow?.closeRow();
      from = open ? -props.openWidth : 0;
    },
    onPanResponderMove: (_, { dx }) =>
      offset.setValue(Math.min(Math.max(from + dx, -props.openWidth), props.disableRightSwipe ? 0 : props.openWidth)),
    onPanResponderRelease: (_, { dx, vx }) => {
      dropClick();
      const place = from + dx;
      const opens = Math.abs(vx) > FLING ? vx < 0 && place < 0 : place < -props.openWidth / 2;
      slide(opens);
      isSwiped = opens;
    },
    onPanResponderTerminate: () => slide(open),
    onPanResponderTerminationRequest: () => false,
  });
  return {
    offset,
    row,
    open: () => slide(true),
    leave: () => isSwiped || row.closeRow(),
    press(label: string, act: () => void) {
      if (isSwiped) act();
      else ShowConfirmDialog.show({ message: `${label}?`, canPressMaskToClose: true, onRightPress: act });
    },
    handlers: pan.panHandlers,
    follow: (newest: Props) => void (props = newest),
    end: () => {
      if (openRow === row) openRow = null;
    },
  };
}

/** A row that slides aside to uncover what lies behind it. A press on it, scrolling and a swipe of another row close it. */
export function SwipeableRow(props: Props) {
  const [swipe] = useState(createSwipe);
  const [isOpen, setIsOpen] = useState(false);

  useLayoutEffect(() =>
    swipe.follow({
      ...props,
      onOpen(row) {
        setIsOpen(true);
        props.onOpen?.(row);
      },
      onClose() {
        setIsOpen(false);
        props.onClose?.();
      },
    }),
  );
  useEffect(() => swipe.end, [swipe]);
  useHandle(props.ref, () => swipe.row);
  useEffect(() => {
    if (!inBrowser || !isOpen) return;
    document.addEventListener('scroll', swipe.row.closeRow, true);
    return () => document.removeEventListener('scroll', swipe.row.closeRow, true);
  }, [isOpen, swipe]);

  return (
    <View style={styles.clip}>
      <Animated.View {...swipe.handlers} style={[styles.front, { transform: [{ translateX: swipe.offset }] }]}>
        {props.children}
        {isOpen && (
          <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={swipe.row.closeRow} />
        )}
      </Animated.View>
      {/* Whoever reaches the hidden part by keyboard sees it. */}
      <View style={StyleSheet.absoluteFill} onFocus={(event) => isReached(event) && swipe.open()} onBlur={swipe.leave}>
        {props.hidden(swipe.press)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  // The row comes first in the tree, so that screen readers read it first. This keeps it in front all the same.
  front: { zIndex: 1, userSelect: 'none', ...(inBrowser && ({ touchAction: 'pan-y' } as ViewStyle)) },
});
