import { useEffect, useRef, useState, type WheelEvent } from 'react';
import { Animated, type GestureResponderEvent, PanResponder, Platform, View } from 'react-native';
import { IsAndroid } from '../../platform/screen';
import { createStyles } from '../../theme/styleSheet';
import { useNewest } from '../../utils/useNewest';
import type { PictureProps, PictureSource } from '../Picture/Picture';
import { LoadingPicture } from './LoadingPicture';
import { fitted, keepFilled, largestScale, seenPart, UNZOOMED, zoomAround } from './zoom';

const DOUBLE_TAP_SCALE = 2.5;
const DOUBLE_TAP_TIME = 300;
/** A finger that moves less than this has tapped. */
const TREMBLE = 8;

interface Props {
  source: PictureSource;
  width: number;
  height: number;
  /** "contain" shows the whole picture at first, "cover" leaves no part of the frame empty. */
  fit?: 'contain' | 'cover';
  label?: string;
  priority?: PictureProps['priority'];
  /** A single tap. It is reported only when no second tap has followed in time. */
  onPress?: () => void;
  /**
   * For a picture among pages: told whether the picture takes every move for itself. It does so while it is enlarged or
   * two fingers are on it. Otherwise sideways moves turn the pages.
   */
  onHold?: (isHeld: boolean) => void;
  onError?: () => void;
  /** Told which part of the picture is seen, in its own pixels. */
  onMove?: (seen: ReturnType<typeof seenPart>) => void;
}

/** Where the fingers are: their middle, and how far apart two of them are. */
function fingersOf({ nativeEvent }: GestureResponderEvent) {
  const [first = nativeEvent, second] = nativeEvent.touches;
  if (!second) return { count: 1, x: first.pageX, y: first.pageY, apart: 1 };
  return {
    count: 2,
    x: (first.pageX + second.pageX) / 2,
    y: (first.pageY + second.pageY) / 2,
    apart: Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY) || 1,
  };
}

/**
 * Keeps all pixels for the enlarged picture. Android ends an application that draws too large a bitmap. With `fill`,
 * the image library reduces the picture only as far as Android needs, and not to the size of its view.
 */
const wholePicture = () => (IsAndroid() ? ({ contentFit: 'fill' } as const) : { allowDownscaling: false });

