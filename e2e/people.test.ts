/*
 * Follows two members through a request for friendship, its acceptance, and the end of friendships
 * by deleting and blocking. The tests must run in order, since friends and open pages carry over
 * from one to the next. The count of Lin goes from 25 to 26, then to 27, and ends at 25 again.
 */
import { before, it } from 'node:test';
import { inFront, journeyServer, loseAnswer, type Page, signedIn, swipe } from './application';

const server = journeyServer();
let lin: Page;
/** A student whom Lin Yue does not know. */
let cao: Page;
/**
 * This is his count before the first test and again after he has been blocked.
 */
const CAOS_FRIENDS = 6;

before(async () => {
  [lin, cao] = await Promise.all([signedIn(server), signedIn(server, { phone: '13800000022' })]);
});

const shown = (page: Page, testId: string) => inFront(page.getByTestId(testId));
const back = (page: Page) => shown(page, 'nav_bar_left_btn').click();
const seeFriends = (page: Page, count: number) =>
  shown(page, 'total_friends_entry').getByText(`${count} Friends`, { exact: true }).waitFor();
const seeNumber = (page: Page, name: string, count: number) =>
  shown(page, `summary_${name}`).getByText(String(count), { exact: true }).waitFor();

/**
 * The tab has to be within reach, so callers first go back from pages that lie above it.
 */
async function openNetwork(page: Page) {
  await page.getByTestId('tab_circle').click();
  await page.getByTestId('circle_contacts').click();
  await page.getByTestId('total_friends_entry').waitFor();
}

it('makes friends of two members, each of whom sees what the other does', async () => {
  await openNetwork(cao);
  await seeFriends(cao, CAOS_FRIENDS);
  await back(cao);
  await openNetwork(lin);
  await seeFriends(lin, 25);
  await back(lin);
  await shown(lin, 'circle_search').click();
  await shown(lin, 'global_search_input').getByRole('textbox').fill('Cao Ming');
  await lin.keyboard.press('Enter');
  await lin.getByText('Cao Ming').filter({ visible: true }).last().click();
  await shown(lin, 'relationship_add').click();
  await shown(lin, 'relationship_waiting').waitFor();
  // She has blocked one of his friends, so she sees one fewer.
  await seeNumber(lin, 'FriendNum', CAOS_FRIENDS - 1);

  await openNetwork(cao);
  await cao.getByTestId('accept_lin-yue').click();
  await seeFriends(cao, CAOS_FRIENDS + 1);

  // His page is updated by itself in her window, and so are its numbers.
  await shown(lin, 'relationship_message').waitFor();
  // He now has seven friends, herself among them. Without the one she has blocked she sees six,
  // which happens to equal `CAOS_FRIENDS`.
  await seeNumber(lin, 'FriendNum', CAOS_FRIENDS);
  await shown(lin, 'relationship_follow').click();
  await back(lin);
  await lin.getByText('Cancel').filter({ visible: true }).click();
  await openNetwork(lin);
  await seeFriends(lin, 26);
});

it('counts an answered request everywhere, whatever the answer', async () => {
  // The first test leaves her on the page with the requests, six of them. Ignoring one must count
  // although its answer is lost.
  const requests = lin.getByText('(6)', { exact: true });
  await requests.waitFor();
  await lin.route('**/Connection/Ignore', loseAnswer, { times: 1 });
  await lin.getByTestId('ignore_tang-xiaoyu').click();
  await lin.getByText('(5)', { exact: true }).waitFor();
  // After the first tap the next card moves under the finger. The second tap must not accept that one.
  await lin.getByTestId('accept_xu-jiahe').dblclick();
  // Had the second tap accepted the next card, three requests and 28 friends would be the result.
  await lin.getByText('(4)', { exact: true }).waitFor();
  await seeFriends(lin, 27);
});

it('gives friends up, and shuts a member out on both sides', async () => {
  await shown(lin, 'total_friends_entry').click();
  // This matches only while Xu Jiahe stands in the first row, so it is gone once he is deleted.
  const row = lin.getByTestId('contact_card_0').filter({ hasText: 'Xu Jiahe' });
  await swipe(row);
  // The button lies outside the row. `ancestor` counts from the inside outwards, so `[1]` is the
  // nearest element that holds both.
  await row.locator('xpath=ancestor::*[.//*[text()="DELETE"]][1]').getByText('DELETE').click();
  await lin.getByTestId('dialog_right_btn').click();
  await row.waitFor({ state: 'detached' });

  const search = lin.getByTestId('my_friends_search_input').getByRole('textbox');
  await search.fill('cao ming');
  // Before the search has finished, the first card could still be that of someone else.
  await lin.getByText('Loading Complete').filter({ visible: true }).waitFor();
  await shown(lin, 'contact_card_0').click();
  await shown(lin, 'relationship_message').waitFor();
  await shown(lin, 'nav_bar_right_btn').click();
  await lin.getByText('Block', { exact: true }).click();
  await lin.getByTestId('dialog_right_btn').click();
  await search.waitFor();
  await search.fill('');
  await back(lin);
  // Of 27 friends, one was deleted and one blocked.
  await seeFriends(lin, 25);

  await back(cao);
  await openNetwork(cao);
  await seeFriends(cao, CAOS_FRIENDS);
});
