import assert from 'node:assert/strict';
import { it } from 'node:test';
import { isDeepStrictEqual } from 'node:util';
import { checkInInvitation, journeyServer, type Page, settled, signedIn } from './application';

const server = journeyServer();
/** How long a tab may take until it shows everything, in milliseconds. */
const PATIENCE = 30_000;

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

it('shows the same in every tab when each read is lost once', async () => {
  const [usual, unlucky] = await Promise.all([signedIn(server), signedIn(server)]);
  const windows = [usual, unlucky];
  for (const page of windows) await page.removeLocatorHandler(checkInInvitation(page));
  await checkIn(usual);
  await loseReadsOnce(unlucky);
  for (const page of windows) await page.goto(server.address);
  await usual.getByTestId('tab_profile').waitFor();
  const tabs = await usual.getByTestId(/^tab_/).evaluateAll((all) => all.map(({ dataset }) => dataset.testid!));
  for (const tab of tabs) {
    for (const page of windows) await page.getByTestId(tab).click();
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
});
