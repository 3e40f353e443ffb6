import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { pageHtml } from './page';
import { sitePages } from './sitePages';

/** The pages of the application's own web site that the application shows. */
export function addSiteRoutes(server: FastifyInstance) {
  const sendPage = (request: FastifyRequest, reply: FastifyReply) => {
    const page = sitePages[request.url.replace(/\?.*/s, '').split('/').at(-1)!];
    if (!page) return reply.code(404).send('');
    return reply.header('Content-Type', 'text/html; charset=utf-8').send(pageHtml(page));
  };
  server.get('/policy/:name', sendPage);
  server.get('/login', sendPage);
}
