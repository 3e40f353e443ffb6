/*
 * Cuts the connection of a chat in different places and checks what the doctor may then do with a
 * message whose fate is unknown: correct it, delete it, take it back or send it again. The
 * variable `line` steers the routes set up in `before`, and tests switch it between steps: usually
 * 'nothing' while sending, 'looks' while the app finds out what arrived, and 'all' for the rest.
 * The helpers act on whatever `page` holds at the moment, which lets one test switch between two
 * windows. Most tests start with `openAnew`, which restores the line and reloads the chat; the
 * messages on the server remain from test to test.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import {
  delayAnswer,
  inFront,
  journeyServer,
  loseAnswer,
  openBeside,
  type Page,
  Phone,
  pickFromPanel,
  see,
  settled,
  showTiles,
  signIn,
  typedIsKept,
} from './application';

// What has arrived without an answer is neither written a second time nor taken for deleted.

const server = journeyServer();
/**
 * The helpers below read this when they are called, so assigning another window to it directs them
 * there.
 */
let page: Page;

/** What comes back to the phone. Whatever it sends arrives. */
let line: 'all' | 'looks' | 'nothing' = 'all';

/**
 * The names of the tiles and the chats they open. They are also the list of chats that the test
 * with two windows runs through.
 */
const CHATS = { 'To Emma': 'follow-up-emma-whitfield', 'To Chen Wei': 'chat-lin-yue-chen-wei' };
type Chat = keyof typeof CHATS;

const showChats = (window: Page) =>
  showTiles(window, {
    'To Emma': ['patientChatRoom', { data: CHATS['To Emma'] }],
    'To Chen Wei': ['chatRoom', { data: CHATS['To Chen Wei'] }],
  });

before(async () => {
  // The route for the socket is given to `Phone.open` so that it is there when the page connects.
  // What the phone says passes to the server by itself; what the server says is handed on here,
  // and dropped unless the line is 'all'. Otherwise a pushed message could reveal what the lost
  // answer was to hide.
  ({ page } = await Phone.open(server, {}, (opened) => {
    void opened.routeWebSocket(/.*/, (phone) => {
      const told = phone.connectToServer();
      told.onMessage((text) => line === 'all' && phone.send(text));
    });
  }));
  await showChats(page);
  // Covers the chats with patients and those with colleagues, whose addresses differ in the word
  // Care.
  await page.route(/\/mbl\/(Care)?Chat\//, async (route) => {
    const isLook = /\/GetMessages/.test(route.request().url());
    // With 'looks' the messages can be read and nothing else gets through whole. With 'nothing' a
    // CreateMessage arrives and loses its answer, while a GetMessages is aborted.
    if (line === 'all' || (line === 'looks' && isLook)) return route.continue();
    await (/\/(Create|Post)/.test(route.request().url()) ? loseAnswer(route) : route.abort());
  });
  await signIn(page, server);
});

const shown = (testId: string) => inFront(page.getByTestId(testId));
const message = (text: string) => shown('chat_messages').getByText(text, { exact: true });
const photos = () => shown('chat_messages').getByLabel('Picture', { exact: true });

async function write(text: string) {
  await shown('chat_text_input').fill(text);
  await shown('send').click();
}
async function sendPhoto() {
  // Draws an empty canvas and keeps what follows the comma of its data URL, the base64 text of a
  // real PNG, so no picture file is needed.
  const drawn = await page.evaluate(() => document.createElement('canvas').toDataURL('image/png').split(',')[1]);
  // The wait has to be set up before the tap that opens the file chooser.
  const chosen = page.waitForEvent('filechooser');
  await pickFromPanel(page, 'select');
  await (await chosen).setFiles({ name: 'knee.png', mimeType: 'image/png', buffer: Buffer.from(drawn, 'base64') });
}

/** Sends something that arrives, although nobody can tell. */
async function sendUnanswered(send: () => Promise<void>) {
  // The line stays at 'nothing' afterwards. The caller has to set it to 'looks' or 'all' before
  // the app can find anything out.
  line = 'nothing';
  await send();
  await page.getByLabel('Resend').waitFor();
}
async function choose(sent: ReturnType<typeof message>, choice: 'Edit' | 'Delete') {
  // A press held for 800 milliseconds opens the sheet of actions, where a short one would not do.
  await sent.click({ delay: 800 });
  await page.getByTestId('action_sheet').getByText(choice, { exact: true }).click();
}

