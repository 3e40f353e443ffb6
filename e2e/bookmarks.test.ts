/*
 * Checks the bookmark lists of one signed-in page, first by deleting an entry with a swipe, then
 * by toggling a bookmark on a guide's own page. The tests share the page and the server's data,
 * and the second relies on the list of guides that the first opened. Its order on the screen, read
 * by guides, is what gets compared.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import { journeyServer, type Page, Phone, pressAgain, settled, signIn, swipe } from './application';

const server = journeyServer();
let page: Page;

const shown = (testId: string) => page.getByTestId(testId).filter({ visible: true }).first();
const press = (testId: string) => shown(testId).click();
/** The labels of the guides, in their order on the screen. */
const guides = () =>
  page
    .locator('[data-testid^=guide_card_]')
    .evaluateAll((cards) =>
      cards
        .sort((one, other) => one.getBoundingClientRect().top - other.getBoundingClientRect().top)
        .map((card) => card.getAttribute('aria-label')),
    );
const goBack = async () => {
  await page.getByTestId('nav_bar_left_btn').filter({ visible: true }).last().click();
  await shown('bookmark_kind_2').waitFor();
  await settled(page);
};

before(async () => {
  ({ page } = await Phone.open(server, { viewport: { width: 360, height: 780 } }));
  await signIn(page, server);
  await press('tab_profile');
  await press('bookmark');
});

it('shows every kind of bookmarks, also where a thing is gone, and deletes one by a swipe', async () => {
  await press('bookmark_kind_2');
  const removed = page.getByText('This item has been removed').filter({ visible: true });
  await swipe(removed);
  // Listening starts before the press, since an answer that came earlier would be missed.
  const answered = page.waitForResponse('**/Bookmark/Unbookmark');
  await removed.locator('xpath=ancestor::*[.//text()="Delete"][1]').getByText('Delete', { exact: true }).click();
  await answered;
  await removed.waitFor({ state: 'detached' });
  assert.ok((await guides()).length > 2);
});

it('follows a bookmark that is taken away on the page of a thing, and set again', async () => {
  const before = await guides();
  const answered = () => page.waitForResponse(/Bookmark\/(Unbookmark|AddBookmark)/);
  await press('guide_card_1');
  await Promise.all([answered(), press('guide_bookmark')]);
  // Taken away and set again, the bookmark must return to its old place, not to the top or the
  // end.
  await Promise.all([answered(), pressAgain(page, 'guide_bookmark')]);
  await goBack();
  assert.deepEqual(await guides(), before);

  await press('guide_card_1');
  await Promise.all([answered(), press('guide_bookmark')]);
  await goBack();
  // The card pressed is the second one, so of [a, b, c, d] there remain [a, c, d].
  assert.deepEqual(await guides(), [before[0], ...before.slice(2)]);
});
