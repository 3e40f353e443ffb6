/*
 * Moves one doctor between the chats of several patients while answers are delayed, refused or
 * lost, and checks in which chat each text, request and unread number ends up. Chats are mostly
 * opened by tapNotice and confirmed by seeChat. The route set up in before looks in inPlaceOf for
 * a handler of each CareChat request, and holdBack and refuseNext put one there; frames collects
 * what comes over the websocket. The tests share the page and go on from the screen and messages
 * that earlier ones left, so they depend on their order.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import type { Route } from 'playwright-core';
import {
  enterPassword,
  inFront,
  journeyServer,
  loseAnswer,
  openBeside,
  type Page,
  pause,
  pauseBetweenPresses,
  Phone,
  pickFromPanel,
  SAMPLE,
  settled,
  showTiles,
  signIn,
  signInSaved,
  typedIsKept,
} from './application';

// What belongs to one patient never shows, opens or is sent in the chat of another, however slowly the server answers.

const server = journeyServer();
let page: Page;
/** What the server has told without being asked. */
const frames: string[] = [];

const ALEXANDRA = {
  SessionId: 'follow-up-alexandra-li',
  name: 'Alexandra Konstantinopoulou-Li',
  text: 'Chewing is easier with the splint.',
};
const EMMA = {
  SessionId: 'follow-up-emma-whitfield',
  name: 'Emma Whitfield',
  text: 'The diary shows six attacks in May.',
};

const shown = (testId: string) => inFront(page.getByTestId(testId));
const message = (text: string) => shown('chat_messages').getByText(text, { exact: true });
const goBack = () => shown('nav_bar_left_btn').click();

/** The doctor taps the notification of a patient's message. */
async function tapNotice({ SessionId }: { SessionId: string }) {
  const message = { Type: 'NewCareChatMessage', SessionId };
  // Pushes again every 100 ms as long as the server counts 0 windows, and stops at the first push
  // that reached one.
  for (let windows = 0; !windows;) {
    const response = await fetch(new URL('/dev/push', server.address), {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ account: SAMPLE.phone, message, isOpened: true }),
    });
    assert.ok(response.ok);
    ({ windows } = (await response.json()) as { windows: number });
    // Right after signing in the application does not listen yet.
    if (!windows) await page.waitForTimeout(100);
  }
}
/**
 * Waits for the name and for a known message, so a heading above another patient's messages, or
 * above none, is not enough.
 */
async function seeChat({ name, text }: { name: string; text: string }) {
  await page.getByRole('heading', { name }).filter({ visible: true }).waitFor();
  await message(text).waitFor();
}
/**
 * Returns once the text shows in the chat, which may be before the server has answered: it also
 * returns while CreateMessage is held back or refused.
 */
async function write(text: string) {
  await shown('chat_text_input').fill(text);
  await shown('send').click();
  await message(text).waitFor();
}

/** By operation: what handles its next request in place of the server. */
const inPlaceOf = new Map<string, (route: Route) => Promise<void>>();

const refuseNext = (operation: string) => inPlaceOf.set(operation, (route) => route.abort());

/**
 * A promise runs its function at once, so give is already the resolver when the pair is returned.
 * It may be called before anyone waits for given, as a resolved promise stays resolved.
 */
function signal() {
  let give = () => {};
  const given = new Promise<void>((resolve) => (give = resolve));
  return { given, give };
}

/** Holds back the next answer until `release` is called. */
function holdBack(operation: string) {
  const [released, answered] = [signal(), signal()];
  // Listens from the call on, so holdBack has to come before the step that causes the request.
  const asked = page.waitForRequest(`**/CareChat/${operation}`);
  inPlaceOf.set(operation, async (route) => {
    // The server handles the request right away; only its answer waits for release.
    const response = await route.fetch();
    await released.given;
    await route.fulfill({ response });
    answered.give();
  });
  return {
    asked,
    // Ends after the late answer was delivered and the page has settled, so a check that follows
    // sees its effect. The request must have been made, or will be, else this waits forever.
    async release() {
      released.give();
      await answered.given;
      await settled(page);
    },
  };
}

