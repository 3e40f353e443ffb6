/*
 * Plays out a conversation between two members on two phones that share one server, and checks
 * what each side sees while lines are slow, cut or refused. The tests run one after another and
 * hand on their state: both pages, the room each has open, and messages that failed earlier.
 * Trouble is staged with route handlers on one page, and a test takes its handlers off before it
 * ends, because the next one needs the real server. Where the order of events matters, a promise
 * holds an answer back until the test releases it.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import type { APIResponse } from 'playwright-core';
import {
  type BrowserContext,
  inFront,
  journeyServer,
  openBeside,
  type Page,
  pause,
  pauseBetweenPresses,
  pickFromPanel,
  Phone,
  scroll,
  see,
  settled,
  signIn,
  watchRows,
} from './application';

const server = journeyServer();
let lin: Page;
let chen: Page;
/**
 * Kept beside the page because the connection is cut for a whole browser context, not for a single
 * page.
 */
let linsPhone: BrowserContext;

const shown = (page: Page, testId: string) => inFront(page.getByTestId(testId));
const goBack = (page: Page) => shown(page, 'nav_bar_left_btn').click();
const openMessages = (page: Page) => shown(page, 'message_alert').click();
/**
 * Clicking fails when several elements match, so hidden copies of the name are filtered out first.
 */
const openChat = (page: Page, name: string) => page.getByText(name, { exact: true }).filter({ visible: true }).click();

/**
 * Filling replaces whatever the field holds, so a draft left there is overwritten and does not
 * become part of the message.
 */
async function write(page: Page, text: string) {
  await shown(page, 'chat_text_input').fill(text);
  await shown(page, 'chat_text_input').press('Enter');
}
const message = (page: Page, text: string) => shown(page, 'chat_messages').getByText(text, { exact: true });

/** The messages in the open room that begin with the word. */
const written = (page: Page, word: string) =>
  shown(page, 'chat_messages')
    .getByText(new RegExp(`^${word}`))
    .allTextContents();

// Lin ends inside the room with Chen Wei, while Chen stays at the list of messages. The first test
// opens the room on Chen's side, and later tests count on both being in it.
before(async () => {
  ({ page: lin, context: linsPhone } = await Phone.open(server));
  ({ page: chen } = await Phone.open(server));
  await Promise.all([signIn(lin, server), signIn(chen, server, { phone: '13800000002' })]);
  await openMessages(lin);
  await openMessages(chen);
  await openChat(lin, 'Chen Wei');
  await shown(lin, 'chat_text_input').waitFor();
});

it('shows each message on the other side at once', async () => {
  await openChat(chen, 'Lin Yue');
  await shown(chen, 'chat_text_input').waitFor();
  await write(lin, 'Ward round at nine?');
  await message(chen, 'Ward round at nine?').waitFor();
  await write(chen, 'Yes, room 12');
  await message(lin, 'Yes, room 12').waitFor();
});

it('shows an own message within a tenth of a second, however long the server takes', async () => {
  // The empty function is only a placeholder: the promise runs its callback at once, so answer
  // already holds the real resolve before the route below can be reached.
  let answer = () => {};
  const answered = new Promise<void>((resolve) => (answer = resolve));
  await lin.route('**/Chat/CreateMessage', async (route) => {
    await answered;
    await route.continue();
  });
  const waited: number[] = [];
  const isQuick = () => waited.some((time) => time < 100);
  // A machine that is busy with something else can hold up one of them.
  for (let tries = 1; tries <= 3 && !isQuick(); tries++) {
    const text = `Written quickly ${tries}`;
    if (waited.length) await pauseBetweenPresses(lin);
    await shown(lin, 'chat_text_input').fill(text);
    // The time is taken inside the page. Clicking and looking from the test would add the round
    // trips between test and browser, which could use up much of the 100 ms being measured.
    const time = await shown(lin, 'send').evaluate(async (button, written) => {
      const start = performance.now();
      (button as HTMLElement).click();
      // The lists are collected after the click, and the last one in the document is watched. The
      // loop looks once per animation frame, so the result is exact to about one frame.
      const lists = document.querySelectorAll('[data-testid=chat_messages]');
      while (!lists[lists.length - 1].textContent?.includes(written)) await new Promise(requestAnimationFrame);
      return performance.now() - start;
    }, text);
    waited.push(Math.round(time));
  }
  // One quick try is enough. With times of 140 and 60 ms the loop stops after the second try and
  // this passes; with 140, 130 and 120 it fails and names all three.
  assert.ok(isQuick(), `It took ${waited.join(', ')} ms`);
  // All held requests wait on the same promise, so this lets every one of them go. Only the first
  // text is awaited below, since the number of tries varies but there is always a first.
  answer();
  await message(chen, 'Written quickly 1').waitFor();
  await lin.unroute('**/Chat/CreateMessage');
});

