/*
 * Follows one change to a department's staff through two signed-in sessions: an administrator
 * removes a colleague, and an ordinary member's page must lose that person as well. Both pages
 * open the same department first, so that the second one has the old list when the change is made.
 * The first attempt is cut off on purpose, to see that the typed reason survives it.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import { journeyServer, type Page, pauseBetweenPresses, see, signedIn, swipe } from './application';

const server = journeyServer();
let administrator: Page;
let colleague: Page;

before(async () => {
  [administrator, colleague] = await Promise.all([
    signedIn(server, { phone: '13800000101' }),
    signedIn(server, { phone: '13800000102' }),
  ]);
});

const openEmergency = async (page: Page) => {
  await page.getByTestId('home_grid_0').first().click();
  await page.getByTestId('department_emergency').click();
  await see(page, 'Members(6)');
};

it('lets an administrator take a colleague out, who is gone for the others, too', async () => {
  await openEmergency(colleague);
  assert.equal(await colleague.getByText('Offboard').count(), 0);

  await openEmergency(administrator);
  await swipe(administrator.getByText('Mei Ting', { exact: true }));
  // Climbs from the name to the nearest ancestor that also contains the Offboard text. Position 1
  // counts outwards from the element, so this is the person's own row and not the whole list.
  const row = administrator
    .getByRole('button', { name: /Mei Ting/ })
    .locator('xpath=ancestor::*[.//text()="Offboard"][1]');
  await row.getByText('Offboard', { exact: true }).click();
  await administrator.getByRole('radio', { name: 'Other', exact: true }).click();
  await administrator.getByTestId('static_text_input').fill('Sails round the world');

  await administrator.route('**/OffboardMember', (route) => route.abort());
  // A locator is looked up anew at each use, so the same one serves for the failed attempt and for
  // the second.
  const confirm = administrator.getByTestId('nav_bar_right_btn').filter({ visible: true }).last();
  await confirm.click();
  await see(administrator, /network/i);
  await administrator.unroute('**/OffboardMember');
  assert.equal(await administrator.getByTestId('static_text_input').inputValue(), 'Sails round the world');

  await pauseBetweenPresses(administrator);
  const sent = administrator.waitForRequest('**/OffboardMember');
  await confirm.click();
  const { OffBoardNote } = (await sent).postDataJSON();
  assert.equal(OffBoardNote, 'Sails round the world');
  await see(administrator, 'Members(5)');
  assert.equal(await administrator.getByText('Mei Ting').count(), 0);
  await administrator.getByText('Departments', { exact: true }).last().click();
  await administrator.getByTestId('department_emergency').getByText('(5)').waitFor();

  await colleague.getByRole('textbox', { name: 'Search' }).last().fill('resident');
  await see(colleague, 'Members(1)');
  await see(colleague, 'Xiang Yang');
  assert.equal(await colleague.getByText('Mei Ting').count(), 0);
});
