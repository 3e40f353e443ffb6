/*
 * Opens sent surveys and survey templates in a page against a journey server, and checks how
 * answers, corrections and confirmations are kept and sent. Tiles lead straight to the screens
 * under test, so they need not be reached through the app. The tests share one page and count
 * plain savings in `savings`; what the server holds is read from its own GetSurveyById replies.
 * The first three end by returning to the tiles, where the next one begins, while the last loads
 * the app anew.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import type { CareSurvey, SurveyAnswer } from '../app/state/chronicPain/surveyRecords';
import {
  inFront,
  journeyServer,
  loseAnswer,
  type Page,
  pause,
  pauseBetweenPresses,
  Phone,
  pickFromPanel,
  pressAgain,
  see,
  showTiles,
  signIn,
} from './application';

const server = journeyServer();
let page: Page;
let savings = 0;

before(async () => {
  ({ page } = await Phone.open(server));
  await showTiles(page, {
    'Answered survey': ['surveyDetail', { sId: 'sent-first-visit' }],
    'Pain survey': ['surveyDetail', { sId: 'sent-pain-range' }],
    'Survey preview': ['surveyDetail', { tId: 'survey-first-visit' }],
    'Survey templates': ['surveyTemplateList'],
    'Emma Whitfield': ['patientDetail', { pId: 'emma-whitfield' }],
  });
  // The address has to end in UpdateSubmit, so UpdateSubmitVerify, which confirms a survey, does
  // not raise the count.
  page.on('request', (request) => void (request.url().endsWith('/UpdateSubmit') && savings++));
  await signIn(page, server);
});

/** What the server says of the survey when it is read next. */
async function nextReply(): Promise<CareSurvey> {
  // Call this before the action that makes the app read the survey, and await it afterwards; a
  // reply that came earlier is not found.
  const response = await page.waitForResponse(/GetSurveyById/);
  return (await response.json()).data;
}

/**
 * Zero, false and an empty text count as something. Left out are undefined, null, and arrays or
 * objects without entries: 0 stays, [] goes.
 */
const isThere = (value: unknown) =>
  value !== undefined && value !== null && (typeof value !== 'object' || Object.keys(value).length > 0);

/** The answers by their questions, without the fields that hold nothing. */
function answersIn({ Template }: CareSurvey) {
  const questions = Template!.Cards!.flatMap(({ Questions }) => Questions!);
  return Object.fromEntries(
    questions.map(({ Code, AnswerChoice, AnswerChoices, AnswerFills, AnswerNum, AnswerText }) => {
      const answer: SurveyAnswer = { AnswerChoice, AnswerChoices, AnswerFills, AnswerNum, AnswerText };
      // Dropping the empty fields makes a null from the server equal to a field it did not send,
      // so deepEqual compares the real answers alone.
      return [Code, Object.fromEntries(Object.entries(answer).filter(([, value]) => isThere(value)))];
    }),
  );
}

it('keeps what the patient has answered, apart from what the doctor corrects', async () => {
  // Waits for the patient's own answers from before the tile is opened; they are the measure at
  // the end.
  const first = nextReply();
  await page.getByText('Answered survey').click();
  const worries = page.getByTestId('survey_scale_mood');
  assert.equal(await worries.getAttribute('aria-valuetext'), 'Not filled in');

  // A required answer is missing: nothing can be saved.
  await page.getByTestId('survey_save').click({ force: true });
  // The scale takes its value from where it is pressed. 20 pixels from its right edge gives 4, and
  // ArrowLeft then makes it 3, the mood expected at the end.
  const { width, height } = (await worries.boundingBox())!;
  await worries.click({ position: { x: width - 20, y: height / 2 } });
  await page.locator('[data-testid=survey_scale_mood][aria-valuenow="4"]').waitFor();
  await worries.press('ArrowLeft');
  // A scale that has its answer is not changed by a mere touch, even if the finger slips.
  const { x, y } = (await worries.boundingBox())!;
  // Presses near the left end, far from the chosen value, and slips by 6 pixels. The mood is still
  // expected to be 3 at the end, so neither may have changed it.
  await page.mouse.move(x + 20, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + 26, y + height / 2, { steps: 3 });
  await page.mouse.up();
  // Nothing has been saved so far, which also covers the press on save while the answer was
  // missing.
  assert.equal(savings, 0);
  // Typed with a decimal comma; the server has to end up with the number 64.37.
  await page.getByTestId('survey_number_weight').fill('64,37');
  await pauseBetweenPresses(page);
  // As on phones, where the press leaves the keyboard open.
  await page.getByTestId('survey_save').dispatchEvent('click');
  await see(page, '修改成功');

  const last = nextReply();
  await page.getByTestId('survey_confirm').click();
  await page.getByTestId('survey_confirm').waitFor({ state: 'detached' });
  const confirmed = await last;
  assert.equal(savings, 1, 'what is saved is no correction any more');
  assert.equal(confirmed.DoctorVerifyStatus, 'Verified');
  // Takes the patient's answers and replaces two of them. Any other answer that was lost or
  // changed on the way makes the comparison fail.
  assert.deepEqual(answersIn(confirmed), {
    ...answersIn(await first),
    mood: { AnswerChoice: 3 },
    weight: { AnswerNum: 64.37 },
  });

  // From now on a touch changes nothing, and the options still unfold.
  await page.getByTestId('survey_option_allergies_B').click({ force: true });
  assert.equal(await page.getByTestId('survey_option_allergies_B').getAttribute('aria-checked'), 'false');
  await page.getByTestId('survey_option_sites_A').click();
  await see(page, 'A2. Left knee');
  await page.getByTestId('nav_bar_left_btn').filter({ visible: true }).last().click();
});

