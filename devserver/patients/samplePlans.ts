/*
 * Stores the sample templates for follow-up plans and the plans that patients have on them. Small
 * builders make the items of a template, and each template row groups them in steps of a time and
 * what is sent then. `addSamplePlans` flattens the steps into single entries, stores the
 * templates, and then stores the plans, whose dates are counted back from now. It learns the
 * doctor of a patient through the function passed in, so the patients have to be stored before it
 * runs.
 */
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import type { FollowUpStatus } from '../../app/state/patientCare/careEnums';
import type { FollowUpPlanEntry } from '../../app/state/patientCare/followUpPlan';
import { planTemplates, plans } from './followUpPlans';

/**
 * The part of an entry that does not depend on time. `Day`, `Hour` and `Month` are added when the
 * steps are flattened, so one item can serve in many templates.
 */
type Item = Pick<FollowUpPlanEntry, 'EntityType' | 'EntityId' | 'Title' | 'Text'>;

/**
 * A survey carries its title along, while articles and videos are given by their id alone. The
 * prefix is added here, so callers write 'mood' and get 'survey-mood'.
 */
const survey = (id: string, en: string, zh: string): Item => ({
  EntityType: 'Survey',
  EntityId: `survey-${id}`,
  Title: { en, zh },
});
const article = (id: string): Item => ({ EntityType: 'FeedItem', EntityId: `article-${id}` });
const video = (id: string): Item => ({ EntityType: 'Course', EntityId: `video-${id}` });
const text = (en: string, zh: string): Item => ({ EntityType: 'Text', Text: { en, zh } });

const painScale = survey('pain-today', 'How is your pain today?', '今日疼痛评估');
const sleepScale = survey('sleep', 'Sleep over the last month', '近一个月睡眠评估');
const headacheScale = survey('headache-impact', 'What headache keeps you from', '头痛影响评估');
const moodScale = survey('mood', 'Mood over the last two weeks', '近两周情绪评估');
const callUs = text(
  'Call the clinic if the pain grows, or if you have a fever.',
  '若疼痛加重或出现发热，请及时联系门诊。',
);
const keepMoving = text('Walk a little every day, and rest before it hurts.', '每天少量步行，在疼痛出现前休息。');
const asPrescribed = text(
  'Take your medicines as prescribed, and do not stop them on your own.',
  '请按医嘱服药，不要自行停药。',
);

/**
 * Has either a day or a month, never both; the flattening tells them apart by whether the key
 * `day` is present.
 */
type Period = { day: number } | { month: number };
/**
 * All items of a step share its day and hour. Two steps may fall on one day at different hours, as
 * in the plan after surgery, with 8 and 20 on day 1.
 */
type Step = [when: Period, hour: number, ...items: Item[]];
const day = (count: number): Period => ({ day: count });
const month = (count: number): Period => ({ month: count });

/**
 * Steps are optional: a template without them is stored with an empty list of entries.
 */
type Row = [id: string, code: number, title: NameByLanguage, ...steps: Step[]];

const templates: Row[] = [
  [
    'plan-knee',
    3,
    { en: 'Osteoarthritis of the knee, six weeks', zh: '膝骨关节炎六周随访' },
    [day(1), 9, painScale, keepMoving],
    [day(7), 9, painScale],
    [day(21), 14, article('handout-medicines'), asPrescribed],
    [day(42), 9, painScale],
  ],
  [
    'plan-headache-study',
    16,
    { en: 'Migraine study: first quarter', zh: '偏头痛研究：第一季度' },
    [month(1), 9, headacheScale, video('headache-diary')],
    [month(2), 9, headacheScale],
    [month(3), 9, headacheScale, moodScale],
  ],
  [
    'plan-zoster-study',
    17,
    { en: 'Pain after shingles: study', zh: '带状疱疹后神经痛研究' },
    [day(1), 10, painScale, sleepScale],
    [day(14), 10, painScale, asPrescribed],
    [day(28), 10, painScale, sleepScale],
  ],
  [
    'plan-back',
    1,
    { en: 'Low back pain, first month', zh: '腰痛首月随访' },
    [day(1), 9, article('handout-back'), painScale],
    [day(3), 18, keepMoving],
    [day(14), 9, painScale],
    [day(28), 9, painScale],
  ],
  [
    'plan-after-surgery',
    2,
    { en: 'At home after knee surgery', zh: '膝关节术后居家随访' },
    [day(1), 8, painScale, callUs, article('handout-knee')],
    [day(1), 20, painScale],
    [day(2), 8, painScale],
    [day(7), 8, painScale, video('stairs')],
  ],
  [
    'plan-sleep',
    4,
    { en: 'Better sleep with pain', zh: '疼痛与睡眠管理' },
    [day(1), 20, sleepScale, article('handout-sleep')],
    [day(14), 20, sleepScale],
  ],
  [
    'plan-medicines',
    5,
    { en: 'New medicines, first two weeks', zh: '新用药两周随访' },
    [day(1), 9, article('handout-medicines'), asPrescribed],
    [day(3), 9, survey('side-effects', 'How do you tolerate your medicines?', '用药反应评估')],
    [day(14), 9, painScale],
  ],
  [
    'plan-cancer-pain',
    6,
    { en: 'Cancer pain, weekly', zh: '癌痛每周随访' },
    [day(1), 9, painScale],
    [day(8), 9, painScale, callUs],
    [day(15), 9, painScale, moodScale],
  ],
  [
    'plan-neuropathy',
    7,
    {
      en: 'Painful diabetic polyneuropathy: feet, sleep, mood and medicines over half a year, with a reminder before each visit',
      zh: '糖尿病痛性周围神经病变半年综合随访（足部护理、睡眠、情绪与用药，每次复诊前提醒）',
    },
    [month(1), 9, painScale, sleepScale],
    [month(3), 9, painScale, moodScale],
    [month(6), 9, painScale, sleepScale, moodScale],
  ],
  [
    'plan-shoulder',
    8,
    { en: 'Frozen shoulder', zh: '肩周炎随访' },
    [day(1), 9, painScale],
    // A kind that this version of the application does not know.
    [day(10), 9, { EntityType: 'Exercise', EntityId: 'pendulum' }, keepMoving],
  ],
  [
    'plan-neck',
    9,
    { en: 'Neck pain at the desk', zh: '办公族颈痛随访' },
    [day(1), 12, keepMoving],
    [day(7), 12, painScale],
  ],
  ['plan-own-pace', 10, { en: 'At your own pace', zh: '自主随访' }],
];

