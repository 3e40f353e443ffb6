/*
 * Checks which touches a scale takes from the page around it, with a chart for comparison. The
 * test plays the part of the responder system: it builds touch events, asks the rendered views'
 * handlers in turn and reads what the taker answers when it is granted the touch. Layout has to be
 * reported first, because a scale without a width refuses to be dragged.
 */
import { act, screen } from '@testing-library/react-native';
import type { GestureResponderEvent, LayoutRectangle, ViewProps } from 'react-native';
import { renderScreen } from '../../state/renderScreen';
import { LineChart } from '../Charts/LineChart';
import { ScaleSlider } from './ScaleSlider';

/**
 * Serves as the clock of the events. PanResponder skips a move whose time it has already counted,
 * so the number must rise with each event.
 */
let moves = 0;
/** A finger's next move, or its first touch. */
function fingerMoves(dx = 0, dy = 0): GestureResponderEvent {
  moves += 1;
  const from = { previousPageX: 100, previousPageY: 100, startTimeStamp: moves };
  const to = { currentPageX: 100 + dx, currentPageY: 100 + dy, currentTimeStamp: moves };
  const touches = [{ ...from, ...to, touchActive: true }];
  const touchHistory = {
    numberActiveTouches: 1,
    indexOfSingleActiveTouch: 0,
    mostRecentTimeStamp: moves,
    touchBank: touches,
  };
  return { nativeEvent: { locationX: 100, touches }, touchHistory } as never;
}

/**
 * Keeps host views only, whose type is a string. Components that pass the same handler down would
 * otherwise be found too, and their handlers called twice.
 */
const viewsWith = (handler: keyof ViewProps): ViewProps[] =>
  screen.root
    .findAll((view: { type: unknown; props: ViewProps }) => typeof view.type === 'string' && view.props[handler])
    .map(({ props }: { props: ViewProps }) => props);

/** Whether the view that takes the touch keeps the page around it from scrolling. */
function holdsPage(question: 'onStartShouldSetResponder' | 'onMoveShouldSetResponder', event: GestureResponderEvent) {
  // The capture handlers run from the outside in, and PanResponder updates its distances there.
  // Then the innermost view that wants the touch gets it, hence the reverse. A true answer to the
  // grant blocks native scrolling; with no taker the result is false.
  const views = viewsWith('onResponderGrant');
  views.forEach((view) => view[`${question}Capture`]?.(event));
  const taker = views.reverse().find((view) => view[question]?.(event));
  let answer: unknown;
  act(() => void (answer = taker?.onResponderGrant?.(event)));
  return Boolean(answer);
}

const chart = <LineChart labels={['Mon']} series={{ name: 'Hours', values: [1] }} width={300} height={250} />;
/**
 * Called without a value it gives an unanswered scale, the case in which a tap is taken too.
 */
const scale = (value?: number) => (
  <ScaleSlider
    most={10}
    value={value}
    numberOf={String}
    textOf={String}
    disabled={false}
    label="Pain"
    onChange={() => undefined}
    renderText={() => null}
    renderTrack={() => null}
  />
);

test.each([
  ['a chart', chart, false],
  ['a scale', scale(3), true],
  ['a scale without an answer', scale(), true],
])('a page scrolls when a swipe begins on %s, but not while a knob moves', (_, element, hasKnob) => {
  renderScreen(element);
  // Stands in for the layout that a test renderer does not compute.
  const layout = { width: 200 } as LayoutRectangle;
  act(() => viewsWith('onLayout').forEach(({ onLayout }) => onLayout?.({ nativeEvent: { layout } } as never)));
  expect(holdsPage('onStartShouldSetResponder', fingerMoves())).toBe(false);
  // A move of 3 across and 6 down is too short and too steep for the knob. The next one, 20 across
  // and 1 down, passes both limits.
  expect(holdsPage('onMoveShouldSetResponder', fingerMoves(3, 6))).toBe(false);
  expect(holdsPage('onMoveShouldSetResponder', fingerMoves(20, 1))).toBe(hasKnob);
});