/** A picture to enlarge with two fingers, a double tap or the wheel, and to move around behind its frame. */
export function ZoomablePicture({ source, width, height, fit = 'contain', label, onError, onMove, ...props }: Props) {
  const { priority = 'high', onPress, onHold } = props;
  const frame = { width, height };
  const [picture, setPicture] = useState<typeof frame>();
  const shown = picture ? fitted(picture, frame, fit) : frame;
  const [position] = useState(() => ({
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }));
  const zoom = useRef(UNZOOMED);
  const box = useRef<View>(null);
  const middle = useRef({ x: 0, y: 0 });
  const fingers = useRef<ReturnType<typeof fingersOf>>(undefined);
  /** Two fingers were down. Their middle may end where it began, which would otherwise count as a tap. */
  const isPinch = useRef(false);
  const lastTap = useRef(-Infinity);
  const singleTap = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(singleTap.current), []);
  const [isHeld, setHeld] = useState(!onHold);

  /** Among pages the picture holds on to its moves only while it has a use for them. */
  const updateHold = () => {
    const holds = zoom.current.scale > 1 || fingers.current?.count === 2;
    if (!onHold || holds === isHeld) return;
    setHeld(holds);
    onHold(holds);
  };
  const moveTo = (wanted: typeof UNZOOMED) => {
    zoom.current = keepFilled(wanted, shown, frame);
    position.scale.setValue(zoom.current.scale);
    position.x.setValue(zoom.current.x);
    position.y.setValue(zoom.current.y);
    if (picture) onMove?.(seenPart(zoom.current, picture, shown, frame));
    updateHold();
  };
  // oxlint-disable-next-line react/exhaustive-deps -- only another picture or frame moves it
  useEffect(() => moveTo(zoom.current), [picture, width, height]);
  const enlarge = (factor: number, { x, y }: { x: number; y: number }) => {
    const point = { x: x - middle.current.x, y: y - middle.current.y };
    moveTo(zoomAround(zoom.current, factor, point, largestScale(shown, frame)));
  };
  const findMiddle = () =>
    box.current?.measureInWindow((left, top) => {
      middle.current = { x: left + width / 2, y: top + height / 2 };
    });

  const follow = (event: GestureResponderEvent) => {
    const last = fingers.current;
    const now = fingersOf(event);
    fingers.current = now;
    if (now.count > 1) isPinch.current = true;
    // When a finger joins or leaves, the middle of the fingers jumps. The picture must not follow.
    if (last?.count !== now.count) return;
    const { scale, x, y } = zoom.current;
    zoom.current = { scale, x: x + now.x - last.x, y: y + now.y - last.y };
    enlarge(now.apart / last.apart, now);
  };
  const tap = (event: GestureResponderEvent) => {
    const isDouble = event.timeStamp - lastTap.current < DOUBLE_TAP_TIME;
    lastTap.current = isDouble ? -Infinity : event.timeStamp;
    clearTimeout(singleTap.current);
    const enlarged = Math.max(DOUBLE_TAP_SCALE, width / shown.width);
    if (isDouble) enlarge(zoom.current.scale > 1 ? 0 : enlarged, fingersOf(event));
    else if (onPress) singleTap.current = setTimeout(onPress, DOUBLE_TAP_TIME);
  };
  const letGo = (event: GestureResponderEvent, { dx, dy }: { dx: number; dy: number }) => {
    fingers.current = undefined;
    updateHold();
    if (isPinch.current) return;
    if (Math.hypot(dx, dy) < TREMBLE) tap(event);
  };

  const newest = useNewest({ follow, letGo, isHeld, findMiddle });
  // oxlint-disable-next-line react/refs -- the handlers run on touches, not now
  const [gestures] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => !newest.current.isHeld,
      onShouldBlockNativeResponder: () => newest.current.isHeld,
      onPanResponderGrant() {
        fingers.current = undefined;
        isPinch.current = false;
        // Turning the pages has moved the picture since it was laid out.
        newest.current.findMiddle();
      },
      onPanResponderMove: (event) => newest.current.follow(event),
      onPanResponderRelease: (event, moved) => newest.current.letGo(event, moved),
    }),
  );
  const mouse = {
    // Lets the picture take the focus. Otherwise a click would take the focus from the pages around it, and the gesture
    // would end.
    ...(Platform.OS === 'web' && { tabIndex: -1 as const }),
    onWheel({ deltaY, pageX, pageY }: WheelEvent) {
      enlarge(Math.exp(-deltaY / 300), { x: pageX, y: pageY });
      findMiddle();
    },
  };

  return (
    <View
      ref={box}
      accessible
      accessibilityRole="image"
      accessibilityLabel={label}
      onLayout={findMiddle}
      style={[styles.frame, frame, !isHeld && styles.amongPages]}
      {...gestures.panHandlers}
      {...mouse}
    >
      <Animated.View
        style={[
          styles.moved,
          shown,
          { transform: [{ translateX: position.x }, { translateY: position.y }, { scale: position.scale }] },
        ]}
      >
        <LoadingPicture
          source={source}
          priority={priority}
          {...wholePicture()}
          style={styles.picture}
          onError={onError}
          onLoad={({ source: natural }) => {
            if (natural.width && natural.height) setPicture({ width: natural.width, height: natural.height });
          }}
        />
      </Animated.View>
    </View>
  );
}

const styles = createStyles({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    // Else the browser scrolls the page or marks the picture, and the gesture ends.
    touchAction: 'none',
    userSelect: 'none',
  } as object,
  amongPages: { touchAction: 'pan-x' } as object,
  // Otherwise the browser would drag the picture as a file.
  moved: { pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
});
