import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import { journeyServer, openBeside, type Page, pauseBetweenPresses, see, signedIn, swipe } from './application';

const server = journeyServer();
let lin: Page;
/** Lin Yue has the application open twice. */
let otherWindow: Page;
let chen: Page;

before(async () => {
  [lin, chen] = await Promise.all([signedIn(server), signedIn(server, { phone: '13800000002' })]);
  otherWindow = await openBeside(lin, server);
});

const bell = (page: Page) => page.getByTestId('message_alert').filter({ visible: true });
/** The number of unread messages on the bell, in both windows. */
const seeUnread = (count: number) =>
  Promise.all([lin, otherWindow].map((page) => bell(page).getByText(String(count), { exact: true }).waitFor()));
const chatWith = (page: Page, name: string) => page.getByTestId(/^chat_card_/).filter({ hasText: name });
const back = (page: Page) => page.getByTestId('nav_bar_left_btn').filter({ visible: true }).last().click();

async function write(page: Page, text: string) {
  await page.getByTestId('chat_text_input').fill(text);
  await page.getByTestId('send').click();
  await see(page, text);
}

it('counts what is new, and no longer what was read, in every window', async () => {
  await seeUnread(9);
  await bell(chen).click();
  await chatWith(chen, 'Lin Yue').click();
  await write(chen, 'The probe is back in room three.');
  await seeUnread(10);

  await bell(lin).click();
  const row = chatWith(lin, 'Chen Wei');
  await row.getByText('3', { exact: true }).waitFor();
  await row.click();
  await see(lin, 'The probe is back in room three.');
  await write(lin, 'Thank you!');
  await see(chen, 'Thank you!');
  await back(lin);
  await row.getByText('Thank you!').waitFor();
  assert.equal(await row.getByText('3', { exact: true }).count(), 0);
  await back(lin);
  await seeUnread(7);
});

it('deletes a chat that is pushed aside, along with what was unread in it', async () => {
  await pauseBetweenPresses(lin);
  await bell(lin).click();
  const row = chatWith(lin, 'Peng Sisi');
  await swipe(row);
  const place = Number((await row.getAttribute('data-testid'))!.split('_').at(-1));
  await lin.getByText('Delete', { exact: true }).nth(place).click();
  await row.waitFor({ state: 'detached' });
  await back(lin);
  await seeUnread(3);
});

it('counts what came during a gap of the connection', async () => {
  await lin.context().setOffline(true);
  await write(chen, 'Are you there?');
  await lin.context().setOffline(false);
  await seeUnread(4);
});

async function sharePost() {
  await lin.getByTestId('share_icon').first().click();
  await lin.getByTestId('sendToHalvoraFriend').click();
}

it('shares a post into the chosen chats, once into each', async () => {
  await sharePost();
  await lin.getByRole('checkbox', { name: 'Chen Wei' }).click();
  await lin.getByRole('checkbox', { name: 'Tang Xiaoyu' }).click();
  await lin.getByText('Done(2/9)').click();
  await see(lin, 'Chen Wei, Tang Xiaoyu');
  await lin.getByTestId('dialog_right_btn').click();
  await bell(lin).waitFor();

  // Chen Wei is in that chat, which has a card already.
  const cards = chen.getByTestId('shared_card');
  await cards.nth(1).waitFor();
  await write(chen, 'Just what I was looking for.');
  assert.equal(await cards.count(), 2);
});

it('shares with a friend, too, with whom there is no chat yet', async () => {
  await sharePost();
  await lin.getByTestId('create_new_chat').click();
  await lin.getByPlaceholder('Search Contacts').fill('sofia');
  await lin.getByRole('checkbox', { name: 'Sofia Alvarez' }).click();
  await lin.getByText('Done(1/9)').click();
  await lin.getByTestId('dialog_right_btn').click();
  await see(lin, 'shared successfully');
  await bell(lin).click();
  await chatWith(lin, 'Sofia Alvarez').getByText('[Link]').waitFor();
});
