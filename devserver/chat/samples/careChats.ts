/*
 * Holds the sample talk between doctors and patients: follow-up chats, the talks of consultations,
 * and quick phrases. Small builders turn texts and cards into lines that name a role instead of a
 * person, and the code that stores them puts in the ids. The follow-ups come from a function, not
 * a constant, because they read prescriptions from the store and reckon coupon dates from the
 * current time. The prescriptions they name must therefore be stored before it is called.
 */
import type { MessageContent } from '../../../app/state/chat/messageContent';
import type { MessageType } from '../../../app/state/messages/messageTypes';
import { PRESCRIPTION_STATUS } from '../../../app/state/patientCare/careEnums';
import { prescriptionCard, prescriptions } from '../../prescriptions/prescriptions';

/** Who wrote something: the doctor, the patient, or the system and the pharmacists. */
type Writer = 'doctor' | 'patient' | 'system';

/**
 * One message before its author is known. `by` is swapped for the id of the chat's doctor or
 * patient when the line is stored, so the same line can serve in several chats; `system` stays as
 * it is.
 */
export interface CareLine {
  by: Writer;
  kind?: MessageType;
  content: MessageContent;
  isRevoked?: boolean;
}
/**
 * A plain text carries no `kind`; cards, pictures and recordings go through `sends`, which
 * requires one.
 */
const says = (by: Writer, text: string): CareLine => ({ by, content: { text } });
const sends = (by: Writer, kind: MessageType, content: MessageContent): CareLine => ({ by, kind, content });

/**
 * In milliseconds, 604,800,000, to be added to or taken from `Date.now()`.
 */
const WEEK = 7 * 24 * 3_600_000;

const surveyTitle = { en: 'How is your pain today?', zh: '今日疼痛评估' };
const sleepTitle = { en: 'Sleep over the last month', zh: '近一个月睡眠评估' };
/** What the doctor has prescribed or advised. */
const prescribes = (id: string): CareLine => ({ by: 'doctor', ...prescriptionCard(prescriptions.get(id)!) });

/**
 * The patient's id is part of `entityId`, so the two patients who are sent this plan have separate
 * ones under the same title.
 */
const kneePlan = (patientId: string) =>
  sends('doctor', 'FollowUpPlan', {
    entityId: `plan-knee-${patientId}`,
    FollowUpPlanTitle: { en: 'Osteoarthritis of the knee, six weeks', zh: '膝骨关节炎六周随访' },
  });

/** Everything that doctor and patient can send each other, the oldest first. */
const everyKind = (): CareLine[] => [
  says('doctor', '王阿姨您好，我是林悦医生，以后有问题可以在这里留言。'),
  says('patient', '林医生好！昨天按您说的热敷了，膝盖松快一些。'),
  sends('patient', 'Image', { image: 'knee-warmth.jpg' }),
  { by: 'doctor', content: { text: '' }, isRevoked: true },
  { by: 'patient', content: { text: '' }, isRevoked: true },
  sends('patient', 'Audio', { voice: 'sample-question.wav', duration: 4, audioText: '医生，药是饭前吃还是饭后吃？' }),
  sends('doctor', 'Audio', { voice: 'sample-answer.wav', duration: 4 }),
  sends('patient', 'Audio', { voice: 'sample-thanks.wav', duration: 4 }),
  sends('doctor', 'SurveyRequest', { entityId: 'sent-sleep', SurveyTitle: sleepTitle, SurveyStatus: 'Submitted' }),
  sends('patient', 'SurveyResult', { entityId: 'sent-sleep', SurveyTitle: sleepTitle }),
  sends('doctor', 'SurveyRequest', { entityId: 'sent-pain-today', SurveyTitle: surveyTitle, SurveyStatus: 'Pending' }),
  sends('doctor', 'FeedItem', {
    entityId: 'article-handout-medicines',
    text: '一页纸：给自己写一张用药清单',
    image: 'halvora/2026-5/medicine-list.jpg',
  }),
  sends('doctor', 'CareCourse', {
    entityId: 'course-walk-again',
    text: {
      en: 'From bed to stairs: the first week after joint replacement',
      zh: '从病床到楼梯：关节置换术后第一周',
    },
    image: 'walk-stairs.jpg',
    Length: 3725,
  }),
  sends('doctor', 'PainManagement', {
    entityId: 'package-back',
    Title: { en: 'A stronger back', zh: '腰背康复计划' },
    Price: 168,
    duration: 28,
  }),
  sends('doctor', 'PainManagement', {
    entityId: 'package-headache',
    Title: { en: 'Headache under control', zh: '头痛全程管理' },
    PromoNote: { en: 'Twelve weeks with your own doctor', zh: '主诊医生十二周陪伴' },
    Price: 299,
    OriginalPrice: 399,
    duration: 84,
  }),
  kneePlan('wang-xiuying'),
  ...coupons(),
  sends('system', 'FollowUpReminder', { entityId: 'text-calcium', text: '您有一条图文咨询即将结束，请及时填写结语。' }),
  sends('system', 'PhoneFollowUpReminder', {
    entityId: 'phone-knee',
    text: '您今天 18:00 有一个电话咨询，请提前做好准备。',
  }),
  sends('patient', 'Rating', { Score: 4, text: '林医生很耐心，讲得清楚。' }),
  ...Object.values(PRESCRIPTION_STATUS).map((status, index) =>
    prescribes(`${index % 2 ? 'advice' : 'prescription'}-${status}`),
  ),
  sends('system', 'PrescriptionFailVerify', {
    entityId: 'prescription-FailedVerify',
    RejectReason: '用法用量与年龄不符，请核对后重新提交。',
  }),
  sends('system', 'PrescriptionPassVerify', { entityId: 'advice-Verified' }),
  says('patient', '收到，谢谢林医生！'),
];