it('loses and doubles nothing over a lost connection, and sends again what failed', async () => {
  await linsPhone.setOffline(true);
  await write(lin, 'Test: from the lift');
  // The failure has to be visible before the line comes back, otherwise the message might simply
  // go out late and nothing would be left to send again.
  await lin.getByLabel('Resend').waitFor();
  await write(chen, 'Test: while you were away');
  await message(chen, 'Test: while you were away').waitFor();
  await linsPhone.setOffline(false);
  await message(lin, 'Test: while you were away').waitFor();

  // The room is left and entered again: the failed message is still there.
  await goBack(lin);
  await pauseBetweenPresses(lin);
  await openChat(lin, 'Chen Wei');
  await lin.getByLabel('Resend').click();
  await message(chen, 'Test: from the lift').waitFor();
  await lin.getByLabel('Resend').waitFor({ state: 'detached' });
  const expected = ['Test: from the lift', 'Test: while you were away'];
  // The two sides may hold the messages in a different order, so they are sorted before comparing.
  // A doubled message would make the array longer than the expected two and fail here.
  assert.deepEqual((await written(lin, 'Test')).sort(), expected);
  assert.deepEqual((await written(chen, 'Test')).sort(), expected);
});

/** A photo so full of detail that it takes a second, smaller form. */
const takePhoto = (page: Page, width: number, height: number) =>
  page.evaluate(
    ([right, bottom]) => {
      const canvas = Object.assign(document.createElement('canvas'), { width: right, height: bottom });
      const context = canvas.getContext('2d')!;
      const detail = context.createImageData(right, bottom);
      // Each pixel has four bytes, and the last one (at 3, 7, 11 and so on) is its opacity, kept
      // at 255. The others are random, because noise hardly compresses and makes a large JPEG.
      detail.data.forEach((_, at) => (detail.data[at] = at % 4 === 3 ? 255 : Math.random() * 255));
      context.putImageData(detail, 0, 0);
      return canvas.toDataURL('image/jpeg').split(',')[1];
    },
    [width, height],
  );

async function sendPhoto(page: Page, width: number, height: number) {
  const buffer = Buffer.from(await takePhoto(page, width, height), 'base64');
  await pauseBetweenPresses(page);
  // Waiting starts before the panel is used: the file chooser may open during that call, and an
  // event that has already passed is not delivered later.
  const chosen = page.waitForEvent('filechooser');
  await pickFromPanel(page, 'select');
  await (await chosen).setFiles({ name: 'photo.jpg', mimeType: 'image/jpeg', buffer });
}

const photos = (page: Page) => shown(page, 'chat_messages').getByLabel('Picture', { exact: true });

