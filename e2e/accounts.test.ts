/*
 * Walks through signing in, registering, visiting without an account and recovering from failures,
 * as a person at a phone would. Each journey opens a browser context of its own into the shared
 * variables, and the hook closes it afterwards, so storage starts empty. The server and its
 * database stay the same throughout, which is why journeys that create an account use different
 * numbers or addresses. Codes and links are read from the server's log.
 */
import assert from 'node:assert/strict';
import { afterEach, it } from 'node:test';
import {
  agree,
  type BrowserContext,
  enterName,
  enterPassword,
  getCode,
  inFront,
  journeyServer,
  loseAnswer,
  openBeside,
  type Page,
  pauseBetweenPresses,
  Phone,
  pressAgain,
  SAMPLE,
  scroll,
  see,
  settled,
  showTiles,
  signIn,
  signInSaved,
  taken,
} from './application';

const server = journeyServer();
let context: BrowserContext;
let page: Page;

/**
 * Has to run before the helpers below are used without a window: their default is whatever page is
 * current at the time of the call.
 */
const open = async () => ({ context, page } = await Phone.open(server));
const shown = (testId: string, on = page) => on.getByTestId(testId).waitFor();
const press = (testId: string, on = page) => on.getByTestId(testId).click();

/** Presses a control, and goes back before the response arrives. The form that it was for is gone by then. */
async function leaveBeforeAnswer(testId: string, request: string) {
  // The promise runs its function at once, so this placeholder is replaced before anything can
  // call it.
  let answer = () => {};
  const left = new Promise<void>((resolve) => (answer = resolve));
  await page.route(request, async (route) => {
    // The server really handles the request here. Only the delivery of its response waits until
    // the form has gone.
    const response = await route.fetch();
    await left;
    await route.fulfill({ response });
  });
  // Has to be set up before the response is released, or the wait could miss it.
  const answered = page.waitForResponse(request);
  await press(testId);
  await page.goBack();
  await page.getByTestId(testId).waitFor({ state: 'detached' });
  answer();
  // Gives the application time to process the late response, so that any effect on the page now
  // open happens before the journey goes on.
  await taken(page, answered);
  await page.unroute(request);
}

afterEach(() => context.close());

it('keeps a member signed in through a reload, and one account in all windows of a browser', async () => {
  await open();
  await signIn(page, server);
  await page.reload();
  await shown('tab_profile');

  // A second page in the same context shares its storage. Signing out there has to bring the first
  // window to the sign-in form as well, and signing in again in the first has to bring the second
  // one back.
  const second = await openBeside(page, server);
  await press('tab_profile', second);
  await press('setting', second);
  await press('me_logout', second);
  await shown('login_input', second);
  await shown('login_input');

  await enterPassword(page, server, { phone: '13800000002' });
  await press('login_phone_submit');
  await shown('tab_feeds');
  await shown('tab_feeds', second);
});

it('asks a member to sign in again whose session has ended', async () => {
  await open();
  // Catches a request of the signed-in application for its authorization header. The wait begins
  // before signing in because the request may be sent during it.
  const asked = page.waitForRequest((request) => request.url().endsWith('/Tag/GetHomePageTabs'));
  await signIn(page, server);
  const { authorization } = (await asked).headers();
  // Ends the session directly at the server, so the application still believes that it is signed
  // in.
  await context.request.post(`${server.address}/mbl/User/Logout`, { headers: { authorization }, data: {} });
  // The next request shows that the session has ended. The application may send one before the tab is pressed.
  void press('tab_circle').catch(() => undefined);
  await shown('login_input');
  // The form has to offer the number of the member whose session ended. The field may not be drawn
  // yet, hence the optional access.
  await page.waitForFunction(
    (phone) => document.querySelector<HTMLInputElement>('[data-testid=login_input]')?.value === phone,
    SAMPLE.phone,
  );
});

it('shows the linked page once a member has signed in again whose session ended between two runs', async () => {
  await open();
  const asked = page.waitForRequest((request) => Boolean(request.headers().authorization));
  await signIn(page, server);
  const { authorization } = (await asked).headers();
  // Leaves the application, while its saved sign-in stays in the browser. The session then ends
  // with no window running that could notice.
  await page.goto('about:blank');
  await context.request.post(`${server.address}/mbl/User/Logout`, { headers: { authorization }, data: {} });
  await page.goto(`${server.address}/activityLink/article-clothes-line`);
  await enterPassword(page, server);
  await press('login_phone_submit');
  await shown('articleDetail_like_icon');
});