/** Usable, free, three at once, used up, expired. */
function coupons(): CareLine[] {
  // Reckoned at each call, so the first four coupons end a week after the sample data is made,
  // however late that is. A fixed date would let them expire.
  const soon = Date.now() + WEEK;
  const rows: [Value: number, Count: number, EndDate: number][] = [
    [15, 1, soon],
    [0, 1, soon],
    [9, 3, soon],
    [20, 0, soon],
    [10, 1, Date.now() - WEEK],
  ];
  // A `Value` of 0 is falsy, which picks the wording for a free coupon; the card still carries the
  // 0 itself. For 15 the other wording is used, and the number is not part of the text.
  return rows.map(([Value, Count, EndDate]) =>
    sends('doctor', 'ConsultationCouponGift', {
      text: Value ? '元图文咨询卡' : '免费图文咨询卡',
      Value,
      Count,
      EndDate,
    }),
  );
}

/**
 * Used fifteen times over in one follow-up, which makes 45 messages. The repeats can share these
 * objects, because storing copies each line and builds its id from its index.
 */
const diary: CareLine[] = [
  says('patient', '今天疼痛三分，走了二十分钟。'),
  says('doctor', '很好，明天还是这个量，不要一下子加太多。'),
  says('patient', '好的，晚上热敷后睡得不错。'),
];
/**
 * Repeated 260 times with 250 unread, so the ten oldest are read and the unread count has three
 * digits. At three minutes apart the messages reach back almost thirteen hours from the last one.
 */
const nightly = says('patient', '疼痛日记：夜间痛醒一次，五分，翻身后缓解。');

/**
 * One patient's chat. The doctor is not named here but taken from the patient's record, so moving
 * a patient to another doctor moves the chat too.
 */
export interface FollowUp {
  patientId: string;
  /** How long ago the last message was written, in hours. */
  ago: number;
  /**
   * The oldest first. The list may be empty, as in the last follow-up: such a chat is still
   * listed, because a session with a patient falls back on its own start time when it has no
   * messages.
   */
  lines: CareLine[];
  /** How many of the last messages are new to the doctor. */
  unread?: number;
  /**
   * Mutes the chat for the doctor.
   */
  isMuted?: boolean;
}

/**
 * A question with at most one answer. `unread` counts from the end, so 1 makes the question new to
 * the doctor when there is no answer; with one, it would mark the doctor's own words.
 */
const short = (patientId: string, ago: number, question: string, answer?: string, unread = 0): FollowUp => ({
  patientId,
  ago,
  unread,
  lines: [says('patient', question), ...(answer ? [says('doctor', answer)] : [])],
});
/**
 * Puts the prescription cards, in the order of `ids`, before the talk. They become the oldest
 * messages, and an `unread` counted from the end still falls on the texts first. Each id must be
 * in the prescription store.
 */
const afterPrescribing = (ids: string[], chat: FollowUp): FollowUp => ({
  ...chat,
  lines: [...ids.map(prescribes), ...chat.lines],
});

