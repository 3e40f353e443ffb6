/*
 * Answers the requests below `/reference`: search and its suggestions as JSON, the sign-in, and
 * the pages. A sign-in sets a session cookie, and the later requests look that session up before
 * they give any content. Pages go through `send`, which adds a script when the browser loads them
 * into a frame.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { addAssistantRoutes } from './assistantRoutes';
import { framedScript, type framedScripts } from './framedScripts';
import { siteHtml } from './siteHtml';
import {
  articlePage,
  calculatorsPage,
  consent,
  contentsPage,
  loginPage,
  resultPath,
  searchPage,
  signInPrompt,
} from './sitePages';
import { mustAgree, openSiteSession, SITE_ACCOUNT, siteSessionOf } from './siteSessions';
import { findChapters, titleOf, topics } from './topics';

const PAGE = 20;
/**
 * Browsers set this header themselves, to `iframe` for a document loaded into one. A client that
 * leaves it out counts as not framed.
 */
const isFramed = ({ headers }: FastifyRequest) => headers['sec-fetch-dest'] === 'iframe';
const hostOf = ({ protocol, headers }: FastifyRequest) => `${protocol}://${headers.host}`;

type Query = Record<string, string | undefined>;

function send(
  request: FastifyRequest,
  reply: FastifyReply,
  page: Parameters<typeof siteHtml>[0],
  script: keyof typeof framedScripts = 'article',
) {
  // The page's own scripts come first, and the joined text replaces them in the spread below.
  const scripts = `${page.scripts ?? ''}${isFramed(request) ? framedScript(script) : ''}`;
  return reply.header('Content-Type', 'text/html; charset=utf-8').send(siteHtml({ ...page, scripts }));
}

/**
 * Has a side effect on success: the cookie is already on the reply when the caller chooses the
 * answer. A failed attempt sets none.
 */
function signIn(request: FastifyRequest, reply: FastifyReply) {
  const { userName, password } = request.body as Query;
  const isKnown = userName === SITE_ACCOUNT.userName && password === SITE_ACCOUNT.password;
  if (isKnown) reply.header('Set-Cookie', openSiteSession(hostOf(request)));
  return isKnown;
}

/** In place of the clinical reference, which is an outside site: its search, its articles and its sign-in. */
export function addReferenceRoutes(server: FastifyInstance) {
  // Fastify has no parser of its own for form bodies and would refuse them. Decoding matters:
  // `password=a%26b` gives `a&b`, while an unencoded `a&b` would end at `a`.
  server.addContentTypeParser('application/x-www-form-urlencoded', { parseAs: 'string' }, (_request, body, done) =>
    done(null, Object.fromEntries(new URLSearchParams(String(body)))),
  );
  addAssistantRoutes(server);

  server.get('/reference/services/app/contents/search/autocomplete/json', (request, reply) => {
    if (!siteSessionOf(request.headers.cookie)) return reply.code(403).send({});
    const { term = '', limit = '10' } = request.query as Query;
    const wanted = term.toLowerCase();
    const names = topics.flatMap(({ title }) => title).filter((name) => name.toLowerCase().includes(wanted));
    // A beginning of either word, such as `pa`, is itself offered ahead of the topic names.
    const searchTerms = ['pain', '疼痛'].some((word) => word.startsWith(wanted)) ? [term, ...names] : names;
    return reply.send({ searchTerms: [...new Set(searchTerms)].slice(0, Number(limit)) });
  });
  server.get('/reference/services/app/contents/search/2/json', (request, reply) => {
    if (!siteSessionOf(request.headers.cookie)) return reply.code(403).send({});
    const { search = '', searchOffset = '1', sp, language } = request.query as Query;
    const isChinese = language === 'zh-Hans';
    // The offset counts from 1: 21 gives 20 here, so results 21 to 40 follow, and their addresses
    // carry those numbers.
    const first = Number(searchOffset) - 1;
    // A missing `sp` becomes NaN, which `findChapters` treats like 0, as no tab.
    const found = findChapters(search, Number(sp)).slice(first, first + PAGE);
    return reply.send({
      searchResults: found.map((article, index) => ({
        title: titleOf(article, isChinese),
        url: resultPath(article, isChinese, search, first + index + 1),
      })),
    });
  });

  server.get('/reference/login', (request, reply) => send(request, reply, { ...loginPage, isChinese: true }));
  server.post('/reference/login', (request, reply) =>
    signIn(request, reply)
      ? reply.redirect('/reference/contents/zh-Hans/table-of-contents')
      : send(request, reply, { ...loginPage, isChinese: true }),
  );
  server.post('/reference/services/app/login/json', (request, reply) => {
    if (!signIn(request, reply)) return send(request, reply, { ...loginPage, isChinese: true }, 'login');
    const answer = { data: { value: true }, httpStatus: 200 };
    if (!isFramed(request)) return reply.send(answer);
    // Bare JSON could not carry the script for the frame, so the answer is wrapped in a page.
    return send(request, reply, { title: '登录', content: `<pre>${JSON.stringify(answer)}</pre>` }, 'login');
  });

  server.get('/reference/contents/*', (request, reply) => {
    // `zh-Hans/low-back-pain/treatment` becomes three parts; once the language is shifted off, the
    // topic and the chapter remain.
    const path = (request.params as { '*': string })['*'].split('/');
    const isChinese = path[0] === 'zh-Hans';
    if (isChinese) path.shift();
    const [name, chapter] = path;
    const session = siteSessionOf(request.headers.cookie);
    if (!session) {
      // Search sends a reader without a session to the sign-in form, while other addresses show a
      // prompt in place.
      if (name === 'search') return reply.redirect('/reference/login');
      return send(request, reply, { ...signInPrompt(isChinese), isChinese });
    }
    if (name === 'search') return send(request, reply, searchPage);
    const contents = () => (chapter === 'calculators' ? calculatorsPage : contentsPage)(isChinese);
    const page = name === 'table-of-contents' ? contents() : articlePage(name, chapter, isChinese);
    // This comes before `mustAgree`, which marks the terms as shown: an unknown address must not
    // use up their single showing.
    if (!page) return reply.code(404).send('');
    return send(request, reply, { ...page, isChinese, scripts: mustAgree(session) ? consent(isChinese) : '' });
  });
}
