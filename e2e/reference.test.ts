/*
 * Follows a member through the clinical reference: searching, reading in a frame, a failed load, a
 * lost session and signing out. A listener on the page notes from its requests which paths got the
 * password and which readings were reported. The tests build on each other: the article opened by
 * the second is used by the third, and the last one expects the session that the earlier ones left
 * behind. The scripts for phones are tried in extra pages of the same context, which share its
 * cookies.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import { preInjectedUtdPage } from '../app/components/UpToDate/pageScripts/utdInjectedScripts';
import { utdDetailScript } from '../app/components/UpToDate/pageScripts/utdDetailScript';
import { type BrowserContext, journeyServer, type Page, Phone, pressAgain, see, signIn } from './application';

const server = journeyServer();
let page: Page;
let context: BrowserContext;
/**
 * Each of the signs in it has a meaning in forms or addresses, so a mistake in encoding would
 * change the password on its way.
 */
const PASSWORD = 'R&f=1+2%';
/** Where the password for the clinical reference went, and what the server was told of the reading. */
const toldPassword = new Set<string>();
/**
 * Kept in the order of sending and never emptied, so only the first test can compare it as a
 * whole.
 */
let told: string[] = [];

before(async () => {
  // The listener is handed to open, because attaching it afterwards could miss the first requests.
  ({ page, context } = await Phone.open(server, {}, (opened) =>
    opened.on('request', (request) => {
      const path = decodeURIComponent(new URL(request.url()).pathname);
      const body = request.postData() ?? '';
      // Looks for the password as typed and as encoded, where & becomes %26 and + becomes %2B, in
      // the body as well as in the address.
      if ([PASSWORD, encodeURIComponent(PASSWORD)].some((text) => body.includes(text) || request.url().includes(text)))
        toldPassword.add(path);
      // Keeps the last part of the path, so a path ending in /CheckIn is noted as 'CheckIn'. For a
      // reading, the next line takes the path of the article out of the JSON body, without host or
      // query.
      if (/Check(In|Out)$/.test(path)) told.push(path.split('/').at(-1)!);
      if (path.endsWith('/ReadUtd')) told.push(new URL(JSON.parse(body).Url).pathname);
    }),
  ));
  await signIn(page, server);
});

/**
 * The frame is looked up anew each time the locator is used, so this goes on working when one
 * article replaces another.
 */
const article = () => page.frameLocator('iframe').last();
const seeInArticle = (text: string | RegExp) => article().getByText(text).first().waitFor();
const back = () => page.getByTestId('nav_bar_left_btn').filter({ visible: true }).last();
const field = (name: string) => page.getByTestId(name).locator('input');

it('finds an article by a proposed term, follows a link and comes back; the server counts the reading', async () => {
  await page.getByTestId('tab_uptodate').click();
  // Typed with blanks on both sides, while the history is later expected to show the plain word.
  await field('upToDate_search_bar_input').fill(' pain ');
  await page.getByTestId('upToDate_search_bar_button').click();
  await see(page, 'Headache: evaluation');

  // A piece from the middle of a word is enough for the proposal 'Pain after shingles'.
  await field('upd_search_result_input').fill('shing');
  await page.getByTestId('prediction_0').getByText('Pain after shingles', { exact: true }).click();
  await see(page, 'Pain after shingles: advice for patients');
  await page.getByText('Pain after shingles: treatment').first().click();
  await page.getByTestId('dialog_right_btn').click();
  await seeInArticle(/Begin with a gabapentinoid/);
  await article().getByText('Cancer pain: evaluation').click();
  await seeInArticle(/New back pain in a patient with cancer/);
  await back().click();
  await seeInArticle(/Begin with a gabapentinoid/);
  await pressAgain(page, 'upd_detail_close');
  await page.getByTestId('upd_search_cancel').click();

  await see(page, 'Search History');
  await see(page, 'pain');
  // The closed article must leave no frame behind. The wait also comes before the comparison of
  // the list, which is made only once.
  await page.waitForFunction(() => !document.querySelector('iframe'));
  // Two articles were opened and the first was seen twice, yet it is listed once: going back
  // doesn't count as another reading.
  assert.deepEqual(told, [
    'CheckIn',
    '/reference/contents/pain-after-shingles/treatment',
    '/reference/contents/cancer-pain/evaluation',
    'CheckOut',
  ]);
});