it("comes back from the legal pages to the question for consent with the browser's own button", async () => {
  await open();
  await page.getByTestId('policy_dialog').getByText('Privacy Policy').click();
  await shown('web_page_close');
  await page.goBack();
  await agree(page);
  await page.getByTestId('policy_dialog').waitFor({ state: 'detached' });
});

it('starts in English when the Chinese texts cannot be had', async () => {
  // The route is set up in the preparation step, which runs before the address is opened. Later,
  // the first request for the Chinese texts could slip through.
  ({ context, page } = await Phone.open(server, { locale: 'zh-CN' }, (opened) =>
    opened.route(/\/zh-[^/]*\.js/, (route) => route.abort()),
  ));
  await see(page, 'Visitor Mode');
  await page.unroute(/\/zh-[^/]*\.js/);
  // Nothing is reloaded or pressed here: the application has to fetch the texts again by itself
  // and change its language.
  await see(page, '游客模式');
});

it('serves a member whose browser refuses to store anything', async () => {
  ({ context, page } = await Phone.open(server, {}, (opened) =>
    opened.addInitScript(() => {
      // Replaces the storages before the page's own scripts run, so that merely reading one of
      // these properties throws.
      for (const storage of ['localStorage', 'sessionStorage', 'indexedDB'])
        Object.defineProperty(window, storage, {
          get() {
            throw new DOMException('Access is denied for this document.', 'SecurityError');
          },
        });
    }),
  ));
  // Proves that the block is in force. Without this check the journey could pass with storage
  // working as usual.
  await assert.rejects(page.evaluate(() => localStorage.length));
  await agree(page);
  // The steps are taken singly because signIn ends by looking into localStorage, which throws
  // here.
  await enterPassword(page, server);
  await press('login_phone_submit');
  await press('tab_profile');
  await press('setting');
  await press('languageSettings');
  await press('language_zh');
  await see(page, '语言');
});

it('signs a new member in with a code, after a wrong one', async () => {
  const phone = '13912345678';
  await open();
  await agree(page);
  const code = await getCode(page, server, phone);

  // Picks a code that is certain to be wrong, even if the server happened to send 0000.
  await page.getByTestId('login_code_input').fill(code === '0000' ? '1111' : '0000');
  await press('login_phone_submit');
  await see(page, 'The code is not correct.');
  // The number survives the failure, grouped as 3, 4 and 4 digits.
  assert.equal(await page.getByTestId('login_phone_input').inputValue(), '139 1234 5678');

  await page.getByTestId('login_code_input').fill(code);
  await pressAgain(page, 'login_phone_submit');
  await shown('enter_the_app');
});

it('signs a new member in although pictures with letters and the answer to a code request get lost', async () => {
  const phone = '13912345679';
  await open();
  await agree(page);
  // Each time the server draws another picture. The form gives up after the third, and the next press loses one, too.
  await page.route('**/User/GetImgAuthCode', loseAnswer, { times: 4 });
  await enterName(page, phone);
  const load = page.getByRole('button', { name: 'Load picture' });
  await load.click();
  await load.waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Show another picture' }).waitFor();
  // Four pictures were lost on their way and the fifth arrived, but the server logged them all.
  // The last letters belong to the picture on display.
  const letters = server.log.match(/(?<=^Picture code for 13912345679: ).*$/gm)!;
  assert.equal(letters.length, 5);
  await page.getByTestId('login_image_code_input').fill(letters.at(-1)!);

  await page.route('**/User/RequestAuthCodeV2', loseAnswer, { times: 1 });
  await press('login_get_code_btn');
  await see(page, /one that still arrives will not work/);
  await pauseBetweenPresses(page);
  // Reads only what is logged from this press on, so the code from the lost answer is not taken by
  // mistake.
  const code = await server.read(`Code for ${phone}`, () => press('login_get_code_btn'));
  await settled(page);
  await page.getByTestId('login_code_input').fill(code);
  await press('login_phone_submit');
  await shown('enter_the_app');
});

