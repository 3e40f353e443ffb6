import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { PressableOpacity } from '../components/Pressable/PressableOpacity';
import { Touch } from '../components/Pressable/Touch';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Presses at the given times and tells at which of them the handler ran. */
function passed(times: number[], text: string) {
  const ran: number[] = [];
  const start = performance.now();
  const press = (time: number) => {
    jest.advanceTimersByTime(start + time - performance.now());
    fireEvent.press(screen.getByText(text));
  };
  return { ran, press: () => times.forEach(press), now: () => Math.round(performance.now() - start) };
}

test.each([
  ['a pause passes, a burst does not', PressableOpacity, [0, 1200, 1800, 2400, 3500], [0, 1200, 3500]],
  ['steady taps pass every second one', Touch, [0, 500, 1000, 1800, 1801], [0, 1000, 1801]],
])('%s', (_name, Touchable, times, expected) => {
  const taps = passed(times, 'here');
  render(
    <Touchable onPress={() => taps.ran.push(taps.now())}>
      <Text>here</Text>
    </Touchable>,
  );
  taps.press();
  expect(taps.ran).toEqual(expected);
});

test('each control has a guard of its own, and its newest handler runs, without the press event', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const both = (handler: jest.Mock) => (
    <>
      <PressableOpacity testID="one" onPress={handler} />
      <PressableOpacity testID="two" onPress={handler} />
    </>
  );
  const { rerender } = render(both(first));
  rerender(both(second));
  fireEvent.press(screen.getByTestId('one'));
  fireEvent.press(screen.getByTestId('two'));
  expect(first).not.toHaveBeenCalled();
  expect(second.mock.calls).toEqual([[], []]);
});
