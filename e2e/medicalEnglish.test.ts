import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { before, it } from 'node:test';
import { journeyServer, type Page, pauseBetweenPresses, Phone, refuse, see, signedIn, signIn } from './application';

const server = journeyServer();
let page: Page;

before(async () => void (page = await signedIn(server)));

const shown = (testId: string) => page.getByTestId(testId).filter({ visible: true });
const press = (testId: string) => shown(testId).last().click();
const back = () => press('nav_bar_left_btn');

async function openZone(window = page) {
  await window.goto(server.address);
  await window.getByText('Medical English', { exact: true }).first().click();
  await window.getByTestId('learn').waitFor();
}

it('shows check-ins on the days of the server, wherever in the world the phone is', async () => {
  const { page: abroad, context } = await Phone.open(server);
  await signIn(abroad, server);
  // New Year's Eve in Los Angeles and the first day of the year in Shanghai.
  await abroad.route('**/mbl/**', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, headers: { ...response.headers(), date: 'Fri, 01 Jan 2027 03:00:00 GMT' } });
  });
  const asked: string[] = [];
  await abroad.route('**/GetCheckInsByMonth?*', (route) => {
    const query = new URL(route.request().url()).searchParams;
    asked.push(`${query.get('yr')} ${query.get('mo')}`);
    return route.fulfill({ json: { data: { Summaries: [{ DateBucket: '2027-01-01' }], Before: false } } });
  });
  const phone = await context.newCDPSession(abroad);
  const markedIn = async (timezoneId: string) => {
    await phone.send('Emulation.setTimezoneOverride', { timezoneId });
    await openZone(abroad);
    await abroad.getByTestId('total_check_in_days').click();
    await abroad.waitForFunction(() => /[1-9] days[\s\S]*[1-9] days/.test(document.body.innerText));
    return abroad
      .locator('[data-testid^=day_]')
      .evaluateAll((cells) =>
        cells
          .filter((cell) => !/, 0\)$|transparent/.test(getComputedStyle(cell.firstElementChild!).borderTopColor))
          .map((cell) => cell.getAttribute('data-testid')),
      );
  };
  for (const zone of ['America/Los_Angeles', 'Asia/Shanghai', 'Pacific/Kiritimati'])
    assert.deepEqual(await markedIn(zone), ['day_2027-01-01'], zone);
  assert.deepEqual(asked, ['2027 0', '2027 0', '2027 0']);
  await context.close();
});

it('checks in whoever has seen the words, and lets a word be heard for as long as it is looked at', async () => {
  await page.addInitScript(() => {
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      // Repeated, so that the sound is heard until something stops it.
      this.loop = true;
      Object.assign(window, { heard: this });
      return play.call(this);
    };
  });
  await openZone();
  await page.getByTestId('total_check_in_days').getByText('16').waitFor();

  await page.route('**/GetDailyMedWords?*', (route) => route.abort());
  await press('learn');
  await see(page, 'Loading failed');
  await back();
  await see(page, 'Go Check in for Today');
  await page.unroute('**/GetDailyMedWords?*');
  await pauseBetweenPresses(page);
  await press('learn');
  await press('meword_list_card_0');
  await see(page, 'Word Formation');

  await shown('audio_button').first().click();
  const isHeard = (wanted: boolean) => {
    const { heard } = window as unknown as { heard?: HTMLAudioElement };
    return heard && (!heard.paused && heard.currentTime > 0) === wanted;
  };
  await page.waitForFunction(isHeard, true);
  await back();
  await page.waitForFunction(isHeard, false);
  await back();
  await see(page, 'Checked in Today');
  await page.getByTestId('total_check_in_days').getByText('17').waitFor();
});

it('takes a quiz from its choice to a card to share, and back to where it began', async () => {
  const sent: { AnswerArray: { MedWordId: string; Answer: string }[] }[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/SaveUserAnswer')) sent.push(request.postDataJSON());
  });
  await openZone();
  await press('medical_english_begin_test');
  await see(page, 'Accuracy 85.0%');
  const created = page.waitForResponse('**/CreateWordQuiz');
  await press('quiz_10');
  type Question = { MedWordId: string; Translation: string; FalseAnswers: string[] };
  const questions: Question[] = (await (await created).json()).data.Questions;
  /** Answers all words; those of the given places wrongly at first. */
  const answer = async (wrong: number[]) => {
    for (const [place, { Translation, FalseAnswers }] of questions.entries()) {
      await page.getByText(`${place + 1}/10`, { exact: true }).waitFor();
      const option = (text: string) =>
        page
          .locator('[data-testid^=quiz_option_]')
          .and(page.locator(':not([inert] *)'))
          .getByText(text, { exact: true });
      if (wrong.includes(place)) {
        await option(FalseAnswers[0]).click();
        await press('quiz_select_again');
      }
      await option(Translation).click();
    }
  };
  await see(page, '1/10');
  // The first request to save the answers fails.
  await page.route('**/Quiz/SaveUserAnswer', refuse, { times: 1 });
  await answer([2, 5]);
  await page.getByText('Loading failed').filter({ visible: true }).click();
  await see(page, 'Wrong (2/10)');
  await see(page, 'Correct (8/10)');
  assert.deepEqual(
    sent[0].AnswerArray,
    questions.map(({ MedWordId, Translation, FalseAnswers }, place) => ({
      MedWordId,
      Answer: [2, 5].includes(place) ? FalseAnswers[0] : Translation,
    })),
  );

  await press('quiz_try_again');
  await answer([]);
  await see(page, 'Correct (10/10)');
  await press('quiz_share');
  await see(page, 'Lin Yue');
  const saved = page.waitForEvent('download');
  await press('save_picture');
  const picture = readFileSync(await (await saved).path());
  // The width and the height of a PNG.
  assert.ok(picture.readUInt32BE(16) > 300 && picture.readUInt32BE(20) > 300);

  await back();
  await back();
  await shown('medical_english_begin_test').waitFor();
});
