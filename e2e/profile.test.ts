/*
 * Drives the profile of a member in a browser against one shared server, from the forms for
 * experience and publications to the choice of a hospital. The tests run in order on one page
 * variable: the second clicks at once where the first left the profile open, while the third
 * replaces the page with a new phone and another member. Failing networks are played by
 * intercepting requests, and a fresh load of the address stands for a restart.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import { journeyServer, loseAnswer, type Page, Phone, see, showTiles, signIn, taken, typedIsKept } from './application';

const server = journeyServer();
let page: Page;

/** The page that leads to the own profile is not the subject here: a tile of the home page opens it. */
async function openProfile() {
  // A full load throws away what the application held in memory, so whatever a test finds
  // afterwards came from storage or from the server.
  await page.goto(server.address);
  await page.getByText('To the profile', { exact: true }).click();
  await see(page, 'Experience');
}

before(async () => {
  ({ page } = await Phone.open(server));
  await showTiles(page, { 'To the profile': ['profile'] });
  await signIn(page, server);
});

/**
 * Playwright refuses to click when a locator matches several elements, hence the filter for the
 * visible one.
 */
const save = () => page.getByText('Save', { exact: true }).filter({ visible: true }).click();
const back = () => page.getByTestId('nav_bar_left_btn').filter({ visible: true }).last().click();

it('keeps a position that could not be saved over a restart, and has it once although no answer came', async () => {
  await openProfile();
  await page.getByTestId('add_experience').click();
  await page.getByText('Hospital', { exact: true }).filter({ visible: true }).click();
  await page.getByTestId('fill_info_input').fill('Lighthouse Clinic');
  await page.getByTestId('fill_info_input').press('Enter');
  await see(page, 'Lighthouse Clinic');
  await page.getByText('Department', { exact: true }).filter({ visible: true }).click();
  await page.getByText('Cardiology', { exact: true }).filter({ visible: true }).click();
  await page.getByText('Heart Failure', { exact: true }).filter({ visible: true }).click();
  await see(page, 'Heart Failure');

  // The two predicates have names because unroute needs the very function that was given to route.
  const isSaving = (url: URL) => url.pathname.endsWith('/SaveProfession');
  const isReading = (url: URL) => url.pathname.endsWith('/GetUserProfessions');
  // The first save is cut off before it reaches the server, so the position exists only in the
  // form. Later saves pass this route by.
  await page.route(isSaving, (route) => route.abort(), { times: 1 });
  await save();
  await see(page, /check your network/);
  await typedIsKept(page);

  await openProfile();
  await page.getByTestId('add_experience').click();
  await page.getByText('Go On', { exact: true }).click();
  await see(page, 'Lighthouse Clinic');
  await see(page, 'Heart Failure');
  // Reading is blocked only once the save is under way. The application then can't learn from the
  // list that the position was stored after all.
  await page.route(isSaving, async (route) => {
    await page.route(isReading, (reading) => reading.abort());
    await loseAnswer(route);
  });
  await save();
  await see(page, 'No answer came');
  await typedIsKept(page);
  // The next start may read the list again, and so can find the position there.
  await page.unroute(isReading);

  await openProfile();
  // The wait begins before the click, or a quick answer would be missed.
  const isFound = page.waitForResponse((response) => isReading(new URL(response.url())));
  await page.getByTestId('add_experience').click();
  await taken(page, isFound);
  // count() doesn't wait, so it must follow the answer. An empty form shows that the typed text
  // was dropped because the position was found on the server.
  assert.equal(await page.getByText('Lighthouse Clinic').filter({ visible: true }).count(), 0);
  await back();
  await page.getByTestId('see_more').first().click();
  await see(page, 'Lighthouse Clinic');
  // Exactly one: neither the aborted save nor the one without an answer has led to a second entry.
  assert.equal(await page.getByText('Lighthouse Clinic').filter({ visible: true }).count(), 1);
  await back();
});

it('counts a new publication, and asks before a changed one is given up', async () => {
  const errors: Error[] = [];
  // Uncaught exceptions of the page don't fail a test by themselves. They are gathered here and
  // compared with an empty list at the end.
  page.on('pageerror', (error) => errors.push(error));
  await page.getByTestId('publicationList').click();
  await page.getByText('Add', { exact: true }).filter({ visible: true }).click();
  await page.getByTestId('publication_info').fill('Lin Y. Letters from a lighthouse.');
  await back();
  // Cancel stays on the form with the text intact, which the save in the next step relies on.
  await page.getByText('Cancel', { exact: true }).filter({ visible: true }).click();
  await save();
  await page.getByTestId('publication_info').waitFor({ state: 'detached' });
  await see(page, 'Lin Y. Letters from a lighthouse.');
  await back();
  await see(page, 'Publications(13)');
  assert.deepEqual(errors, []);
});

it('asks the moderator of a hospital before a change to another one', async () => {
  ({ page } = await Phone.open(server));
  await showTiles(page, { 'Base information': ['editBaseInfo'] });
  await signIn(page, server, { phone: '13800000003' });
  await page.getByTestId('guide_pop_close').click();
  await page.getByText('Base information', { exact: true }).click();
  await page.getByTestId('base_info_hospital').click();
  await page.getByTestId('group_look_up_input').fill('Birch');
  await page.getByText('Birch Street Hospital').click();
  // The question comes after the hospital is picked; only the button of the dialog closes the
  // search and puts the new name in place.
  await see(page, /no longer be the moderator/);
  await page.getByTestId('dialog_right_btn').click();
  await page.getByTestId('group_look_up_input').waitFor({ state: 'detached' });
  await see(page, 'Birch Street Hospital');
});
