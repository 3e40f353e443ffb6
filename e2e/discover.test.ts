/*
 * Goes through the circles, a topic and the search with one signed-in page. The tests share that
 * page: the first two find their way back to the circles, where the next one starts. Locators keep
 * to what is visible, because the same test ids turn up in more than one scene.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import { journeyServer, type Page, pressAgain, refuse, scroll, see, signedIn } from './application';

const server = journeyServer();
let page: Page;

const shown = (testId: string) => page.getByTestId(testId).filter({ visible: true });
const goBack = () => shown('nav_bar_left_btn').last().click();
const cancelSearch = () => page.getByText('Cancel').filter({ visible: true }).click();

async function search(text: string, input: string) {
  await shown(input).getByRole('textbox').fill(text);
  await page.keyboard.press('Enter');
}

before(async () => {
  page = await signedIn(server);
  await shown('tab_circle').click();
});

it('shows each circle with its own posts, and a like in every list that holds the post', async () => {
  await shown('hot_circle_1').click();
  await see(page, 'Probe in one hand, anatomy in the other.');
  const firstPost = shown('content_summary').first();
  const text = await firstPost.innerText();
  // The icon carries the number of likes as its text, so 12 before the press has to become 13
  // after it.
  const likes = Number(await shown('like_icon').first().innerText());
  await shown('like_icon').first().click();
  await shown('like_icon')
    .first()
    .getByText(String(likes + 1))
    .waitFor();

  await page.getByText('New', { exact: true }).filter({ visible: true }).click();
  await see(page, text);
  // The list underneath must show the new number too, although nobody pressed the icon there.
  await goBack();
  await see(page, text);
  await shown('like_icon')
    .first()
    .getByText(String(likes + 1))
    .waitFor();

  await shown('hot_circle_2').click();
  await see(page, 'For everybody who knows the hospital at four in the morning.');
  // The locator is looked up anew and now means the first post of the second circle, while the
  // text above was read in the first. Waiting for a post matters, since count() does not wait and
  // would find 0 on an empty page.
  await firstPost.waitFor();
  assert.equal(await page.getByText(text).filter({ visible: true }).count(), 0);
  await goBack();
});

it('keeps a topic followed, and has a tab for each kind of content about it', async () => {
  await shown('circle_search').click();
  // A page that could not be read does not pass for one without content.
  const topic = /Tag\/(CountRelevantDataByTagId|GetTagDetails)\?/;
  await page.route(topic, refuse);
  await shown('hot_search_item_1').click();
  await see(page, 'Loading failed');
  // The route goes before the message is pressed, so that the second attempt reaches the server.
  await page.unroute(topic);
  assert.equal(await page.getByText('N/A', { exact: true }).count(), 0);
  await page.getByText('Loading failed').click();
  await see(page, '# Night Shift');
  await page.getByText('Activity', { exact: true }).filter({ visible: true }).click();
  await shown('feed_user').first().waitFor();
  await page.getByText('Videos', { exact: true }).filter({ visible: true }).click();
  await see(page, 'Night teams: handing over without losing anybody');
  // Waiting for the answer makes sure that the server knows of the follow before the scene is left
  // and opened again.
  const followed = page.waitForResponse('**/Connection/FollowTag');
  await shown('follow_tag').click();
  await followed;
  await goBack();

  await pressAgain(page, 'hot_search_item_1');
  await see(page, 'Following');
  await goBack();
  await cancelSearch();
});

it('finds everything about a word, page by page, and remembers what was searched for', async () => {
  await pressAgain(page, 'circle_search');
  await search('nobody wrote this', 'global_search_input');
  await see(page, 'No results found');
  await search('pa', 'global_search_result_input');
  // The listeners are added after the search itself, so the notes begin with the list that the
  // next click opens.
  const exchanged: string[] = [];
  const note = (what: string) => (exchange: { url(): string }) => {
    const { pathname, searchParams } = new URL(exchange.url());
    if (pathname.endsWith('/GlobalSearch') && searchParams.get('type') === 'FeedItem')
      exchanged.push(`${what} ${searchParams.get('skip')}`);
  };
  page.on('request', note('asked for'));
  page.on('response', note('got'));
  await shown('search_more_FeedItem').click();
  await shown('feed_user').first().hover();
  while (!(await page.getByText('Loading Complete').isVisible())) await scroll(page, 500);
  // More than four notes in pairs mean at least three pages.
  assert.ok(exchanged.length > 4);
  // The notes have to run "asked for 0", "got 0", "asked for 10", "got 10" and so on. A page asked
  // for twice, left out, or asked for before the last one came would break the row.
  assert.deepEqual(
    exchanged,
    exchanged.map((_, at) => `${at % 2 ? 'got' : 'asked for'} ${Math.floor(at / 2) * 10}`),
  );

  await cancelSearch();
  await pressAgain(page, 'circle_search');
  // The latest search comes first, so the earlier one has moved to place 1.
  await shown('recent_search_item_0').getByText('pa').waitFor();
  await shown('recent_search_item_1').getByText('nobody wrote this').waitFor();
  await shown('recent_search_clear_all').click();
  await page.getByText('Confirm').click();
  await shown('recent_search_item_0').waitFor({ state: 'detached' });
});
