/*
 * Leads one signed-in page through the booking of an expert consultation, from the choice of the
 * patient to the order that waits for payment, and then through giving up a second booking. Both
 * tests share the page, and the second begins on the scene where the first one ends, so their
 * order matters. The bodies of the requests to SaveConsultation are collected on the way, which
 * lets the first test compare what the doctor did with what was sent.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import {
  inFront,
  journeyServer,
  loseAnswerAndLooks,
  type Page,
  pauseBetweenPresses,
  pressAgain,
  see,
  signedIn,
} from './application';

const server = journeyServer();
let page: Page;

before(async () => void (page = await signedIn(server)));

const press = (testId: string) => inFront(page.getByTestId(testId)).click();
const back = () => press('nav_bar_left_btn');

async function pickTime(slot: number) {
  await press('ed_add_time');
  await page.getByLabel('Next Month').click();
  // The second week of a month has all the days on which experts meet.
  const days = page.locator('[data-testid^=day_]').filter({ visible: true });
  // Places count from 0, so 7 is the eighth visible day. A day that does not take the press leaves
  // the count at 0, and the loop goes on to the next one.
  for (let place = 7; !(await page.locator('[data-testid^=day_][aria-pressed=true]').count()); place++) {
    await days.nth(place).click();
  }
  await press(`ed_slot_${slot}`);
  await press('ed_take_time');
}

async function uploadFiles(...names: string[]) {
  await press('ed_add_file');
  // The wait begins before the click that opens the chooser. Begun afterwards, it could miss the
  // event.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('选择文件').click();
  const buffer = Buffer.from('%PDF');
  await (await chooser).setFiles(names.map((name) => ({ name, mimeType: 'application/pdf', buffer })));
}

it('books an expert diagnosis once, with the records and the consent of its own patient', async () => {
  const bookings: Record<string, unknown>[] = [];
  // Counts requests as they leave, whether or not an answer comes back, and the listener outlasts
  // the reload further down.
  page.on('request', (request) => {
    if (request.url().endsWith('/SaveConsultation')) bookings.push(request.postDataJSON());
  });
  await press('tab_studio');
  await press('studio_edChoosePatient');
  await press('ed_patient_wang-xiuying');
  await press('ed_next_patient');
  await press('ed_expert_gu-mingzhe');
  await press('ed_next_expert');
  // One expert is not enough: the message asks for at least two, and the scene stays.
  await see(page, '最少选择两个专家');
  await press('ed_expert_shen-ruolan');
  await pauseBetweenPresses(page);
  await press('ed_next_expert');
  await pickTime(1);
  await press('ed_next_time');

  // The first upload fails on purpose, so that the retry button appears. The route has to go
  // before that button is pressed, or the second attempt would fail as well.
  await page.route('**/ExpertConsultation/UploadFile', (route) => route.abort());
  await uploadFiles('wang.pdf');
  await page.getByTestId('ed_retry_file').waitFor();
  await page.unroute('**/ExpertConsultation/UploadFile');
  await press('ed_retry_file');
  await press('ed_next_file');
  await press('ed_agreement');
  await press('ed_accept');
  await see(page, '已同意');

  // The doctor notices that the diagnosis was meant for another patient.
  await back();
  await back();
  await back();
  await back();
  await press('ed_patient_zhou-guoqiang');
  await press('ed_next_patient');
  // The experts and the time outlast the change of patient, so nothing is chosen here again. The
  // file and the consent belonged to the first patient, and both have to be gone.
  await press('ed_next_expert');
  await press('ed_next_time');
  await see(page, '暂无上传资料');
  await uploadFiles('zhou.pdf', 'scan.pdf');
  await see(page, 'scan.pdf');
  await press('ed_next_file');
  await see(page, '未同意');
  await press('ed_agreement');
  await press('ed_accept');
  await see(page, '已同意');

  // The server has saved the request, but the response is lost, and so is the check whether it has arrived.
  await loseAnswerAndLooks(page, '**/SaveConsultation', '**/GetOngoingConsultationList');
  await press('ed_confirm');
  // The routes may go only when the application has stopped waiting, otherwise a late look at the
  // list could still get through.
  await page.getByTestId('loading_modal').waitFor({ state: 'detached' });
  await page.unrouteAll();
  // The page is reloaded as well, so it cannot report anything. The doctor's choices are still there.
  await page.reload();
  await press('tab_studio');
  await press('studio_edChoosePatient');
  await page.getByText('Go On', { exact: true }).click();
  await press('ed_next_patient');
  await press('ed_next_expert');
  await press('ed_next_time');
  await see(page, 'scan.pdf');
  await press('ed_next_file');
  // The patient is asked anew.
  await see(page, '未同意');
  await press('ed_agreement');
  await press('ed_accept');
  await see(page, '已同意');
  // With another expert, it would be a new request.
  await press('ed_edit_edChooseExpert');
  // The first press takes the expert out and the second puts the same one back, so the choice ends
  // as it was.
  await press('ed_expert_gu-mingzhe');
  await press('ed_expert_gu-mingzhe');
  await press('ed_next_expert');
  await pressAgain(page, 'ed_confirm');
  await see(page, '此前提交的会诊申请已发送给患者');
  await press('dialog_left_btn');
  // The changed request can still be sent, unless the doctor discards it.
  await see(page, '申请确认');
  // Four steps lead from the confirmation back to the patients. The fifth leaves the booking,
  // which brings up the question answered below.
  for (let step = 5; step; step--) await back();
  await press('dialog_right_btn');
  assert.equal(bookings.length, 1);
  assert.equal(bookings[0].PatientId, 'zhou-guoqiang');
  const sent = bookings[0].Files as { OriginalName: string }[];
  // Sorted, so that the order of the uploads does not matter. The file of the first patient must
  // not be among them.
  assert.deepEqual(sent.map(({ OriginalName }) => OriginalName).sort(), ['scan.pdf', 'zhou.pdf']);

  await press('studio_expert_diagnosis');
  const orders = page.getByText('周国强 | 待支付');
  await orders.nth(1).click();
  await see(page, 'zhou.pdf');
  await see(page, '沈若岚');
  await back();
  assert.equal(await orders.count(), 2);
});

it('begins the next booking with nothing, and asks before one is given up', async () => {
  await press('studio_edChoosePatient');
  const row = page.getByTestId('ed_patient_zhou-guoqiang');
  await row.waitFor();
  assert.equal(await row.getAttribute('aria-checked'), 'false');
  await row.click();
  await back();
  // The left button stays with the booking, so the next press on back asks again. The right one
  // gives it up.
  await press('dialog_left_btn');
  await pauseBetweenPresses(page);
  await back();
  await press('dialog_right_btn');
  await press('studio_edChoosePatient');
  await row.waitFor();
  assert.equal(await row.getAttribute('aria-checked'), 'false');
});
