import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { before, it } from 'node:test';
import { journeyServer, type Page, see, settled, signedIn } from './application';
import { missingOnPhones } from './phoneLayout';

const server = journeyServer();
/** Each page opens a share of the scenes. */
let pages: Page[];

before(async () => {
  pages = await Promise.all(Array.from({ length: 4 }, () => signedIn(server)));
  // On a busy machine, four windows that load at once take longer than one.
  for (const page of pages) page.setDefaultTimeout(120_000);
});

type Json = null | string | number | boolean | Json[] | { [field: string]: Json };

const withOddTexts = (value: Json): Json =>
  typeof value === 'string'
    ? { odd: 'text' }
    : Array.isArray(value) || value === null
      ? withOddRows(value)
      : odd(value);
const odd = (value: Json): Json =>
  value && typeof value === 'object' && !Array.isArray(value)
    ? Object.fromEntries(Object.entries(value).map(([field, held]) => [field, withOddTexts(held)]))
    : value;
/** Puts null at the start of a list, and objects in place of the texts of its first row. */
const withOddRows = (value: Json): Json =>
  Array.isArray(value) ? [null, ...value.map((row, at) => (at ? row : withOddTexts(row)))] : value;

/** The parameters of the scenes that need some. */
const givenTo: Record<string, Record<string, Json>> = {
  activityList: { memberId: 'lin-yue' },
  adviceDetail: { kqvId: 'advice-Verified' },
  applyDetail: { applicantId: 'application-1' },
  repDecline: { applicantId: 'application-11' },
  declineOffer: { applicantId: 'application-1' },
  createOpportunity: { oId: 'opportunity-spring-meeting' },
  articleList: { tagIds: ['pain-medicine'] },
  authCode: { phone: '13800000001' },
  chatSearch: { routeKey: 'chatRoom' },
  chatSetting: { currentSessionId: 'chat-lin-yue-chen-wei', userId: 'lin-yue', participants: [{}], muted: false },
  chatRoom: { data: 'chat-lin-yue-chen-wei' },
  circleDetail: { cId: 'pain-clinic' },
  consultationDetail: { id: 'text-knee' },
  contactSearch: { members: [{ data: [] }] },
  courseDetail: { cId: 'course-probe' },
  courseListWithTag: { TagId: 'communication' },
  createAdvice: { chat: { SessionId: 'follow-up-wang-xiuying', participants: [{}] } },
  createPrescription: {
    pId: 'prescription-FailedVerify',
    chat: { SessionId: 'follow-up-wang-xiuying', participants: [{}] },
  },
  departmentLearning: { data: { kqvId: 'general', Name: { en: 'General Practice' } }, gId: 'lanting' },
  institutionsList: { State: { en: 'Jiangsu', zh: '江苏' } },
  learningSlacker: { dId: 'general', gId: 'lanting' },
  userLearningDetail: { data: { MemberId: 'resident-3', DisplayName: { en: 'Sun Jingyi' } }, gId: 'lanting' },
  departmentMemberList: { department: { kqvId: 'pain', Name: { en: 'Pain Medicine' } } },
  followeesList: { mId: 'lin-yue', num: 9 },
  followersList: { mId: 'lin-yue', num: 9 },
  friendDetail: { id: 'gu-mingzhe' },
  stagedUserDetail: { id: 'staged-oliver-grant' },
  doctorAdvice: { consultationId: 'text-zoster', status: 'InProgress' },
  edOrder: { consultation: { kqvId: 'diagnosis-zhou-guoqiang' } },
  drugInstruction: { drug: { kqvId: 'aspirin' } },
  drugInstructionAdvice: { drug: { kqvId: 'aspirin' } },
  addModerator: { gId: 'pain-network' },
  denyAssociation: { item: { kqvId: 'application' }, gId: 'pain-network' },
  editGroup: { gId: 'pain-network' },
  editGroupIndex: { gId: 'pain-network', businessType: 'Association' },
  groupActivitiesList: { gId: 'pain-network' },
  groupDetail: { gId: 'pain-network' },
  groupMemberList: { gid: 'pain-network' },
  groupNotification: { rgId: 'pain-network' },
  groupOpportunityList: { gId: 'pain-network' },
  groupSceneryList: { groupDetail: { kqvId: 'pain-network', ImageFiles: [{ Filename: 'walk.jpg' }] } },
  manageGroupMembers: { gId: 'pain-network' },
  moderatorList: { gId: 'pain-network' },
  opportunityApplicationList: { oId: 'opportunity-spring-meeting' },
  feedItemDetail: { FeedItemId: 'article-clothes-line' },
  foldedNotificationList: { notificationType: 'Subscription' },
  updSearch: { searchTerm: 'pain' },
  followUpPlanDetail: { tId: 'plan-back' },
  globalSearchResut: { st: 'pain' },
  joinGroupNoSelector: { pId: 'wang-xiuying' },
  kolFeaturedContent: { mId: 'gu-mingzhe' },
  likeList: { FeedItemId: 'article-clothes-line' },
  manageProfessionalArea: { isProfessions: true, data: 'Back pain' },
  managementPlanDetail: { kqvId: 'package-back', title: 'Back', isShowSend: true },
  managementPlanList: { pId: 'li-min' },
  medWordCategory: { data: [{ kqvId: 'words-pain' }] },
  medWordDetail: { kqvId: 'dose' },
  medWordResult: { QuizId: 'quiz-0' },
  medicineDetail: { mId: 'pregabalin' },
  medicineList: { primaryId: 'anticonvulsants' },
  medicinePandect: { title: '抗惊厥药', pandect: '起效需要数日至数周。' },
  multipleSelectPatient: { FeedItemId: 'article-clothes-line', from: 'home' },
  myConsultationSearch: { consultationType: 'PictureText' },
  nerivioInstruction: { drug: { kqvId: 'stimulator' } },
  groupRankingList: { rankingType: 'Hospital' },
  opportunityDetail: { oId: 'opportunity-observership' },
  patientChatRoom: { data: 'follow-up-wang-xiuying' },
  offboardColleagues: { item: { MemberId: 'ji-ran', DisplayName: { en: 'Ji Ran' } } },
  painLogDetail: { pLogId: 'log-li-min-0-1' },
  diseaseGroup: { pId: 'wang-xiuying' },
  patientDetail: { pId: 'wang-xiuying' },
  prescriptionDetail: { kqvId: 'prescription-Verified' },
  report: { EntityId: 'article-clothes-line' },
  searchEduResourceList: { code: 'ResourcesClassify' },
  secondaryMedCategory: { primaryId: 'nsaids' },
  selectChat: {
    data: { FeedItemId: 'article-clothes-line' },
    shareKey: 'FeedItemId',
    fn: 'shareToChatSession',
    shareType: 'activity',
  },
  selectPatient: { payload: { FeedItemId: 'article-clothes-line' }, from: 'home' },
  subDepartmentsList: { parentData: { kqvId: 'pain', Name: { en: 'Pain Medicine' } } },
  shareQuizResult: { QuizId: 'quiz-0' },
  surveyDetail: { sId: 'sent-first-visit' },
  tagPageList: { TagId: 'pain-medicine' },
  viewDoctorAdvice: { data: { DoctorAdvice: 'Rest for two days.' } },
  conferenceDetail: { kqvId: 'meetup-blocks' },
  customAcademy: { aId: 'academy-pain' },
  eventsDetail: { EventId: 'event-1967-12-03' },
  guideDetail: { GuideId: 'guide-first-visit' },
  guideItemList: { kqvId: 'pain-medicine' },
  guideListWithTopic: { TagId: 'pain-medicine' },
  listByTagIds: { EntityType: 'Guide', tagIds: ['pain-medicine'] },
  medalDetail: { bId: 'reader' },
  meetupInterestedList: { mId: 'meetup-blocks' },
  shareMedal: { data: { RecognitionIds: ['recognition'] } },
  painAcademy: { aId: 'academy-pain' },
};
/** Scenes that close by themselves, show nothing from the server, or are steps that no response leads to. */
const LEFT_OUT =
  /Link$|^(debug\w*|logMonitor|webApp|navbarWebView|imageViewPage|photo|lookSceneryVideo|editTextInput|onboard|authCode|phoneLogin|emailLogin|addFeedLink|edChooseSuccess|updDetail)$/;

