import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import { journeyServer, type Page, Phone, see, showTiles, signIn } from './application';

const server = journeyServer();
let page: Page;

/** The page that leads to the own profile is not the subject here: a tile of the home page opens it. */
async function openProfile() {
  await page.goto(server.address);
  await page.getByText('To the profile', { exact: true }).click();
  await see(page, 'Experience');
}

before(async () => {
  ({ page } = await Phone.open(server));
  await showTiles(page, { 'To the profile': ['profile'] });
  await signIn(page, server);
});

const save = () => page.getByText('Save', { exact: true }).filter({ visible: true }).click();
const back = () => page.getByTestId('nav_bar_left_btn').filter({ visible: true }).last().click();

it('keeps a position whose saving got no answer over a restart, and has it once after the next one', async () => {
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

  const isSaving = (url: URL) => url.pathname.endsWith('/SaveProfession');
  const isReading = (url: URL) => url.pathname.endsWith('/GetUserProfessions');
  await page.route(isReading, (route) => route.abort());
  await page.route(isSaving, async (route) => {
    await route.fetch();
    await route.fulfill({ status: 502, body: '' });
  });
  const refused = page.waitForResponse((response) => isSaving(new URL(response.url())));
  await save();
  await refused;
  await see(page, 'Lighthouse Clinic');
  await page.unroute(isReading);

  await openProfile();
  await page.getByTestId('add_experience').click();
  await page.getByText('Go On', { exact: true }).click();
  await see(page, 'Lighthouse Clinic');
  await see(page, 'Heart Failure');
  await page.unroute(isSaving);
  await save();
  await see(page, 'Add more');

  await openProfile();
  await page.getByTestId('see_more').first().click();
  await see(page, 'Lighthouse Clinic');
  assert.equal(await page.getByText('Lighthouse Clinic').filter({ visible: true }).count(), 1);
  await back();
  await page.getByTestId('add_experience').click();
  await see(page, 'Responsibility');
  assert.equal(await page.getByText('Lighthouse Clinic').filter({ visible: true }).count(), 0);
  await back();
});

it('counts a new publication, and asks before a changed one is given up', async () => {
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  await page.getByTestId('publicationList').click();
  await page.getByText('Add', { exact: true }).filter({ visible: true }).click();
  await page.getByTestId('publication_info').fill('Lin Y. Letters from a lighthouse.');
  await back();
  await page.getByText('Cancel', { exact: true }).filter({ visible: true }).click();
  await save();
  await page.getByTestId('publication_info').waitFor({ state: 'detached' });
  await see(page, 'Lin Y. Letters from a lighthouse.');
  await back();
  await see(page, 'Publications(13)');
  assert.deepEqual(errors, []);
});
