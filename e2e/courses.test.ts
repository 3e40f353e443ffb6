/*
 * Checks that courses agree wherever they are shown, and that watching a film is reported to the
 * server at the right moments. One page walks through several courses stacked on each other, and
 * the connection is cut to see whether a report is made up for later. The later tests look for
 * courses by tag and title, and open a locked course as another member.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import {
  type BrowserContext,
  inFront,
  journeyServer,
  loseAnswer,
  type Page,
  Phone,
  see,
  showTiles,
  signedIn,
  signIn,
} from './application';

const server = journeyServer();
let page: Page;
let context: BrowserContext;

before(async () => {
  ({ page, context } = await Phone.open(server));
  await showTiles(page, { 'All courses': ['courseListWithTag'] });
  await signIn(page, server);
});

const shown = (testId: string) => inFront(page.getByTestId(testId));
const open = (title: string) => page.getByText(title).filter({ visible: true }).last().click();
const back = () => shown('nav_bar_left_btn').click();
/** The next report that reaches the server. */
const report = async (kind: 'Play' | 'Stop') => {
  // Resolves on a response and not on a request, so a report that fails on the way does not count.
  // Call it before the action that causes the report, unless the line is cut.
  const reply = await page.waitForResponse((response) => response.url().endsWith(`/Course/${kind}`));
  return reply.request().postDataJSON() as { CourseId: string; TimeCursor: number };
};
const hasPlayed = () =>
  page.waitForFunction(() => [...document.querySelectorAll('video')].some(({ currentTime }) => currentTime > 1));

it('reserves a seat that every list shows, and reports a film when it is covered and when it is left offline', async () => {
  await page.getByText('Webinars', { exact: true }).first().click();
  await open('Questions and answers on neuropathic pain');
  // Neither the answer arrives nor the first look for the seat.
  await page.route('**/Connection/Subscribe', async (route) => {
    // At most three looks are refused; after that the real list gets through. The seat must be
    // shown although both its confirmation and the first looks fail.
    await page.route('**/Course/Browse?*', (look) => look.abort(), { times: 3 });
    await loseAnswer(route);
  });
  await shown('course_reserve').click();
  await see(page, '269 Reserved');

  // A second course above the first, and a third above that.
  await open('What headache diaries tell us');
  const started = report('Play');
  await shown('course_cover').click();
  assert.deepEqual(await started, { CourseId: 'course-headache-diary', FileIndex: 0, TimeCursor: 0 });
  await hasPlayed();
  const covered = report('Stop');
  // Opening another course covers the one that is playing without closing it. The film has to stop
  // and report how far it came.
  await open('Cold hands in the clinic');
  const stop = await covered;
  assert.equal(stop.CourseId, 'course-headache-diary');
  assert.ok(stop.TimeCursor > 0);
  await see(page, '3 Min');
  await back();

  await shown('video_area').click();
  const resumed = report('Play');
  await shown('video_play').click();
  // The film goes on from where it was covered. Starting over would report 0, which is less than
  // the position noted at the stop.
  assert.ok((await resumed).TimeCursor >= stop.TimeCursor);
  await context.setOffline(true);
  await shown('video_back').click();
  // Listening may start after leaving here, because no response can arrive while the connection is
  // cut. It resolves only once the report is sent after reconnecting.
  const late = report('Stop');
  await see(page, 'Questions and answers on neuropathic pain');
  await context.setOffline(false);
  assert.equal((await late).CourseId, 'course-headache-diary');

  await see(page, '269 Reserved');
  await back();
  await see(page, '269 Reserved');
});

it('finds courses by a tag and by their titles', async () => {
  // Starts from the list of webinars where the test before ended, and returns from there to the
  // home page.
  await back();
  await page.getByText('All courses').first().click();
  await shown('course_tabbar_2').click();
  await see(page, 'Cold hands in the clinic');
  assert.equal(await page.getByText('Plain words for difficult findings').filter({ visible: true }).count(), 0);

  await shown('nav_bar_right_btn').click();
  await page.locator('input:focus').fill('plain');
  await page.keyboard.press('Enter');
  await see(page, 'Plain words for difficult findings');
});

it('keeps the clips of a locked course locked', async () => {
  const member = await signedIn(server, { phone: '13800000002' });
  const seen = (testId: string) => member.getByTestId(testId).filter({ visible: true }).last();
  await member.goto(`${server.address}/courseLink/course-headache-diary`);
  await seen('course_unlock').waitFor();
  await seen('course_tab_1').click();
  await seen('course_clip_1').click();
  // What opens tells how to take part.
  await seen('articleDetail_comment_input').waitFor();
  // Counts hidden elements as well, so the clip must not even be loaded behind the page that
  // opened.
  assert.equal(await member.locator('video').count(), 0);
});
