/*
 * Takes two signed-in pages, lin and chen, through publishing an opportunity and answering an
 * application, with network failures staged at the delicate steps. The pages and the server's data
 * carry over from one test to the next, so the order matters: the second test expects the talk
 * that the first published, and the last starts from the list to which the third returned. Screens
 * are entered with open, which taps a tile on the start screen, and text and shown find what lies
 * in front there.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import {
  inFront,
  journeyServer,
  loseAnswer,
  type Page,
  pauseBetweenPresses,
  refuse,
  settled,
  showTiles,
  signedIn,
} from './application';

const server = journeyServer();
/** Looks after the association that offers the spring meeting. */
let lin: Page;
/** Has applied to the spring meeting. */
let chen: Page;

/**
 * The goto loads the application anew and so drops the screen that was open; the first test closes
 * its window that way. For the scene 'post' the tile reads 'To post'.
 */
async function open(page: Page, scene: string, params?: object) {
  await showTiles(page, { [`To ${scene}`]: [scene, params] });
  await page.goto(server.address);
  await page.getByText(`To ${scene}`, { exact: true }).click();
}
before(async () => {
  [lin, chen] = await Promise.all([signedIn(server), signedIn(server, { phone: '13800000002' })]);
});

/**
 * A string must equal the whole text, so 'Accepted' does not find 'Accepted 1'. A regular
 * expression ignores exact and may match a part.
 */
const text = (page: Page, shown: string | RegExp) => inFront(page.getByText(shown, { exact: true }));
const shown = (page: Page, testId: string) => inFront(page.getByTestId(testId));
/**
 * A string given as hasText matches a part of the tab's text, so 'New' finds the tab whatever
 * number stands beside it.
 */
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab').filter({ hasText: name });

/**
 * The row is found by the text it shows now, so a filled row is named by its old value: 'A walk in
 * May' is the row when the title becomes 'A walk in June'.
 */
async function write(page: Page, row: string, written: string) {
  await text(page, row).click();
  await shown(page, 'fill_content_input').fill(written);
  await shown(page, 'nav_bar_right_btn').click();
  await text(page, written).waitFor();
}

async function fillInRest() {
  await text(lin, 'Category').click();
  await text(lin, 'Talk').click();
  await text(lin, 'Specialty').click();
  await shown(lin, 'specialty_all').click();
  await shown(lin, 'nav_bar_right_btn').click();
  await write(lin, 'Opportunity introduction', 'Forty minutes, then questions.');
}

it('has one draft after a lost answer and a closed window, and keeps it through a failed read until it is published', async () => {
  await open(lin, 'createOpportunity');
  await write(lin, 'Title', 'A talk on sleep');
  await lin.route('**/Opportunity/Save', loseAnswer);
  // With the reads failing too, the page cannot look up whether the save arrived and has to say
  // that it may have.
  await lin.route('**/Opportunity/GetMyOpportunities*', (route) => route.abort());
  await shown(lin, 'save_opportunity').click();
  await lin.getByText('It may have arrived').first().waitFor();
  await lin.unroute('**/Opportunity/Save');
  await lin.unroute('**/Opportunity/GetMyOpportunities*');
  await open(lin, 'createOpportunity');
  await text(lin, 'Title').waitFor();
  await settled(lin);
  // count() does not wait, hence settled before it. A new form has to start without the title of
  // the draft that went unheard.
  assert.equal(await lin.getByText('A talk on sleep').count(), 0);

  await open(lin, 'post');
  await tab(lin, 'Draft').click();
  await text(lin, 'A talk on sleep').waitFor();
  assert.equal(await lin.getByText('A talk on sleep').filter({ visible: true }).count(), 1);
  await lin.route('**/GetDraftOpportunity*', refuse);
  await text(lin, 'A talk on sleep').click();
  await text(lin, 'Loading failed').waitFor();
  // Without a save button, nothing can be written over a draft that has not been read.
  assert.equal(await lin.getByTestId('save_opportunity').count(), 0);
  await lin.unroute('**/GetDraftOpportunity*');
  await pressAgainText(lin, 'Loading failed');
  await fillInRest();
  await lin.route('**/Opportunity/Save', loseAnswer);
  await shown(lin, 'publish_opportunity').click();
  await shown(lin, 'publish_opportunity').waitFor({ state: 'hidden' });
  await tab(lin, 'Draft').waitFor();
  assert.equal(await text(lin, 'A talk on sleep').count(), 0);
  await tab(lin, 'Posted').click();
  await text(lin, 'A talk on sleep').waitFor();
});

