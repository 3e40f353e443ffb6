import { createHash } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { storageHostOf } from '../../app/utils/storageHost';
import { pageHtml } from '../webSite/page';
import { samplePages } from './samplePages';

const PAGES = '/links/pages/';

const hostOf = (request: FastifyRequest) => `${request.protocol}://${request.headers.host}`;
const queryOf = (request: FastifyRequest) => request.query as Record<string, string | undefined>;

/** A page that nobody can reach. */
const isUnreadable = (link: URL) => !/^https?:$/.test(link.protocol) || link.hostname.endsWith('.invalid');

/**
 * What a preview service would tell of a page. Pages outside are not asked for: they are described by their address.
 */
function describe(address: string, host: string) {
  const link = URL.canParse(address) ? new URL(address) : undefined;
  if (!link || isUnreadable(link)) return undefined;
  const name = decodeURIComponent(link.pathname.split('/').findLast(Boolean) ?? '');
  const image = {
    url: `${storageHostOf(host)}/oss/halvora/static/img/links/${encodeURIComponent(name || link.hostname)}.png`,
  };
  const page = link.pathname.startsWith(PAGES) ? samplePages[name] : undefined;
  if (page) return { title: page.title, description: page.description, image };
  const words = name.replace(/\.\w+$/, '').replace(/[-_]+/g, ' ');
  return { title: words ? `${words} · ${link.hostname}` : link.hostname, description: address, image };
}

const shortened = new Map<string, string>();

function shorten(link: string, host: string) {
  const code = createHash('sha256').update(link).digest('base64url').slice(0, 7);
  shortened.set(code, link);
  return `${host}/links/to/${code}`;
}

/** Stands in for the outside services that describe and shorten links. Each response has the form of its service. */
export function addLinkRoutes(server: FastifyInstance) {
  server.get('/links/preview', async (request) => {
    const data = describe(queryOf(request).url ?? '', hostOf(request));
    return data ? { status: 'success', data } : { status: 'fail' };
  });

  server.post('/links/baidu/admin/v2/create', async (request) => ({
    Code: 0,
    ShortUrl: shorten((request.body as { url: string }).url, hostOf(request)),
  }));
  server.get('/links/bitly/v3/shorten', async (request) => ({
    status_code: 200,
    data: { url: shorten(queryOf(request).longUrl ?? '', hostOf(request)) },
  }));
  server.get('/links/weibo/2/short_url/shorten.json', async (request) => ({
    urls: [{ url_short: shorten(queryOf(request).url_long ?? '', hostOf(request)) }],
  }));
  server.get('/links/to/:code', async (request, reply) => {
    const link = shortened.get((request.params as { code: string }).code);
    return link && /^https?:/.test(link) ? reply.redirect(link) : reply.code(404).send('');
  });

  server.get(`${PAGES}:name`, async (request, reply) => {
    const page = samplePages[(request.params as { name: string }).name];
    if (!page) return reply.code(404).send('');
    return reply.header('Content-Type', 'text/html; charset=utf-8').send(pageHtml(page));
  });
}