it('keeps corrections until they are saved, beside those of another phone, and closes once though the answer is lost', async () => {
  await page.getByText('Pain survey').click();
  // Keys after a click are for the page.
  await page.getByTestId('survey_scale_worst').click();
  // Must not move the scale that was clicked. The 8 expected for it at the end is set by the other
  // phone, and a correction made here would compete with it.
  await page.keyboard.press('End');
  await page.getByTestId('survey_scale_lightest').press('ArrowRight');
  // The corrections reach the storage some time after the key press. Reloading earlier could lose
  // them and would test nothing.
  await page.waitForFunction(() => Object.keys(localStorage).some((key) => key.includes('survey.')));

  // Another phone corrects the other scale and saves first, so the server's survey is newer than
  // the one the kept correction was made on.
  const { page: other } = await Phone.open(server);
  await showTiles(other, { 'Pain survey': ['surveyDetail', { sId: 'sent-pain-range' }] });
  await signIn(other, server);
  await other.getByText('Pain survey').click();
  await other.getByTestId('survey_scale_worst').press('ArrowRight');
  await other.getByTestId('survey_save').click();
  await see(other, '修改成功');

  await page.reload();
  await page.getByText('Pain survey').click();
  await page.getByText('Go On', { exact: true }).click();
  await page.locator('[data-testid=survey_scale_lightest][aria-valuenow="3"]').waitFor();
  await page.getByTestId('nav_bar_left_btn').filter({ visible: true }).last().click();
  // Leaving with unsaved corrections asks first. The left button stays on the survey, so that it
  // can be confirmed next.
  await see(page, 'Confirm Exit?');
  await page.getByTestId('dialog_left_btn').click();
  // The confirmation arrives and its answer is lost. The button must go all the same, with both
  // corrections in place: 8 from the other phone and 3 from this one.
  await page.route('**/UpdateSubmitVerify', loseAnswer);
  await pressAgain(page, 'survey_confirm');
  await page.getByTestId('survey_confirm').waitFor({ state: 'detached' });
  await page.locator('[data-testid=survey_scale_worst][aria-valuenow="8"]').waitFor();
  await page.locator('[data-testid=survey_scale_lightest][aria-valuenow="3"]').waitFor();
  await page.getByTestId('nav_bar_left_btn').filter({ visible: true }).last().click();
});

it('lets several options be tried out in a template, and sends it from there to the patients picked', async () => {
  await page.getByText('Survey preview').click();
  await page.getByTestId('survey_option_allergies_B').click();
  // In a template the option can be ticked, unlike in the confirmed survey above, where the same
  // press did nothing.
  await page.locator('[data-testid=survey_option_allergies_B][aria-checked=true]').waitFor();
  await page.getByTestId('nav_bar_left_btn').filter({ visible: true }).last().click();

  await page.getByText('Survey templates').click();
  await page.getByText('Sleep', { exact: true }).click();
  await page.getByTestId('survey_template_survey-snoring').filter({ visible: true }).click();
  await see(page, '1. How often do you snore?');
  await page.getByTestId('survey_send').click();
  await page.getByTestId('pick_gao-fei').click();
  await page.getByTestId('send_to_patients').click();
  await page.getByText('Confirm', { exact: true }).click();
  await see(page, 'Send successfully');
  // Gives a loading sign that comes late, or stays, the time to show before it is counted.
  await pause(page, 600);
  assert.equal(await page.getByTestId('loading_modal').count(), 0);
  await page.getByTestId('survey_template_survey-snoring').filter({ visible: true }).waitFor();
});

it('lists on the page of a patient what was filled in while the chat lay above', async () => {
  await page.goto(server.address);
  await page.getByText('Emma Whitfield').click();
  await page.getByRole('tab', { name: 'Forms' }).click();
  // The list of forms has been loaded before the chat opens, so what is filled in later is not on
  // it yet.
  await see(page, 'What headache keeps you from');
  await page.getByTestId('connect_patient').click();
  await pickFromPanel(page, 'survey');
  await page.getByTestId('survey_send_survey-mood').click();
  await page.getByTestId('dialog_right_btn').click();
  // Going back sooner would leave nothing new to list, as the patient would still be filling it
  // in.
  await page
    .getByTestId('chat_messages')
    .getByText(/has been completed/)
    .waitFor();
  await inFront(page.getByTestId('nav_bar_left_btn')).click();
  // The page of the patient lay beneath the chat and was not loaded again by the test, so it has
  // to renew its list by itself.
  await inFront(page.getByText('Mood over the last two weeks')).waitFor();
});