it('brings photos whole and in their order, or not at all when the application ends before', async () => {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  const sendSeries = async (text: string) => {
    await sendPhoto(lin, 1200, 1600);
    // Listening starts before the second photo is picked, so that a quick answer from the storage
    // is not missed.
    const isStored = lin.waitForResponse('**/oss/*/');
    await sendPhoto(lin, 400, 300);
    await write(lin, text);
    await isStored;
    await settled(lin);
  };
  // The line is slow for whatever is large.
  await lin.route('**/oss/*/', async (route) => {
    if (route.request().postDataBuffer()!.length > 1_000_000) await released;
    await route.continue();
  });
  await sendSeries('Left, then right');
  // Reloading ends the application while the large photo is still held. The small photo and the
  // text wait behind it, so all three have to come back as failed. Counting in nth starts at 0, so
  // nth(2) further down needs three of them.
  await lin.reload();
  await openMessages(lin);
  await lin.getByLabel('Not sent').waitFor();
  await see(lin, 'Left, then right');
  await openChat(lin, 'Chen Wei');
  await lin.getByLabel('Resend').nth(2).waitFor();
  // The small photo could have been delivered on its own. That none is there shows that nothing
  // overtook the large one.
  assert.equal(await photos(chen).count(), 0);

  await sendSeries('Before, then after');
  assert.equal(await message(chen, 'Before, then after').count(), 0);
  // Another window shows the message as failed, but does not send it either.
  const other = await openBeside(lin, server);
  await openMessages(other);
  await openChat(other, 'Chen Wei');
  // The list begins with the newest, so this is a message of the second series, which the first
  // window still has in hand. The failed ones of the first series come further down.
  await other.getByLabel('Resend').first().click();
  await see(other, 'It is still being sent');
  await other.close();
  release();
  await message(chen, 'Before, then after').waitFor();
  // The newest comes first. Photos have their own heights once they are loaded.
  const [after, before] = await photos(chen).all();
  // Checks the order by shape: 1200 by 1600 is upright and 400 by 300 is lying, so at equal width
  // the first is higher. Waiting is needed because the heights are right only after loading.
  await chen.waitForFunction(
    ([first, second]) => first!.clientHeight > second!.clientHeight,
    await Promise.all([before.elementHandle(), after.elementHandle()]),
  );
  await before.click();
  // A natural width of 1200 shows that the photo was opened at its full size and not in a reduced
  // form.
  await chen.waitForFunction(() => [...document.images].some(({ naturalWidth }) => naturalWidth === 1200));
  await chen.getByTestId('close_picture').click();
  await lin.unroute('**/oss/*/');
});

it('makes a large photo smaller also when it is sent again', async () => {
  const failed = lin.getByLabel('Resend');
  // Failed messages of the earlier test are still in the room, so they are counted first. With 3
  // of them, nth(3) is the fourth button, which appears only when the new photo has failed as
  // well.
  const before = await failed.count();
  await lin.route('**/oss/*/', (route) => route.abort());
  await sendPhoto(lin, 1200, 1600);
  await failed.nth(before).waitFor();
  await lin.unroute('**/oss/*/');
  const sent = lin.waitForRequest('**/PostUploadedImageMessage');
  // The newest comes first, so this resends the photo that has just failed and not one from an
  // earlier test. The wait for its request is already running by then.
  await failed.first().click();
  assert.equal((await sent).postDataJSON().Original, true);
});

it('sends what waits behind a photo that hangs once that is given up', async () => {
  // A handler that neither continues, answers nor aborts leaves the request open, which is how the
  // photo hangs without failing.
  await lin.route('**/oss/*/', () => undefined);
  await sendPhoto(lin, 400, 300);
  await write(lin, 'Stop the aspirin');
  await write(chen, 'Which drug?');
  await lin.locator('[aria-live]').getByText('Chen Wei: Which drug?').waitFor({ state: 'attached' });
  // Holding the button down for 800 ms is a long press, which opens the action sheet. Its first
  // entry gives up the photo, and the text behind it can go out.
  await photos(lin).first().click({ delay: 800 });
  await lin.getByTestId('action_sheet_item_0').click();
  await message(chen, 'Stop the aspirin').waitFor();
  await lin.unroute('**/oss/*/');
});

