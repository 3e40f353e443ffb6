import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { RefreshControl, Text } from 'react-native';
import { translationsReady } from '../../services/translations';
import { RootToast } from '../Toast/RootToast';
import { CommonList, type CommonListHandle } from './CommonList';
import { ShownError } from '../../utils/shownError';

const showToast = jest.spyOn(RootToast, 'show').mockImplementation();

interface Row {
  FeedItemId: string;
  LikeCount?: number;
}
interface Request {
  params: Record<string, unknown>;
  answer(rows: Row[] | object | undefined): Promise<void>;
  fail(message: string): Promise<void>;
}

let requests: Request[];
const requestFunc = (params: Request['params']) =>
  new Promise<unknown>((resolve, reject) => {
    requests.push({
      params,
      answer: (rows) => act(async () => resolve(rows)),
      fail: (message) => act(async () => reject(new ShownError(message))),
    });
  });
const rowsOf = (name: string, count: number): Row[] =>
  Array.from({ length: count }, (_, at) => ({ FeedItemId: `${name}${at}`, LikeCount: 4 }));
const shownRows = () => screen.queryAllByTestId('row').map(({ props }) => props.children.join(''));

const list = (props: Partial<Parameters<typeof CommonList<Row>>[0]> = {}) => (
  <CommonList<Row>
    testID="list"
    initialNumToRender={99}
    requestFunc={requestFunc}
    requestParams={{ tag: 'a' }}
    keyExtractor={({ FeedItemId }) => FeedItemId}
    renderItem={({ item }) => (
      <Text testID="row">
        {item.FeedItemId}:{item.LikeCount}
      </Text>
    )}
    {...props}
  />
);
const reachEnd = () => fireEvent(screen.getByTestId('list'), 'endReached');
const settle = () => act(async () => jest.advanceTimersByTime(250));
const refresh = () => act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());

beforeAll(() => translationsReady);
beforeEach(() => {
  requests = [];
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('pages follow one another, and a failed one is asked for again, neither skipped nor repeated', async () => {
  render(list());
  expect(requests[0].params).toEqual({ tag: 'a', skip: 0, take: 10 });
  await requests[0].answer(rowsOf('a', 10));
  reachEnd();
  expect(requests).toHaveLength(1);
  await settle();
  reachEnd();
  reachEnd();
  expect(requests).toHaveLength(2);

  await requests[1].fail('No luck');
  expect(showToast).toHaveBeenCalledWith('No luck', expect.objectContaining({ error: true }));
  await settle();
  reachEnd();
  expect(requests).toHaveLength(2);
  expect(shownRows()).toHaveLength(10);

  fireEvent.press(screen.getByText('Loading failed'));
  expect(requests[2].params).toEqual({ tag: 'a', skip: 10, take: 10 });
  await requests[2].answer(rowsOf('b', 2));
  await settle();
  reachEnd();
  expect(requests).toHaveLength(3);
  expect(shownRows()).toEqual([...rowsOf('a', 10), ...rowsOf('b', 2)].map(({ FeedItemId }) => `${FeedItemId}:4`));
  screen.getByText('Loading Complete');
});

test('rows that leave room in a tall list bring the next page without being scrolled', async () => {
  render(list());
  await requests[0].answer(rowsOf('a', 10));
  fireEvent(screen.getByTestId('list'), 'layout', { nativeEvent: { layout: { height: 800, width: 390, x: 0, y: 0 } } });
  fireEvent(screen.getByTestId('list'), 'contentSizeChange', 390, 500);
  await settle();
  expect(requests[1].params).toMatchObject({ skip: 10 });
  fireEvent(screen.getByTestId('list'), 'contentSizeChange', 390, 1000);
  await requests[1].answer(rowsOf('b', 10));
  await settle();
  expect(requests).toHaveLength(2);
});

test('what was asked for before a refresh or with other parameters never shows', async () => {
  const onRefresh = jest.fn();
  const { rerender } = render(list({ onRefresh }));
  rerender(list({ onRefresh, requestParams: { tag: 'a' } }));
  expect(requests).toHaveLength(1);
  rerender(list({ onRefresh, requestParams: { tag: 'b' } }));
  await requests[0].answer(rowsOf('old', 10));
  expect(shownRows()).toEqual([]);
  await requests[1].answer(rowsOf('b', 10));
  await settle();

  reachEnd();
  await refresh();
  expect(shownRows()).toEqual([]);
  await requests[2].fail('Too late');
  expect(showToast).not.toHaveBeenCalledWith('Too late', expect.anything());
  await requests[3].answer(rowsOf('new', 1));
  expect(shownRows()).toEqual(['new0:4']);
  expect(requests[3].params).toEqual({ tag: 'b', skip: 0, take: 10 });
  expect(onRefresh).toHaveBeenCalledTimes(3);
});

test('one page only, the paging fields of POST operations, and replies without rows', async () => {
  render(list({ canEndReached: false, isPostMethed: true, dataKey: 'Items', requestParams: { pageSize: 6 } }));
  expect(requests[0].params).toEqual({ pageSize: 6, Skip: 0, Take: 6 });
  await requests[0].answer({ Items: rowsOf('a', 6) });
  await settle();
  reachEnd();
  expect(requests).toHaveLength(1);
  screen.getByText('Loading Complete');

  await refresh();
  await requests[1].answer(undefined);
  screen.getByText('Loading failed');
  expect(screen.queryByText('No Content To Display')).toBeNull();
  fireEvent.press(screen.getByText('Loading failed'));
  await requests[2].answer({});
  screen.getByText('No Content To Display');
});

test('rows take over changes, likes and deletions made elsewhere', async () => {
  const ref = createRef<CommonListHandle>();
  render(list({ ref }));
  await requests[0].answer(rowsOf('a', 10));
  await act(async () => {
    ref.current?.syncItemForDataList({ itemId: 'FeedItemId', changeId: 'a0', params: { LikeCount: 9 } });
    ref.current?.syncItemForDataList({ changeId: 'a1', ILiked: true }, 'Like');
    ref.current?.syncFeedItemLike({ FeedItemId: 'a2', ILiked: false });
  });
  expect(shownRows().slice(0, 4)).toEqual(['a0:9', 'a1:5', 'a2:3', 'a3:4']);
  await act(async () => ref.current?.deleteItemForDataList({ itemId: 'FeedItemId', changeId: 'a1' }));
  expect(shownRows().slice(0, 2)).toEqual(['a0:9', 'a2:3']);
  await settle();
  reachEnd();
  expect(requests[1].params).toMatchObject({ skip: 9 });
});
