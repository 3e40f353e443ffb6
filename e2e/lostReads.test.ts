import assert from 'node:assert/strict';
import { it } from 'node:test';
import { isDeepStrictEqual } from 'node:util';
import { checkInInvitation, journeyServer, type Locator, type Page, pause, settled, signedIn } from './application';

const server = journeyServer();
/** How long a tab may take until it shows everything, in milliseconds. */
const PATIENCE = 30_000;
const GAP = 7000;

/** Whatever can be read in the open tab. */
const textsIn = (page: Page) =>
  page.evaluate(() => {
    const found = [];
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { parentElement: place, data } = texts.currentNode as Text;
      if (place!.checkVisibility() && !place!.closest('[inert]')) found.push(data);
    }
    return found;
  });

/** Follows the invitation to check in, which would else come up again in each window. */
async function checkIn(page: Page) {
  await page.getByTestId('tab_profile').click();
  await page.getByTestId('check_in_point').click();
  await page.getByTestId('check_in_day_4').and(page.locator('[aria-pressed=true]')).waitFor();
}

/** Loses the first request for everything that is only read. */
async function loseReadsOnce(page: Page) {
  const asked = new Set<string>();
  await page.route('**/mbl/**', (route) => {
    const request = route.request();
    if (request.method() !== 'GET' || asked.has(request.url())) return route.continue();
    asked.add(request.url());
    return route.abort();
  });
}

/** Opens every tab in both windows, and waits until the unlucky one shows what the other one does. */
async function compareTabs(usual: Page, unlucky: Page, open: (tab: Locator) => Promise<void>) {
  const windows = [usual, unlucky];
  const tabs = await usual.getByTestId(/^tab_/).evaluateAll((all) => all.map(({ dataset }) => dataset.testid!));
  for (const tab of tabs) {
    await usual.getByTestId(tab).click();
    await open(unlucky.getByTestId(tab));
    await settled(usual);
    const compare = async () => {
      const [expected, found] = await Promise.all(windows.map(textsIn));
      const missing = expected.filter((text) => !found.includes(text));
      return { tab, missing, added: found.filter((text) => !expected.includes(text)) };
    };
    const same = { tab, missing: [], added: [] };
    let difference = await compare();
    for (const start = performance.now(); performance.now() - start < PATIENCE; difference = await compare()) {
      if (isDeepStrictEqual(difference, same)) break;
      await settled(unlucky);
    }
    assert.deepEqual(difference, same);
  }
}

/** Two windows of one member, who has checked in. */
async function twoWindows() {
  const windows = await Promise.all([signedIn(server), signedIn(server)]);
  for (const page of windows) await page.removeLocatorHandler(checkInInvitation(page));
  return windows;
}

it('shows the same in every tab when each read is lost once', async () => {
  const [usual, unlucky] = await twoWindows();
  await checkIn(usual);
  await loseReadsOnce(unlucky);
  for (const page of [usual, unlucky]) await page.goto(server.address);
  await usual.getByTestId('tab_profile').waitFor();
  await compareTabs(usual, unlucky, (tab) => tab.click());
});

it('shows the same in every tab when nothing gets through for seven seconds after it was opened', async () => {
  const [usual, unlucky] = await twoWindows();
  for (const page of [usual, unlucky]) await page.goto(server.address);
  await usual.getByTestId('tab_profile').waitFor();
  await compareTabs(usual, unlucky, async (tab) => {
    await unlucky.route('**/mbl/**', (route) => route.abort());
    await unlucky.route('**/mbl', (route) => route.abort());
    await tab.click();
    await pause(unlucky, GAP);
    await unlucky.unrouteAll();
  });
});