before(async () => {
  ({ page } = await Phone.open(server));
  // Attached before signing in, because a socket that was already open would not be reported.
  page.on('websocket', (line) => line.on('framereceived', ({ payload }) => frames.push(String(payload))));
  await showTiles(page, {
    'To the consultation': ['patientChatRoom', { consultationId: 'text-zoster' }],
    'To the other one': ['patientChatRoom', { consultationId: 'text-calcium' }],
  });
  await signIn(page, server);
  await page.route('**/CareChat/*', async (route) => {
    const operation = new URL(route.request().url()).pathname.split('/').at(-1) ?? '';
    const answer = inPlaceOf.get(operation);
    // Removed before it runs, so a handler serves one request. While the first CreateMessage is
    // held back, the next one can therefore be refused by a handler of its own.
    inPlaceOf.delete(operation);
    await (answer ? answer(route) : route.continue());
  });
});

it('shows the chat that was opened last, although the one before answers later', async () => {
  const entry = holdBack('EnterSessionById2');
  await tapNotice(ALEXANDRA);
  await entry.asked;
  await tapNotice(EMMA);
  await seeChat(EMMA);
  await entry.release();
  await seeChat(EMMA);
  assert.equal(await page.getByText(ALEXANDRA.text).count(), 0);
});

it('leaves what is being sent, and what could not be, in the chat where it was written', async () => {
  const sending = holdBack('CreateMessage');
  await write('For Emma alone');
  await sending.asked;
  refuseNext('CreateMessage');
  await write('Emma, once more');
  await page.getByLabel('Resend').waitFor();
  await shown('chat_text_input').fill('Dear Emma');

  await tapNotice(ALEXANDRA);
  await seeChat(ALEXANDRA);
  await sending.release();
  // By now the late answer to Emma's message has arrived, and it must not bring her text into this
  // chat. The empty input shows that her unfinished 'Dear Emma' stayed behind as well.
  assert.equal(await page.getByText(/Emma/).filter({ visible: true }).count(), 0);
  assert.equal(await shown('chat_text_input').inputValue(), '');
  await write('For Alexandra alone');

  await goBack();
  await tapNotice(EMMA);
  await seeChat(EMMA);
  // Exactly one: the message was neither lost on leaving nor doubled by the late answer and the
  // new entry.
  assert.equal(await message('For Emma alone').count(), 1);
  assert.equal(await page.getByText('For Alexandra alone').count(), 0);
  assert.equal(await shown('chat_text_input').inputValue(), 'Dear Emma');
  await page.getByLabel('Resend').click();
  await page.getByLabel('Resend').waitFor({ state: 'detached' });
  assert.equal(await message('Emma, once more').count(), 1);
});

it('takes a question about one patient away before the chat of another opens', async () => {
  await shown('chat_text_input').fill('');
  await shown('chat_more').click();
  await shown('extra_coupon').click();
  await shown('coupon_send').click();
  const question = page.getByText('Are you sure to give the consultation coupon to the patient');
  await question.waitFor();
  await tapNotice(ALEXANDRA);
  await seeChat(ALEXANDRA);
  assert.equal(await question.count(), 0);
});

it('sends no coupon by itself later on, once the doctor has read that there is no connection', async () => {
  const sent: string[] = [];
  page.on('request', (request) => void (request.url().endsWith('/SendCouponByChat') && sent.push(request.url())));
  const offer = async () => {
    await pickFromPanel(page, 'coupon');
    await shown('coupon_send').click();
    await page.getByTestId('dialog_right_btn').waitFor();
  };
  await offer();
  // Cut off after the dialog has opened, so that it is the confirming press that meets no
  // connection.
  await page.context().setOffline(true);
  await page.getByTestId('dialog_right_btn').click();
  await page.getByText(`${ALEXANDRA.name}: Please check your network connection and try again`).waitFor();
  await page.context().setOffline(false);
  // Whatever waits for the connection has continued by then.
  await pause(page, 1000);
  await settled(page);
  const before = sent.length;
  await offer();
  await page.getByTestId('dialog_right_btn').click();
  await message('免费图文咨询卡').waitFor();
  await settled(page);
  // A coupon sent by itself after the connection returned would already be counted in before, so
  // the first number could miss it. The second would not: two cards would stand in the chat.
  assert.deepEqual([sent.length - before, await message('免费图文咨询卡').count()], [1, 1]);
});

