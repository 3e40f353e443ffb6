import { linkServices } from '../../../components/UrlPreview/linkServices';
import { FACEBOOK, TWITTER, WECHAT_ARTICLES } from '../../../components/UrlPreview/linkSites';

async function ask(address: string, options?: RequestInit) {
  const response = await fetch(address, options);
  return response.json();
}

const queryOf = (values: Record<string, string>) =>
  Object.entries(values)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');

/** Shortens links. A service that refuses one leaves it as it is; one that cannot be reached fails. */
export const urlShorten = {
  async getBaiduShortUrl(link: string): Promise<string> {
    const { Code, ShortUrl } = await ask(`${linkServices.baidu}/admin/v2/create`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', Token: linkServices.baiduToken },
      body: JSON.stringify({ url: link }),
    });
    return Code === 0 ? ShortUrl : link;
  },

  async getBitlyShortUrl(link: string): Promise<string> {
    const query = queryOf({ access_token: linkServices.bitlyToken, longUrl: link });
    const { status_code, data } = await ask(`${linkServices.bitly}/v3/shorten?${query}`);
    return status_code === 200 ? data.url : link;
  },

  async getSinaShortUrl(link: string): Promise<string> {
    const query = queryOf({ source: linkServices.weiboKey, url_long: link });
    const { urls } = await ask(`${linkServices.weibo}/2/short_url/shorten.json?${query}`);
    return urls?.[0]?.url_short ?? link;
  },

  /** Takes the service that is allowed on the link's site, which is its host. */
  getShortUrl({ url, site }: { url: string; site: string }) {
    if (site === FACEBOOK || site === TWITTER) return urlShorten.getBitlyShortUrl(url);
    return site === WECHAT_ARTICLES ? urlShorten.getBaiduShortUrl(url) : urlShorten.getSinaShortUrl(url);
  },
};