it('lets a visitor in without an account, who later signs in without losing the place', async () => {
  await open();
  await agree(page);
  await page.getByText('Visitor Mode').click();
  await page.getByTestId('content_summary').first().click();
  await press('articleDetail_like_icon');
  // The member who signs in, Chen Wei, is the author of what the visitor was reading.
  await enterPassword(page, server, { phone: '13800000002' });
  await press('login_phone_submit');
  await page.getByTestId('login_phone_submit').waitFor({ state: 'detached' });
  // Nobody follows himself, so the button has to go once the page knows that the reader is its
  // author.
  await page.getByTestId('follow_btn').waitFor({ state: 'detached' });
  // Listens before the press, so that a quick response is not missed. The check below then shows
  // that the server accepted the like.
  const liked = page.waitForResponse('**/FeedItem/Like');
  await pressAgain(page, 'articleDetail_like_icon');
  assert.equal((await (await liked).json()).error, undefined);
  await press('articleDetail_comment_input');
  await page.getByTestId('article_comment_input').fill('Written by a member');
  // Leaves the article with the comment unsent. Opening it again has to bring the draft back.
  await press('nav_bar_left_btn');
  await shown('tab_residency');
  await page.getByTestId('content_summary').first().click();
  await press('articleDetail_comment_input');
  assert.equal(await page.getByTestId('article_comment_input').inputValue(), 'Written by a member');
});

it('shows a visitor who signs in what the member sees, also on the pages below', async () => {
  await open();
  // Replaces the tiles of the home screen, so the only one, home_academy_0, opens the topic
  // directly.
  await showTiles(page, { 'For the night': ['tagPageList', { TagId: 'night-shift' }] });
  await agree(page);
  await page.getByText('Visitor Mode').click();
  await press('home_academy_0');
  await page.getByText('Opportunity', { exact: true }).click();
  await page.getByText('☕ 23:00').click();
  await page.getByText('Association of Night Doctors').filter({ visible: true }).last().click();
  await press('group_join');
  await enterPassword(page, server, { phone: '13800000002' });
  await press('login_phone_submit');
  // Chen Wei has joined long ago, and follows the topic.
  await shown('group_members');
  await page.getByTestId('group_join').waitFor({ state: 'detached' });
  // Two steps back lead from the group to the topic below it, which was opened as a visitor. It
  // has to show the member's own state, with the chosen tab still selected.
  for (let scenes = 0; scenes < 2; scenes++) await inFront(page.getByTestId('nav_bar_left_btn')).click();
  await page.getByTestId('follow_tag').getByText('Following').waitFor();
  await page.getByRole('tab', { name: 'Opportunity', selected: true }).waitFor();
});

it('brings a visitor who signs in back to the same clip and the same search', async () => {
  await open();
  await showTiles(page, { 'Find a course': ['courseSearch'] });
  await agree(page);
  await page.getByText('Visitor Mode').click();
  await press('home_academy_0');
  await page.getByTestId('course_search_input').locator('input').fill('plain');
  await page.getByText('Plain words for difficult findings').click();
  await press('course_tab_1');
  await press('course_clip_2');
  const film = () => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime);
  // Lets the clip play past two seconds, so that going on can be told from starting over.
  await page.waitForFunction(() => document.querySelector('video')!.currentTime > 2);
  await page.getByText('Bookmark', { exact: true }).click();
  const left = await film();
  await enterPassword(page, server, { phone: '13800000002' });
  await press('login_phone_submit');
  await page.getByTestId('login_phone_submit').waitFor({ state: 'detached' });
  // The video may be missing while the page is rebuilt, which counts as 0.
  await page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 1);
  // A clip left at 2.4 has to be read between 1.4 and 3.4. One that started over would be read at
  // about 1 and fail.
  assert.ok(Math.abs((await film()) - left) < 1);
  // Clips are counted from 0 in the list and from 1 in the file names, so course_clip_2 plays
  // plain-words-3.
  assert.match(await page.locator('video').evaluate((video: HTMLVideoElement) => video.src), /plain-words-3/);

  await press('video_back');
  await see(page, 'Plain words for difficult findings');
  assert.equal(await page.getByTestId('course_search_input').locator('input').inputValue(), 'plain');
});

