import assert from 'node:assert/strict';
import { afterEach, before, it } from 'node:test';
import { journeyServer, type Page, Phone, pressAgain, scroll, signIn, watchRows } from './application';

const server = journeyServer();
let page: Page;

interface Member {
  kqvId: string;
  DisplayName: { en: string };
}
const membersCalled = (name: string, from: number, count: number): Member[] =>
  Array.from({ length: count }, (_, at) => ({
    kqvId: `${name}${from + at}`,
    DisplayName: { en: `${name} ${from + at}` },
  }));

/** Returns the members who like the open item. If it throws, the server responds with an error. */
let likersFrom = async (_skip: number): Promise<Member[]> => [];

const rows = (name: string) => page.getByText(new RegExp(`^${name} \\d+$`));

/** Scrolls down until the condition holds, and answers the rows that were passed. */
async function scrollUntil(isReached: () => Promise<boolean> | boolean, name = '') {
  const passed = new Set<string>();
  for (;;) {
    const isEnd = await isReached();
    if (name) for (const row of await rows(name).allTextContents()) passed.add(row);
    if (isEnd) return passed;
    await scroll(page, 200);
  }
}

async function pullDown() {
  await page.mouse.wheel(0, -5000);
  await page.mouse.move(195, 200);
  await page.mouse.down();
  await page.mouse.move(195, 500, { steps: 10 });
  await page.mouse.up();
}

before(async () => {
  ({ page } = await Phone.open(server));
  await page.route('**/FeedItem/GetLikes?*', async (route) => {
    const skip = Number(new URL(route.request().url()).searchParams.get('skip'));
    const json = await likersFrom(skip).then(
      (data) => ({ data }),
      (error: Error) => ({ error: error.message }),
    );
    await route.fulfill({ json });
  });
  await signIn(page, server);
  await page.getByTestId('content_summary').first().click();
  await page.mouse.move(195, 500);
});
afterEach(() => page.getByTestId('nav_bar_left_btn').last().click());

it('shows every row once and in order, after a refresh during a page and after a page that failed', async () => {
  let answerLate = (_members: Member[]) => {};
  const late = new Promise<Member[]>((resolve) => (answerLate = resolve));
  let isWaiting = false;
  likersFrom = async (skip) => {
    isWaiting = skip > 0;
    return isWaiting ? late : membersCalled('Old', 0, 10);
  };
  await page.getByTestId('like_card').click();
  await rows('Old').first().waitFor();
  await scrollUntil(() => isWaiting);

  const failing = new Set([20]);
  likersFrom = async (skip) => {
    if (failing.delete(skip)) throw new Error('The server is having a rest.');
    return membersCalled('New', skip, Math.min(10, 34 - skip));
  };
  await pullDown();
  await rows('New').first().waitFor();
  const lateReply = page.waitForResponse(/GetLikes.*skip=10/);
  answerLate(membersCalled('Old', 10, 10));
  await lateReply;

  const failure = page.getByText('Loading failed');
  const passed = await scrollUntil(() => failure.isVisible(), 'New');
  assert.equal(await rows('Old').count(), 0);
  await failure.click();
  const rest = await scrollUntil(() => page.getByText('New 33').isVisible(), 'New');
  assert.deepEqual(
    [...new Set([...passed, ...rest])],
    membersCalled('New', 0, 34).map(({ DisplayName }) => DisplayName.en),
  );
});

it('scrolls through thousands of rows without a gap and with few of them mounted', async () => {
  likersFrom = async (skip) => (skip ? [] : membersCalled('Member', 0, 5000));
  await pressAgain(page, 'like_card');

  const seen = await watchRows(page.getByText('Member 0', { exact: true }));
  await scrollUntil(() => page.getByText('Member 250', { exact: true }).isVisible());
  const { rows: mounted, gap } = await seen.jsonValue();
  assert.ok(mounted > 10 && mounted <= 60, `${mounted} rows were mounted`);
  assert.ok(gap < 1, `${gap} points of the window stayed empty`);
});
