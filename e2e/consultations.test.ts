/*
 * Takes a doctor through text and phone consultations on one page, from accepting to the written
 * conclusion, with refusals, lost answers and restarts in between. The home page gets tiles that
 * lead straight to the screens needed, and loading the server's address again stands for a restart
 * of the application. Route handlers alter or delay single answers while the server keeps its own
 * state. The tests build on each other: a consultation ended or left open in one is found like
 * that by the next.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import {
  delayAnswer,
  inFront,
  journeyServer,
  loseAnswer,
  type Page,
  Phone,
  pressAgain,
  see,
  settled,
  showTiles,
  signIn,
  typedIsKept,
} from './application';

const server = journeyServer();
let page: Page;

before(async () => {
  ({ page } = await Phone.open(server));
  const params = { initialPage: 1 };
  await showTiles(page, {
    myConsultations: ['myConsultations', params],
    phoneConsultations: ['phoneConsultations', params],
    medicine: ['medicineDetail', { mId: 'amitriptyline' }],
  });
  await signIn(page, server);
});

const shown = (testId: string) => inFront(page.getByTestId(testId));
const tap = (testId: string) => shown(testId).click();
const answer = (text: 'Cancel' | 'Confirm') => page.getByText(text, { exact: true }).last().click();

/** Only the shown list matters: the lists beside it may still have the entry. */
async function goneFromList(testId: string) {
  // Waits until a page with tabs is in front again. Without this, the entry would count as gone
  // while another page still covers the list.
  await inFront(page.getByRole('tab')).waitFor();
  await shown(testId).waitFor({ state: 'detached' });
}

/** The next request to that operation fails; how often it is sent in all is counted. */
async function refuseOnce(operation: string) {
  // The caller gets this very array and it goes on filling, so its length can be read after later
  // attempts.
  const sent: unknown[] = [];
  await page.route(`**/Consultation/${operation}`, (route) => {
    sent.push(route.request().postDataJSON());
    return sent.length === 1 ? route.fulfill({ json: { error: 'Please try again later' } }) : route.continue();
  });
  return sent;
}

it('leads a text consultation from the question to its conclusion, which a refusal does not lose', async () => {
  const accepted = await refuseOnce('Accept');
  await page.getByText('myConsultations').click();
  await tap('consultation_text-migraine');
  await tap('consultation_accept');
  await answer('Confirm');
  await see(page, 'Please try again later');
  await pressAgain(page, 'consultation_accept');
  await answer('Confirm');

  await tap('end_consultation');
  // One refused request and one accepted: the second press sent the acceptance again, and exactly
  // once.
  assert.equal(accepted.length, 2);
  const saved = await refuseOnce('SaveDoctorAdvice');
  await shown('doctor_advice').fill('Begin with a small dose at night.');
  await page.getByText('Tap to add medications').click();
  await tap('category_antidepressants');
  await tap('select_amitriptyline');
  await tap('select_venlafaxine');
  // The second tap takes the choice back, so only amitriptyline is expected in the conclusion
  // below.
  await tap('select_venlafaxine');
  await tap('medicine_box_ok');
  await see(page, 'Amitriptyline');

  await tap('nav_bar_right_btn');
  await answer('Confirm');
  await see(page, 'Please try again later');
  // The phone may end the application before the doctor gets round to it.
  await page.goto(server.address);
  await page.getByText('myConsultations').click();
  await page.getByRole('tab', { name: 'Consulting' }).click();
  await tap('consultation_text-migraine');
  await tap('end_consultation');
  await see(page, 'Amitriptyline');
  await tap('nav_bar_right_btn');
  await answer('Confirm');
  await see(page, 'Consultation Ended');
  const conclusion = {
    ConsultationId: 'text-migraine',
    DoctorAdvice: 'Begin with a small dose at night.',
    MedicationRecommendation: '',
    Diagnosis: '',
    MedicineArray: [{ MedicineId: 'amitriptyline', MedicineName: { en: 'Amitriptyline', zh: '阿米替林' } }],
  };
  // The request before the restart and the one after it must be equal, which shows that neither
  // the advice nor the medicine was lost when the page was loaded again.
  assert.deepEqual(saved, [conclusion, conclusion]);

  await tap('nav_bar_left_btn');
  await page.getByRole('tab', { name: 'Completed' }).click();
  await shown('consultation_text-migraine').waitFor();
  await tap('nav_bar_left_btn');
});

