import assert from 'node:assert/strict';
import { it } from 'node:test';
import { inFront, journeyServer, type Page, pressAgain, refuse, SAMPLE, see, signedIn } from './application';

const server = journeyServer();
const shown = (page: Page, testId: string | RegExp) => inFront(page.getByTestId(testId));

async function openMe(phone: string) {
  const page = await signedIn(server, { phone });
  await page.getByTestId('tab_profile').click();
  return page;
}

it('draws the days of the range that is named, however late or lost the answers for others are', async () => {
  const page = await openMe(SAMPLE.phone);
  let answerLate = () => undefined as void;
  const isLate = new Promise<void>((resolve) => (answerLate = resolve));
  let isLost = false;
  await page.route('**/GetMySummaries?*', async (route) => {
    const days = Number(new URL(route.request().url()).searchParams.get('d'));
    if (isLost) return route.abort();
    if (days === 14) await isLate;
    const day = (back: number) => ({ DateBucket: `2026-3-${31 - back}`, TotalTime: 1000 + days });
    return route.fulfill({ json: { data: Array.from({ length: days }, (_, back) => day(back)) } });
  });
  const chart = (days: number) => page.getByRole('img', { name: new RegExp(`^Me: .*3\\.31 ${1000 + days}$`) });
  const choose = async (days: number) => {
    await pressAgain(page, 'study_range');
    await page.getByText(`Last ${days} days`).last().click();
  };
  await page.getByText('Learning', { exact: true }).click();
  await chart(7).waitFor();

  await choose(14);
  await page.getByTestId('study_range').getByText('Last 14 days').waitFor();
  assert.equal(await chart(7).count(), 0);
  await choose(30);
  await chart(30).waitFor();
  const late = page.waitForResponse(/GetMySummaries.*d=14/);
  answerLate();
  await late;

  isLost = true;
  const lost = page.waitForEvent('requestfailed', (request) => request.url().includes('GetMySummaries'));
  await choose(7);
  await lost;
  await see(page, 'Last 30 days');
  await chart(30).waitFor();
});

it('shows an administrator the figures of the colleague who is named, and none while they are unknown', async () => {
  const page = await openMe('13800000101');
  await page.getByTestId('manage_learning').click();
  // Who has learned this month depends on the day.
  const listed = page.waitForResponse('**/GetLearnStandingsByTimeUnit?*');
  await shown(page, 'department_pain').click();
  const { kqvId: id, DisplayName } = (await (await listed).json()).data[0];

  await page.route('**/GetSummaryByMIdAndDateBucket?*', refuse);
  const asked: (string | null)[] = [];
  page.on('request', (request) => {
    if (/GetMySummaries|GetSearchStatistics/.test(request.url()))
      asked.push(new URL(request.url()).searchParams.get('mId'));
  });
  await page.getByText(DisplayName.en).filter({ visible: true }).click();
  await see(page, 'Loading failed');
  assert.equal(await page.getByText('0%').filter({ visible: true }).count(), 0);
  assert.deepEqual(asked, [id, id]);
  await page.getByRole('img', { name: new RegExp(`^${DisplayName.en}: `) }).waitFor();

  await page.route('**/GetSummaryByMIdAndDateBucket?*', (route) => {
    const isOfColleague = route.request().url().includes(`mId=${id}`);
    return route.fulfill({ json: { data: { TotalTime: isOfColleague ? 47 : 1, Completion: 100 } } });
  });
  await page.getByText('Loading failed').filter({ visible: true }).click();
  await see(page, '47/30');
});

it('leads from the country to a province, its training bases and their learning', async () => {
  const page = await openMe(SAMPLE.phone);
  await page.getByText('Residency Bases').click();
  await page.getByTestId('all_provinces').click();
  await page.getByText('Sichuan').filter({ visible: true }).click();
  await page.getByText('Songhe Hospital').filter({ visible: true }).click();
  await see(page, 'Geriatrics');
  await shown(page, 'learning_TotalTime').click();
  await page.getByRole('img', { name: /^Duration: (\d{4}\.\d\d \d+(, )?){12}$/ }).waitFor();
});
