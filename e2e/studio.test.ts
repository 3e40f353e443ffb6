/*
 * Drives the studio tab in a real page against a journey server and checks its counts, what it
 * sends to patients, and what doctors with a closed studio, without one, or without an account
 * find there. One signed-in page and one server serve most tests, so what a test leaves on the
 * server or on the screen is there for the next one, and the order of the tests matters. A
 * listener set up before signing in collects the sending requests in `sent`. Tests that compare
 * `sent` empty it first. Where another device or another account is needed, a second phone is
 * opened on the same server.
 */
import assert from 'node:assert/strict';
import { before, it } from 'node:test';
import {
  agree,
  inFront,
  journeyServer,
  loseAnswer,
  type Page,
  Phone,
  pickFromPanel,
  pressAgain,
  refuse,
  see,
  settled,
  signedIn,
  signIn,
  tapTwice,
} from './application';

const server = journeyServer();
/**
 * Signed in once by `before` and handed from test to test, with whatever screen and routes the
 * last one left.
 */
let page: Page;
/** What has been sent to patients: the operation and its body. */
let sent: [operation: string, body: Record<string, unknown>][] = [];

before(async () => {
  ({ page } = await Phone.open(server));
  page.on('request', (request) => {
    // Takes the last part of the path, so a URL ending in /CareChat/CreateMessage gives
    // 'CreateMessage'. The pattern is tied to the end, so a request with a query string is not
    // counted, and neither is any that does not match.
    const operation = /\/(CreateMessage|Share\w+Patients?|AddPatients\w*)$/.exec(request.url())?.[1];
    if (operation) sent.push([operation, request.postDataJSON()]);
  });
  await signIn(page, server);
});

/**
 * Loads the app anew, which drops the open screens and makes the studio ask for its counts again.
 * Routes set on the page survive this, so a test sets them before calling it.
 */
const openStudio = async () => {
  await page.goto(server.address);
  await page.getByTestId('tab_studio').click();
};

// Fails one of the two counts at a time, because either of them alone must be enough to show the
// failure.
it('does not call the checklist done while nobody knows who waits', async () => {
  const patients = '**/CountTodayNewPatientsByDoctorId*';
  const consultations = '**/CountMyConsultation?*';
  await page.route(patients, refuse);
  await openStudio();
  await page.getByText('Loading failed').waitFor();
  await page.unroute(patients);

  await page.route(consultations, refuse);
  await openStudio();
  await page.getByText('Loading failed').waitFor();
  // The route has to go before the tap on the failure text: that tap asks again, and this time the
  // answer must get through.
  await page.unroute(consultations);
  await page.getByText('Loading failed').click();
  await see(page, 'Pending (Consultation)');
  await page.getByText('Loading failed').waitFor({ state: 'detached' });
});

it('tells the figures of the chosen period, however late or lost the answers for others are', async () => {
  // The figures by the period code in the `dbt` parameter. They differ so that a number on the
  // screen tells which answer it came from; a period not named here gets no answer at all.
  const answers = { Day: 7001, Week: 7002 };
  // A stand-by function until the promise below is made. Its executor runs at once, so
  // `answerToday` is the real resolver before anything calls it.
  let answerToday = () => undefined as void;
  const todayIsLate = new Promise<void>((resolve) => (answerToday = resolve));
  await page.route('**/GetComparisonWithPrev?*', async (route) => {
    const period = new URL(route.request().url()).searchParams.get('dbt') as keyof typeof answers;
    if (!(period in answers)) return route.abort();
    // Holds the answer for the day until the test calls `answerToday`, so the one for the week,
    // asked for later, overtakes it.
    if (period === 'Day') await todayIsLate;
    return route.fulfill({ json: { data: { NewPatients: answers[period], NewPatientsChange: 5 } } });
  });
  await openStudio();
  await page.getByTestId('studio_dataReport').click();
  await page.getByTestId('report_period_1').click();
  await see(page, '7002');
  // Starts listening before the answer is let go; otherwise it could pass unnoticed and the wait
  // would run into its timeout.
  const late = page.waitForResponse(/dbt=Day/);
  answerToday();
  await late;
  await page.getByTestId('report_period_2').click();
  await see(page, 'vs Last Month --');
  // The request for this period was aborted, so neither 7001 nor 7002 may stay on the screen as if
  // it belonged here.
  assert.equal(await page.getByText(/^700[12]$/).count(), 0);
  await page.getByTestId('report_period_1').click();
  await see(page, '7002');
  // The answer for the day has arrived by now, and must not have taken the place of 7002.
  assert.equal(await page.getByText('7001').count(), 0);
});

