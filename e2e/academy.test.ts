/*
 * Drives two signed-in windows, Lin's and Chen's, against one server: Lin pays for a document and
 * shares cards, and Chen opens and uses them. Windows and database are shared by all journeys
 * here, so their order matters. The last one begins on the conference page that the second leaves
 * open in Chen's window, and fails when run alone.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { before, it } from 'node:test';
import { journeyServer, type Page, see, settled, signedIn } from './application';

const server = journeyServer();
let lin: Page;
let chen: Page;

// Both can sign in at once because the codes are looked up in the server's log by phone number, so
// neither window picks up the other's.
before(async () => {
  [lin, chen] = await Promise.all([signedIn(server), signedIn(server, { phone: '13800000002' })]);
});

const inFront = (page: Page, testId: string | RegExp) => page.getByTestId(testId).filter({ visible: true }).last();
const back = (page: Page) => inFront(page, 'nav_bar_left_btn').click();

async function openAcademy() {
  await lin.goto(server.address);
  await lin.getByText('Pain Academy', { exact: true }).click();
  await see(lin, 'Expert Committee');
}

/**
 * Needs the choices for sharing to be open in Lin's window already. It waits for the message of
 * success, so Chen can look for the card right afterwards.
 */
async function sendToChen() {
  await lin.getByTestId('sendToHalvoraFriend').click();
  await lin.getByRole('checkbox', { name: 'Chen Wei' }).click();
  await lin.getByText('Done(1/9)').click();
  await lin.getByTestId('dialog_right_btn').click();
  await see(lin, 'shared successfully');
}

it('pays once for the document of a guideline, which is then no longer new in its academy', async () => {
  await openAcademy();
  await lin.getByTestId('academy_tip').click();
  const card = lin.getByTestId('guide_line_1');
  const newLabels = lin.getByTestId('label_new');
  await card.scrollIntoViewIfNeeded();
  // Labels that are still loading would make the count below too low.
  await settled(lin);
  const labelled = await newLabels.count();
  await card.click();
  await lin.getByText('50 Points').click();
  await lin.getByTestId('dialog_right_btn').click();
  // The document has its own button to close it.
  await lin.getByTestId('nav_bar_left_btn').and(lin.getByLabel('Close')).click();
  await see(lin, 'See Attachment(1.4MB)');
  await back(lin);
  await card.waitFor();
  // Waits for the highest index to disappear before counting. With three labels at first, the one
  // at index 2 has to go, and two remain.
  await newLabels.nth(labelled - 1).waitFor({ state: 'detached' });
  assert.equal(await newLabels.count(), labelled - 1);
});

it('sends an academy and a conference into a chat, where their cards open them', async () => {
  await openAcademy();
  await inFront(lin, 'nav_bar_right_btn').click();
  await sendToChen();
  await lin.goto(server.address);
  await lin.getByText('Meetups', { exact: true }).click();
  await lin.getByTestId('meetup_search_icon').click();
  await lin.getByPlaceholder('Search Conferences').fill('regional blocks');
  await lin.keyboard.press('Enter');
  await inFront(lin, 'meetup_list_card_0').click();
  await see(lin, 'Featured Recap');
  await lin.getByTestId('bottom_button_left').click();
  await sendToChen();

  // Chen's window has been open since the start and is not loaded again, so the message has to be
  // reachable from there.
  await inFront(chen, 'message_alert').click();
  await chen
    .getByTestId(/^chat_card_/)
    .filter({ hasText: 'Lin Yue' })
    .click();
  const cards = chen.getByTestId('shared_card');
  await cards.filter({ hasText: 'Pain Academy' }).click();
  await see(chen, 'From the first visit to the last follow-up');
  await chen.getByTestId('academy_tip').click();
  await back(chen);
  await cards.filter({ hasText: 'regional blocks, live on screen' }).click();
  await see(chen, 'Anesthesiology | Pain Medicine | Orthopedics');
});

it('hands a conference over to the calendar, and keeps it among the own ones', async () => {
  // Listening starts before the press, since a download that begins earlier would be missed.
  const downloading = chen.waitForEvent('download');
  await chen.getByTestId('bottom_button_right').click();
  await chen.getByText('OK', { exact: true }).click();
  const entry = readFileSync(await (await downloading).path(), 'utf8');
  // Calendar files put a backslash before a comma in a text and end lines with CR and LF. The
  // pattern checks both.
  assert.match(entry, /SUMMARY:Evening meeting: regional blocks\\, live on screen\r\n/);
  await see(chen, 'Successfully added to the calendar.');
  await chen.getByTestId('like_card').getByText('15', { exact: true }).waitFor();

  // Loading the application anew rules out that the list merely shows what the window still had in
  // memory.
  await chen.goto(server.address);
  await chen.getByText('Meetups', { exact: true }).click();
  await chen.getByTestId('meetup_my_conferences').click();
  await chen
    .getByTestId('meetup_list_card_0')
    .getByText(/regional blocks/)
    .waitFor();
});