it('says so when a page cannot be loaded, and loads it again', async () => {
  await page.route('**/reference/contents/**', (route) => route.abort());
  await page.getByTestId('upd_contents').click();
  await see(page, /function is unavailable at this time/);
  // unroute has to get the same pattern as route, or the page would stay blocked and the refresh
  // would fail too.
  await page.unroute('**/reference/contents/**');
  await page.getByTestId('reference_refresh').click();
  // The page is in Chinese; this entry means low back pain.
  await seeInArticle('腰痛');
});

it('signs in before the eyes of a member whom the site has forgotten', async () => {
  // Only the session is lost. What the application keeps in localStorage stays, so it still has
  // the account to sign in with.
  await context.clearCookies();
  await article().getByText('腰痛', { exact: true }).click();
  // This is the link for signing in. The test types neither name nor password, so reaching 疼痛医学,
  // pain medicine, means that the form was filled for the member.
  await article().getByText('登录', { exact: true }).click();
  await seeInArticle('疼痛医学');
  await article().getByText('腰痛', { exact: true }).click();
  await seeInArticle(/鼓励患者保持活动/);
  // The set covers every request of this page since it was opened: the password went to the
  // sign-in of the reference and to no other path.
  assert.deepEqual([...toldPassword], ['/reference/services/app/login/json']);
  await pressAgain(page, 'upd_detail_close');
});

/** Opens a page of the site as a phone does: with a script of the application, whose messages it collects. */
async function openWith(script: string, path: string) {
  const phone = await context.newPage();
  const messages: string[] = [];
  // The function must exist before the page loads, since the script below makes it the postMessage
  // of the WebView, and that script runs ahead of the page's own ones.
  await phone.exposeFunction('collect', (message: string) => void messages.push(message));
  // The second line is for the compiler of these tests, which names functions by a helper.
  await phone.addInitScript(`window.ReactNativeWebView={postMessage:collect};window.__name=(given)=>given;`);
  await phone.goto(server.address + path);
  await phone.evaluate(script);
  return { phone, messages };
}

it('puts scripts into the pages of phones that tell of the session and fill in the form', async () => {
  const hidden = await openWith(preInjectedUtdPage, '/reference/contents/search');
  // The messages arrive in this process, not in the page, so they are polled here: up to 100 turns
  // of 100 ms, about ten seconds. If 'Ready' never comes, the comparison below shows what did.
  for (let turn = 0; turn < 100 && !hidden.messages.includes('Ready'); turn++) await hidden.phone.waitForTimeout(100);
  assert.deepEqual(hidden.messages, ['Name', 'More', 'Ready']);
  await hidden.phone.close();

  const { phone } = await openWith(utdDetailScript(true), '/reference/login');
  const order = { type: 'MANUAL_LOGIN', username: 'lakeside-library', password: PASSWORD };
  // The order travels as JSON text in a message event. It is passed as an argument because a
  // function run in the page can't see the variables of the test.
  await phone.evaluate(
    (data) => void window.dispatchEvent(new MessageEvent('message', { data })),
    JSON.stringify(order),
  );
  await phone.getByText('疼痛医学').waitFor();
  await phone.close();
});

it('takes the session and the account away with the member', async () => {
  const held = () =>
    page.evaluate(() => Object.keys(localStorage).filter((key) => /upd(UserName|Password|Cookies)/.test(key)).length);
  // Proves first that there is something to take away; without this, the zeros at the end would
  // say nothing.
  assert.deepEqual([await held(), (await context.cookies()).length], [3, 1]);
  await page.getByTestId('tab_profile').click();
  await page.getByTestId('setting').click();
  await page.getByTestId('me_logout').click();
  await page.getByTestId('login_input').waitFor();
  // Cookies may go a moment after the sign-in form appears. This sees only those that scripts can
  // read, so the context is asked for its cookies as well.
  await page.waitForFunction(() => !document.cookie);
  assert.deepEqual([await held(), (await context.cookies()).length], [0, 0]);
});