it('sends a plan to the patient in whose chat it was begun, whoever else has written meanwhile', async () => {
  const code = signal();
  // Holds back the code of the plan page, which leaves time for Emma's chat to open between the
  // doctor's tap and the page itself.
  await page.route('**/FollowUpPlan-*.js', async (route) => {
    await code.given;
    await route.continue();
  });
  const asked = page.waitForRequest('**/FollowUpPlan-*.js');
  await pickFromPanel(page, 'followUpPlan');
  await asked;
  await tapNotice(EMMA);
  await seeChat(EMMA);
  code.give();

  // Leaving Emma's chat uncovers the plan page that was begun from Alexandra's.
  await goBack();
  const sending = page.waitForRequest('**/CareChat/CreateMessage');
  await shown('plan_button_plan-sleep').click();
  await page.getByTestId('dialog_right_btn').click();
  // Read from the request itself, as the chat on the screen would not prove where the plan was
  // sent.
  assert.equal((await sending).postDataJSON().SessionId, ALEXANDRA.SessionId);
  await seeChat(ALEXANDRA);
});

it('goes from the chat of a consultation to the patient whose notification was tapped', async () => {
  await goBack();
  await page.getByText('To the consultation').click();
  await seeChat({ name: 'Zhou Guoqiang', text: '医生，这个药要吃多久？' });
  await tapNotice(ALEXANDRA);
  await seeChat(ALEXANDRA);
  await write('See you on Monday, Alexandra');
  await goBack();
  await pauseBetweenPresses(page);
  await page.getByText('To the consultation').click();
  await seeChat({ name: 'Zhou Guoqiang', text: '医生，这个药要吃多久？' });
  assert.equal(await page.getByText(/Alexandra/).count(), 0);
});

/** Waits until the application has heard of a patient's message. */
async function told({ SessionId }: { SessionId: string }) {
  // The length is taken at the call, even if the promise is awaited later. With 12 frames so far
  // the search starts at index 12, so older news about the same session does not count.
  const { length } = frames;
  while (!frames.slice(length).some((frame) => frame.includes(SessionId))) await page.waitForTimeout(20);
}
/** Waits until the patient has answered in a chat, and tells what. */
async function answerIn({ SessionId }: { SessionId: string }) {
  // Listens to the application's own request about the session, so it has to be called before the
  // message that the patient answers. The wording of the answer is not known beforehand and is
  // therefore returned.
  const told = await page.waitForResponse((response) => response.url().includes(`GetSessions2?sId=${SessionId}`));
  const [{ last, NewMessageCounts }] = (await told.json()).data.Sessions;
  return { text: last.text as string, unread: NewMessageCounts as number };
}

it('shows an answer that comes while its chat is being entered', async () => {
  await goBack();
  await tapNotice(EMMA);
  await seeChat(EMMA);
  await write('How did you sleep?');
  await goBack();
  const entry = holdBack('EnterSessionById2');
  await tapNotice(EMMA);
  await told(EMMA);
  const answered = answerIn(EMMA);
  await entry.release();
  const { text } = await answered;
  await message(text).waitFor();
});

