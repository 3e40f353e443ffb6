import { setUpHttp } from '../../services/api/http';
import { byItself, reconnections } from '../../services/api/losses';
import { clearMemberData } from '../../state/signOut';
import { ShownError } from '../../utils/shownError';
import { findArticles } from './siteSearch';

const answers = (body: unknown) => async () => ({ ok: true, json: async () => body });
const neverAnswers = (_url: string, { signal }: RequestInit) =>
  new Promise((_resolve, reject) => signal?.addEventListener('abort', () => reject(new Error('aborted'))));

beforeEach(() => {
  clearMemberData({ isExpired: false });
  setUpHttp({ basePath: '/mbl', isInFront: () => true } as never);
});
afterEach(() => jest.useRealTimers());

test.each([
  ['does not answer', neverAnswers],
  ['answers in another form', answers({ searchResults: 'none' })],
  ['answers nothing', answers(null)],
])('a site that %s is no site without articles', async (_, site) => {
  jest.useFakeTimers();
  global.fetch = site as typeof fetch;
  const found = expect(findArticles('pain', 'ALL', 'en', 0)).rejects.toThrow(ShownError);
  await jest.advanceTimersByTimeAsync(60_000);
  await found;
});

test.each([{ searchResults: [] }, {}])('a site that knows nothing of a term says so: %j', async (body) => {
  global.fetch = answers(body) as unknown as typeof fetch;
  expect(await findArticles('pain', 'ALL', 'en', 0)).toEqual([]);
});

test('a search that got lost is repeated once, however long the site is gone', async () => {
  jest.useFakeTimers();
  global.fetch = (async (_url: string, { method }: RequestInit) => {
    if (method !== 'HEAD') throw new TypeError();
    return { status: 200 };
  }) as never;
  const search = jest.fn(() => findArticles('pain', 'ALL', 'en', 0).catch(({ isQuiet }: ShownError) => isQuiet));
  reconnections.follow(() => byItself(search));
  expect(await search()).toBe(false);
  await jest.advanceTimersByTimeAsync(600_000);
  expect(search).toHaveBeenCalledTimes(2);
  expect(await search.mock.results[1].value).toBe(true);
});