it('publishes one opportunity although no answer comes, twice, and it is changed in between', async () => {
  await open(lin, 'createOpportunity');
  await write(lin, 'Title', 'A walk in May');
  await fillInRest();
  const publishUnheard = async () => {
    await lin.route('**/Opportunity/Save', async (route) => {
      // Set within the Save handler, so reads before the press still succeed, and set before the
      // answer is lost, so a read that follows the loss already fails.
      await lin.route('**/Opportunity/GetMyOpportunities*', (reading) => reading.abort());
      await loseAnswer(route);
    });
    await pauseBetweenPresses(lin);
    await shown(lin, 'publish_opportunity').click();
    await lin.getByText('It may have arrived').waitFor();
    await lin.unroute('**/Opportunity/Save');
    await lin.unroute('**/Opportunity/GetMyOpportunities*');
  };
  await publishUnheard();
  await write(lin, 'A walk in May', 'A walk in June');
  // Without this wait the next publishUnheard could take the old notice for its own and lift the
  // routes too early.
  await lin.getByText('It may have arrived').waitFor({ state: 'detached' });
  await publishUnheard();
  await pauseBetweenPresses(lin);
  await shown(lin, 'publish_opportunity').click();
  await text(lin, 'To createOpportunity').waitFor();

  await open(lin, 'post');
  await text(lin, 'A talk on sleep').waitFor();
  // The talk found just before shows that the list has loaded, as allInnerTexts does not wait.
  // Three presses must leave one walk, under its later title.
  assert.deepEqual(
    await lin
      .getByText(/^A walk/)
      .filter({ visible: true })
      .allInnerTexts(),
    ['A walk in June'],
  );
});

async function pressAgainText(page: Page, label: string) {
  await pauseBetweenPresses(page);
  await text(page, label).click();
}

it('takes an application from the first comment to an accepted offer, each step seen on the other side', async () => {
  await open(lin, 'received');
  await tab(lin, 'New').getByText('4', { exact: true }).waitFor();
  await tab(lin, 'New').click();
  await text(lin, 'Chen Wei').click();
  await text(lin, 'In Progress').waitFor();

  await open(chen, 'applied');
  await text(chen, /疼痛协作网春季会议/).click();
  await shown(chen, 'application_comment').fill('May I bring a poster?');
  await chen.keyboard.press('Enter');
  await text(lin, 'May I bring a poster?').waitFor();

  await shown(lin, 'application_menu').click();
  await lin.getByTestId('menu_offer').click();
  // This offer is aborted before it reaches the server, so the text has to stay in the input for a
  // second press. The next attempt goes through loseAnswer instead, and the invitation must appear
  // in the thread all the same.
  await lin.route('**/Application/MakeOffer', (route) => route.abort());
  await shown(lin, 'fill_content_input').fill('You are welcome, poster and all.');
  await shown(lin, 'nav_bar_right_btn').click();
  await lin.getByText('Please check your network connection').first().waitFor();
  await lin.unroute('**/Application/MakeOffer');
  assert.equal(await shown(lin, 'fill_content_input').inputValue(), 'You are welcome, poster and all.');
  await lin.route('**/Application/MakeOffer', loseAnswer);
  await pauseBetweenPresses(lin);
  await shown(lin, 'nav_bar_right_btn').click();
  await lin.getByText('Invitation has been sent: You are welcome').waitFor();

  await chen.getByText('Invitation has been sent: You are welcome').waitFor();
  await shown(chen, 'application_status').click();
  await chen.getByTestId('accept_offer').click();
  await text(chen, 'Accepted').waitFor();
  await text(lin, 'Accepted').waitFor();

  // Lin has opened one of the four new applications, so three are left.
  await shown(lin, 'nav_bar_left_btn').click();
  await tab(lin, 'New').getByText('3', { exact: true }).waitFor();
  await lin.getByText('Chen Wei').waitFor({ state: 'hidden' });
  await shown(chen, 'nav_bar_left_btn').click();
  // No number of unread news stands beside it any more.
  await tab(chen, /^Accepted$/).waitFor();
});

it('declines with a reason that the applicant reads, and ends the thread', async () => {
  await text(lin, 'Tang Xiaoyu').click();
  await shown(lin, 'application_menu').click();
  await lin.getByTestId('menu_decline').click();
  await text(lin, 'Another reason').click();
  await shown(lin, 'static_text_input').fill('This year the places go to other provinces.');
  await shown(lin, 'nav_bar_right_btn').click();
  await lin.getByText('Application has been declined: This year').waitFor();
  assert.equal(await lin.getByTestId('application_comment').count(), 0);
  await shown(lin, 'application_status').click();
  // Looked for within the card, because the thread behind it repeats the reason in its own
  // message.
  await lin.getByTestId('status_card').getByText('This year the places go to other provinces.').waitFor();
});
