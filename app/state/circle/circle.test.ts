/*
 * Runs the lists of circles through the real store with a mocked api. The tests cover lists that
 * load at the same time, a deletion that touches several of them, a page that is asked for during
 * a refresh, and how a list knows that it has ended. Replies are queued in the order of the
 * dispatches, so that order matters in each test.
 */
import { api } from '../../services/api';
import { DELETE_FEED } from '../feeds/actions';
import type { FeedItem } from '../feeds/feedItem';
import { action } from '../requests';
import { settle, signedInStore } from '../testStore';
import { getCircleById, getCircleDetailList, getHotCircleFeedItems } from './actions';
import type { CircleListType } from './circleTypes';

jest.mock('../../services/api');

/**
 * The ids depend only on the position and on `of`: two pages made without it share item0, item1
 * and so on, while page(3, 'of ab') starts with "itemof ab0".
 */
const page = (count: number, of = ''): { FeedItems: FeedItem[] } => ({
  FeedItems: Array.from({ length: count }, (_, at) => ({ FeedItemId: `item${of}${at}` })),
});
/**
 * Without a skip, the request goes on after the rows that the list already holds.
 */
const list = (type: CircleListType, cId: string, skip?: number) => getCircleDetailList({ type, cId, skip });
const itemsOf = jest.mocked(api.getFeedItemsByCircleId);

function openCircles(...ids: string[]) {
  const store = signedInStore();
  // Every circle starts with 12 posts, the number from which the deletions below count down.
  jest.mocked(api.getCircleById).mockImplementation(async ({ cId }) => ({ CircleId: cId, PostCount: 12 }));
  for (const id of ids) store.dispatch(getCircleById(id));
  // Sums up each list as its row count and status, for example "10 IDLE".
  const lists = () =>
    Object.fromEntries(
      Object.entries(store.getState().circle.circleDetailLists).map(([key, { rows, status }]) => [
        key,
        `${rows.length} ${status}`,
      ]),
    );
  return { ...store, lists };
}

test('the lists of circles load side by side, and a failure marks its own', async () => {
  const store = openCircles('a', 'ab');
  // These pages have no Total, so their length decides: 10 rows leave the list open, 9 and 3
  // finish it.
  itemsOf.mockResolvedValueOnce(page(10)).mockResolvedValueOnce(page(9)).mockResolvedValueOnce(page(3, 'of ab'));
  store.dispatch(list('CIRCLE_DETAIL_HOT', 'a', 0));
  store.dispatch(list('CIRCLE_DETAIL_NEW', 'a', 0));
  store.dispatch(list('CIRCLE_DETAIL_HOT', 'ab', 0));
  await settle();
  expect(store.lists()).toEqual({
    'a CIRCLE_DETAIL_HOT': '10 IDLE',
    'a CIRCLE_DETAIL_NEW': '9 FINISH',
    'ab CIRCLE_DETAIL_HOT': '3 FINISH',
  });

  // item0 is in both lists of circle a, yet the circle loses one post, not two: 12 becomes 11.
  // Circle ab does not hold it and keeps 12.
  store.dispatch(action(DELETE_FEED.SUCCESS, { feedItemId: 'item0' }));
  expect(store.getState().circle.circleDetail).toMatchObject({ a: { PostCount: 11 }, ab: { PostCount: 12 } });
  store.dispatch(action(DELETE_FEED.SUCCESS, { feedItemId: 'itemof ab0' }));
  expect(store.getState().circle.circleDetail).toMatchObject({ a: { PostCount: 11 }, ab: { PostCount: 11 } });

  itemsOf.mockRejectedValueOnce(new Error('down'));
  store.dispatch(list('CIRCLE_DETAIL_HOT', 'a'));
  await settle();
  expect(store.getState().circle.error).toMatchObject({ message: 'down' });
  // The deletion has left 9 of the 10 rows, so the next page starts at 9.
  expect(itemsOf).toHaveBeenLastCalledWith(expect.objectContaining({ cId: 'a', skip: 9 }));
  // The failed list keeps its rows. The other list of the same circle has lost item0 as well, but
  // its status is untouched.
  expect(store.lists()).toMatchObject({ 'a CIRCLE_DETAIL_HOT': '9 FAILED', 'a CIRCLE_DETAIL_NEW': '8 FINISH' });
});

test('a page asked for while the list is read anew follows the new rows', async () => {
  const store = openCircles('a');
  itemsOf.mockResolvedValueOnce(page(10));
  store.dispatch(list('CIRCLE_DETAIL_HOT', 'a', 0));
  await settle();

  // Keeps the refresh open until the test calls reply, so that the next page is asked for while it
  // is still running.
  let reply: (items: ReturnType<typeof page>) => void = () => undefined;
  itemsOf.mockReturnValueOnce(new Promise((resolve) => (reply = resolve))).mockResolvedValueOnce(page(2, 'last'));
  store.dispatch(list('CIRCLE_DETAIL_HOT', 'a', 0));
  store.dispatch(list('CIRCLE_DETAIL_HOT', 'a', 10));
  await settle();
  reply(page(10, 'new'));
  await settle();
  const { rows } = store.getState().circle.circleDetailLists['a CIRCLE_DETAIL_HOT'];
  // The new rows take places 0 to 9 and the further page comes after them, so the cut from 9 shows
  // the seam: the last new row, then the two of the page.
  expect(rows.map(({ FeedItemId }) => FeedItemId).slice(9)).toEqual(['itemnew9', 'itemlast0', 'itemlast1']);
});

test('a list goes on while the server has more, also after a short page', async () => {
  const store = signedInStore();
  // With a Total of 11, the 9 rows of the first page do not finish the list, though a page of 9
  // without a Total does. After the second page 9 + 2 reaches 11.
  itemsOf.mockResolvedValueOnce({ ...page(9), Total: 11 }).mockResolvedValueOnce({ ...page(2, 'last'), Total: 11 });
  const statuses = [];
  for (const skip of [0, undefined]) {
    store.dispatch(getHotCircleFeedItems({ rec: true, skip }));
    await settle();
    statuses.push(store.getState().circle.hotFeedStatus);
  }
  expect(statuses).toEqual(['IDLE', 'FINISH']);
});
