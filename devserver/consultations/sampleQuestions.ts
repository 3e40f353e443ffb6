/*
 * Lists the questions from which the sample consultations are built, in writing and by phone. Both
 * lists cover all four statuses, and their times are offsets rather than dates, so they stay
 * equally recent whenever the samples are loaded. No doctor is named, which leaves
 * `addConsultation` to fill in its default.
 */
import type { ConsultationStatus } from '../../app/state/patientCare/careEnums';

interface Question {
  /**
   * Becomes the key of the consultation, so it must be unique across both lists. It also selects
   * the entry in `sampleConclusions`: a completed question whose id is missing there would have no
   * diagnosis or advice.
   */
  id: string;
  /**
   * Should match a stored patient, or the consultation is shown without a name. A patient may ask
   * more than once, as `zhou-guoqiang` does in both lists.
   */
  patientId: string;
  status: ConsultationStatus;
  /**
   * Fractions are allowed: 23.966 puts `text-neck` about two minutes short of a full day, while
   * `text-late` at 25 is an hour past it. Longer spans are written as days, so `24 * 21` is three
   * weeks.
   */
  hoursAgo: number;
  /**
   * Stored exactly as written, so the spaces and the line break around the text of `text-migraine`
   * reach the application.
   */
  description: string;
}

interface TextQuestion extends Question {
  /**
   * How many file names to generate from the id: 2 for `text-zoster` gives `text-zoster-1.jpg` and
   * `text-zoster-2.jpg`. Left out, it means an empty list.
   */
  pictures?: number;
  /**
   * How many equal refund entries to create, independent of the status: `text-child` has one while
   * it still waits.
   */
  refunds?: number;
  /** Where the patient has been before. */
  hospital?: string;
}

/** What patients have asked Lin Yue in writing. Five are completed, a page that needs no footer. */
export const textQuestions: TextQuestion[] = [
  {
    id: 'text-knee',
    patientId: 'wang-xiuying',
    status: 'WaitingDoctor',
    hoursAgo: 1,
    description: '右膝上下楼梯时疼了两个月，拍过片子，医生说有骨质增生。想问问要不要打玻璃酸钠？',
    pictures: 5,
    hospital: '青岚市第一医院',
  },
  {
    id: 'text-migraine',
    patientId: 'emma-whitfield',
    status: 'WaitingDoctor',
    hoursAgo: 3,
    description:
      '  My migraines come twice a week now, always with flickering lights first. Is it time for a preventive?\n',
  },
  {
    id: 'text-child',
    patientId: 'hu-xinyi',
    status: 'WaitingDoctor',
    hoursAgo: 8,
    description: '孩子最近放学后常说头痛，躺一会儿就好，需要做检查吗？',
    pictures: 1,
    refunds: 1,
  },
  {
    id: 'text-zoster',
    patientId: 'zhou-guoqiang',
    status: 'InProgress',
    hoursAgo: 5,
    description: '带状疱疹好了三个月，胸背部还是火烧一样疼，晚上睡不着。',
    pictures: 2,
    hospital: '苏州清和医院',
  },
  {
    id: 'text-calcium',
    patientId: 'wang-xiuying',
    status: 'InProgress',
    hoursAgo: 21,
    description: '骨质疏松吃的钙片，最近有点便秘，可以停几天吗？',
  },
  {
    id: 'text-neck',
    patientId: 'li-min',
    status: 'InProgress',
    hoursAgo: 23.966,
    description: '后脑勺到肩膀发紧，低头看电脑就加重。',
  },
  {
    id: 'text-late',
    patientId: 'sun-hao',
    status: 'InProgress',
    hoursAgo: 25,
    description: '腰椎间盘突出，昨天弯腰后左腿又开始麻了。',
    pictures: 3,
  },
  {
    id: 'text-zhou-second',
    patientId: 'zhou-guoqiang',
    status: 'Complete',
    hoursAgo: 24 * 21,
    description: '普瑞巴林吃了有点头晕，要不要停？',
  },
  {
    id: 'text-shoulder',
    patientId: 'he-jing',
    status: 'Complete',
    hoursAgo: 24 * 4,
    description: '肩膀抬不起来，晚上侧睡会疼醒。',
    pictures: 2,
  },
  {
    id: 'text-foot',
    patientId: 'ma-lihua',
    status: 'Complete',
    hoursAgo: 24 * 9,
    description: '全身好几个地方按着都疼，查了很多都说正常。',
  },
  {
    id: 'text-trigeminal',
    patientId: 'luo-wei',
    status: 'Complete',
    hoursAgo: 24 * 15,
    description: '刷牙时右边脸像过电一样。',
  },
  {
    id: 'text-elbow',
    patientId: 'gao-fei',
    status: 'Complete',
    hoursAgo: 24 * 30,
    description: '打羽毛球后胳膊肘外侧疼，拧毛巾都费劲。',
  },
  {
    id: 'text-refunded',
    patientId: 'xie-fang',
    status: 'Cancelled',
    hoursAgo: 24 * 12,
    description: '想约当面看诊，不用线上咨询了。',
    refunds: 3,
  },
  {
    id: 'text-declined',
    patientId: 'guo-yong',
    status: 'Cancelled',
    hoursAgo: 24 * 40,
    description: '胸口闷痛两天，活动后更明显。',
  },
];

interface PhoneQuestion extends Question {
  /** Days until the call. */
  callsIn: number;
  /**
   * With `false`, the patient's `SecretNo` is undefined in the record that the doctor reads.
   */
  hasNumber?: boolean;
}

/**
 * `callsIn` counts from today, not from the day of the question: `phone-done` was asked 6 days ago
 * with -4, so its call fell two days after the question. A value of 0 puts the call today, in the
 * slot from 18:00 to 20:00 that all of these share.
 */
export const phoneQuestions: PhoneQuestion[] = [
  {
    id: 'phone-sleep',
    patientId: 'wu-ting',
    status: 'WaitingDoctor',
    hoursAgo: 2,
    callsIn: 1,
    description: '紧张性头痛半年，想电话里详细说说用药史。',
  },
  {
    id: 'phone-cancer',
    patientId: 'zhu-jianguo',
    status: 'WaitingDoctor',
    hoursAgo: 20,
    callsIn: 3,
    description: '父亲骨转移，吗啡缓释片夜间不够用，家属咨询怎么调整。',
  },
  {
    id: 'phone-zhou',
    patientId: 'zhou-guoqiang',
    status: 'InProgress',
    hoursAgo: 30,
    callsIn: 0,
    description: '听力不太好，请大声一点。想了解神经阻滞。',
  },
  {
    id: 'phone-knee',
    patientId: 'wang-xiuying',
    status: 'InProgress',
    hoursAgo: 26,
    callsIn: 0,
    description: '想问问膝盖什么情况下需要手术。',
  },
  {
    id: 'phone-no-number',
    patientId: 'lin-guizhen',
    status: 'InProgress',
    hoursAgo: 44,
    callsIn: 0,
    hasNumber: false,
    description: '腰椎压缩骨折术后，什么时候可以不戴支具？',
  },
  {
    id: 'phone-done',
    patientId: 'alexandra-li',
    status: 'Complete',
    hoursAgo: 24 * 6,
    callsIn: -4,
    description: 'Jaw pain on chewing, and clicking on the left side.',
  },
  {
    id: 'phone-off',
    patientId: 'jiang-tao',
    status: 'Cancelled',
    hoursAgo: 24 * 18,
    callsIn: -16,
    description: '痛风又犯了，已经去急诊处理。',
  },
];