// Presses the buttons twice on the way and then expects three requests in all, so a second press
// that got through would show as an extra entry.
it('sends a plan, an article and a package once each, into the chat below', async () => {
  await openStudio();
  await page.getByTestId('studio_followUpChatList').click();
  // Either name will do, in any case of letters. The wait begins before the card is tapped, so
  // that a quick answer is not missed.
  const entered = page.waitForResponse(/EnterSession|EnterCareChat/i);
  await page.getByTestId('patientChat_card_1').click();
  await entered;
  // Forgets what was sent before the chat was open; the comparison below covers the whole list.
  sent = [];
  await pickFromPanel(page, 'followUpPlan');
  await tapTwice(page.getByTestId('plan_button_plan-sleep'), 'dialog_right_btn');
  await page.getByTestId('dialog_right_btn').dblclick();
  await pickFromPanel(page, 'patientEducation');
  await page.getByTestId('edu_send_article-handout-sleep').click();
  await page.getByTestId('dialog_right_btn').dblclick();
  await pickFromPanel(page, 'managementPlanList');
  await page.getByText('A stronger back').click();
  await page.getByTestId('package_send').click();
  await page.getByTestId('dialog_right_btn').dblclick();
  // After the last sending the chat must be back in view, without the test going there itself.
  await page.getByTestId('chat_text_input').waitFor();

  // The session of the first request is the measure for the others. It is checked for being there
  // at all, since three missing sessions would also equal one another.
  const [{ SessionId }] = sent.map(([, body]) => body);
  assert.ok(SessionId);
  // What was sent is named by EntityId or, where that is missing, by FeedItemId. The list is
  // compared as a whole: order, number and session all have to fit.
  assert.deepEqual(
    sent.map(([operation, body]) => [operation, body.EntityId ?? body.FeedItemId, body.SessionId]),
    [
      ['CreateMessage', 'plan-sleep', SessionId],
      ['ShareFeedItemWithPatient', 'article-handout-sleep', SessionId],
      ['CreateMessage', 'package-back', SessionId],
    ],
  );
});

// Goes on in the chat that the test before has left open, so it cannot run by itself.
it('brings a survey and a package once, although the doctor cannot know that and sends them again', async () => {
  /** The response is lost, and so is the check whether the request has arrived. */
  const withoutAnswer = async (send: () => Promise<void>) => {
    await page.route('**/CareChat/CreateMessage', loseAnswer);
    // Without this the app could look the message up and find that it has arrived.
    await page.route('**/CareChat/GetMessages2?*', (route) => route.abort());
    await send();
    await see(page, 'No answer came. It may have arrived: look before you send it again.');
    // Removes all routes of the page, also those that earlier tests have left, so that the next
    // look at the messages is answered.
    await page.unrouteAll();
  };
  const messages = page.getByTestId('chat_messages').filter({ visible: true });
  const sendSurvey = async () => {
    await pickFromPanel(page, 'survey');
    await page.getByTestId('survey_send_survey-mood').click();
    await page.getByTestId('dialog_right_btn').click();
  };
  const sendPackage = async () => {
    await pressAgain(page, 'package_send');
    await page.getByTestId('dialog_right_btn').click();
  };
  sent = [];
  await withoutAnswer(sendSurvey);
  // The patient fills it in, so that it shows in the chat.
  await messages.getByText(/has been completed/).waitFor();
  await sendSurvey();
  // The app can look now and finds the survey. The left button declines, so no second
  // CreateMessage may go out.
  await see(page, 'The patient has this already. Send another?');
  await page.getByTestId('dialog_left_btn').click();

  await pickFromPanel(page, 'managementPlanList');
  await page.getByText('Headache under control').click();
  await withoutAnswer(sendPackage);
  // The same package once more, now with answers. It must show in the chat while `sent` still
  // holds a single request for it.
  await sendPackage();
  await messages.getByText('Headache under control').waitFor();
  // A message without an EntityId appears by its Type, so an unexpected one of another kind would
  // make the lists differ too.
  assert.deepEqual(
    sent.map(([, body]) => body.EntityId ?? body.Type),
    ['survey-mood', 'package-headache'],
  );
});

it('puts the picked patients on a plan, and counts them', async () => {
  await openStudio();
  await page.getByTestId('studio_followUpPlan').click();
  await page.getByTestId('plan_button_plan-medicines').click();
  await page.getByTestId('pick_li-min').click();
  await page.getByTestId('pick_sun-hao').click();
  // The patients get onto the plan but the answer is lost, so the count of 2 has to come from
  // somewhere other than that answer.
  await page.route('**/AddPatients', loseAnswer);
  await page.getByTestId('send_to_patients').click();
  await page.getByTestId('dialog_right_btn').click();
  await page.getByTestId('plan_plan-medicines').getByText('2 人').waitFor();
  await pressAgain(page, 'plan_plan-medicines');
  await page.getByTestId('plan_tab_patients').click();
  await page.getByTestId('plan_patient_li-min').waitFor();
  // Counts by the beginning of the test id, so a third patient on the list would be noticed,
  // whoever it is.
  assert.equal(await page.locator('[data-testid^=plan_patient_]').count(), 2);
});

