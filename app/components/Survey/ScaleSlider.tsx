import { type ReactNode, useRef, useState } from 'react';
import { PanResponder, View } from 'react-native';
import { createStyles } from '../../theme/styleSheet';
import { useNewest } from '../../utils/useNewest';
import { ArrowIndicator, INDICATOR_WIDTH } from './ArrowIndicator';

interface Props {
  /** The last point; the first one is 0. */
  most: number;
  /** Missing: nobody has answered. */
  value?: number;
  /** What stands above the knob for a point. */
  numberOf: (value: number) => string | number;
  textOf: (value?: number) => string;
  disabled: boolean;
  label: string;
  dotWidth?: number;
  onChange: (value: number) => void;
  /** The line above the scale and the track below its knob; both follow the knob while it is dragged. */
  renderText: (value?: number) => ReactNode;
  renderTrack: (value?: number) => ReactNode;
  testID?: string;
}

/** How far a finger moves before it drags the knob, and how far it may stray in a tap. */
const SLACK = 4;
const MARGIN = INDICATOR_WIDTH / 2;

const between = (value: number, most: number) => Math.min(Math.max(value, 0), most);
const STEPS: Record<string, number> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

/**
 * A scale whose knob is dragged, or moved by the arrow keys or a screen reader. A tap only gives a first answer: it
 * could change an existing one without anybody noticing.
 */
export function ScaleSlider(props: Props) {
  const { most, value, numberOf, textOf, disabled, label, dotWidth = 24, renderText, renderTrack, testID } = props;
  const [width, setWidth] = useState(0);
  const [dragged, setDragged] = useState<number>();

  const placeOf = (point = 0) => (most ? (width * between(point, most)) / most : 0);
  const place = dragged ?? placeOf(value);
  const pointAt = (position: number) => (width ? Math.round((between(position, width) / width) * most) : 0);
  const shown = dragged === undefined ? value : pointAt(dragged);

  const now = useNewest({ ...props, width, rest: placeOf(value), pointAt });
  const start = useRef(0);

  // oxlint-disable-next-line react/refs -- the handlers run on touches, not now
  const [drag] = useState(() =>
    PanResponder.create({
      // Waits for a move: on Android, a view that takes a touch when it begins keeps the page from scrolling.
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        !now.current.disabled && now.current.width > 0 && Math.abs(dx) > SLACK && Math.abs(dx) > Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: ({ nativeEvent }) => {
        const touched = nativeEvent.locationX - MARGIN;
        const { rest, value: answer } = now.current;
        // An answered knob always starts at its answer, wherever the finger is. So a tap that slips a little does not
        // change it.
        start.current = answer !== undefined || Math.abs(touched - rest) <= MARGIN ? rest : touched;
      },
      onPanResponderMove: (_event, { dx }) => setDragged(between(start.current + dx, now.current.width)),
      onPanResponderRelease: (_event, { dx }) => {
        setDragged(undefined);
        now.current.onChange(now.current.pointAt(start.current + dx));
      },
      onPanResponderTerminate: () => setDragged(undefined),
    }),
  );
  // oxlint-disable-next-line react/refs -- the handlers run on touches, not now
  const [tap] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => !now.current.disabled && now.current.value === undefined,
      onShouldBlockNativeResponder: () => false,
      onPanResponderRelease: ({ nativeEvent }, { dy }) => {
        if (Math.abs(dy) <= SLACK) now.current.onChange(now.current.pointAt(nativeEvent.locationX - MARGIN));
      },
    }),
  );

  const goTo = (point: number) => {
    if (!disabled) props.onChange(between(point, most));
  };
  const step = (count: number) => goTo(value === undefined ? 0 : value + count);
  const browserEvents = {
    // A click does not give the scale the focus. Otherwise keys meant to scroll the page would change the answer, even
    // out of sight.
    onMouseDown: (event: MouseEvent) => event.preventDefault(),
    onKeyDown: (event: KeyboardEvent) => {
      const isStep = event.key in STEPS;
      if (!isStep && event.key !== 'Home' && event.key !== 'End') return;
      event.preventDefault();
      if (isStep) step(STEPS[event.key]);
      else goTo(event.key === 'Home' ? 0 : most);
    },
  };

  return (
    <>
      {renderText(shown)}
      <View
        testID={testID}
        accessible
        focusable={!disabled}
        role="slider"
        aria-label={label}
        aria-disabled={disabled}
        aria-valuemin={0}
        aria-valuemax={most}
        aria-valuenow={value}
        aria-valuetext={textOf(value)}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
        style={!disabled && styles.movable}
        {...browserEvents}
        {...drag.panHandlers}
      >
        <View style={styles.area} {...tap.panHandlers}>
          <View style={styles.inner} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
            <View style={styles.track}>{renderTrack(shown)}</View>
            <View style={[styles.knob, { left: place - MARGIN, height: KNOB_CENTRE + dotWidth / 2 }]}>
              <ArrowIndicator number={shown === undefined ? undefined : numberOf(shown)} dotWidth={dotWidth} />
            </View>
          </View>
        </View>
      </View>
    </>
  );
}

const KNOB_CENTRE = 40;

const styles = createStyles({
  area: { paddingHorizontal: MARGIN, userSelect: 'none', touchAction: 'pan-y' } as object,
  movable: { cursor: 'pointer' },
  inner: { pointerEvents: 'none' },
  track: { paddingTop: KNOB_CENTRE },
  knob: { position: 'absolute', top: 0, justifyContent: 'flex-end' },
});
