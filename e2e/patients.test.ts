/*
 * Takes one signed-in page through the patient list, the pages of single patients, disease groups
 * and the sending of surveys. The page and the server serve all tests, so a change made in one can
 * show in a later one. Each test starts on the studio tab and has to end exactly one page above
 * it, because `afterEach` takes the last step back. Several tests hold back, abort or lose answers
 * to see what the page shows in the meantime.
 */
import assert from 'node:assert/strict';
import { afterEach, before, it } from 'node:test';
import {
  delayAnswer,
  inFront,
  journeyServer,
  loseAnswer,
  type Page,
  pauseBetweenPresses,
  see,
  settled,
  signedIn,
} from './application';

const server = journeyServer();
let page: Page;

const press = (testId: string) => inFront(page.getByTestId(testId)).click();
const back = () => press('nav_bar_left_btn');
/**
 * Patient pages can lie above other pages, so several names may be in the document. The last one
 * is read.
 */
const patientName = () => page.getByTestId('patient_name').last();

before(async () => {
  page = await signedIn(server);
  await press('tab_studio');
});
// Routes set without `times`, such as the one that loses every survey answer, would otherwise
// reach into the next test. The step back expects the page directly above the studio to be in
// front.
afterEach(async () => {
  await page.unrouteAll();
  await back();
});

it('shows as many patients as the filter has promised, and finds one by name', async () => {
  await press('studio_myPatients');
  await press('patient_filter_PatientType');
  // The number stands in brackets after the label, so waiting for the bracket keeps the text from
  // being read too early. A text like "Inpatient (12)" gives 12. Without a number the result is
  // NaN, which equals no count, and the test fails.
  const inpatients = page.getByTestId('patient_group_Inpatient');
  await inpatients.getByText('(').waitFor();
  const promised = Number((await inpatients.textContent())?.match(/\d+/)?.[0]);
  await inpatients.click();
  // Counting does not wait, so the list must first have loaded to its end. The pattern fits rows
  // such as `patient_li-min`, but not `patient_filter_Disease` or `patient_group_Inpatient`, which
  // have a second underscore and capitals.
  await see(page, 'Loading Complete');
  assert.equal(await page.getByTestId(/^patient_[a-z]+-[a-z]+$/).count(), promised);

  await press('search_patients');
  await page.getByPlaceholder('Please input patient name').fill('敏');
  await page.keyboard.press('Enter');
  await press('patient_li-min');
  assert.equal(await patientName().textContent(), 'Li Min');
  await back();
  await page.getByText('Cancel', { exact: true }).click();
});

it('lets the head of a patient go where there is no room for it', async () => {
  await press('studio_myPatients');
  await press('patient_wang-xiuying');
  await see(page, 'Health');
  const size = page.viewportSize()!;
  // This is the size of a phone lying on its side, where the head would leave little height for
  // the tabs.
  await page.setViewportSize({ width: 844, height: 390 });
  // The wheel scrolls whatever lies under the mouse, so the mouse has to be over the page of the
  // patient first.
  await patientName().hover();
  await page.mouse.wheel(0, 400);
  // The condition is tried in the browser until it holds, so a scroll that is still moving does no
  // harm.
  const tabsAreOnTop = () =>
    page.waitForFunction(() => {
      const [tab] = document.querySelectorAll('[data-testid=patient_tab_0]');
      return tab.getBoundingClientRect().top < 60;
    });
  await tabsAreOnTop();
  await press('patient_tab_2');
  await page.getByTestId('pain_log_month').hover();
  await tabsAreOnTop();
  // The later tests use the same page and need the former size.
  await page.setViewportSize(size);
  await back();
});

it('keeps the place on the page of a patient while the chat lies above it', async () => {
  await pauseBetweenPresses(page);
  await press('studio_myPatients');
  await press('patient_wang-xiuying');
  const tab = inFront(page.getByTestId('patient_tab_0'));
  // The position is read only after the page has come to rest, because it is compared to the exact
  // pixel below.
  const placeOfTabs = async () => {
    await tab.waitFor();
    await settled(page);
    return (await tab.boundingBox())!.y;
  };
  const unscrolled = await placeOfTabs();
  // Scrolling down by 150 moves the tabs up by as much: from 400, say, to 250. The same value must
  // come back after the chat has been opened and closed.
  await patientName().hover();
  await page.mouse.wheel(0, 150);
  const scrolled = await placeOfTabs();
  assert.equal(scrolled, unscrolled - 150);

  await press('connect_patient');
  await inFront(page.getByTestId('chat_text_input')).waitFor();
  await back();
  assert.equal(await placeOfTabs(), scrolled);
  await back();
});