it('tells how many are on a plan although nobody knew whether they had got there', async () => {
  await openStudio();
  await page.getByTestId('studio_followUpPlan').click();
  await page.getByTestId('plan_button_plan-sleep').click();
  await page.getByTestId('pick_gao-fei').click();
  await page.route('**/AddPatients', loseAnswer);
  // Unlike in the test before, asking who is on the plan fails as well, so the app has to admit
  // that it does not know.
  await page.route('**/GetPatientsByTemplateId?*', (route) => route.abort());
  const plan = page.getByTestId('plan_plan-sleep');
  // Reads the number out of the text of the row before anything is sent: '4 人' would give '4', and
  // the test would then wait for '5 人'. A row without such a number ends the test here.
  const [, before] = /(\d+) 人/.exec((await plan.textContent()) ?? '')!;
  await page.getByTestId('send_to_patients').click();
  await page.getByTestId('dialog_right_btn').click();
  await see(page, 'No answer came. It may have arrived: look before you send it again.');
  // From here on the server can be asked again, so going back to the plans can bring the true
  // count.
  await page.unrouteAll();
  await page.getByTestId('nav_bar_left_btn').last().click();
  await plan.getByText(`${Number(before) + 1} 人`).waitFor();
});

it('counts what was read and accepted on another device once its lists are opened', async () => {
  // Locators look for their element when they are used, so they can be made before the studio is
  // open.
  const [followUps, waiting] = ['studio_followUpChatList', 'studio_todo_0'].map((id) => page.getByTestId(id));
  await openStudio();
  await followUps.getByText('252').waitFor();
  await waiting.getByText('3').waitFor();

  // A second device of the same doctor. It opens one chat and accepts one consultation, while the
  // first page is told nothing by the test.
  const other = await signedIn(server);
  await other.getByTestId('tab_studio').click();
  await other.getByTestId('studio_followUpChatList').click();
  await other.getByText('Cao Zhen').click();
  await other.getByTestId('chat_text_input').waitFor();
  await other.goto(server.address);
  await other.getByTestId('tab_studio').click();
  await other.getByTestId('studio_todo_0').click();
  await inFront(other.getByTestId('consultation_text-migraine')).click();
  await other.getByTestId('consultation_accept').click();
  await other.getByText('Confirm', { exact: true }).last().click();
  await other.getByTestId('end_consultation').waitFor();

  for (const [list, number] of [
    [followUps, '2'],
    [waiting, '2'],
  ] as const) {
    // Opening the list and going back is what has to renew its count; the page is not loaded
    // again. The match is exact because '252' contains a '2' and would pass at once.
    await list.click();
    await page.getByTestId('nav_bar_left_btn').last().click();
    await list.getByText(number, { exact: true }).waitFor();
  }
});

it('lets a doctor whose studio was closed answer patients, and offers nothing new for them', async () => {
  const doctor = await signedIn(server, { phone: '13800000009' });
  await doctor.getByTestId('tab_studio').click();
  await doctor.getByTestId('studio_followUpChatList').getByText('1', { exact: true }).click();
  await doctor.getByText('Mei Lanying').click();
  await doctor.getByTestId('chat_text_input').waitFor();
  // Loading the address anew cuts off what is still under way, so the page is left to settle
  // first.
  await settled(doctor);
  // Once it is read, the patient still waits for the answer.
  await doctor.goto(server.address);
  await doctor.getByTestId('tab_studio').click();
  await settled(doctor);
  // The count has gone from 1 to 0 by reading, yet the patient must still be on the list behind
  // it.
  await doctor.getByTestId('studio_followUpChatList').getByText('0', { exact: true }).click();
  await see(doctor, 'Mei Lanying');
  await doctor.goto(`${server.address}/careChatLink/follow-up-mei-lanying`);
  await doctor.getByTestId('chat_text_input').fill('周三来复诊，先不要减量。');
  await doctor.getByTestId('send').click();
  await doctor.getByTestId('chat_messages').getByText('周三来复诊，先不要减量。').waitFor();
  await doctor.getByTestId('chat_more').click();
  await doctor.getByTestId('extra_photo').waitFor();
  // Counts the buttons instead of naming them, so any further offer in the panel would fail the
  // test.
  assert.equal(await doctor.getByTestId('extra_panel').getByRole('button').count(), 2);
});

it('leads whoever has no studio yet to what comes first', async () => {
  const student = await signedIn(server, { phone: '13800000022' });
  await student.getByTestId('tab_studio').click();
  await see(student, 'Welcome to open your Pain Studio');
  await student.getByTestId('studio_dataReport').click();
  await student.getByTestId('service_verification_join_now').waitFor();

  const { page: visitor } = await Phone.open(server);
  const asked: string[] = [];
  // Listens from before the first step of the visitor, so that requests made on starting are
  // caught as well. `void` drops the new length that push returns.
  visitor.on('request', (request) => void asked.push(request.url()));
  await agree(visitor);
  await visitor.getByText('Visitor Mode').click();
  await visitor.getByTestId('tab_studio').click();
  await see(visitor, 'All done at the moment');
  await visitor.getByTestId('studio_myPatients').click();
  await visitor.getByTestId('login_input').waitFor();
  // An empty list shows that no address with one of these path parts was asked for. Comparing
  // lists rather than lengths prints the offending addresses on failure.
  assert.deepEqual(
    asked.filter((url) => /\/(Consultation|ExpertConsultation|CareReport|Patient)\//.test(url)),
    [],
  );
});
