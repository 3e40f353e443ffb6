/*
 * Tests the frame around the scenes: the phone in a wide window, pushes, links, rich text and the
 * behaviour without a network or server. One signed-in page serves nearly all tests and is loaded
 * anew before each, so scenes don't carry over but storage and the server's data do. Pushes are
 * sent through an address of the test server and reach the application over its web socket, which
 * is why a start counts as finished only when a new socket is open.
 */
import assert from 'node:assert/strict';
import { before, beforeEach, it } from 'node:test';
import {
  agree,
  journeyServer,
  type Page,
  Phone,
  SAMPLE,
  scroll,
  see,
  settled,
  signedIn,
  signInSaved,
  taken,
} from './application';

const server = journeyServer();
let page: Page;

// void makes the callback return nothing instead of the page.
before(async () => void (page = await signedIn(server)));
async function start() {
  // The server may mistake the connection of the previous page for one that still listens to pushes.
  const line = page.waitForEvent('websocket');
  // The wait for the socket was begun before this load, so a connection made early in it isn't
  // missed.
  await page.goto(server.address);
  await line;
  await settled(page);
}
beforeEach(start);

/** Sends the member a push, as soon as the application listens. */
async function push(trial: { message?: object; body?: string; isOpened?: boolean }) {
  const request = {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ account: SAMPLE.phone, ...trial }),
  };
  // The server answers with the number of windows it reached. Zero means that nobody listens yet,
  // so it tries again after 50 ms, up to 100 times. It returns on the first success, which keeps a
  // push from being counted twice.
  for (let tries = 0; tries < 100; tries++) {
    const { windows } = (await (await fetch(`${server.address}/dev/push`, request)).json()) as { windows?: number };
    if (windows) return;
    await page.waitForTimeout(50);
  }
  assert.fail('The application does not listen to pushes');
}

it('runs in a phone of its own in the middle of a wide window, also of one that was narrow at first', async () => {
  const screen = { width: 1280, height: 900 };
  // The screen is wide from the start and only the window is narrow, so the frame must be there
  // before the window grows.
  const { page: desk, context } = await Phone.open(server, { screen, viewport: { width: 500, height: 900 } });
  const phone = desk.frameLocator('iframe[title=Halvora]');
  await phone.getByTestId('policy_agree').click();
  await phone.getByText('Visitor Mode').click();
  await phone.getByTestId('tab_feeds').waitFor();
  const width = () => desk.locator('iframe').evaluate(({ clientWidth }) => clientWidth);
  // In the narrow window the phone takes the full width; in the wide one, below, it stops at 430.
  // Both are read without waiting, so the width must follow the window at once.
  assert.equal(await width(), 500);
  await desk.setViewportSize(screen);
  assert.equal(await width(), 430);
  await context.close();
});

const article = 'article-clothes-line';
const ARTICLE_TITLE = '一根晾衣绳：把治疗目标还给患者';

it('counts what pushes tell of until the server corrects it, lets a broken one pass, and opens what a tapped notification is about', async () => {
  // The server is asked for its own count some seconds after the start.
  const counted = page.waitForResponse('**/GetNewInfoNumbers');
  await start();
  await taken(page, counted);
  const unread = page.getByTestId('message_alert');
  const before = Number(await unread.innerText());
  // The empty function only gives the variable a value until the promise hands over its resolver.
  let correct = () => {};
  const seen = new Promise<void>((resolve) => (correct = resolve));
  // Holds back the server's count until correct() is called. Otherwise it could overwrite the
  // number that the application adds up by itself.
  await page.route('**/GetNewInfoNumbers', async (route) => {
    await seen;
    await route.continue();
  });
  await push({ message: { Type: 'NewChatMessage' } });
  await unread.getByText(String(before + 1), { exact: true }).waitFor();
  // This is cut-off JSON. With 4 unread at first, the badge goes to 5, ignores this push, goes to
  // 6 with the next one and returns to 4 when the server's count is let through.
  await push({ body: '{"Type":' });
  await push({ message: { Type: 'NewChatMessage' } });
  await unread.getByText(String(before + 2), { exact: true }).waitFor();
  correct();
  await unread.getByText(String(before), { exact: true }).waitFor();

  await push({ message: { Type: 'FeedItemRecommend', FeedItemId: article }, isOpened: true });
  await see(page, ARTICLE_TITLE);
});

it('keeps what was picked in a window while a tapped notification hides it', async () => {
  await page.getByTestId('share_icon').first().click();
  await page.getByTestId('sendToHalvoraFriend').click();
  await page.getByTestId('create_new_chat').click();
  await page.getByRole('checkbox', { name: 'Sofia Alvarez' }).click();
  await see(page, 'Done(1/9)');
  await push({ message: { Type: 'FeedItemRecommend', FeedItemId: article }, isOpened: true });
  // The window is really taken out of the document, so the picked friend must be remembered
  // elsewhere to be there on the way back.
  await page.getByText('Done(1/9)').waitFor({ state: 'detached' });
  await page.getByTestId('nav_bar_left_btn').filter({ visible: true }).last().click();
  await see(page, 'Done(1/9)');
});

