/*
 * Answers requests for the web site's pages by looking up the last piece of the path in a table of
 * pages. What is found goes out as UTF-8 HTML, and a name without a page gets an empty 404.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { inviterOf } from '../people/invitations';
import { carePages } from './carePages';
import { pageHtml, type WebPage } from './page';
import { joinPage, sitePages } from './sitePages';

/** The pages of the application's own web site that the application shows. */
export function addSiteRoutes(server: FastifyInstance) {
  // The query is cut off before the split, so a slash inside it does not count:
  // "/policy/privacy-en.html?from=a/b" gives "privacy-en.html".
  const nameOf = ({ url }: FastifyRequest) => url.replace(/\?.*/s, '').split('/').at(-1)!;
  const send = (reply: FastifyReply, page: WebPage | undefined) =>
    page ? reply.header('Content-Type', 'text/html; charset=utf-8').send(pageHtml(page)) : reply.code(404).send('');
  const sendPage = (request: FastifyRequest, reply: FastifyReply) => send(reply, sitePages[nameOf(request)]);
  server.get('/policy/:name', sendPage);
  server.get('/login', sendPage);
  server.get('/join/:name', (request, reply) => send(reply, joinPage(inviterOf(nameOf(request)))));
  server.get('/care/*', (request, reply) =>
    send(reply, carePages[nameOf(request)]?.(request.query as Record<string, string | undefined>)),
  );
}