const table = readFileSync(new URL('../app/navigations/RootScenes.ts', import.meta.url), 'utf8');
const inTable = [...table.matchAll(/^ {2}(\w+): scene\(/gm)].map(([, key]) => key).filter((key) => !LEFT_OUT.test(key));
const builtScenes = [...inTable, 'chatRoom', 'patientChatRoom', 'editBaseInfo'];

/** Opens one scene after the other from a home page that leads to all of them; answers those without a way back. */
async function findLost(page: Page, scenes: string[]) {
  let isOdd = false;
  await page.route('**/mbl/**', async (route) => {
    const response = await route.fetch();
    const reply = await response.json();
    if (route.request().url().includes('code=HomeAcademy')) {
      reply.data = scenes.map((key) => ({
        kqvId: key,
        Title: { en: `To ${key}`, zh: key },
        RouteType: key,
        RouteData: givenTo[key] ?? {},
      }));
    } else if (isOdd) {
      reply.data = Array.isArray(reply.data) ? withOddRows(reply.data) : odd(reply.data);
    }
    await route.fulfill({ json: reply });
  });
  const goHome = async (key: string) => {
    isOdd = false;
    await page.goto(server.address);
    await see(page, `To ${key}`);
    // What still loads would move the tiles.
    await settled(page);
    isOdd = true;
  };
  await goHome(scenes[0]);

  const lost: string[] = [];
  const arrow = page.getByTestId('nav_bar_left_btn');
  /** Searches have it in place of the arrow. */
  const cancel = page.getByText('Cancel', { exact: true });
  /** Web pages have this in place of the arrow. */
  const close = page.getByTestId('web_page_close');
  const tile = (key: string) => page.getByText(`To ${key}`, { exact: true });
  for (const key of scenes) {
    await tile(key).click();
    await settled(page);
    lost.push(...(await missingOnPhones(page)).map((name) => `${key}: phones do not show ${name}`));
    const back = arrow.or(cancel).or(close).filter({ visible: true }).last();
    await back.click().catch((error) => lost.push(`${key}: ${error}`));
    const isBack = await tile(key)
      .waitFor()
      .then(() => true)
      .catch(() => false);
    if (isBack) continue;
    lost.push(`${key}: not back`);
    await goHome(key);
  }
  return lost;
}

it('keeps a way back from every scene, however odd the records are, and its own rows odd ones only', async () => {
  const lost = await Promise.all(
    pages.map((page, at) =>
      findLost(
        page,
        builtScenes.filter((_key, place) => place % pages.length === at),
      ),
    ),
  );
  assert.deepEqual(lost.flat(), []);
});

it('starts again with a healthy server after odd records were saved', async () => {
  const [page] = pages;
  await page.goto(server.address);
  await page.waitForFunction(() => localStorage.getItem('root.feeds')?.includes('"odd"'));
  await page.unrouteAll({ behavior: 'wait' });
  await page.goto(server.address);
  await see(page, 'Medical Cases');
  await page.getByTestId('tab_circle').click();
  await see(page, 'The Pain Clinic');
});