it('shows what comes while a chat is being entered', async () => {
  await goBack(lin);
  const answers: Promise<APIResponse>[] = [];
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  // The server is asked at once, but its answer is kept from the page until release. The promise
  // is noted before it is awaited, so the test can wait for the answer and count how often the
  // chat was entered.
  await lin.route('**/Chat/EnterSessionById', async (route) => {
    const answer = route.fetch();
    answers.push(answer);
    const response = await answer;
    await released;
    await route.fulfill({ response });
  });
  // Hears only web sockets that open after this call, so it has to be set up before the chat is
  // opened. The cast merely satisfies the typings; the event passed in is the one listened to.
  const frame = (event: 'framesent' | 'framereceived', text: string) =>
    new Promise<void>((resolve) =>
      lin.on('websocket', (line) =>
        line.on(event as 'framesent', ({ payload }) => String(payload).includes(text) && resolve()),
      ),
    );
  // A quick machine sends and hears the first words by plain requests, before the line has become a web socket.
  const joined = Promise.race([
    frame('framesent', 'userjoin'),
    lin.waitForRequest((request) => Boolean(request.postData()?.includes('userjoin'))),
  ]);
  const told = Promise.race([
    frame('framereceived', 'Just now'),
    lin.waitForResponse(
      async (response) =>
        response.url().includes('socket.io') && (await response.text().catch(() => '')).includes('Just now'),
    ),
  ]);
  await openChat(lin, 'Chen Wei');
  await joined;
  await Promise.all(answers);
  // Written after the answer was fetched and before the page gets it. The answer therefore cannot
  // contain these words, and they appear only if the page keeps what the live line brought in the
  // meantime.
  await write(chen, 'Just now');
  await told;
  release();
  await message(lin, 'Just now').waitFor();
  assert.equal(answers.length, 1, 'the chat was entered more than once');
  await lin.unroute('**/Chat/EnterSessionById');
});

it('shows what the member writes and sends in another window', async () => {
  const other = await openBeside(lin, server);
  await openMessages(other);
  await openChat(other, 'Chen Wei');
  const field = (window: Page) => shown(window, 'chat_text_input');
  const holds = async (window: Page, text: string) =>
    window.waitForFunction(([input, wanted]) => (input as HTMLTextAreaElement).value === wanted, [
      await field(window).elementHandle(),
      text,
    ] as const);
  await field(lin).fill('From my desk');
  await holds(other, 'From my desk');
  await shown(other, 'send').click();
  await message(lin, 'From my desk').waitFor();
  // What has been sent there is no draft here.
  await holds(lin, '');
  // The sending window could show its message twice, once from its own sending and once from the
  // server's news of it.
  assert.equal(await message(other, 'From my desk').count(), 1);
  await other.close();
});

/** Gives the next chat thousands of messages. The server returns the latest `first` of them when it is entered. */
async function fillChat(page: Page, first: number) {
  // Set when the chat is entered and used as the pattern for all the made-up messages. A page of
  // earlier messages asked for before that would fail, because there is no time to count back
  // from.
  let last: { createdAt: number };
  // Number 0 is the newest, and each following one is older by one. The text grows with the
  // remainder by nine, so the heights differ: Number 10 ends in one "and so on", Number 17 in
  // eight. Only multiples of nine, such as 108 and 252, have the bare text that an exact search
  // finds.
  const messages = (from: number, count: number) =>
    Array.from({ length: count }, (_, at) => ({
      ...last,
      _id: `many-${from + at}`,
      createdAt: last.createdAt - from - at,
      text: `Number ${from + at}${' and so on'.repeat((from + at) % 9)}`,
    }));
  await page.route('**/Chat/EnterSessionById', async (route) => {
    const reply = await (await route.fetch()).json();
    [last] = reply.data.LatestMessages;
    reply.data.LatestMessages = messages(0, first);
    await route.fulfill({ json: reply });
  });
  await page.route('**/Chat/GetMessages?*', (route) => {
    // Continues where the page stopped: a skip of 40 yields Number 40 to Number 59. The supply
    // never ends, so nothing but the application itself stops the loading.
    const skip = Number(new URL(route.request().url()).searchParams.get('skip'));
    return route.fulfill({ json: { data: messages(skip, 20) } });
  });
}

