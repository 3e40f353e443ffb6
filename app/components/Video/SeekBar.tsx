import { useRef, useState } from 'react';
import { PanResponder, View } from 'react-native';
import { createStyles } from '../../theme/styleSheet';
import { useNewest } from '../../utils/useNewest';
import { controlLabel } from './controlLabels';

interface Props {
  /** In seconds. */
  time: number;
  duration: number;
  color: string;
  onDragStart: () => void;
  /** Called once for each drag, with the time at which it ended. */
  onRelease: (time: number) => void;
}

/** How far the arrow keys and a screen reader's gestures go, in seconds. */
const STEP = 5;

const between = (value: number, most: number) => Math.min(Math.max(value, 0), most);

/** Shows how far the film is. A drag that starts anywhere on it moves the dot along. */
export function SeekBar(props: Props) {
  const { time, duration, color } = props;
  const [width, setWidth] = useState(0);
  const [dragged, setDragged] = useState<number>();
  /** Before the length is known, and in a live stream, there is nowhere to go. */
  const canSeek = width > 0 && duration > 0;
  const played = canSeek ? between((width * time) / duration, width) : 0;
  const position = dragged ?? played;

  const now = useNewest({ ...props, width, played, canSeek });
  const start = useRef(0);

  // oxlint-disable-next-line react/refs -- the handlers run on touches, not now
  const [drag] = useState(() => {
    const positionAt = (dx: number) => between(start.current + dx, now.current.width);
    const release = (dx: number) => {
      const { width: end, duration: whole, onRelease } = now.current;
      const reached = positionAt(dx);
      setDragged(undefined);
      onRelease(reached === end ? whole : (whole * reached) / end);
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => now.current.canSeek,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        start.current = now.current.played;
        setDragged(start.current);
        now.current.onDragStart();
      },
      onPanResponderMove: (_event, { dx }) => setDragged(positionAt(dx)),
      onPanResponderRelease: (_event, { dx }) => release(dx),
      onPanResponderTerminate: (_event, { dx }) => release(dx),
    });
  });

  const step = (seconds: number) => {
    if (canSeek) props.onRelease(between(time + seconds, duration));
  };
  const keyboard = {
    onKeyDown: ({ key }: { key: string }) => {
      if (key === 'ArrowRight') step(STEP);
      if (key === 'ArrowLeft') step(-STEP);
    },
  };

  return (
    <View
      testID="video_seek_bar"
      focusable
      role="slider"
      aria-label={controlLabel('position')}
      aria-valuemin={0}
      aria-valuemax={Math.round(canSeek ? duration : 0)}
      aria-valuenow={Math.round(time)}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? STEP : -STEP)}
      style={styles.area}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      {...keyboard}
      {...drag.panHandlers}
    >
      <View style={styles.track}>
        <View style={[styles.fill, { width: position, backgroundColor: color }]} />
      </View>
      <View style={[styles.dot, { left: position - DOT / 2, backgroundColor: color }]} />
    </View>
  );
}

const DOT = 8;

const styles = createStyles({
  area: { height: 33, justifyContent: 'center', userSelect: 'none', cursor: 'pointer' },
  track: { height: 2, backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  fill: { height: 2 },
  dot: { position: 'absolute', width: DOT, height: DOT, borderRadius: DOT / 2 },
});
