/*
 * Checks the long lists of the home page and the circles on one signed-in page: where they stand
 * after a change of tab or a visit to a post, how many rows they keep in the document, and what is
 * left of them at the next start. Positions are read from the scrollTop of the list itself. The
 * tests share the page and what it has stored, and the last one starts from the feed that the one
 * before it has loaded.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import { journeyServer, type Page, pauseBetweenPresses, scroll, see, settled, signedIn } from './application';

/**
 * Upper limit for the rows in the document at one time, however many items the feed has.
 */
const MOST_ROWS = 60;

const server = journeyServer();
let page: Page;
before(async () => void (page = await signedIn(server)));

const feed = () => page.getByTestId('home_feed');
const offset = () => feed().evaluate((list) => Math.round(list.scrollTop));
/** Scrolls in small steps as fingers do, so that the rows on the way are drawn. */
async function scrollTo(end: number) {
  await feed().hover();
  // The place is read again after each step, and the last step covers just the rest: a way of 1200
  // is made of 500, 500 and 200 if the list follows fully.
  for (let at = await offset(); at < end; at = await offset()) await scroll(page, Math.min(500, end - at));
}
/** On phones each tab exists twice: in the bar that scrolls away, and in the one that sticks to the top. */
const chooseTab = (index: number) => page.getByTestId(`home_tab_${index}`).last().click();

it('keeps the place of each tab, with the tabs in sight', async () => {
  await see(page, 'Better sleep');
  await scrollTo(4000);
  const place = await offset();

  await chooseTab(1);
  await see(page, 'Nine words for pain');
  const start = await offset();
  // The second tab must not take over the 4000 of the first.
  assert.ok(start < place);
  await pauseBetweenPresses(page);
  await chooseTab(0);
  // The function runs in the browser and cannot see the variables of the test, so the place is
  // handed in.
  await page.waitForFunction((left) => document.querySelector('[data-testid=home_feed]')!.scrollTop === left, place);
});

it('marks the chosen tab of the circles while the tabs come to stick to the top', async () => {
  await page.getByTestId('tab_circle').click();
  const tabs = page.getByRole('tab', { name: 'New', exact: true });
  await tabs.first().scrollIntoViewIfNeeded();
  await page.getByTestId('circle_feed').hover();
  // Small steps bring the tabs up to within 90 pixels of the top. The 1000 merely lets the loop
  // begin, and each pass then measures.
  for (let top = 1000; top > 90; top = (await tabs.first().boundingBox())!.y) await scroll(page, 20);
  await scroll(page, 60);
  // Of the two copies, the last one is the bar that sticks. Scrolling up again afterwards makes it
  // go.
  await tabs.last().click();
  await page.mouse.move(195, 500);
  await scroll(page, -200);
  await settled(page);
  // One entry means that a single copy is left, and its value that the choice made on the other
  // copy has reached it.
  assert.deepEqual(await tabs.evaluateAll((all) => all.map((tab) => tab.ariaSelected)), ['true']);
  await page.getByTestId('tab_feeds').click();
  await pauseBetweenPresses(page);
});

it('stands where it was after a post that was opened in the middle of scrolling, also for who taps back twice', async (journey) => {
  // A browser leaves covered scenes no size, which the phones' list takes for that of its rows. Phones lay them out.
  if (process.env.PHONE_LISTS) return journey.skip();
  const POST = '[data-testid=content_summary]';
  // Scrolling and clicking happen within one call in the browser, a single frame apart. Separate
  // calls from the test would give the list time to come to rest.
  const post = await feed().evaluate(async (list, selector) => {
    const last = [...list.querySelectorAll(selector)].at(-1)!;
    last.scrollIntoView({ block: 'center' });
    await new Promise(requestAnimationFrame);
    // The row may have been drawn anew meanwhile, so it is looked up again.
    const again = [...list.querySelectorAll<HTMLElement>(selector)].find(
      (each) => each.textContent === last.textContent,
    );
    again!.click();
    return last.textContent;
  }, POST);
  await page.getByTestId('like_card').click();
  const back = page.getByTestId('nav_bar_left_btn').filter({ visible: true });
  await back.hover();
  const { x, y, width, height } = (await back.boundingBox())!;
  // Two scenes now lie above the feed. The double click goes to a point instead of a locator, so
  // its second half hits whatever is there by then. It must close the upper scene alone, which the
  // card below proves.
  await page.mouse.dblclick(x + width / 2, y + height / 2, { delay: 20 });
  await page.getByTestId('like_card').waitFor();
  await page.getByTestId('nav_bar_left_btn').click();

  // Looks through everything under the middle of the window for the post that was centred before.
  await page.waitForFunction((text) => {
    const middle = document.elementsFromPoint(innerWidth / 2, innerHeight / 2);
    return middle.some((element) => element.textContent === text);
  }, post);
});

it('draws few of thousands of items, and saves fewer', async () => {
  await page.route('**/GetMainFeed?*', async (route) => {
    const response = await route.fetch();
    const { data } = (await response.json()) as { data: { FeedItemId: string }[] };
    // Each copy needs an id of its own, so the number of the copy is added to it. An answer of 10
    // items becomes 2000.
    const copies = Array.from({ length: 200 }, (_, copy) =>
      data.map((item) => ({ ...item, FeedItemId: `${item.FeedItemId} ${copy}` })),
    );
    await route.fulfill({ json: { data: copies.flat() } });
  });
  await page.getByTestId('tab_feeds').click();
  await page.waitForFunction(() => document.querySelector('[data-testid=home_feed]')!.scrollTop === 0);
  const checkRows = async () => {
    // The first child of the list holds the rows, so its children are counted.
    const rows = await feed().evaluate((list) => list.firstElementChild!.childElementCount);
    assert.ok(rows <= MOST_ROWS, `${rows} rows`);
  };
  // Rows are added by and by.
  await settled(page);
  await checkRows();
  await scrollTo(12_000);
  await checkRows();
  // Before anything is stored, JSON.parse(null) gives null and the question mark keeps the wait
  // going. Of the thousands of items, 25 are stored.
  await page.waitForFunction(() => JSON.parse(localStorage.getItem('root.feeds')!)?.dataList.length === 25);
});

it('shows the last feed at the next start, also while the server is away', async () => {
  // The feed has to be stored before the server goes away, or the reload would have nothing to
  // show.
  await page.waitForFunction(() => localStorage.getItem('root.feeds')?.includes('dataList'));
  await page.route('**/mbl/**', (route) => route.abort());
  await page.reload();
  await see(page, 'Medical Cases');
  await scrollTo(1200);
  await see(page, /Today's Goal Finisher/);
});