it('begins the conclusion with the answer on which the consultation ran out, also after a restart', async () => {
  await page.getByText('myConsultations').click();
  await page.getByRole('tab', { name: 'Consulting' }).click();
  await tap('consultation_text-zoster');
  await shown('chat_text_input').fill('Stop the calcium for two days.');
  // The page is loaded anew further down, so the text must have been stored by then.
  await typedIsKept(page);
  const aDayAgo = Date.now() - 24 * 3_600_000;
  // Only the answer is altered: the consultation looks 24 hours old to the page, while the server
  // still has it open. That is why the next test can end it in the usual way.
  await page.route('**/CareChat/Enter*', async (route) => {
    const { data } = await (await route.fetch()).json();
    await route.fulfill({ json: { data: { ...data, CreatedDate: aDayAgo } } });
  });
  await page.goto(server.address);
  await page.getByText('myConsultations').click();
  await page.getByRole('tab', { name: 'Consulting' }).click();
  await tap('consultation_text-zoster');
  await page.getByText('Additional conclusion').click();
  // Both conditions have to hold for the same element, so the words must stand in the advice field
  // itself and not just in the chat.
  await shown('doctor_advice').and(page.getByText('Stop the calcium for two days.')).waitFor();
  await page.unroute('**/CareChat/Enter*');
  await page.goto(server.address);
});

it('shows the conclusion that the patient has already before another one goes out', async () => {
  await page.getByText('myConsultations').click();
  await page.getByRole('tab', { name: 'Consulting' }).click();
  await tap('consultation_text-zoster');
  await tap('end_consultation');
  const sent: string[] = [];
  await page.route('**/SaveDoctorAdvice', async (route) => {
    sent.push(route.request().postDataJSON().DoctorAdvice);
    // Blocks the look before the answer is lost, so that the application cannot find out whether
    // the conclusion arrived and has to say so.
    await page.route('**/GetConsultationById?*', (look) => look.abort());
    await loseAnswer(route);
  });
  const conclude = async (text: string) => {
    await shown('doctor_advice').fill(text);
    await tap('nav_bar_right_btn');
    await answer('Confirm');
  };
  await conclude('Take two tablets.');
  await see(page, 'No answer came. It may have arrived: look before you send it again.');
  // From here the application can look again. It finds the first conclusion and shows it before
  // the second one is sent.
  await page.unroute('**/GetConsultationById?*');
  await conclude('Take half a tablet.');
  await see(page, /“Take two tablets.”/);
  await answer('Cancel');
  await shown('doctor_advice').and(page.getByText('Take half a tablet.')).waitFor();
  // Still one entry: cancelling kept the second text in the field and sent nothing.
  assert.deepEqual(sent, ['Take two tablets.']);
  await page.unroute('**/SaveDoctorAdvice');
  await page.goto(server.address);
});

