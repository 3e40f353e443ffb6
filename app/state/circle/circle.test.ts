import { api } from '../../services/api';
import { DELETE_FEED } from '../feeds/actions';
import type { FeedItem } from '../feeds/feedItem';
import { action } from '../requests';
import { settle, signedInStore } from '../testStore';
import { getCircleById, getCircleDetailList } from './actions';
import type { CircleListType } from './circleTypes';

jest.mock('../../services/api');

const page = (count: number): { FeedItems: FeedItem[] } => ({
  FeedItems: Array.from({ length: count }, (_, at) => ({ FeedItemId: `item${at}` })),
});
const list = (type: CircleListType, cId: string, skip?: number) => getCircleDetailList({ type, cId, skip });

function openCircle(cId: string) {
  const store = signedInStore();
  jest.mocked(api.getCircleById).mockImplementation(async (params) => ({ CircleId: params.cId, PostCount: 12 }));
  store.dispatch(getCircleById(cId));
  return store;
}

test('both lists of a circle load side by side, and a failure marks its own', async () => {
  const store = openCircle('a');
  jest.mocked(api.getFeedItemsByCircleId).mockResolvedValueOnce(page(10)).mockResolvedValueOnce(page(9));
  store.dispatch(list('CIRCLE_DETAIL_HOT', 'a', 0));
  store.dispatch(list('CIRCLE_DETAIL_NEW', 'a', 0));
  await settle();
  const statuses = () => {
    const { loadingCircleDetailHotListStatus, loadingCircleDetailNewListStatus } = store.getState().circle;
    return [loadingCircleDetailHotListStatus, loadingCircleDetailNewListStatus];
  };
  expect(statuses()).toEqual(['IDLE', 'FINISH']);

  store.dispatch(action(DELETE_FEED.SUCCESS, { feedItemId: 'item0' }));
  expect(store.getState().circle.circleDetail?.PostCount).toBe(11);

  jest.mocked(api.getFeedItemsByCircleId).mockRejectedValueOnce(new Error('down'));
  store.dispatch(list('CIRCLE_DETAIL_NEW', 'a'));
  await settle();
  expect(api.getFeedItemsByCircleId).toHaveBeenLastCalledWith(expect.objectContaining({ skip: 8 }));
  expect(statuses()).toEqual(['IDLE', 'FAILED']);
  expect(store.getState().circle.circleDetailNewList).toHaveLength(8);
});

test('a list of the circle before does not fill the next one', async () => {
  const store = openCircle('a');
  store.dispatch(list('CIRCLE_DETAIL_HOT', 'a', 0));
  await settle();
  let reply: (page: object) => void = () => undefined;
  jest.mocked(api.getFeedItemsByCircleId).mockReturnValueOnce(new Promise((resolve) => (reply = resolve)));
  store.dispatch(list('CIRCLE_DETAIL_HOT', 'a', 0));
  store.dispatch(getCircleById('b'));
  reply(page(3));
  await settle();
  expect(store.getState().circle).toMatchObject({
    circleDetailHotList: [],
    loadingCircleDetailHotListStatus: 'LOADING',
    circleDetail: { CircleId: 'b' },
  });
});
