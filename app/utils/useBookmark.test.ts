import { act, renderHook } from '@testing-library/react-native';
import { api } from '../services/api';
import { session } from '../services/session';
import { useBookmark } from './useBookmark';

jest.mock('../services/api');
jest.mock('./rootToast');

test('presses come one after the other, and each removes or adds what the last one left', async () => {
  session.auth.token = 'token';
  const { result, rerender } = renderHook(
    ({ BookmarkId }: { BookmarkId?: string }) => useBookmark('Course', 'c1', { BookmarkId }),
    { initialProps: {} },
  );
  const press = () => act(async () => result.current.press());
  jest.mocked(api.addBookmark).mockResolvedValue({ kqvId: 'b1' });
  await act(async () => {
    result.current.press();
    result.current.press();
  });
  expect(api.addBookmark).toHaveBeenCalledTimes(1);
  expect(result.current.isBookmarked).toBe(true);

  jest.mocked(api.unbookmark).mockRejectedValueOnce(new Error('down'));
  await press();
  expect(result.current).toMatchObject({ isBookmarked: true, isBusy: false });
  await press();
  expect(api.unbookmark).toHaveBeenLastCalledWith({ BookmarkId: 'b1' });
  expect(result.current.isBookmarked).toBe(false);

  rerender({ BookmarkId: 'b2' });
  expect(result.current.isBookmarked).toBe(true);
});

test('a bookmark set here is forgotten once the server no longer has it, and one for patients is another', async () => {
  jest.mocked(api.addBookmark).mockResolvedValue({ kqvId: 'b1' });
  const { result, rerender } = renderHook(
    ({ BookmarkId }: { BookmarkId?: string }) => ({
      own: useBookmark('Course', 'c1', { BookmarkId }),
      forPatients: useBookmark('Course', 'c1', { forPatients: true }),
    }),
    { initialProps: {} },
  );
  const areBookmarked = () => [result.current.own.isBookmarked, result.current.forPatients.isBookmarked];
  await act(async () => result.current.own.press());
  expect(areBookmarked()).toEqual([true, false]);
  rerender({ BookmarkId: 'b1' });
  rerender({});
  expect(areBookmarked()).toEqual([false, false]);
});