it('leads a phone consultation through its page, although it is accepted before that has been read', async () => {
  await page.getByText('phoneConsultations').click();
  // Must be in place before the page is opened. The held answer dates from before the acceptance,
  // and when it is delivered late it must not bring back the old state, or the next button would
  // be missing.
  const deliverOld = await delayAnswer(page, '**/GetConsultationById?*phone-sleep*');
  await tap('consultation_phone-sleep');
  await tap('consultation_accept');
  await answer('Confirm');
  await shown('consultation_complete').waitFor();
  await deliverOld();
  await tap('consultation_complete');
  await shown('doctor_advice').fill('Stretch your neck twice a day.');
  await tap('nav_bar_right_btn');
  await answer('Confirm');
  // Looks on all pages and not just the one in front, so the form has to be closed and not merely
  // covered.
  await page.getByTestId('doctor_advice').waitFor({ state: 'detached' });
  await see(page, 'Stretch your neck twice a day.');
  assert.equal(await page.getByTestId('consultation_complete').count(), 0);
  await tap('nav_bar_left_btn');
  await goneFromList('consultation_phone-sleep');
});

it('shows what has become of a consultation that the patient cancelled meanwhile', async () => {
  // The cancellation exists only in this answer. On the server the consultation is still pending,
  // which the search at the end relies on to tell fresh data from remembered data.
  await page.route('**/GetConsultationById?*phone-cancer*', async (route) => {
    const reply = await (await route.fetch()).json();
    await route.fulfill({ json: { data: { ...reply.data, Status: 'Cancelled' } } });
  });
  await tap('consultation_phone-cancer');
  await page.getByTestId('consultation_accept').waitFor({ state: 'detached' });
  await tap('nav_bar_left_btn');
  await goneFromList('consultation_phone-cancer');

  // A search shows the latest status, whatever the page has loaded before.
  await page.getByLabel('Search', { exact: true }).filter({ visible: true }).last().click();
  await page.locator('input:focus').fill('Zhu Jianguo');
  await page.keyboard.press('Enter');
  await shown('consultation_phone-cancer').getByText('Pending', { exact: true }).waitFor();
});

it('tells what the patient of a declined consultation gets back', async () => {
  await page.goto(server.address);
  await page.getByText('myConsultations').click();
  await tap('consultation_text-knee');
  await tap('consultation_decline');
  await answer('Confirm');
  await see(page, /refunded ¥30/);
});

it('tells a doctor abroad in whose time a call was booked', async () => {
  // The time zone is changed through Chromium's developer protocol. The page is loaded after that,
  // so that it starts in Los Angeles time.
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setTimezoneOverride', { timezoneId: 'America/Los_Angeles' });
  await page.goto(server.address);
  await page.getByText('phoneConsultations').click();
  await shown('consultation_phone-cancer')
    .getByText(/day 18:00-20:00 UTC\+8$/)
    .waitFor();
  await tap('consultation_phone-cancer');
  // No colon may come before the day, so a longer text with a label or another time in front of it
  // does not match.
  await see(page, /^[^:]*day 18:00-20:00 UTC\+8$/);
  await phone.detach();
});

it('shows every dose of a wide table, and breaks none', async () => {
  const doses = Array.from({ length: 8 }, (_, at) => `${1000 + at}mg`);
  // Eight cells of 180 make 1440, far wider than the phone, and the text may not wrap. The table
  // can only fit by being made smaller.
  const cells = doses.map((dose) => `<td width="180"><p style="white-space: nowrap">${dose}</p></td>`).join('');
  await page.route('**/GetMedicineDetail?*', async (route) => {
    const { data } = await (await route.fetch()).json();
    await route.fulfill({
      json: { data: { ...data, DosageHtmlContent: `<table width="900"><tr>${cells}</tr></table>` } },
    });
  });
  await page.goto(server.address);
  await page.getByText('medicine', { exact: true }).click();
  const text = page.frameLocator('iframe').first().getByText(doses[7]);
  await text.waitFor();
  // The table is made smaller once its page has a width.
  await settled(page);
  // The box is measured from the corner of the main page, even for text inside a frame. The last
  // dose stands furthest right, so if it ends within 390 the others do too; a height below 30
  // means a single line.
  const { x, width, height } = (await text.boundingBox())!;
  assert.ok(x + width <= 390 && height < 30, JSON.stringify({ x, width, height }));
});
