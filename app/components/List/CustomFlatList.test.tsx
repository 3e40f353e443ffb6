import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import {
  ActivityIndicator,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  RefreshControl,
  Text,
} from 'react-native';
import { Freeze } from 'react-freeze';
import { emitCurrentModeChanged, ThemeManager } from '../../context/ThemeManager';
import { loadAgain } from '../../services/api/losses';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { THEME_SETTING_ENUMS } from '../../services/constants/theme';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import { createStyles } from '../../theme/styleSheet';
import { CustomFlatList } from './CustomFlatList';
import { useListEnd } from './useListEnd';

const { IDLE, LOADING, FINISH, FAILED } = LIST_PAGE_STATUS;
const onEndReached = jest.fn();
const onRefresh = jest.fn();
const list = (count: number, props: Partial<Parameters<typeof CustomFlatList<number>>[0]> = {}) => (
  <CustomFlatList
    testID="list"
    data={Array.from({ length: count }, (_, at) => at)}
    renderItem={({ item }) => <Text>{item}</Text>}
    status={IDLE}
    onEndReached={onEndReached}
    onRefresh={onRefresh}
    {...props}
  />
);
const reachEnd = () => fireEvent(screen.getByTestId('list'), 'endReached');
const layOut = (height: number, content: number) => {
  fireEvent(screen.getByTestId('list'), 'layout', { nativeEvent: { layout: { height, width: 390, x: 0, y: 0 } } });
  fireEvent(screen.getByTestId('list'), 'contentSizeChange', 390, content);
};
const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('list'), {
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 390, height: 2000 },
      layoutMeasurement: { width: 390, height: 800 },
    },
  });
const settle = () => act(async () => jest.advanceTimersByTime(250));
const isSpinning = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length > 0;
const isRefreshing = () => screen.UNSAFE_getByType(RefreshControl).props.refreshing;

beforeAll(() => translationsReady);
beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('a row goes on as it was when others come above it, also where it stands there twice', () => {
  const drawn = jest.fn();
  const Row = ({ number }: { number: number }) => {
    useEffect(() => drawn(number), []);
    return <Text>{number}</Text>;
  };
  const rows = (data: number[]) =>
    list(0, { data, keyExtractor: String, renderItem: ({ item }) => <Row number={item} /> });
  const { rerender } = render(rows([1, 2, 1]));
  rerender(rows([3, 1, 2, 1]));
  expect(drawn.mock.calls.flat()).toEqual([1, 2, 1, 3]);
});

test('its end asks for one page, and for another when a low page leaves it there', async () => {
  const { rerender } = render(list(5));
  layOut(800, 2000);
  reachEnd();
  expect(onEndReached).not.toHaveBeenCalled();
  await settle();
  reachEnd();
  reachEnd();
  expect(onEndReached).toHaveBeenCalledTimes(1);
  rerender(list(5, { status: LOADING }));
  expect(isSpinning()).toBe(true);
  rerender(list(9));
  screen.getByText('Load More');
  layOut(800, 400);
  await settle();
  expect(onEndReached).toHaveBeenCalledTimes(2);
  rerender(list(10, { status: FINISH }));
  screen.getByText('Loading Complete');
});

test('its end is noticed although the list has told of it too early, and does not again', async () => {
  const rows = [1, 2];
  const { result } = renderHook(() => useListEnd({}, { rows, status: IDLE, threshold: 0.01, more: onEndReached }));
  result.current.onLayout({ nativeEvent: { layout: { height: 800 } } } as LayoutChangeEvent);
  result.current.onContentSizeChange(390, 2000);
  result.current.onEndReached();
  await settle();
  expect(onEndReached).not.toHaveBeenCalled();
  for (const y of [1180, 1200, 1200]) {
    result.current.onScroll({ nativeEvent: { contentOffset: { x: 0, y } } } as NativeSyntheticEvent<NativeScrollEvent>);
  }
  expect(onEndReached).toHaveBeenCalledTimes(1);
});

test('a page that failed is asked for again by a tap, and by coming back to the end', async () => {
  render(list(5, { status: FAILED }));
  layOut(800, 2000);
  reachEnd();
  expect(onEndReached).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Loading failed'));
  expect(onEndReached).toHaveBeenCalledTimes(1);
  scrollTo(0);
  reachEnd();
  expect(onEndReached).toHaveBeenCalledTimes(2);
});