it('brings a visitor who signs in back down the feed, also past its first page', async () => {
  await open();
  await agree(page);
  await page.getByText('Visitor Mode').click();
  const feed = page.getByTestId('home_feed');
  const scrolled = () => feed.evaluate(({ scrollTop }) => scrollTop);
  // Wheel turns go to whatever is under the mouse, so it has to rest on the feed first.
  await feed.getByTestId('like_icon').first().hover();
  // Takes at least 15 turns of 400. Waiting after each lets further entries load before the next
  // one.
  while ((await scrolled()) < 6000) {
    await scroll(page, 400);
    await settled(page);
  }
  const left = await scrolled();
  await inFront(feed.getByTestId('like_icon')).click();
  await enterPassword(page, server, { phone: '13800000002' });
  await press('login_phone_submit');
  // Allows for one turn less: from 6000, anything beyond 5600 will do. A feed that only loaded its
  // first page again would have to grow to get there.
  await page.waitForFunction(
    (place) => document.querySelector('[data-testid=home_feed]')!.scrollTop > place - 400,
    left,
  );
});

it('registers an address, reminds of its confirmation, and replaces a forgotten password', async () => {
  const address = 'new.doctor@example.com';
  await open();
  await agree(page);
  await enterName(page, address);
  await page.getByTestId('login_password_input').fill(SAMPLE.password);
  await press('login_email_submit');
  await see(page, 'Welcome to Halvora');
  // A reload before the sign-in is saved would lose it.
  await signInSaved(page);
  await page.reload();
  const link = await server.read(`Confirmation for ${address}`, () => press('check_email_resend'));
  await see(page, 'Send successfully');
  await page.goto(link);
  await see(page, 'your e-mail address is confirmed');

  await page.goto(server.address);
  await press('tab_profile');
  await press('setting');
  await press('me_logout');
  await enterName(page, address);
  await page.getByText('Forgot your password?').click();
  // Asks for a code and leaves the form early. The late response must not disturb the sign-in
  // form, from which the same way is taken again.
  await leaveBeforeAnswer('reset_next', '**/RequestAuthCodeByEmail');
  await pauseBetweenPresses(page);
  await page.getByText('Forgot your password?').click();
  const code = await server.read(`Code for ${address}`, () => press('reset_next'));
  await page.getByTestId('verify_code_input').fill(code);
  // The server sets the password and uses up the code, but the response is lost.
  await page.route('**/User/ResetPassword', loseAnswer, { times: 1 });
  await page.getByTestId('new_password').fill('Halvora#2');
  await page.getByTestId('confirm_password').fill('Halvora#2');
  await press('set_password_done');
  // Although the answer was lost, the application has to find out that the new password holds, and
  // to sign the member in with it.
  await see(page, 'Password changed successfully');
  await shown('tab_feeds');
});

it('tells of a wrong password, a missing network and a server that answers nonsense, and keeps what was typed', async () => {
  await open();
  await agree(page);
  await enterPassword(page, server, { password: 'Wrong#12' });
  await press('login_phone_submit');
  await see(page, 'The user name or the password is not correct.');

  // Cuts off the whole context, so the next attempt fails without any response.
  await context.setOffline(true);
  await pressAgain(page, 'login_phone_submit');
  await see(page, 'Please check your network connection and try again');
  await context.setOffline(false);

  // Stands in for a gateway whose answer is not JSON, a different failure from a refusal by the
  // server or a broken connection.
  await page.route('**/mbl/User/Login', (route) => route.fulfill({ body: '<html>Bad gateway</html>', status: 502 }));
  await pressAgain(page, 'login_phone_submit');
  await see(page, 'Request failed. Please try again later');

  await page.unroute('**/mbl/User/Login');
  // Three failed attempts have not cleared the field. Only the password is replaced before the
  // last one, so the rest of the form has to be intact too.
  assert.equal(await page.getByTestId('login_password_input').inputValue(), 'Wrong#12');
  await page.getByTestId('login_password_input').fill(SAMPLE.password);
  await pressAgain(page, 'login_phone_submit');
  await shown('tab_feeds');
});