it('keeps two chats with the same patient apart', async () => {
  const followUp = { SessionId: 'follow-up-wang-xiuying', name: 'Wang Xiuying', text: '收到，谢谢林医生！' };
  await goBack();
  await tapNotice(followUp);
  await seeChat(followUp);
  await write('Does the warmth help?');
  await goBack();
  const answered = answerIn(followUp);
  await page.getByText('To the other one').click();
  await message('骨质疏松吃的钙片，最近有点便秘，可以停几天吗？').waitFor();
  const { text, unread } = await answered;
  // By now the consultation would have fetched the message.
  await settled(page);
  // The answer belongs to the follow-up chat: it must be missing from the open consultation and
  // still count as one unread message.
  assert.deepEqual([await message(text).count(), unread], [0, 1]);

  await goBack();
  await page.getByText('Studio', { exact: true }).click();
  await page.getByText('Messages', { exact: true }).filter({ visible: true }).last().click();
  const row = page.getByTestId('patientChat_card_0').filter({ hasText: text });
  await row.getByText('1', { exact: true }).waitFor();

  // The server counts the message as read, but the doctor leaves before the chat has loaded.
  const entry = holdBack('EnterSessionById2');
  await row.click();
  await entry.asked;
  // Leaves while the entry is still unanswered. When that answer comes late, the row must go on
  // showing 1, because the doctor has not seen the message.
  await goBack();
  await entry.release();
  await row.getByText('1', { exact: true }).waitFor();
  await pauseBetweenPresses(page);
  await row.click();
  await message(text).waitFor();
});

const row = () => page.getByTestId(/^patientChat_card_/).filter({ hasText: EMMA.name });

/** Restarts the application. Returns whether one of Emma's messages is unread. */
async function isUnreadAfterRestart() {
  // Settles first, so that the reload does not cut off requests under way, and again at the end,
  // because isVisible does not wait. It looks for exactly '1', so a test must leave no more than
  // one message unread.
  await settled(page);
  await page.reload();
  await page.getByText('Studio', { exact: true }).click();
  await page.getByText('Messages', { exact: true }).filter({ visible: true }).last().click();
  await row().waitFor();
  await settled(page);
  return row().getByText('1', { exact: true }).isVisible();
}

it('reads an answer at once in the chat that the doctor looks at', async () => {
  await tapNotice(EMMA);
  await seeChat(EMMA);
  const answered = answerIn(EMMA);
  await write('Any pain today?');
  // The same answer may already stand further up in the chat, hence the last one.
  await message((await answered).text)
    .last()
    .waitFor();
  assert.equal(await isUnreadAfterRestart(), false);
});

for (const [place, goAway] of [
  ['below another page', () => inFront(page.getByLabel('Patient Info')).click()],
  [
    'in the background',
    () =>
      page.evaluate(() => {
        // Puts a value on the document itself that hides the browser's own, and sends the event by
        // hand. Both last until the page is reloaded, which isUnreadAfterRestart does.
        Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
        document.dispatchEvent(new Event('visibilitychange'));
      }),
  ],
] as const) {
  it(`keeps an answer unread that comes to a chat ${place}, also when the application ends there`, async () => {
    await row().click();
    const answered = answerIn(EMMA);
    await write(`Do you read this ${place}?`);
    // Goes away before waiting for the answer, so that it finds the chat out of sight.
    await goAway();
    await answered;
    assert.equal(await isUnreadAfterRestart(), true);
  });
}

it('shows a dose as taken back in the window to which the doctor returns', async () => {
  await row().click();
  const other = await openBeside(page, server);
  await other.goto(`${server.address}/careChatLink/${EMMA.SessionId}`);
  const dose = (window: Page) => inFront(window.getByTestId('chat_messages')).getByText('Take 10 mg', { exact: true });
  await write('Take 10 mg');
  // A browser that runs tests gives the focus to every window at once.
  await page.evaluate(() => void dispatchEvent(new Event('blur')));
  // Timers are late in a window behind another one, and with them the long press.
  await other.bringToFront();
  // Whoever returns to a window has its chat read again, which may draw the message anew and so end the press.
  await settled(other);
  // Held for 800 ms, the press counts as a long one and opens the sheet with the choice to take
  // the message back.
  await dose(other).click({ delay: 800 });
  await other.getByTestId('action_sheet').getByText('撤回').click();
  await dose(other).waitFor({ state: 'detached' });
  // The first window still shows the dose, which proves that it is the focus event below that
  // makes it read the chat again.
  assert.equal(await dose(page).count(), 1);
  await page.evaluate(() => void dispatchEvent(new Event('focus')));
  await dose(page).waitFor({ state: 'detached' });
  await other.close();
  await page.bringToFront();
  await goBack();
});