test('what has failed is loaded again once the server can be reached, unless its owner does so', async () => {
  const calls = () => [onRefresh, onEndReached].map(({ mock }) => mock.calls.length);
  const { rerender } = render(list(0, { status: FAILED }));
  act(loadAgain);
  await settle();
  expect(calls()).toEqual([1, 0]);
  rerender(list(5, { status: FAILED }));
  act(loadAgain);
  await settle();
  expect(calls()).toEqual([1, 1]);
  act(loadAgain);
  rerender(list(5, { status: LOADING }));
  await settle();
  expect(calls()).toEqual([1, 1]);
});

test.each([
  ['first', 0, [1, 0]],
  ['further', 5, [0, 1]],
])('%s rows that got lost while the scene was frozen are loaded once it is shown', async (_rows, count, loads) => {
  const returns: (() => void)[] = [];
  const scene = {
    isFocused: () => false,
    addListener: (_event: string, listener: () => void) => void returns.push(listener),
  };
  const frozen = (freeze: boolean, status: typeof LOADING | typeof FAILED) => (
    <NavigationContext.Provider value={scene as never}>
      <Freeze freeze={freeze}>{list(count, { status })}</Freeze>
    </NavigationContext.Provider>
  );
  const { rerender } = render(frozen(false, LOADING));
  rerender(frozen(true, FAILED));
  act(loadAgain);
  rerender(frozen(false, FAILED));
  await settle();
  expect([onRefresh, onEndReached].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
  scene.isFocused = () => true;
  act(() => returns.forEach((tell) => tell()));
  await settle();
  expect([onRefresh, onEndReached].map(({ mock }) => mock.calls.length)).toEqual(loads);
});

test('a list that is covered asks for nothing, since its browser does not tell where its end has gone', async () => {
  let isCovered = true;
  const target = { checkVisibility: () => !isCovered };
  const end = { status: IDLE, threshold: 0.01, more: onEndReached };
  const { result, rerender } = renderHook((rows: number[]) => useListEnd({}, { ...end, rows }), { initialProps: [1] });
  result.current.onLayout({ nativeEvent: { layout: { height: 800 }, target } } as unknown as LayoutChangeEvent);
  result.current.onContentSizeChange(390, 700);
  await settle();
  expect(onEndReached).not.toHaveBeenCalled();
  isCovered = false;
  rerender([1, 2]);
  await settle();
  expect(onEndReached).toHaveBeenCalledTimes(1);
});

test('without rows it tells whether they are awaited, have failed or do not exist', () => {
  const { rerender } = render(list(0, { status: LOADING }));
  expect(isRefreshing()).toBe(true);
  rerender(list(0, { status: LOADING, skeleton: <Text>skeleton</Text> }));
  expect([isRefreshing(), screen.queryByText('skeleton')]).toEqual([false, expect.anything()]);
  rerender(list(0, { status: FAILED }));
  fireEvent.press(screen.getByText('Loading failed'));
  expect(onRefresh).toHaveBeenCalledTimes(1);
  rerender(list(0, { status: FINISH }));
  screen.getByText('No Content To Display');
});

test('the refresh indicator turns for what the member pulls, not for further pages', async () => {
  const { rerender } = render(list(5, { status: LOADING }));
  expect(isRefreshing()).toBe(false);
  await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  expect([isRefreshing(), isSpinning()]).toEqual([true, false]);
  rerender(list(5));
  expect(isRefreshing()).toBe(false);
});

test('rows take the colours of a new mode, also where nothing else about them has changed', () => {
  const styles = createStyles({ text: { color: '$fontColor' } });
  const data = ['Row'];
  const renderItem = ({ item }: { item: string }) => <Text style={styles.text}>{item}</Text>;
  renderScreen(
    <ThemeManager>
      <CustomFlatList data={data} renderItem={renderItem} />
    </ThemeManager>,
  );
  const colour = () => screen.getByText('Row').props.style.color;
  const before = colour();
  act(() => emitCurrentModeChanged('dark', THEME_SETTING_ENUMS.On));
  expect(colour()).not.toBe(before);
});
