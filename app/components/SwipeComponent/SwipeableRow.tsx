import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, PanResponder, Platform, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';

export interface SwipeRowHandle {
  closeRow: () => void;
}

interface Props {
  ref?: Ref<SwipeRowHandle>;
  /** What lies behind the row, at its right end. */
  hidden: ReactNode;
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

/** At most one row stands open. */
let openRow: SwipeRowHandle | null = null;

/** A row that slides aside to uncover what lies behind it. A press on it, scrolling and a swipe of another row close it. */
export function SwipeableRow(props: Props) {
  const newest = useRef(props);
  newest.current = props;
  const [isOpen, setIsOpen] = useState(false);
  const [swipe] = useState(() => {
    const offset = new Animated.Value(0);
    let open = false;
    let from = 0;
    let dragged = false;

    const slide = (opens: boolean) => {
      const changes = opens !== open;
      open = opens;
      if (opens) {
        if (openRow !== row) openRow?.closeRow();
        openRow = row;
      } else if (openRow === row) openRow = null;
      const toValue = opens ? -newest.current.openWidth : 0;
      Animated.spring(offset, { toValue, bounciness: 0, speed: 20, useNativeDriver: !inBrowser }).start(({ finished }) => {
        if (!finished || !changes) return;
        setIsOpen(opens);
        if (opens) newest.current.onOpen?.(row);
        else newest.current.onClose?.();
      });
    };
    const row: SwipeRowHandle = { closeRow: () => open && slide(false) };

    const pan = PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => {
        if (Math.abs(dy) > SLOP && Math.abs(dy) > Math.abs(dx)) openRow?.closeRow();
        if (Math.abs(dx) < SLOP || Math.abs(dx) < 2 * Math.abs(dy)) return false;
        return open || !(dx < 0 ? newest.current.disableLeftSwipe : newest.current.disableRightSwipe);
      },
      onPanResponderGrant: () => {
        if (openRow !== row) openRow?.closeRow();
        from = open ? -newest.current.openWidth : 0;
        dragged = true;
      },
      onPanResponderMove: (_, { dx }) => {
        const { openWidth, disableRightSwipe } = newest.current;
        offset.setValue(Math.min(Math.max(from + dx, -openWidth), disableRightSwipe ? 0 : openWidth));
      },
      onPanResponderRelease: (_, { dx, vx }) => {
        const pulledOpen = from + dx < -newest.current.openWidth / 2;
        slide(Math.abs(vx) > FLING ? vx < 0 && from + dx < 0 : pulledOpen);
      },
      onPanResponderTerminate: () => slide(open),
      onPanResponderTerminationRequest: () => false,
    });
    // A browser reports a click when the mouse lets go of the row that it has dragged.
    const click = {
      onClickCapture: (event: { stopPropagation: () => void }) => {
        if (dragged) event.stopPropagation();
        dragged = false;
      },
      onPointerDownCapture: () => (dragged = false),
    };
    return { offset, row, slide, handlers: { ...pan.panHandlers, ...(inBrowser && click) } };
  });

  useImperativeHandle(props.ref, () => swipe.row);
  useEffect(
    () => () => {
      if (openRow === swipe.row) openRow = null;
    },
    [swipe],
  );
  useEffect(() => {
    if (!inBrowser || !isOpen) return;
    document.addEventListener('scroll', swipe.row.closeRow, true);
    return () => document.removeEventListener('scroll', swipe.row.closeRow, true);
  }, [isOpen, swipe]);

  return (
    <View style={styles.clip}>
      {/* Whoever reaches the hidden part by keyboard sees it. */}
      <View style={StyleSheet.absoluteFill} onFocus={() => swipe.slide(true)}>
        {props.hidden}
      </View>
      <Animated.View {...swipe.handlers} style={[styles.front, { transform: [{ translateX: swipe.offset }] }]}>
        {props.children}
        {isOpen && <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={swipe.row.closeRow} />}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  front: { userSelect: 'none', ...(inBrowser && ({ touchAction: 'pan-y' } as ViewStyle)) },
});
