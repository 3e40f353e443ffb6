import { urlShorten } from './urlShorten';
import { FeedArea } from '../../../state/feeds/feedEnums';
import { type Draft, isRepeated, toPost, withShortLink } from './postRecord';

jest.mock('../../../utils/uuid', () => ({ timeUUID: () => `uuid${Math.random()}` }));
jest.mock('../../../utils/rootToast', () => ({ showRootToast: jest.fn() }));

const link = 'https://example.org/a';
const draft: Draft = { postText: 'text', pictures: [], url: '', tags: [], area: FeedArea.public };

test('pictures are kept under the day in Greenwich, and a link is left out beside them', () => {
  const pictures = [{ path: 'file:///a.png' }, { path: 'file:///b.jpg' }];
  const lateEvening = new Date('2026-03-04T23:30:00-05:00');
  const { images, data } = toPost({ ...draft, pictures, url: link, area: FeedArea.topNews }, 'folder', lateEvening);
  expect(data).toMatchObject({ Content: 'text', GroupWidePost: true, DateBucket: '2026-3-5' });
  expect(data).not.toHaveProperty('Url');
  expect(images?.map(({ fileFullName }) => fileFullName)).toEqual(
    data.PictureFileNames?.map((name) => `static/img/post/folder/2026-3-5/${name}`),
  );
});

test('a failed post is known again by what it says, not by the new names of its pictures', () => {
  const written = { ...draft, pictures: [{ path: 'file:///a.png' }] };
  const failed = toPost(written, 'folder', new Date(0));
  expect(isRepeated(failed, toPost(written, 'folder'))).toBe(true);
  expect(isRepeated(failed, toPost({ ...written, postText: 'more' }, 'folder'))).toBe(false);
  expect(isRepeated(failed, toPost({ ...written, pictures: [] }, 'folder'))).toBe(false);
});

test('a link becomes short where it stands in the text, unless the service fails or keeps the member waiting', async () => {
  jest.useFakeTimers();
  const getShortUrl = jest.spyOn(urlShorten, 'getShortUrl').mockResolvedValueOnce('https://t.cn/$1');
  expect(await withShortLink(`see ${link}.`, link)).toBe('see https://t.cn/$1.');
  expect(await withShortLink('text', link)).toBe('text');
  expect(getShortUrl).toHaveBeenCalledTimes(1);

  getShortUrl.mockRejectedValueOnce(new TypeError('Network request failed'));
  expect(await withShortLink(link, link)).toBe(link);
  getShortUrl.mockReturnValueOnce(new Promise(() => undefined));
  const waiting = withShortLink(link, link);
  jest.advanceTimersByTime(5000);
  expect(await waiting).toBe(link);
  jest.useRealTimers();
});
