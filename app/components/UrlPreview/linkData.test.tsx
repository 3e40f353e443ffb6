import { act, render, screen } from '@testing-library/react-native';
import { translationsReady } from '../../services/translations';
import { fetchServiceLinkData } from './fetchServiceLinkData';
import { timeout_request } from './timeoutRequest';
import { UrlPreview } from './UrlPreview';
import { urlShorten } from '../../screens/feeds/AddFeedItem/urlShorten';

jest.mock('../../navigations/navigation', () => ({ openScene: jest.fn() }));

type Pages = Record<string, unknown>;

/** Answers each address by the first of the names that it contains. */
const serve = (pages: Pages) =>
  jest
    .spyOn(globalThis, 'fetch')
    .mockReset()
    .mockImplementation(async (address) => {
      const url = decodeURIComponent(String(address));
      const name = Object.keys(pages).find((part) => url.includes(part));
      if (!name) throw new TypeError('Network request failed');
      const page = pages[name];
      return { ok: true, url, json: async () => page, text: async () => page } as Response;
    });
const success = (data: object) => ({ status: 'success', data });

beforeAll(() => translationsReady);
afterEach(() => jest.restoreAllMocks());

const article = 'https://mp.weixin.qq.com/s/abc';
const picture = (name: string) => `https://mmbiz.qpic.cn/mmbiz_png/${name}/640?wx_fmt=png`;
const articlePage = `<h2 class="t"\n id="activity-name">\n Pain &amp; <em>sleep</em> </h2>
  <img data-src="${picture('first')}"><img data-src="${picture('second')}"> <img data-src="${picture('third')}">`;

it('reads title and picture out of an article that the preview service knows no picture of', async () => {
  const data = { title: 'Verify', description: 'About', image: null, logo: { url: 'logo.png' } };
  serve({ '/preview?': success(data), '/s/abc': articlePage });
  expect(await fetchServiceLinkData(article)).toEqual({
    url: article,
    title: 'Pain & sleep',
    description: 'About',
    images: picture('second'),
  });

  const fetched = serve({ '/preview?': success({ ...data, image: { url: 'own.png' } }) });
  expect(await fetchServiceLinkData(article)).toMatchObject({ title: 'Verify', images: 'own.png' });
  expect(fetched).toHaveBeenCalledTimes(1);

  serve({ '/preview?': success(data) });
  expect(await fetchServiceLinkData('https://med.sina.com/a')).toMatchObject({ title: 'Verify', images: 'logo.png' });
  serve({ '/preview?': { status: 'fail', data } });
  await expect(fetchServiceLinkData(article)).rejects.toThrow();
});

it('keeps the long link when a short-link service refuses it', async () => {
  const link = 'https://example.org/a?b=1&c=2';
  const asked = serve({
    '/weibo/': { urls: [{ url_short: 'http://t.cn/1' }] },
    '/bitly/': { status_code: 500 },
    '/baidu/': { Code: -1 },
  });
  const shorten = (site: string) => urlShorten.getShortUrl({ url: link, site });
  expect([await shorten('example.org'), await shorten('twitter.com'), await shorten('mp.weixin.qq.com')]).toEqual([
    'http://t.cn/1',
    link,
    link,
  ]);
  expect(asked.mock.calls[0][0]).toContain(`url_long=${encodeURIComponent(link)}`);
});

it('tells that an address does not answer in time', async () => {
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => undefined));
  expect(await timeout_request('https://slow', {}, 10)).toMatchObject({ code: -1, url: 'https://slow' });
});

it('drops what arrives for a link that is no longer shown', async () => {
  const waiting: Record<string, (page: object) => void> = {};
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    (address) =>
      new Promise((resolve) => {
        const link = decodeURIComponent(String(address)).split('url=')[1];
        waiting[link] = (data) => resolve({ json: async () => success(data) } as Response);
      }),
  );
  const setData = jest.fn();
  const { rerender } = render(<UrlPreview link="https://first" setData={setData} />);
  rerender(<UrlPreview link="https://second" setData={setData} />);
  await act(async () => waiting['https://second']({ title: 'Second' }));
  await act(async () => waiting['https://first']({ title: 'First' }));
  expect(screen.getByText('Second')).toBeTruthy();
  expect(setData.mock.calls).toEqual([
    [expect.objectContaining({ title: 'Second', image: '@PIMAGES/Icons/link_icon_news.png' })],
  ]);
  rerender(<UrlPreview link="" setData={setData} />);
  expect(screen.getByText('Second')).toBeTruthy();
});
