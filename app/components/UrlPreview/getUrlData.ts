import { SINA_MEDICAL_NEWS, WECHAT_ARTICLES, WECHAT_PICTURES } from './linkSites';

interface PageData {
  title?: string;
  image?: string;
}

interface SitePatterns {
  /** The heading's text is its first group. */
  title: RegExp;
  /** The picture's address is its first group. */
  picture: RegExp;
  /** A page's first picture may be only its ornament. */
  pickPicture: (addresses: string[]) => string;
}

const literally = (host: string) => host.replaceAll('.', '\\.');

const sites: Record<string, SitePatterns | undefined> = {
  [WECHAT_ARTICLES]: {
    title: /<h2\b[^>]*id="?activity-name"?>(.*?)<\/h2>/i,
    picture: new RegExp(
      `data-src="([a-z]+://${literally(WECHAT_PICTURES)}/mmbiz_(?:jpg|png)/[^\\s"]*640\\?wx_fmt=[a-z]{3,4})"`,
      'g',
    ),
    pickPicture: ([first, second = first]) => second,
  },
  [SINA_MEDICAL_NEWS]: {
    title: /<h1 class="news-title">(.*?)<\/h1>/,
    picture: new RegExp(
      `src="([a-z]+://${literally(SINA_MEDICAL_NEWS)}/files/\\d{8}/(?:jpe?g|png)/\\d{13}\\.(?:jpe?g|png))"`,
      'g',
    ),
    pickPicture: ([first]) => first,
  },
};

const ENTITIES: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', '#39': "'", nbsp: ' ' };

const textOf = (html: string) =>
  html
    .replace(/<[^>]*>/g, '')
    .replace(/&(#39|\w+);/g, (entity, name: string) => ENTITIES[name] ?? entity)
    .trim();

/** Reads title and picture out of a page itself, for the two sites of which the preview service tells little. */
export async function getUrlData(link: string, site: string): Promise<PageData | undefined> {
  const patterns = sites[site];
  if (!patterns) return undefined;
  try {
    const page = (await (await fetch(link)).text()).replace(/[\r\n]/g, '');
    const title = patterns.title.exec(page)?.[1];
    const pictures = [...page.matchAll(patterns.picture)].map(([, address]) => address);
    return {
      ...(title !== undefined && { title: textOf(title) || undefined }),
      ...(pictures.length > 0 && { image: patterns.pickPicture(pictures) }),
    };
  } catch {
    return undefined;
  }
}