it('never shows one patient under the name of another, however late the answers are', async () => {
  // A promise runs its function at once, so `answerWang` is the real resolver before the route is
  // set. Until it is called, the details of this patient are held back, while her name can already
  // be seen.
  let answerWang = () => {};
  const wangIsAnswered = new Promise<void>((resolve) => (answerWang = resolve));
  await page.route('**/GetPatientDetails?pId=wang-xiuying*', async (route) => {
    await wangIsAnswered;
    await route.continue();
  });
  await press('studio_myPatients');
  await press('patient_wang-xiuying');
  await see(page, 'Wang Xiuying');
  await back();
  await press('patient_zhou-guoqiang');
  await see(page, '磺胺类药物、卡马西平');
  // The wait has to begin before the answer is released, or the answer could pass unnoticed.
  const late = page.waitForResponse('**/GetPatientDetails?pId=wang-xiuying*');
  answerWang();
  await late;
  // These checks do not wait, so they mean something only after the late answer has come in.
  // Neither the name nor the allergy of the first patient may appear on the page of the second.
  assert.equal(await patientName().textContent(), 'Zhou Guoqiang');
  assert.equal(await page.getByText('青霉素').filter({ visible: true }).count(), 0);
  await back();
});

it('opens the record that was tapped last, though the one before is still on its way', async () => {
  await press('studio_myPatients');
  await press('patient_wang-xiuying');
  await page.getByRole('tab', { name: 'Medical Records' }).click();
  // The answer for the first record stays away until `answerFirst` is called, so the second record
  // is opened while the first is still loading.
  const answerFirst = await delayAnswer(page, '**/SignatureUrl?*');
  const records = page.getByTestId(/^med_record_/);
  await records.first().click();
  await see(page, 'Loading');
  await records.filter({ hasText: 'Physiotherapy plan' }).click();
  await records.first().waitFor({ state: 'hidden' });
  await answerFirst();
  // One step back must lead to the patient. Had the late answer opened its record as well, there
  // would be one page too many.
  await back();
  assert.equal(await patientName().textContent(), 'Wang Xiuying');
  await back();
});

it('keeps a new type and a new disease group, and counts inside the filter afterwards', async () => {
  await press('studio_myPatients');
  await press('patient_filter_Disease');
  await press('patient_group_icd-m51.2');
  await press('patient_sun-hao');
  await press('edit_type');
  await press('patient_type_Surgery');
  await page.getByTestId('edit_type').getByText('Surgery').waitFor();
  await press('edit_groups');
  await press('add_disease_group');
  // The diseases offered at first must have loaded before the search replaces them.
  await page
    .getByTestId(/^add_icd-/)
    .first()
    .waitFor();
  await page.getByPlaceholder('Search Disease').fill('gout');
  await page.keyboard.press('Enter');
  await press('add_icd-m10.9');
  await see(page, 'Saved');
  // After saving, the page of the patient is in front again, so one step reaches the list. Its row
  // must show both changes.
  await back();
  const row = page.getByTestId('patient_sun-hao');
  await row.getByText('Surgery').waitFor();
  await row.getByText('Gout').waitFor();

  // The disease group stays chosen while the filter changes to types. The counts therefore cover
  // that group alone, where Sun Hao is the one patient, now under Surgery.
  await press('patient_filter_PatientType');
  await page.getByTestId('patient_group_Total').getByText('(1)').waitFor();
  await page.getByTestId('patient_group_Surgery').getByText('(1)').waitFor();
  await press('patient_group_Surgery');
  await see(page, 'Loading Complete');
  assert.equal(await page.getByTestId(/^patient_[a-z]+-[a-z]+$/).count(), 1);
});

it('sends a survey to the patients ticked in the list and in the search, once each', async () => {
  const sent: unknown[] = [];
  page.on('request', (request) => {
    if (request.url().includes('SendSurveyToPatients')) sent.push(request.postDataJSON());
  });
  // Without `times`, every try to send meets a lost answer.
  await page.route('**/SendSurveyToPatients', loseAnswer);
  await press('studio_surveyTemplate');
  await press('survey_send_survey-mood');
  await press('pick_gao-fei');
  await press('search_patients');
  await page.getByPlaceholder('Please input patient name').last().fill('Guo Yong');
  await page.keyboard.press('Enter');
  await press('pick_guo-yong');
  await press('send_to_patients');
  // The second click must not send again: the recorded bodies must be exactly one, with both
  // patients in the order they were ticked.
  await page.getByText('Confirm', { exact: true }).dblclick();
  await page.getByTestId('survey_templates').waitFor();
  assert.deepEqual(sent, [{ SurveyTemplateId: 'survey-mood', PatientIds: ['gao-fei', 'guo-yong'] }]);
  await back();

  await press('studio_myPatients');
  await press('patient_gao-fei');
  await page
    .getByTestId(/^patient_tab_/)
    .getByText('Forms')
    .click();
  await see(page, /Mood over/);
  assert.equal(await page.getByTestId(/^patient_form_/).count(), 1);
  await back();
});

