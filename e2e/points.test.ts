/*
 * Takes one signed-in member through check-in, gift orders and a medal, on a single page against a
 * single server. The order of the tests matters: the first signs in and leaves the page in the
 * gift store, where the second starts to order. Expected balances are worked out from what the
 * server itself reports, asked for with the authorization header of one of the page's own
 * requests.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import { checkInInvitation, journeyServer, type Page, pauseBetweenPresses, Phone, see, signIn } from './application';

const server = journeyServer();
let page: Page;
let authorization: string;

const shown = (testId: string) => page.getByTestId(testId).filter({ visible: true }).first();
const press = (testId: string) => shown(testId).click();
const ask = async (operation: string, data = {}) => {
  const reply = await page.request.post(`${server.address}/mbl/${operation}`, { headers: { authorization }, data });
  return (await reply.json()).data;
};
/** What the server counts; the application may still show an earlier number. */
const countPoints = async (): Promise<number> => (await ask('Point/GetMyPoints')).Balance;
const seePoints = (testId: string, points: number) =>
  page.waitForFunction(
    ([id, text]) => document.querySelector(`[data-testid=${id}]`)?.textContent === text,
    [testId, String(points)],
  );
const confirm = () => page.getByText('Confirm', { exact: true }).filter({ visible: true }).click();

before(async () => {
  ({ page } = await Phone.open(server, { viewport: { width: 360, height: 780 } }));
  // A locator handler left in place would run as soon as the invitation got in the way of an
  // action, and the first test needs the check-in to itself.
  await page.removeLocatorHandler(checkInInvitation(page));
});

it('invites the member to check in once a day, and counts the day and its points', async () => {
  // The wait starts before the sign-in, since a response that came earlier would be missed. Its
  // request carries the header that `ask` sends from then on.
  const told = page.waitForResponse('**/Profile/CheckInPending');
  await signIn(page, server);
  ({ authorization } = await (await told).request().allHeaders());
  await press('tab_profile');
  await press('check_in_point');
  // Day 4 pressed and day 5 not pressed bound the count from both sides: today was added, and
  // added once.
  await shown('check_in_day_4').and(page.locator('[aria-pressed=true]')).waitFor();
  assert.equal(await shown('check_in_day_5').getAttribute('aria-pressed'), 'false');
  const balance = await countPoints();
  await seePoints('point_balance', balance);

  await press('point_balance');
  await see(page, 'Daily check-in');
  await see(page, '+2');
  // A task that was done meanwhile.
  const { FeedItemId } = await ask('Post/SavePost', { Content: 'Good morning' });
  await ask('FeedItem/Share', { FeedItemId });
  await page.goBack();
  await seePoints('point_balance', balance + 10);
  await page.goto(server.address);
  await press('tab_profile');
  await press('giftStore');
  await seePoints('store_balance', balance + 10);
});

it('takes the points for a gift once, also when the answer to the order is lost', async () => {
  const balance = await countPoints();
  await press('order_gift-headphones');
  await see(page, 'Insufficient Points');
  await confirm();

  let orders = 0;
  // The order reaches the server and is carried out, but the page gets a network failure in place
  // of the answer. A count of 1 shows that it did not order again by itself, and the balance falls
  // by 50 just once.
  await page.route('**/Order/PlaceOrder', async (route) => {
    orders += 1;
    await route.fetch();
    await route.abort();
  });
  await press('order_gift-notebook-pen');
  await confirm();
  await see(page, 'Order Submitted');
  await confirm();
  assert.equal(orders, 1);
  await seePoints('store_balance', balance - 50);
  await press('order_history');
  await see(page, 'Notebook');
  assert.equal(await page.getByText('Pending', { exact: true }).filter({ visible: true }).count(), 3);
});

it('takes no second order for a gift while the first is on its way, also when the store was left meanwhile', async () => {
  const openStore = async () => {
    await press('giftStore');
    await shown('store_balance').waitFor();
  };
  const order = async () => {
    await press('order_gift-notebook-pen');
    await confirm();
  };
  await page.goto(server.address);
  await press('tab_profile');
  await openStore();
  let orders = 0;
  let arrive = () => undefined as void;
  const isSlow = new Promise<void>((resolve) => (arrive = resolve));
  // The aborting route of the previous test is still registered. Playwright tries the latest
  // matching route first, and `continue` sends the request to the network without passing it on to
  // older ones.
  await page.route('**/Order/PlaceOrder', async (route) => {
    orders += 1;
    await isSlow;
    await route.continue();
  });
  await order();
  await page.goBack();
  await pauseBetweenPresses(page);
  await openStore();
  await order();
  await see(page, 'It is still being sent');
  arrive();
  await see(page, 'Order Submitted');
  assert.equal(orders, 1);
});

it('makes a picture of an earned medal to keep', async () => {
  await page.goto(server.address);
  await press('tab_profile');
  await press('myMedal');
  await press('medal_reader');
  await press('share_medal');
  await see(page, 'Lin Yue');
  await Promise.all([page.waitForEvent('download'), press('save_picture')]);
  await see(page, 'Saved');
});
