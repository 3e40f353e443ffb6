import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ActivityIndicator, RefreshControl, Text } from 'react-native';
import { translationsReady } from '../../services/translations';
import { CustomFlatList } from './CustomFlatList';

const onEndReached = jest.fn();
const onRefresh = jest.fn();
const list = (count: number, props: Partial<Parameters<typeof CustomFlatList<number>>[0]> = {}) => (
  <CustomFlatList
    testID="list"
    data={Array.from({ length: count }, (_, at) => at)}
    renderItem={({ item }) => <Text>{item}</Text>}
    canLoadMore
    refreshing={false}
    onEndReached={onEndReached}
    onRefresh={onRefresh}
    {...props}
  />
);
const reachEnd = () => fireEvent(screen.getByTestId('list'), 'endReached');
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
const isSpinning = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length > 0;
const isRefreshing = () => screen.UNSAFE_getByType(RefreshControl).props.refreshing;

beforeAll(() => translationsReady);
beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('a burst of end reports asks for one page, and the spinner turns until the rows change', async () => {
  const { rerender } = render(list(0));
  reachEnd();
  expect(onEndReached).not.toHaveBeenCalled();
  screen.getByText('No Content To Display');

  rerender(list(5));
  await wait(400);
  reachEnd();
  await wait(100);
  reachEnd();
  expect(onEndReached).toHaveBeenCalledTimes(1);
  expect(isSpinning()).toBe(true);
  rerender(list(9));
  expect(isSpinning()).toBe(false);
  await wait(500);
  reachEnd();
  expect(onEndReached).toHaveBeenCalledTimes(2);
  rerender(list(9, { canLoadMore: false }));
  expect(isSpinning()).toBe(false);
  screen.getByText('Loading Complete');
});

test('a quick page that leaves the list at its end is followed by another', async () => {
  const { rerender } = render(list(5));
  fireEvent(screen.getByTestId('list'), 'layout', { nativeEvent: { layout: { height: 800, width: 390, x: 0, y: 0 } } });
  fireEvent(screen.getByTestId('list'), 'contentSizeChange', 390, 200);
  reachEnd();
  rerender(list(10));
  fireEvent(screen.getByTestId('list'), 'contentSizeChange', 390, 400);
  reachEnd();
  expect(onEndReached).toHaveBeenCalledTimes(1);
  await wait(400);
  expect(onEndReached).toHaveBeenCalledTimes(2);
});

test('a page that failed is asked for again by a tap, and not by the list itself', async () => {
  const { rerender } = render(list(5));
  reachEnd();
  rerender(list(5, { error: new Error('No network') }));
  await wait(500);
  reachEnd();
  expect(onEndReached).toHaveBeenCalledTimes(1);
  expect(isSpinning()).toBe(false);
  fireEvent.press(screen.getByText('Loading failed'));
  expect(onEndReached).toHaveBeenCalledTimes(2);
  expect(isSpinning()).toBe(true);
});

test('the refresh indicator belongs to the first load and to what the member pulls', async () => {
  const { rerender } = render(list(0, { refreshing: true }));
  expect(isRefreshing()).toBe(true);
  expect(screen.queryByText('No Content To Display')).toBeNull();
  rerender(list(5));
  reachEnd();
  rerender(list(5, { refreshing: true }));
  expect(isRefreshing()).toBe(false);
  await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  expect(onRefresh).toHaveBeenCalledTimes(1);
  expect(isRefreshing()).toBe(true);
});