/** Shows a chat as the server has it, and so the other side. */
async function openAnew(chat: Chat) {
  // The line is restored first, so that requests still under way can end and the page can settle.
  // Reloading then drops what the page had only in its memory.
  line = 'all';
  await settled(page);
  await page.reload();
  await page.getByText(chat, { exact: true }).click();
  await shown('chat_text_input').waitFor();
  await settled(page);
}

it('takes a dose back that the patient has already, before the doctor writes another', async () => {
  await openAnew('To Emma');
  await sendUnanswered(() => write('Take 10 mg'));
  await choose(message('Take 10 mg'), 'Edit');
  await see(page, /^This may have arrived/);
  // While nobody can tell whether the dose has arrived, its text must not be offered for editing:
  // the patient could end up with two doses.
  assert.equal(await shown('chat_text_input').inputValue(), '');

  line = 'looks';
  await choose(message('Take 10 mg'), 'Edit');
  await see(page, 'The patient has this already. Take it back?');
  line = 'all';
  // The server takes the message back but the phone is not told. This route holds for one request,
  // so later ones pass as usual.
  await page.route('**/CareChat/RevokeMessage', loseAnswer, { times: 1 });
  await page.getByTestId('dialog_right_btn').click();
  await message('Take 10 mg').waitFor({ state: 'detached' });
  await settled(page);
  assert.equal(await shown('chat_text_input').inputValue(), 'Take 10 mg');
  await write('Take 5 mg');
  await message('Take 5 mg').waitFor();
  await openAnew('To Emma');
  // After reloading, the first dose is gone and the second is there once: [0, 1].
  assert.deepEqual([await message('Take 10 mg').count(), await message('Take 5 mg').count()], [0, 1]);
});

it('gives the old dose alone to a doctor who types on, or sends it again, while it is looked for', async () => {
  await openAnew('To Emma');
  // This message never reaches the server, so looking for it will find nothing and its text may
  // return to the field.
  await page.route('**/CareChat/CreateMessage', (route) => route.abort(), { times: 1 });
  await write('Take 40 mg');
  const resend = page.getByLabel('Resend');
  // Remembers the place of the button, because the press below goes to a point on the screen,
  // whatever lies over it by then.
  const { x, y } = (await resend.boundingBox())!;
  // Holds the answer to the look back until the returned function is called; what is typed and
  // pressed in between falls into that gap.
  const answer = await delayAnswer(page, '**/CareChat/GetMessages*');
  const looked = page.waitForRequest('**/CareChat/GetMessages*');
  await choose(message('Take 40 mg'), 'Edit');
  await looked;
  await page.keyboard.type('Take 5 mg');
  await page.mouse.click(x + 5, y + 5);
  await answer();
  await resend.waitFor({ state: 'detached' });
  // The typed 'Take 5 mg' must not have mixed with the text that comes back.
  assert.equal(await shown('chat_text_input').inputValue(), 'Take 40 mg');
  await openAnew('To Emma');
  // The press on the place of the button must not have sent the old dose while it was being looked
  // for.
  assert.equal(await message('Take 40 mg').count(), 0);
  // Empties the field and waits until that is kept, so that the next test does not find the old
  // text there.
  await shown('chat_text_input').fill('');
  await typedIsKept(page);
});

it('puts no old dose beside the new one of a doctor who has left the chat and come back meanwhile', async () => {
  await openAnew('To Emma');
  // Leaves the chat and opens it again, so the new text stands in a field other than the one the
  // edit was started from.
  const comeBackAndWrite = async (text: string) => {
    await shown('nav_bar_left_btn').click();
    await page.getByText('To Emma', { exact: true }).click();
    await shown('chat_text_input').fill(text);
  };
  await page.route('**/CareChat/CreateMessage', (route) => route.abort(), { times: 1 });
  await write('Take 50 mg');
  await page.getByLabel('Resend').waitFor();
  const answer = await delayAnswer(page, '**/CareChat/GetMessages*');
  const looked = page.waitForRequest('**/CareChat/GetMessages*');
  await choose(message('Take 50 mg'), 'Edit');
  await looked;
  await comeBackAndWrite('Take 5 mg');
  await answer();
  // The field is taken, so the old dose must not replace or join its text. The message stays in
  // the chat as unsent instead and can still be deleted.
  assert.equal(await shown('chat_text_input').inputValue(), 'Take 5 mg');
  await page.getByLabel('Resend').waitFor();
  await choose(message('Take 50 mg'), 'Delete');
  await message('Take 50 mg').waitFor({ state: 'detached' });

  await shown('chat_text_input').fill('');
  // The second half repeats this with a dose that did arrive, where leaving falls into the time in
  // which it is being taken back.
  await sendUnanswered(() => write('Take 60 mg'));
  line = 'looks';
  await choose(message('Take 60 mg'), 'Edit');
  await see(page, 'The patient has this already. Take it back?');
  line = 'all';
  let takeBack = () => {};
  // Keeps the request from reaching the server until `takeBack` is called, so the doctor is back
  // and writing before anything has been revoked.
  const mayBeTakenBack = new Promise<void>((resolve) => (takeBack = resolve));
  await page.route('**/RevokeMessage', async (route) => {
    await mayBeTakenBack;
    await route.continue();
  });
  // Leaving must not come before the request has been made, or the test would miss the moment it
  // is about.
  const asked = page.waitForRequest('**/RevokeMessage');
  await page.getByTestId('dialog_right_btn').click();
  await asked;
  await comeBackAndWrite('Take 6 mg');
  takeBack();
  await message('Take 60 mg').waitFor({ state: 'detached' });
  await settled(page);
  // The old dose is gone from the chat, and its text has not displaced the new one.
  assert.equal(await shown('chat_text_input').inputValue(), 'Take 6 mg');
  await page.unroute('**/RevokeMessage');
  await shown('chat_text_input').fill('');
  await typedIsKept(page);
});

