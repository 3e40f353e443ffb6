import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { escaped } from '../texts';
import { framedScript } from './framedScripts';
import { siteHtml } from './siteHtml';
import { findChapters, titleOf } from './topics';

/** The topic of each question, then the question in English and Chinese. */
const questions: [string, string, string][] = [
  ['back', 'Does back pain need a picture?', '腰痛要不要拍片？'],
  ['shingles', 'How to begin treating pain after shingles?', '带状疱疹后神经痛如何起始用药？'],
  ['gout', 'What helps first against acute gout?', '急性痛风发作时先用什么药？'],
];

const isChineseReader = ({ headers }: FastifyRequest) => Boolean(headers['accept-language']?.startsWith('zh'));

function send(request: FastifyRequest, reply: FastifyReply, content: string) {
  const scripts = request.headers['sec-fetch-dest'] === 'iframe' ? framedScript('assistant') : '';
  const isChinese = isChineseReader(request);
  return reply
    .header('Content-Type', 'text/html; charset=utf-8')
    .send(siteHtml({ title: 'ZirEzo', content, isChinese, scripts, isBare: true }));
}

/** In place of the outside service that answers clinical questions: a first page, and answers out of the articles. */
export function addAssistantRoutes(server: FastifyInstance) {
  server.get('/assistant', (request, reply) => {
    const isChinese = isChineseReader(request);
    if (!(request.query as { token?: string }).token)
      return send(request, reply, `<h1>${isChinese ? '请从应用中打开' : 'Open this from the application'}</h1>`);
    const links = questions.map(
      ([term, ...question]) =>
        `<li><a href="/assistant/answer?about=${term}">${escaped(question[Number(isChinese)])}</a>`,
    );
    const title = isChinese ? '您想了解什么？' : 'What would you like to know?';
    return send(request, reply, `<div class="index-page"><h1>${title}</h1><ul>${links.join('')}</ul></div>`);
  });
  server.get('/assistant/answer', (request, reply) => {
    const isChinese = isChineseReader(request);
    const texts = findChapters((request.query as { about?: string }).about ?? '')
      .filter(({ chapter }) => chapter !== 'advice')
      .map((article) => {
        const text = article.topic[article.chapter][Number(isChinese)];
        return `<h2>${escaped(titleOf(article, isChinese))}</h2><p>${escaped(text)}</p>`;
      });
    return send(request, reply, texts.join('') || `<p>${isChinese ? '暂无答案' : 'No answer yet'}</p>`);
  });
}
