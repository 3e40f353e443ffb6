import { act, renderHook } from '@testing-library/react-native';
import { usePages } from './usePages';

jest.mock('../../utils/rootToast');

test('what is new comes above the rows held, of which none is lost or shown twice', async () => {
  let onServer = [4, 3, 2, 1];
  const { result } = renderHook(() => usePages<number>({ pageSize: 2, keepsRows: true }));
  const { pages } = result.current;
  const keyOf = (row: number) => row;
  await act(async () => pages.start(async (_page, skip) => onServer.slice(skip, skip + 2)));
  await act(async () => pages.more());
  onServer = [5, ...onServer];
  await act(() => pages.renew(keyOf));
  expect(result.current.rows).toEqual([5, 4, 3, 2, 1]);

  // A further page or another list that is on its way counts for more.
  await act(async () => {
    const renewal = pages.renew(keyOf);
    pages.start(async () => [9]);
    await renewal;
  });
  expect(result.current.rows).toEqual([9]);
  await act(async () => pages.start(() => Promise.reject(new Error('lost'))));
  await act(() => pages.renew(keyOf));
  expect(result.current.rows).toEqual([9]);
});