it('shows a photo that the patient has, and leaves it there if the doctor wants that', async () => {
  await openAnew('To Emma');
  const before = await photos().count();
  await sendUnanswered(sendPhoto);
  line = 'looks';
  await choose(photos().first(), 'Delete');
  await see(page, 'The patient has this already. Take it back?');
  await page.getByTestId('dialog_left_btn').click();
  // Once the look has found the photo it is known to have arrived, so there is nothing left to
  // send again.
  await page.getByLabel('Resend').waitFor({ state: 'detached' });
  assert.equal(await photos().count(), before + 1);
  await openAnew('To Emma');
  // One more than before, also as the server has it: the photo was neither removed nor sent twice.
  assert.equal(await photos().count(), before + 1);
});

it('shows what became of a coupon and of a message taken back, although no answer came', async () => {
  await openAnew('To Emma');
  const withoutAnswer = async (path: string, send: () => Promise<void>) => {
    // The newest matching route is asked first, so this one goes before the general route, which
    // would abort a RevokeMessage while the line is 'nothing'.
    await page.route(path, loseAnswer, { times: 1 });
    line = 'nothing';
    await send();
    await see(page, /No answer came/);
    // Restored after the notice has been shown, so that the app can now learn what became of the
    // request.
    line = 'all';
  };
  await sendUnanswered(() => write('Take 20 mg'));
  line = 'looks';
  await choose(message('Take 20 mg'), 'Edit');
  await see(page, 'The patient has this already. Take it back?');
  await withoutAnswer('**/RevokeMessage', () => page.getByTestId('dialog_right_btn').click());
  await message('Take 20 mg').waitFor({ state: 'detached' });
  await settled(page);
  assert.equal(await shown('chat_text_input').inputValue(), 'Take 20 mg');

  await shown('chat_text_input').fill('');
  await withoutAnswer('**/SendCouponByChat', async () => {
    await pickFromPanel(page, 'coupon');
    await shown('coupon_send').click();
    await page.getByTestId('dialog_right_btn').click();
  });
  // The coupon was sent once and its answer lost, so it can appear here only by being looked up or
  // pushed later.
  await message('免费图文咨询卡').waitFor();
});

// Needs the coupon of the test before, which is why the chat is not opened anew.
it('asks about a second coupon before the doctor can write on, also when that one comes back to the chat', async () => {
  const looks = '**/CareChat/GetMessages2?*';
  const answer = await delayAnswer(page, looks);
  const looked = page.waitForRequest(looks);
  await pickFromPanel(page, 'coupon');
  await shown('coupon_send').click();
  await page.getByTestId('dialog_right_btn').click();
  await looked;
  await shown('nav_bar_left_btn').click();
  await page.getByText('To Emma', { exact: true }).click();
  await page.getByTestId('chat_text_input').waitFor();
  // The field exists but is not in front: as long as the look is pending, nothing may be written,
  // even in the chat that was opened again.
  assert.equal(await shown('chat_text_input').count(), 0);
  await answer();
  await see(page, 'The patient has this already. Send another?');
  await page.getByTestId('dialog_left_btn').click();
  // Declining the second coupon gives the field back.
  await shown('chat_text_input').waitFor();
});

