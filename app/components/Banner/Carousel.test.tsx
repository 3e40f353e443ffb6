import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { Carousel } from './Carousel';

const WIDTH = 300;
const scene = { isFocused: () => true, addListener: () => () => {} };
const onChange = jest.fn();
const carousel = (isRing: boolean) => (
  <NavigationContext.Provider value={scene as never}>
    <Carousel
      data={['a', 'b', 'c']}
      keyOf={(name) => name}
      renderItem={(name) => <Text>{name}</Text>}
      {...{ width: WIDTH, height: 50, interval: 3000, isRing, onChange }}
    />
  </NavigationContext.Provider>
);

/** The slides that the carousel has scrolled to by itself since the last call of this function. */
const wentTo = () => {
  const { scrollTo } = screen.UNSAFE_getByType(ScrollView).instance as { scrollTo: jest.Mock };
  return scrollTo.mock.calls.splice(0).map(([{ x }]) => x / WIDTH);
};
const scrollTo = (slide: number) =>
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
    nativeEvent: { contentOffset: { x: slide * WIDTH, y: 0 }, contentSize: {}, layoutMeasurement: {} },
  });
const wait = () => act(() => jest.advanceTimersByTime(3000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a ring goes on from its last item to the first, either way, and tells of each once', () => {
  render(carousel(true));
  wentTo();
  wait();
  expect(wentTo()).toEqual([2]);
  scrollTo(3);
  wait();
  expect(wentTo()).toEqual([4]);
  scrollTo(3.8);
  expect(wentTo()).toEqual([]);
  scrollTo(4);
  expect(wentTo()).toEqual([1]);
  scrollTo(1);
  scrollTo(0);
  expect(wentTo()).toEqual([3]);
  expect(onChange.mock.calls.flat()).toEqual([2, 0, 2]);
});

test('without a ring it turns back at the end', () => {
  render(carousel(false));
  scrollTo(2);
  wentTo();
  wait();
  expect(wentTo()).toEqual([0]);
});
