/*
 * Builds the HTML of a small medical reference site in English or Chinese. Each page is a plain
 * title and content pair that the routes wrap into a whole document, so nothing here reads a
 * request or a session. Addresses come from shared path helpers, which keeps the links in step
 * with what the contents route takes apart. Topic texts are plain text and pass through `escaped`
 * before they enter markup.
 */
import { escaped } from '../texts';
import { type Article, type Chapter, chapters, titleOf, topics } from './topics';

const at = (path: string) => `/reference${path}`;
/**
 * The path segment carries the language: `/contents/zh-Hans/low-back-pain/treatment` is Chinese,
 * and the same address without `zh-Hans/` is English. The contents route removes exactly this
 * segment.
 */
const contentsPath = (isChinese: boolean) => `/contents/${isChinese ? 'zh-Hans/' : ''}`;
const pathOf = ({ topic, chapter }: Article, isChinese: boolean) => `${contentsPath(isChinese)}${topic.id}/${chapter}`;

interface PageContent {
  title: string;
  content: string;
}

/** The address of a result, relative to the site. */
export const resultPath = (article: Article, isChinese: boolean, term: string, number: number) =>
  `${pathOf(article, isChinese)}?search=${encodeURIComponent(term)}&source=search_result&selectedTitle=${number}%7E150`;

/**
 * Gives undefined for an unknown topic or chapter, which the route answers with 404. Without a
 * chapter the page has all of them, in the order of `chapters`.
 */
export function articlePage(id: string, chapter: string | undefined, isChinese: boolean): PageContent | undefined {
  const topic = topics.find((known) => known.id === id);
  if (!topic) return undefined;
  // True becomes 1, the place of the Chinese text in each pair, and false becomes 0, the English
  // one.
  const language = Number(isChinese);
  const shown = (Object.keys(chapters) as Chapter[]).filter((name) => !chapter || name === chapter);
  if (!shown.length) return undefined;
  const paragraphs = shown.map(
    (name) => `<h2>${escaped(chapters[name][language])}</h2><p>${escaped(topic[name][language])}</p>`,
  );
  const place = topics.indexOf(topic);
  // The remainder wraps round the end of the list: with 15 topics, the last one at place 14 links
  // to 0, 1 and 2. With more than three topics, none links to itself.
  const related = [1, 2, 3].map((step): Article => ({
    topic: topics[(place + step) % topics.length],
    chapter: 'evaluation',
  }));
  const links = related.map(
    (article) =>
      `<li><a href="${at(pathOf(article, isChinese))}?source=related_link">${escaped(titleOf(article, isChinese))}</a>`,
  );
  return {
    title: chapter ? titleOf({ topic, chapter: shown[0] }, isChinese) : topic.title[language],
    content: `<h1>${escaped(topic.title[language])}</h1>${paragraphs.join('')}
<h2>${isChinese ? '相关专题' : 'Related topics'}</h2><ul>${links.join('')}</ul>
<p><a href="https://example.org/">${isChinese ? '外部网站' : 'A page of another site'}</a></p>`,
  };
}

export const contentsPage = (isChinese: boolean): PageContent => ({
  title: isChinese ? '专题分类' : 'Contents',
  content: `<h1>${isChinese ? '疼痛医学' : 'Pain medicine'}</h1><ul>${topics
    .map(
      ({ id, title }) =>
        `<li><a href="${at(contentsPath(isChinese))}${id}?source=related_link">${escaped(title[Number(isChinese)])}</a>`,
    )
    .join('')}</ul>`,
});

/**
 * The form calculates in the browser: 70 kg and 175 cm give 70 / 1.75² = 22.9. An empty height
 * divides by zero and an empty weight gives 0; both leave the result blank.
 */
export const calculatorsPage = (isChinese: boolean): PageContent => ({
  title: isChinese ? '医学计算器' : 'Calculators',
  content: `<h1>${isChinese ? '体重指数' : 'Body mass index'}</h1>
<form oninput="const bmi=weight.value/(height.value/100)**2;result.value=isFinite(bmi)&&bmi?bmi.toFixed(1):''">
<label>${isChinese ? '体重（千克）' : 'Weight (kg)'} <input name="weight" type="number" min="1"></label>
<label>${isChinese ? '身高（厘米）' : 'Height (cm)'} <input name="height" type="number" min="1"></label>
<p>${isChinese ? '结果' : 'Result'}: <output name="result"></output> kg/m²</p></form>`,
});

export const searchPage: PageContent = {
  title: 'Search',
  content:
    '<div class="wk-more-menu">More</div><div id="utdMobileCme">Credits</div><button class="newsearch-submit">Search</button>',
};

/** What the site shows in place of an article to a reader who is not signed in. */
export const signInPrompt = (isChinese: boolean): PageContent => ({
  title: isChinese ? '请登录' : 'Sign in to read on',
  content: `<div id="error500"><h1>${isChinese ? '请登录后阅读' : 'Sign in to read on'}</h1>
<p><a href="/login">${isChinese ? '登录' : 'Sign in'}</a></p></div>
<script>document.querySelector('a').onclick=function(event){event.preventDefault();location.href='${at('/login')}'}</script>`,
});

/**
 * The field names must stay `userName` and `password`, because the sign-in route reads them from
 * the posted form.
 */
export const loginPage: PageContent = {
  title: '登录',
  content: `<h1 id="loginHeader">登录</h1><form id="loginForm" method="post" action="${at('/login')}">
<input id="userName" name="userName" placeholder="用户名" autocomplete="off">
<input id="password" name="password" type="password" placeholder="密码" autocomplete="off">
<div class="form-row form-links">忘记密码?</div><button id="btnLoginSubmit">登录</button></form>`,
};

/**
 * Accepting only removes the cover from the page and sends nothing; the server has marked the
 * session by the time this is shown.
 */
export const consent = (isChinese: boolean) =>
  `<div class="dlgMovingCover"><div><p>${isChinese ? '内容仅供专业人士参考。' : 'For professionals only.'}</p>
<button class="pure-button-primary" onclick="document.querySelector('.dlgMovingCover').remove()">${isChinese ? '同意' : 'Accept'}</button></div></div>`;
