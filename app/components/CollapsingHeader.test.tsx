/*
 * Mounts CollapsingHeader with a mocked `bar`, sends it scroll events, and compares the arguments
 * that the bar was last drawn with. The colour helpers are tested by plain calls, without drawing
 * anything.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { getBackgroundColor, getTintColor } from '../utils/headerColors';
import { CollapsingHeader } from './CollapsingHeader';

const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('page'), {
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 390, height: 2000 },
      layoutMeasurement: { width: 390, height: 800 },
    },
  });

// The way is 200 - 40 = 160, so 120 gives 0.75, and 900 is capped at 1. Without an overlap nothing
// counts up to the folded height, which is why 40 still gives 0.
test('the bar learns how much of the picture has gone, and is drawn again only when that changes', () => {
  const bar = jest.fn(() => null);
  const page = { testID: 'page', height: 200, foldedHeight: 40, bar };
  const { rerender } = render(<CollapsingHeader {...page} />);
  const told = (y: number) => {
    scrollTo(y);
    return bar.mock.lastCall;
  };
  expect([40, 120, 160, 900, 0].map(told)).toEqual([
    [false, 0],
    [true, 0.75],
    [true, 1],
    [true, 1],
    [false, 0],
  ]);
  // React draws it once more before it notices that nothing has changed.
  scrollTo(1);
  const { length } = bar.mock.calls;
  // None of these offsets exceeds 40, so the share stays 0 and the bar's state does not change.
  [2, 20, 39].forEach(scrollTo);
  expect(bar).toHaveBeenCalledTimes(length);

  // What lies on the picture from the start reaches the bar sooner.
  rerender(<CollapsingHeader {...page} overlap={120} />);
  // The overlap shortens the way to 160 - 120 = 40 and lets counting start at 0: 10 gives 0.25, 30
  // gives 0.75.
  expect([10, 30].map(told)).toEqual([
    [false, 0.25],
    [true, 0.75],
  ]);
});

test('signs are white on the picture, and then in the colour of texts', () => {
  expect([0.3, 0.8].map((covered) => getTintColor(covered, false))).toEqual([
    'rgba(255, 255, 255, 0.7)',
    'rgba(45, 45, 45, 0.8)',
  ]);
  expect([getTintColor(0.8, true), getBackgroundColor(0.8, true)]).toEqual([
    'rgba(255, 255, 255, 0.8)',
    'rgba(45, 45, 45, 0.8)',
  ]);
});