it('stays at the oldest message held after a jump there, in place of loading page after page', async () => {
  await fillChat(lin, 20);
  await goBack(lin);
  await openChat(lin, 'Chen Wei');
  await shown(lin, 'chat_messages').hover();
  while (!(await message(lin, 'Number 108').isVisible())) await scroll(lin, -300);
  await write(lin, 'And now back to the beginning');
  await settled(lin);
  let asked = 0;
  // Counting begins once the room has settled, so the pages loaded while scrolling to Number 108
  // are left out. A matching address adds 1, any other 0.
  lin.on('request', (request) => (asked += Number(request.url().includes('/Chat/GetMessages?'))));
  await shown(lin, 'chat_messages').evaluate((list) => {
    // The browser limits this to the furthest position possible. As the list begins with the
    // newest, that is the oldest message held.
    list.scrollTop = list.scrollHeight;
  });
  await pause(lin, 3000);
  // Two more follow at times, when an answer comes before the next frame.
  assert.ok(asked < 10, `${asked} pages were loaded`);
  await lin.unroute('**/Chat/EnterSessionById');
  await lin.unroute('**/Chat/GetMessages?*');
});

it('scrolls through thousands of messages without a gap and with few of them mounted', async () => {
  await fillChat(lin, 5000);
  await goBack(lin);
  await openChat(lin, 'Chen Wei');
  // Watching starts before the first scroll and is read after the last, so the figures cover the
  // whole way and not just its end.
  const seen = await watchRows(message(lin, 'Number 0'));
  await shown(lin, 'chat_messages').hover();
  while (!(await message(lin, 'Number 252').isVisible())) await scroll(lin, -300);
  const { rows, gap } = await seen.jsonValue();
  // The lower bound matters too: a watch that saw no rows at all would otherwise pass.
  assert.ok(rows > 10 && rows <= 80, `${rows} messages were mounted`);
  assert.ok(gap < 1, `${gap} points of the room stayed empty`);
  await lin.unroute('**/Chat/EnterSessionById');
  await lin.unroute('**/Chat/GetMessages?*');
});

it('keeps a half-written message past the end of the application', async () => {
  await shown(lin, 'chat_text_input').fill('About tomorrow');
  // The text is saved when the application goes to the background, and a little later in any case.
  await lin.waitForFunction(() => Object.keys(localStorage).some((key) => key.includes('keptText')));
  await lin.reload();
  await openMessages(lin);
  // Another chat is opened first, to show that the draft belongs to its own room and does not turn
  // up elsewhere.
  await openChat(lin, 'Tang Xiaoyu');
  await shown(lin, 'chat_text_input').waitFor();
  assert.equal(await shown(lin, 'chat_text_input').inputValue(), '');
  await goBack(lin);
  await openChat(lin, 'Chen Wei');
  await lin.waitForFunction(() =>
    [...document.querySelectorAll('textarea')].some(({ value }) => value === 'About tomorrow'),
  );
});

it('leaves a server in peace that cannot bring the earlier messages, until the member scrolls on', async () => {
  let asked = 0;
  await lin.route('**/Chat/GetMessages?*', (route) => {
    asked += 1;
    return route.fulfill({ status: 500 });
  });
  await goBack(lin);
  await pauseBetweenPresses(lin);
  await openChat(lin, 'Tang Xiaoyu');
  await shown(lin, 'chat_messages').hover();
  // Scrolls until the first request has been refused. The pause that follows gives repeated
  // attempts time to show up in the count.
  while (!asked) await scroll(lin, -300);
  await pause(lin, 1500);
  assert.ok(asked <= 3, `It was asked ${asked} times`);

  await lin.unroute('**/Chat/GetMessages?*');
  const rounds = lin.waitForResponse('**/Chat/GetMessages?*');
  // Moves away from the old end and back to it, which is a new scroll by the member. The server
  // answers again by now, and the page has to ask it.
  await scroll(lin, 300);
  await scroll(lin, -300);
  await rounds;
});
