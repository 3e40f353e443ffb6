/*
 * Walks two signed-in pages through searching, bookmarking, translating, applying for and
 * republishing opportunities. Both pages talk to one server, so what `page` does can be checked
 * through `other`. The tests depend on their order: the second starts on the opportunity that the
 * first leaves open and bookmarked. The third goes to its pages by link and needs no page left
 * open.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import { inFront, journeyServer, loseAnswer, type Page, pressAgain, see, signedIn } from './application';

const server = journeyServer();
let page: Page;
/** Looks after the hospital that offers the first opportunity. */
let other: Page;

before(async () => {
  [page, other] = await Promise.all([signedIn(server), signedIn(server, { phone: '13800000003' })]);
});

const shown = (testId: string) => inFront(page.getByTestId(testId));
/**
 * A title may stand in the document more than once, so hidden matches are dropped and the last
 * visible one is pressed.
 */
const open = (title: string | RegExp) => page.getByText(title).filter({ visible: true }).last().click();
const back = () => shown('nav_bar_left_btn').click();
const TITLE = '附属医院冬季访问住院医师项目';
const translate = () => page.getByTestId('translate').filter({ visible: true }).first().click();
const bookmark = (name: 'Bookmark' | 'Bookmarked') =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

it('finds an opportunity by its kind, and keeps two pages one above the other apart', async () => {
  await page.getByText('Opportunities', { exact: true }).first().click();
  await shown('opportunities_more').click();
  await shown('opportunity_types').click();
  await page.getByTestId('menu_Internship').click();
  // This entry belongs to the unfiltered list. Once it is gone the filter has taken effect, and
  // the next press cannot land on the old list.
  await page.getByText('Four-week observership').filter({ visible: true }).first().waitFor({ state: 'hidden' });
  await open(TITLE);

  await see(page, '四个科室各轮转三周');
  // One request brings the title and the text below it.
  await translate();
  await see(page, 'Winter term for visiting residents');
  await translate();
  await see(page, 'Four rotations of three weeks');
  await shown('opportunity_bookmark').click();
  await bookmark('Bookmarked').waitFor();

  // The second opportunity opens on top of the first. Its bookmark must be unset although the
  // first one is set, and after going back the first must still be translated and bookmarked.
  await open('记忆门诊实习');
  await see(page, '学会三种简易量表');
  await bookmark('Bookmark').waitFor();
  await back();
  await see(page, 'Four rotations of three weeks');
  await bookmark('Bookmarked').waitFor();
});

it('applies once: what was typed outlives a failure, and the institution hears of it', async () => {
  // Only the first submission is aborted, in the browser, so it never reaches the server. The next
  // try gets its own route below.
  await page.route('**/Application/Submit', (route) => route.abort(), { times: 1 });
  await shown('opportunity_action').click();
  // Hovering waits until the form is there without putting the focus in a field.
  await page.getByTestId('applicant_email').hover();
  await page.keyboard.press('Escape');
  await see(page, 'Confirm Exit?');
  await page.getByText('Cancel', { exact: true }).click();
  await page.getByTestId('applicant_email').fill('lin.yue@example.com');
  await page.getByTestId('applicant_note').fill('I look after a clinic for forty patients.');
  await page.getByTestId('submit_request').click();
  await see(page, 'Please check your network connection');
  assert.equal(await page.getByTestId('applicant_note').inputValue(), 'I look after a clinic for forty patients.');
  await page.route('**/Application/Submit', loseAnswer, { times: 1 });
  await pressAgain(page, 'submit_request');
  await see(page, 'Application Submitted Successfully');
  await see(page, 'Applied');

  await back();
  await open(TITLE);
  await see(page, 'Applied');
  await bookmark('Bookmarked').waitFor();
  // However often the form was sent above, the hospital must count one application.
  await other.goto(`${server.address}/opportunityLink/opportunity-night-float`);
  await see(other, 'Applications (1)');
});

it('takes an opportunity back and publishes it again, which others notice', async () => {
  const springMeeting = `${server.address}/opportunityLink/opportunity-spring-meeting`;
  await other.goto(springMeeting);
  await see(other, '一天，四十家医院');

  await page.goto(`${server.address}/groupLink/pain-network`);
  await open('疼痛协作网春季会议');
  await see(page, 'Applications (13)');
  await shown('opportunity_action').click();
  await page.getByText('Confirm', { exact: true }).click();
  await see(page, 'Publish');
  // Loading the link again shows what the server now holds, not what this page had in memory.
  await other.goto(springMeeting);
  await see(other, 'Recycled');

  await page.getByText('Publish', { exact: true }).filter({ visible: true }).click();
  await see(page, 'Published');
  // The old applications must not be counted for the opportunity once it is published again.
  await page.getByText('Applications (13)').waitFor({ state: 'hidden' });
  await see(page, '疼痛协作网春季会议');
  await other.goto(springMeeting);
  await see(other, '一天，四十家医院');
});