it('leaves out whom an earlier try has reached, also when a whole group is chosen then', async () => {
  await press('studio_surveyTemplate');
  await press('survey_send_survey-mood');
  await press('pick_sun-hao');
  // The answer to the sending is lost, and the request for the chat sessions fails too, so the
  // page can only say that the survey may have arrived. Once that second route is removed, the
  // next try finds out that one patient was reached.
  await page.route('**/SendSurveyToPatients', loseAnswer, { times: 1 });
  await page.route('**/CareChat/GetSessions2?*', (route) => route.abort());
  await press('send_to_patients');
  await press('dialog_right_btn');
  await see(page, 'No answer came. It may have arrived: look before you send it again.');
  await page.unroute('**/CareChat/GetSessions2?*');

  await press('nav_bar_right_btn');
  await page
    .getByTestId(/^all_of_/)
    .first()
    .click();
  await press('send_to_patients');
  await press('dialog_right_btn');
  await see(page, 'An earlier try has reached 1 of these patients after all.');
  // The wait is set up before the press that causes the request.
  const sending = page.waitForRequest('**/SendSurveyTo*');
  await page.getByText('Leave Out').click();
  const { PatientIds } = (await sending).postDataJSON();
  // An empty list would also lack `sun-hao`, so the length is checked as well.
  assert.ok(PatientIds.length && !PatientIds.includes('sun-hao'));
  await inFront(page.getByTestId('pick_sun-hao')).waitFor();
  await back();
});

it('adds disease groups beside those that another phone has given the patient, and takes them away', async () => {
  const other = await signedIn(server);
  const groupsOf = (phone: Page) => phone.getByTestId(/^remove_/).filter({ visible: true });
  const pressOn = (phone: Page, testId: string) => phone.getByTestId(testId).filter({ visible: true }).last().click();
  for (const phone of [page, other]) {
    // A phone that is already in the studio may have no tab to press. The failure is ignored here,
    // and the next press fails if the studio is not in front.
    await pressOn(phone, 'tab_studio').catch(() => undefined);
    await pressOn(phone, 'studio_myPatients');
    await pressOn(phone, 'search_patients');
    await phone.getByPlaceholder('Please input patient name').fill('Zhou');
    await phone.keyboard.press('Enter');
    await pressOn(phone, 'patient_zhou-guoqiang');
    await pressOn(phone, 'edit_groups');
  }
  const add = async (phone: Page, text: string, id: string) => {
    await pressOn(phone, 'add_disease_group');
    await phone.getByPlaceholder('Search Disease').fill(text);
    await phone.keyboard.press('Enter');
    await pressOn(phone, `add_${id}`);
    await see(phone, 'Saved');
  };
  // Both phones opened the groups before either added one, so `page` saves without having seen the
  // group from `other`. If saving replaced the whole list, one addition would be lost; starting
  // from 2, the count must become 4.
  const before = await groupsOf(page).count();
  await add(other, 'gout', 'icd-m10.9');
  await add(page, 'insomnia', 'icd-f51.0');
  await press('edit_groups');
  await see(page, /Gout/);
  assert.equal(await groupsOf(page).count(), before + 2);

  for (const id of ['icd-m10.9', 'icd-f51.0']) {
    await press(`remove_${id}`);
    await page.getByTestId('dialog_right_btn').click();
    // Each removal has to be finished before the next one starts and before the groups are
    // counted. The patient ends with as many groups as at the start.
    await page.getByTestId(`remove_${id}`).waitFor({ state: 'detached' });
  }
  assert.equal(await groupsOf(page).count(), before);
  await back();
  await back();
  // The search result shows what was changed on the patient's page.
  const found = page.getByTestId('patient_zhou-guoqiang').filter({ visible: true }).last();
  assert.doesNotMatch((await found.textContent())!, /Gout|Insomnia/);
  await page.getByText('Cancel', { exact: true }).click();
});
