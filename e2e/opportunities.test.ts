import assert from 'node:assert/strict';
import { after, before, it } from 'node:test';
import { type Page, Phone, pressAgain, SAMPLE, see, Server, signIn, signInSaved } from './application';

const server = new Server();
let page: Page;

before(async () => {
  await server.start();
  ({ page } = await Phone.open(server));
  await signIn(page, server);
});
after(async () => {
  await Phone.closeAll();
  await server.remove();
});

const shownOn = (opened: Page, testId: string) => opened.getByTestId(testId).filter({ visible: true }).last();
const shown = (testId: string) => shownOn(page, testId);
const open = (title: string | RegExp) => page.getByText(title).filter({ visible: true }).last().click();
const back = () => shown('nav_bar_left_btn').click();
const translate = () => page.getByTestId('translate').filter({ visible: true }).first().click();
const bookmark = (name: 'Bookmark' | 'Bookmarked') =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

it('finds an opportunity by its kind, and keeps two pages one above the other apart', async () => {
  await page.getByText('Opportunities', { exact: true }).first().click();
  await shown('opportunities_more').click();
  await shown('opportunity_types').click();
  await page.getByTestId('menu_Internship').click();
  await page.getByText('Four-week observership').filter({ visible: true }).first().waitFor({ state: 'hidden' });
  await open('记忆门诊实习');

  await see(page, '学会三种简易量表');
  // One request brings the title and the text below it.
  await translate();
  await see(page, 'Internship in the memory clinic');
  await translate();
  await see(page, 'You learn three short tests');
  await shown('opportunity_bookmark').click();
  await bookmark('Bookmarked').waitFor();

  await page.getByText('Research summer for students').filter({ visible: true }).last().click();
  await see(page, 'Eight weeks, one question');
  await bookmark('Bookmark').waitFor();
  await back();
  await see(page, 'You learn three short tests');
  await bookmark('Bookmarked').waitFor();
});

it('applies once: what was typed outlives a failure, and the institution hears of it', async () => {
  await page.route('**/Application/Submit', (route) => route.abort(), { times: 1 });
  await shown('opportunity_action').click();
  await page.getByTestId('applicant_email').fill('lin.yue@example.com');
  await page.getByTestId('applicant_note').fill('I look after forty patients with dementia.');
  await page.getByTestId('submit_request').click();
  await see(page, 'Please check your network connection');
  assert.equal(await page.getByTestId('applicant_note').inputValue(), 'I look after forty patients with dementia.');
  await pressAgain(page, 'submit_request');
  await see(page, 'Application Submitted Successfully');
  await see(page, 'Applied');

  await back();
  await open('记忆门诊实习');
  await see(page, 'Applied');
  await bookmark('Bookmarked').waitFor();
});

it('takes an opportunity back and publishes it again, which others notice', async () => {
  const { page: other } = await Phone.open(server);
  await signIn(other, server, { ...SAMPLE, phone: '13800000002' });
  await signInSaved(other);
  await other.goto(`${server.address}/opportunityLink/opportunity-spring-meeting`);
  await see(other, '一天，四十家医院');

  await page.goto(`${server.address}/opportunityLink/opportunity-spring-meeting`);
  await see(page, 'Applications (13)');
  await shown('opportunity_action').click();
  await page.getByText('Confirm', { exact: true }).click();
  await see(page, 'Publish');
  await other.reload();
  await see(other, 'Recycled');

  await page.getByText('Publish', { exact: true }).filter({ visible: true }).click();
  await see(page, 'Published');
  await other.reload();
  await see(other, '一天，四十家医院');
});