it('has the text of a message that was taken back in its field, although the doctor has left the chat meanwhile', async () => {
  await openAnew('To Emma');
  await sendUnanswered(() => write('Take 30 mg'));
  line = 'looks';
  await choose(message('Take 30 mg'), 'Edit');
  await see(page, 'The patient has this already. Take it back?');
  line = 'all';
  // The server has taken the message back when this answer is held, and the chat is closed by the
  // time it comes.
  const answer = await delayAnswer(page, '**/RevokeMessage');
  const asked = page.waitForRequest('**/RevokeMessage');
  await page.getByTestId('dialog_right_btn').click();
  await asked;
  await shown('nav_bar_left_btn').click();
  await answer();
  await page.getByText('To Emma', { exact: true }).click();
  await shown('chat_text_input').waitFor();
  await settled(page);
  // The text must wait in the field of the chat although no chat was open to receive it, or the
  // doctor's words would be lost.
  assert.equal(await shown('chat_text_input').inputValue(), 'Take 30 mg');
  await shown('chat_text_input').fill('');
  await typedIsKept(page);
});

it('says so when a colleague has a message that was to be changed', async () => {
  await openAnew('To Chen Wei');
  for (const choice of ['Edit', 'Delete'] as const) {
    const text = `To be changed by ${choice}`;
    await sendUnanswered(() => write(text));
    line = 'looks';
    await choose(message(text), choice);
    // In this chat the app gives notice instead of offering to take the message back, so the
    // message stays and the field remains empty for both choices.
    await see(page, 'This has arrived.');
    await page.getByLabel('Resend').waitFor({ state: 'detached' });
    assert.equal(await shown('chat_text_input').inputValue(), '');
    assert.equal(await message(text).count(), 1);
  }
  await openAnew('To Chen Wei');
  // Each text is there once after reloading, so neither choice has removed it or sent it again.
  for (const choice of ['Edit', 'Delete']) assert.equal(await message(`To be changed by ${choice}`).count(), 1);
});

for (const chat of Object.keys(CHATS) as Chat[])
  it(`has an old dose in no other window once it is corrected, and keeps what failed there, ${chat}`, async () => {
    // The pattern fits the requests of both kinds of chat. The failure holds for one request, and
    // the function returns once the message shows together with a button to resend.
    const failToWrite = async (text: string) => {
      await page.route(/Chat\/CreateMessage/, (route) => route.abort(), { times: 1 });
      await write(text);
      await message(text).waitFor();
      await page.getByLabel('Resend').first().waitFor();
    };
    await openAnew(chat);
    await failToWrite('Take 40 mg');
    // Lets the failed message be kept before the second window opens, which has to find it there.
    await typedIsKept(page);
    const [here, other] = [page, await openBeside(page, server)];
    await showChats(other);
    // From here the helpers act in the second window, until `page` is set back.
    page = other;
    await openAnew(chat);
    await message('Take 40 mg').waitFor();
    await failToWrite('Failed there');
    await typedIsKept(page);
    page = here;
    await choose(message('Take 40 mg'), 'Edit');
    await message('Take 40 mg').waitFor({ state: 'detached' });
    await write('Take 4 mg');
    page = other;
    // The correction was made in the first window, and this one must follow without being
    // reloaded. Its own failed message is another one and has to stay.
    await message('Take 40 mg').waitFor({ state: 'detached' });
    assert.equal(await message('Failed there').count(), 1);
    await other.close();

    page = here;
    await openAnew(chat);
    await message('Take 4 mg').waitFor();
    assert.equal(await message('Take 40 mg').count(), 0);
    // After reloading, the first window also has what failed in the second, and can delete it.
    await choose(message('Failed there'), 'Delete');
    await message('Failed there').waitFor({ state: 'detached' });
  });

it('lets go of what has never left, also while the phone is offline', async () => {
  await openAnew('To Emma');
  await page.context().setOffline(true);
  await see(page, /Please check your network connection/);
  for (const text of ['Never left', 'Nor did this']) {
    await write(text);
    await message(text).waitFor();
  }
  // A second button to resend means that both messages have failed, not just the first.
  await page.getByLabel('Resend').nth(1).waitFor();
  // Offline no look can succeed, yet the text must come back to the field: the app has to know by
  // itself that this message never left.
  await choose(message('Never left'), 'Edit');
  await message('Never left').waitFor({ state: 'detached' });
  assert.equal(await shown('chat_text_input').inputValue(), 'Never left');
  await page.context().setOffline(false);
  // The other message is deleted with the network back, so both ways are covered.
  await choose(message('Nor did this'), 'Delete');
  await message('Nor did this').waitFor({ state: 'detached' });
});
