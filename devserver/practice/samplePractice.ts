/*
 * Fills the practice settings of two doctors and the diagnosis orders of one of them with sample
 * data. Both tables are built by functions that addSamplePractice calls, so dates and ages count
 * from that call and not from the loading of the module. The orders start as short rows, with
 * their dates from inDays and their file lists from the files helper. addSamplePractice then turns
 * each row into a full record under a key made from the patient's id.
 */
import type { DiagnosisDate } from '../../app/state/edChoose/expertDiagnosis';
import { DAY } from '../../app/utils/timeSpans';
import { longProfile } from './longProfile';
import { diagnosisOrders, practices, type StoredOrder, type StoredPractice } from './practices';

const daysAgo = (days: number) => Date.now() - days * DAY;

/**
 * Each entry is a function, because daysAgo reads the clock: the 29 and 31 days have to be counted
 * when the sample is stored.
 */
const samples: Record<string, () => StoredPractice> = {
  'lin-yue': () => ({
    Profile: {
      en: 'Attending physician in pain medicine. I see patients with headache, neck and back pain, and pain after shingles.',
      zh: '疼痛科主治医师，主要诊治头痛、颈肩腰腿痛和带状疱疹后神经痛。',
    },
    Expertise: {
      en: 'Migraine, low back pain, nerve pain, and medicines for older patients',
      zh: '偏头痛、腰痛、神经病理性疼痛、老年患者用药管理',
    },
    Message: { zh: '疼痛可以慢慢说，我们一起想办法。' },
    // The first may be changed again in a day, the second may be changed now, the third never was.
    LastModifiedDate: { Profile: daysAgo(29), Expertise: daysAgo(31) },
    InquiryEnabled: true,
    InquiryRate: 30,
    PhoneInquiryEnabled: true,
    PhoneInquiryRate: 60,
    CheckInEnabled: true,
    CouponNumber: 3,
    CouponValue: 20,
    ScheduleTimes: [
      {
        Week: 'Tuesday',
        Times: [
          { Start: '8:00', End: '10:00' },
          { Start: '18:00', End: '20:00' },
        ],
      },
      {
        Week: 'Thursday',
        Times: [
          { Start: '14:00', End: '16:00' },
          { Start: '18:00', End: '20:00' },
        ],
      },
    ],
    PrescriptionEnabled: true,
    PharmacyEnabled: true,
  }),
  'gu-mingzhe': () => ({
    Profile: { zh: longProfile },
    Expertise: { en: 'Cancer pain, trigeminal neuralgia, spinal cord stimulation' },
    LastModifiedDate: { Profile: daysAgo(400) },
    InquiryEnabled: true,
    InquiryRate: 100,
    PhoneInquiryEnabled: true,
    PhoneInquiryRate: 200,
    CheckInEnabled: false,
    CouponNumber: 1,
    CouponValue: 50,
    // Set before the hours began to be whole slots.
    ScheduleTimes: [{ Week: 'Monday', Times: [{ Start: '9:00', End: '11:00' }] }],
    PrescriptionEnabled: true,
    PharmacyEnabled: false,
  }),
};

/**
 * Experts meet from Monday to Thursday. A future date on another day moves on to the next of these, a past one moves
 * back.
 */
function inDays(days: number, StartTime: string, EndTime: string): DiagnosisDate {
  // Whole days are added first, and only then is the weekday checked, so the result may be further
  // away than the days asked for.
  const day = new Date(Date.now() + days * DAY);
  // Sunday is 0, and 5 and 6 are Friday and Saturday. On a Wednesday, 3 days ahead is a Saturday
  // and moves on to Monday. Zero counts as past here, so on a Saturday inDays(0) gives the
  // Thursday before.
  while (day.getDay() === 0 || day.getDay() > 4) day.setDate(day.getDate() + (days > 0 ? 1 : -1));
  // The Swedish locale writes a date as year-month-day with leading zeros, in local time, which
  // agrees with the local weekday checked above; toISOString would give the day in UTC.
  return { Day: day.toLocaleDateString('sv'), StartTime, EndTime };
}
const files = (...names: string[]) => names.map((OriginalName) => ({ OriginalName }));

type Row = [
  patientId: string,
  status: string,
  type: 'First' | 'Further',
  dates: DiagnosisDate[],
  files: StoredOrder['Files'],
  specialistIds: string[],
];

/**
 * One row for each patient, since the key of an order is made from the patient's id alone. The two
 * dates of the first row can fall on the same day: on a Wednesday, 3 and 5 days ahead both give
 * Monday, and only the times tell them apart.
 */
const orders = (): Row[] => [
  [
    'zhou-guoqiang',
    'Init',
    'First',
    [inDays(3, '12:30', '13:00'), inDays(5, '19:00', '19:30')],
    files('门诊病历.pdf', '胸椎MRI.jpg', '肾功能.jpg', '用药清单.docx', '心电图.pdf'),
    ['gu-mingzhe', 'shen-ruolan'],
  ],
  [
    'zhu-jianguo',
    'Pending',
    'First',
    [inDays(2, '12:30', '13:00')],
    files('骨扫描报告.pdf'),
    ['shen-ruolan', 'gu-mingzhe', 'luo-cheng'],
  ],
  ['ma-lihua', 'InConsultation', 'Further', [inDays(0, '19:00', '19:30')], [], ['gu-mingzhe', 'luo-cheng']],
  ['cao-zhen', 'Closed', 'First', [inDays(-20, '12:30', '13:00')], files('腰椎CT.jpg'), []],
  [
    'emma-whitfield',
    'Canceled',
    'First',
    [inDays(-9, '12:30', '13:00')],
    files('MRI report.pdf'),
    ['gu-mingzhe', 'he-zhiyuan'],
  ],
  [
    'wang-xiuying',
    'Completed',
    'Further',
    [inDays(-30, '19:00', '19:30')],
    files('膝关节X线.jpg'),
    ['luo-cheng', 'gu-mingzhe'],
  ],
  // A state that this version of the application does not know.
  [
    'li-min',
    'Rescheduled',
    'First',
    [inDays(7, '12:30', '13:00')],
    files('头痛日记.pdf'),
    ['gu-mingzhe', 'he-zhiyuan'],
  ],
];

export function addSamplePractice() {
  for (const [id, practice] of Object.entries(samples)) practices.put(id, practice());
  // The capitalised names are those of the stored fields, so that the shorthand below can build
  // the record without renaming.
  for (const [patientId, Status, Type, ConsultationDates, Files, specialistIds] of orders()) {
    const kqvId = `diagnosis-${patientId}`;
    const doctorId = 'lin-yue';
    diagnosisOrders.put(kqvId, { kqvId, doctorId, patientId, Status, Type, ConsultationDates, Files, specialistIds });
  }
}