/** The follow-up chats, all but one of them Lin Yue's. */
export const followUps = (): FollowUp[] => [
  short('mei-lanying', 5, '何医生，这两天脸不疼了，卡马西平可以减量吗？', undefined, 1),
  { patientId: 'wang-xiuying', ago: 0.5, lines: everyKind(), unread: 1 },
  { patientId: 'ma-lihua', ago: 2, lines: Array.from({ length: 15 }, () => diary).flat() },
  { patientId: 'cao-zhen', ago: 4, lines: Array.from({ length: 260 }, () => nightly), unread: 250 },
  { ...short('dong-aihua', 9, '今天手又肿了，要不要来医院？', undefined, 1), isMuted: true },
  afterPrescribing(
    ['advice-PaymentSuccess', 'prescription-PaymentWaiting'],
    short('tang-shulan', 20, '髋关节术后第三周，可以侧躺了吗？', '可以，两腿之间夹一个枕头。'),
  ),
  afterPrescribing(
    ['prescription-Verified', 'advice-PendingVerify'],
    short(
      'emma-whitfield',
      26,
      'The diary shows six attacks in May.',
      'Thank you, Emma. Let us talk about a preventive.',
    ),
  ),
  short('hu-xinyi', 50, '孩子这周没有头痛，谢谢医生。', '太好了，继续保持作息。'),
  afterPrescribing(
    ['prescription-Completed', 'advice-FailedVerify'],
    short('liang-zhiyuan', 75, '脚麻好一点了，血糖7.2。', '继续，下周复查。'),
  ),
  afterPrescribing(
    ['prescription-OrderInvalid', 'advice-OrderCancel'],
    short('yuan-chao', 110, '请问下次复诊要空腹吗？', '不用，带上以前的片子就行。'),
  ),
  {
    patientId: 'pan-yulan',
    ago: 160,
    // The plan has ended since.
    lines: [
      kneePlan('pan-yulan'),
      says('patient', '膝盖打完针有点胀。'),
      says('doctor', '头两天属于正常反应，先冷敷。'),
    ],
  },
  short('alexandra-li', 220, 'Chewing is easier with the splint.', 'Good. Wear it at night for four more weeks.'),
  { patientId: 'ye-zi', ago: 300, lines: [] },
];

/** What was said in the chats of consultations, after the patient's question. */
export const consultationTalks: Record<string, { lines: CareLine[]; unread?: number }> = {
  'text-zoster': {
    lines: [
      says('doctor', '您好，疱疹后神经痛很常见。现在在吃什么药？'),
      says('patient', '普瑞巴林，每晚睡前一粒。'),
      says('patient', '医生，这个药要吃多久？'),
    ],
    unread: 2,
  },
  'text-neck': { lines: [says('doctor', '每天对着电脑多长时间？有没有手麻？')] },
  'text-late': { lines: [says('patient', '左脚大脚趾抬起来有点费力。')], unread: 1 },
  'text-shoulder': { lines: [says('doctor', '先做钟摆练习，每天三组。'), says('patient', '好的，谢谢！')], unread: 1 },
};

/**
 * A phrase need not have both languages: the last one has Chinese alone.
 */
const systemPhrases: (string | { en?: string; zh?: string })[] = [
  { en: 'Please describe where it hurts, and since when.', zh: '请描述一下疼痛的部位和持续时间。' },
  { en: 'Please take your medicines as prescribed.', zh: '请按医嘱服药，不要自行增减。' },
  { en: 'If it gets worse, go to the nearest hospital.', zh: '如症状加重，请及时到附近医院就诊。' },
  { zh: '请上传近期的检查报告。' },
];
/**
 * Taken in turn by the remainder of the index: day 1 has the first step, day 7 the last, and day 8
 * starts again. The 49 phrases are seven full rounds.
 */
const steps = ['热敷', '拉伸', '散步', '冷敷', '休息', '记录疼痛日记', '复查'];

/**
 * The length of `own` depends on the limit of 50 in the phrase handlers: one more phrase can be
 * added, and the next is refused. If that limit changes, this number has to follow. As own phrases
 * are listed newest first, day 49 is at the top.
 */
export const samplePhrases = {
  system: systemPhrases,
  /** One below the most that a doctor can have. */
  own: Array.from({ length: 49 }, (_, index) => ({ zh: `第${index + 1}天：${steps[index % steps.length]}` })),
};
