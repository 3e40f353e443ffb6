import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { framedScript } from './framedScripts';
import { escaped, siteHtml } from './siteHtml';
import { findChapters, titleOf } from './topics';

const questions = [
  ['back', '腰痛要不要拍片？', 'Does back pain need a picture?'],
  ['shingles', '带状疱疹后神经痛如何起始用药？', 'How to begin treating pain after shingles?'],
  ['gout', '痛风发作时要停降尿酸药吗？', 'Stop lowering uric acid during an attack of gout?'],
];

/** In place of the outside service that answers clinical questions: a first page, and answers out of the articles. */
export function addAssistantRoutes(server: FastifyInstance) {
  const send = (request: FastifyRequest, reply: FastifyReply, title: string, content: string) =>
    reply.header('Content-Type', 'text/html; charset=utf-8').send(
      siteHtml({
        title,
        content,
        scripts: request.headers['sec-fetch-dest'] === 'iframe' ? framedScript('assistant') : '',
      }),
    );
  server.get('/assistant', (request, reply) => {
    if (!(request.query as { token?: string }).token)
      return send(request, reply, 'ZirEzo', '<h1>请从应用中打开 · Open this from the application</h1>');
    const links = questions.map(
      ([term, chinese, english]) =>
        `<li><a href="/assistant/answer?about=${term}">${escaped(chinese)}<br>${escaped(english)}</a>`,
    );
    return send(
      request,
      reply,
      'ZirEzo',
      `<div class="index-page"><h1>您想了解什么？ · What would you like to know?</h1><ul>${links.join('')}</ul></div>`,
    );
  });
  server.get('/assistant/answer', (request, reply) => {
    const { about = '' } = request.query as { about?: string };
    const answers = findChapters(about).filter(({ chapter }) => chapter !== 'advice');
    const texts = answers.map(
      (article) =>
        `<h2>${escaped(titleOf(article, true))}</h2><p>${article.topic[article.chapter].map(escaped).join('<br><br>')}</p>`,
    );
    return send(request, reply, 'ZirEzo', texts.join('') || '<p>暂无答案 · No answer yet</p>');
  });
}
