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
  Phone,
  scroll,
  signIn,
  watchRows,
} from './application';

const server = journeyServer();
let lin: Page;
let chen: Page;
let linsPhone: BrowserContext;

const shown = (page: Page, testId: string) => inFront(page.getByTestId(testId));
const goBack = (page: Page) => shown(page, 'nav_bar_left_btn').click();
const openMessages = (page: Page) => shown(page, 'message_alert').click();
const openChat = (page: Page, name: string) => page.getByText(name, { exact: true }).filter({ visible: true }).click();

async function write(page: Page, text: string) {
  await shown(page, 'chat_text_input').fill(text);
  await shown(page, 'chat_text_input').press('Enter');
}
const message = (page: Page, text: string) => shown(page, 'chat_messages').getByText(text, { exact: true });

/** Those of the open room that begin with the word. */
const written = (page: Page, word: string) =>
  shown(page, 'chat_messages')
    .getByText(new RegExp(`^${word}`))
    .allTextContents();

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
    const time = await shown(lin, 'send').evaluate(async (button, written) => {
      const start = performance.now();
      (button as HTMLElement).click();
      const lists = document.querySelectorAll('[data-testid=chat_messages]');
      while (!lists[lists.length - 1].textContent?.includes(written)) await new Promise(requestAnimationFrame);
      return performance.now() - start;
    }, text);
    waited.push(Math.round(time));
  }
  assert.ok(isQuick(), `It took ${waited.join(', ')} ms`);
  answer();
  await message(chen, 'Written quickly 1').waitFor();
  await lin.unroute('**/Chat/CreateMessage');
});

it('loses and doubles nothing over a lost connection, and sends again what failed', async () => {
  await linsPhone.setOffline(true);
  await write(lin, 'Test: from the lift');
  await lin.getByLabel('Resend').waitFor();
  await write(chen, 'Test: while you were away');
  await message(chen, 'Test: while you were away').waitFor();
  await linsPhone.setOffline(false);
  await message(lin, 'Test: while you were away').waitFor();

  // The room is left and entered again: the failed message is still there.
  await goBack(lin);
  await openChat(lin, 'Chen Wei');
  await lin.getByLabel('Resend').click();
  await message(chen, 'Test: from the lift').waitFor();
  await lin.getByLabel('Resend').waitFor({ state: 'detached' });
  const expected = ['Test: from the lift', 'Test: while you were away'];
  assert.deepEqual((await written(lin, 'Test')).sort(), expected);
  assert.deepEqual((await written(chen, 'Test')).sort(), expected);
});

it('shows what comes while a chat is being entered', async () => {
  await goBack(lin);
  const answers: Promise<APIResponse>[] = [];
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await lin.route('**/Chat/EnterSessionById', async (route) => {
    const answer = route.fetch();
    answers.push(answer);
    const response = await answer;
    await released;
    await route.fulfill({ response });
  });
  const told = new Promise<void>((resolve) =>
    lin.on('websocket', (line) =>
      line.on('framereceived', ({ payload }) => String(payload).includes('Just now') && resolve()),
    ),
  );
  await openChat(lin, 'Chen Wei');
  // The chat is entered again once its room hears of new messages.
  while (answers.length < 2) await lin.waitForTimeout(20);
  await Promise.all(answers);
  await write(chen, 'Just now');
  await told;
  release();
  await message(lin, 'Just now').waitFor();
  await lin.unroute('**/Chat/EnterSessionById');
});

it('shows what the member writes in another window', async () => {
  const other = await openBeside(lin, server);
  await openMessages(other);
  await openChat(other, 'Chen Wei');
  await shown(other, 'chat_text_input').waitFor();
  await write(other, 'From my desk');
  await message(lin, 'From my desk').waitFor();
  assert.equal(await message(other, 'From my desk').count(), 1);
  await other.close();
});

it('scrolls through thousands of messages without a gap and with few of them mounted', async () => {
  await lin.route('**/Chat/EnterSessionById', async (route) => {
    const reply = await (await route.fetch()).json();
    const [last] = reply.data.LatestMessages;
    reply.data.LatestMessages = Array.from({ length: 5000 }, (_, at) => ({
      ...last,
      _id: `many-${at}`,
      createdAt: last.createdAt - at,
      text: `Number ${at}${' and so on'.repeat(at % 9)}`,
    }));
    await route.fulfill({ json: reply });
  });
  await goBack(lin);
  await openChat(lin, 'Chen Wei');
  const seen = await watchRows(message(lin, 'Number 0'));
  await shown(lin, 'chat_messages').hover();
  while (!(await message(lin, 'Number 252').isVisible())) await scroll(lin, -300);
  const { rows, gap } = await seen.jsonValue();
  assert.ok(rows > 10 && rows <= 80, `${rows} messages were mounted`);
  assert.ok(gap < 1, `${gap} points of the room stayed empty`);
  await lin.unroute('**/Chat/EnterSessionById');
});

it('keeps a half-written message past the end of the application', async () => {
  await shown(lin, 'chat_text_input').fill('About tomorrow');
  // It is written down when the application leaves the front, and a little later in any case.
  await lin.waitForFunction(() => Object.keys(localStorage).some((key) => key.includes('keptText')));
  await lin.reload();
  await openMessages(lin);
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
  await openChat(lin, 'Tang Xiaoyu');
  await shown(lin, 'chat_messages').hover();
  while (!asked) await scroll(lin, -300);
  await pause(lin, 1500);
  assert.ok(asked <= 3, `It was asked ${asked} times`);

  await lin.unroute('**/Chat/GetMessages?*');
  const rounds = lin.waitForResponse('**/Chat/GetMessages?*');
  await scroll(lin, 300);
  await scroll(lin, -300);
  await rounds;
});