it('shows the notifications, marks the one that is opened, deletes one, and lists what is behind a group', async () => {
  await page.getByTestId('message_alert').click();
  await page.getByTestId('notice_tab').click();
  // The locator searches again on each use, so it still finds the card after the details were
  // opened and closed.
  const card = (text: string) => page.getByTestId('notification_card').filter({ hasText: text });
  const reply = card('Gu Mingzhe replied');
  await reply.getByTestId('notification_new').waitFor();
  await reply.click();
  await see(page, 'Details');
  await page.getByTestId('nav_bar_left_btn').filter({ visible: true }).click();
  await reply.getByTestId('notification_new').waitFor({ state: 'detached' });

  await reply.getByTestId('notification_more').click();
  await page.getByText('Delete', { exact: true }).last().click();
  await reply.waitFor({ state: 'detached' });

  await card('Live now').click();
  await see(page, 'New checklist');
});

it('opens links, those for members only for them', async () => {
  await page.goto(`${server.address}/activityLink/${article}`);
  await see(page, ARTICLE_TITLE);

  const { page: visitor, context } = await Phone.open(server);
  await agree(visitor);
  await visitor.getByText('Visitor Mode').click();
  await visitor.getByTestId('tab_feeds').waitFor();
  await signInSaved(visitor);
  // The same kind of link that opens for a member leads a visitor to the sign-in.
  await visitor.goto(`${server.address}/pointCenterLink`);
  await visitor.getByTestId('login_input').waitFor();
  await context.close();
});

it('gives rich text the room that it needs, opens its links, and lets no script in it or behind a link do harm', async () => {
  // If it ran, it would send a message to the application and add a word to the last paragraph,
  // where the test can see it.
  const harmful = `parent.postMessage('app:/debugInfo', '*'); last.append(' Taken.')`;
  // The real answer is fetched and only its HTML replaced, so the rest of the article stays as the
  // server sends it.
  await page.route('**/FeedItem/GetFeedItemDetail?*', async (route) => {
    const response = await route.fetch();
    const reply = await response.json();
    // Sixty paragraphs make the article long enough for its height to matter.
    const lines = '<p>A line of the article.</p>'.repeat(60);
    reply.data.HtmlContent = `<p><a href="https://other.example/page">Read on</a></p>${lines}
      <p id="last">The end.</p><script>${harmful}</script><img src="data:," onerror="${harmful}">`;
    await route.fulfill({ json: reply });
  });
  // A member can upload a page, and post a link that leads there by way of another site.
  const readsStorage = `try { localStorage.length; document.write('Inside') } catch { document.write('Shut out') }`;
  // Answers an address with a page that holds nothing but the given script.
  const answer = (address: string, script: string) =>
    page.route(address, (route) =>
      route.fulfill({ contentType: 'text/html', body: `<body><script>${script}</script></body>` }),
    );
  // The detour ends at the server's own address. A page from there could normally read the storage
  // of the application, so the address alone must not decide.
  await answer('https://other.example/page', `location = '${server.address}/uploaded.html'`);
  await answer('**/uploaded.html', readsStorage);

  await push({ message: { Type: 'FeedItemRecommend', FeedItemId: article }, isOpened: true });
  const frame = page.frameLocator('iframe');
  // The exact match fails if either script has run, as the text would then be 'The end. Taken.'
  await frame.getByText('The end.', { exact: true }).waitFor();
  const needed = await frame.locator('body').evaluate((body) => body.scrollHeight);
  // The frame must be just as high as its content, so that the article scrolls with the scene and
  // not inside the frame.
  await page.waitForFunction((height) => document.querySelector('iframe')?.clientHeight === height, needed);

  await frame.getByText('Read on').click();
  // Reading localStorage throws in a frame that is cut off from its origin, and the page then
  // writes 'Shut out'.
  await page.frameLocator('iframe').last().getByText('Shut out').waitFor();
  // The page is used by the next tests, which need the real answers again.
  await page.unrouteAll();
});

it('lays the offline view over what is being read, which is found again as it was', async () => {
  await push({ message: { Type: 'FeedItemRecommend', FeedItemId: article }, isOpened: true });
  await see(page, ARTICLE_TITLE);
  const title = page.getByText(ARTICLE_TITLE).last();
  // The text must be in place before anything is measured, since a frame that grows later could
  // shift the position.
  await page.frameLocator('iframe').locator('p').first().waitFor();
  await title.hover();
  await scroll(page, 250);
  const before = await title.boundingBox();

  await page.context().setOffline(true);
  await see(page, 'Please check your network connection and try again');
  // A browser has no network settings to open, so the button must be missing. The message was
  // awaited above, so the view is there when this counts.
  assert.equal(await page.getByText('OPEN NETWORK SETTINGS').count(), 0);
  await page.context().setOffline(false);
  await page.getByText('Please check your network connection and try again').first().waitFor({ state: 'detached' });
  // The same position to the pixel means that the article was only covered, neither loaded anew
  // nor scrolled back.
  assert.deepEqual(await title.boundingBox(), before);
});

it('waits for a server that is away, and then goes on', async () => {
  // The port is kept because the open page goes on asking the address it was loaded from.
  const port = Number(new URL(server.address).port);
  await server.stop();
  await page.getByTestId('tab_circle').click();
  await see(page, 'Failed to load content. Please check your network connection.');
  await server.start(port);
  // Nothing is pressed after the server is back: the application has to try again by itself.
  await see(page, 'Hot Circles');
  await page.getByTestId('tab_circle').locator('img').waitFor();
});
