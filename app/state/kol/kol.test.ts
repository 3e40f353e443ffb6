import { api } from '../../services/api';
import { settle, signedInStore } from '../testStore';
import { getFeaturedArticles } from './actions';

test('featured articles go on after a short page, until there are as many as the server has', async () => {
  const { dispatch, getState } = signedInStore();
  const asked = jest.spyOn(api, 'getItemsBySubjectuserMId');
  const read = async (skip: number, ...ids: string[]) => {
    asked.mockResolvedValueOnce({ FeedItems: ids.map((FeedItemId) => ({ FeedItemId })) as never, Total: 3 });
    dispatch(getFeaturedArticles({ mId: 'kol', skip }));
    await settle();
    const { rows, status } = getState().kol.articles.kol;
    return [rows.length, status, asked.mock.lastCall?.[0].skip];
  };
  expect(await read(0, 'a')).toEqual([1, 'IDLE', 0]);
  expect(await read(1, 'b')).toEqual([2, 'IDLE', 1]);
  expect(await read(2, 'c')).toEqual([3, 'FINISH', 2]);
});

test('a total that is too high does not keep the list asking', async () => {
  const { dispatch, getState } = signedInStore();
  jest.spyOn(api, 'getItemsBySubjectuserMId').mockResolvedValueOnce({ FeedItems: [], Total: 3 });
  dispatch(getFeaturedArticles({ mId: 'kol', skip: 0 }));
  await settle();
  expect(getState().kol.articles.kol.status).toBe('FINISH');
});