/**
 * Turns months into days, so that every entry has a `Day` whichever way its step was written:
 * `month(3)` gives `Day` 90 and keeps `Month` 3.
 */
const DAYS_A_MONTH = 30;

/**
 * Completion is a share from 0 to 1. It is written by hand and not worked out from the date or the
 * entries, so a new row has to keep status, age and completion in step.
 */
type PlanRow = [templateId: string, patientId: string, status: FollowUpStatus, daysAgo: number, completion: number];
/**
 * Template and patient together make the id of a plan, so a pair may stand here only once; a
 * second row would have the same id. Each template named here is one of those above.
 */
const samplePlans: PlanRow[] = [
  ['plan-knee', 'wang-xiuying', 'InProgress', 17, 0.4],
  ['plan-knee', 'pan-yulan', 'Complete', 90, 1],
  ['plan-headache-study', 'li-min', 'InProgress', 40, 0.4],
  ['plan-headache-study', 'zheng-yan', 'Pending', 0, 0],
  ['plan-zoster-study', 'zhou-guoqiang', 'InProgress', 15, 0.6],
  ['plan-back', 'sun-hao', 'InProgress', 5, 0.4],
  ['plan-back', 'xie-fang', 'Complete', 60, 1],
  ['plan-back', 'shi-lei', 'Stopped', 120, 0.4],
  ['plan-back', 'lei-ming', 'Stopped', 200, 0],
  ['plan-back', 'cao-zhen', 'Pending', 0, 0],
  ['plan-cancer-pain', 'zhu-jianguo', 'InProgress', 9, 0.6],
  ['plan-headache-study', 'qian-yue', 'InProgress', 10, 0],
];

export function addSamplePlans(doctorOf: (patientId: string) => string) {
  for (const [kqvId, TemplateCode, Title, ...steps] of templates) {
    // Each item becomes an entry of its own, in the order of the steps: the four steps of
    // 'plan-knee' hold 2, 1, 2 and 1 items and give six entries. The spread copies the item, so
    // adding the time leaves the shared constants as they are.
    const entries = steps.flatMap(([when, Hour, ...items]) =>
      items.map((item) => ({
        ...item,
        Hour,
        ...('day' in when ? { Day: when.day } : { Day: when.month * DAYS_A_MONTH, Month: when.month }),
      })),
    );
    planTemplates.put(kqvId, { kqvId, TemplateCode, Title, entries });
  }
  for (const [templateId, patientId, status, daysAgo, completion] of samplePlans) {
    const id = `${templateId}-${patientId}`;
    // The number is a day in milliseconds. A row with 17 therefore always began 17 days before the
    // server was filled, and one with 0 begins at that moment.
    const at = Date.now() - daysAgo * 86_400_000;
    // The doctor is taken from the patient and not from the row, so a plan always belongs to the
    // doctor who looks after its patient. One template can thus have plans under several doctors,
    // as the headache study has.
    plans.put(id, { id, doctorId: doctorOf(patientId), patientId, templateId, status, at, completion });
  }
}