const lacksNewer = () => page.getByText('Newer messages could not be loaded yet.').filter({ visible: true });

it('loads by itself what came while another page was open, however many requests fail on the way back', async () => {
  await row().click();
  const answered = answerIn(EMMA);
  await write('Is the rash gone?');
  await inFront(page.getByLabel('Patient Info')).click();
  const { text } = await answered;
  // nth counts from zero: if the same text already stands there twice, nth(2) is the third, the
  // new one.
  const before = await message(text).count();
  let left = 3;
  await page.route('**/CareChat/EnterSessionById2', (route) => route.abort(), { times: left });
  // Starts at 3 and falls with each failed request. Other requests may fail too, so it can go
  // below zero; at zero or less, enough failures have happened for the test to mean something.
  page.on('requestfailed', () => void (left -= 1));
  await goBack();
  await lacksNewer().waitFor();
  await message(text).nth(before).waitFor();
  await lacksNewer().waitFor({ state: 'detached' });
  assert.ok(left <= 0);
  await goBack();
});

for (const moment of ['entered', 'left']) {
  it(`keeps an answer unread that comes while its chat is ${moment}, although the server takes it for read`, async () => {
    await row().click();
    const answered = told(EMMA);
    await write(`And now, while this is ${moment}?`);
    // Waits for the news of the answer before the entry is passed on, so the server handles the
    // entry when the message is already there.
    const lose = async (route: Route) => {
      await answered;
      await loseAnswer(route);
    };
    if (moment === 'entered') await goBack();
    // Listens before the route is set. In the case 'left' the chat is still open, and the failing
    // request is the one it makes by itself when the answer comes.
    const lost = page.waitForEvent('requestfailed');
    await page.route('**/CareChat/EnterSessionById2', lose);
    if (moment === 'entered') {
      await pauseBetweenPresses(page);
      await row().click();
    }
    await lost;
    await goBack();
    await row().getByText('1', { exact: true }).waitFor();
    await page.unroute('**/CareChat/EnterSessionById2');
    await typedIsKept(page);
    assert.equal(await isUnreadAfterRestart(), true);
  });
}

it('counts an answer also when all reads about it got lost, once the server can be reached again', async () => {
  await row().click();
  const answered = told(EMMA);
  await write('Does the splint fit?');
  await goBack();
  // Routes catch requests but not websocket frames, so the news of the answer still arrives while
  // the reads that follow it fail.
  await page.route('**/mbl/**', (route) => route.abort());
  await answered;
  await pause(page, 5000);
  // After five seconds without a successful read there is no number yet. Once the route is lifted
  // it must appear without a tap or a reload.
  assert.equal(await row().getByText('1', { exact: true }).isVisible(), false);
  await page.unroute('**/mbl/**');
  await row().getByText('1', { exact: true }).waitFor();
});

/** Signs out, and in again as a sample member. */
async function changeMember(phone: string) {
  await page.goto(server.address);
  await page.getByTestId('tab_profile').click();
  await page.getByTestId('setting').click();
  await page.getByTestId('me_logout').click();
  await enterPassword(page, server, { phone });
  await page.getByTestId('login_phone_submit').click();
  await page.getByTestId('tab_profile').waitFor();
  await signInSaved(page);
}

it('keeps an answer unread when its doctor signs out, and shows nothing of it to another one', async () => {
  await changeMember('13800000002');
  await settled(page);
  // The tab's whole text is compared, so an unread number beside the name would fail the check.
  assert.equal(await page.getByTestId('tab_studio').innerText(), 'Studio');
  await changeMember(SAMPLE.phone);
  // Back with the first doctor, the one unread answer must still be counted, although another
  // member used the same browser in between.
  assert.equal(await isUnreadAfterRestart(), true);
});
