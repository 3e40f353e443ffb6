/*
 * Fills the pain diaries of two sample patients for the current month and the one before. Short
 * rows hold a rating, the sites and any further details; `addMonth` gives each row a date and an
 * id and puts it in the collection that the diary handlers read. Dates are reckoned from today, so
 * the current month has entries whenever the server starts, and none lies in the future by UTC.
 */
import type { PainLogRecord, PainSite } from '../../app/state/patientCare/painLog';
import { painLogs } from './painLogs';

const label = (en: string, zh: string) => ({ en, zh });
const head = (Name: string, en: string, zh: string): PainSite => ({ HeadMap: { Name, en, zh } });
const body = (Name: string, en: string, zh: string): PainSite => ({ BodyMap: { Name, en, zh } });

const temple = head('Left Temple', 'Left temple', '左侧太阳穴');
const forehead = head('Forehead', 'Forehead', '前额');
const backOfHead = head('Occiput', 'Back of the head', '后枕部');
const neck = body('Neck', 'Neck', '颈部');
const waist = body('Waist', 'Lower back', '腰部');
const knee = body('Knee', 'Knee', '膝部');
const shoulder = body('Shoulder', 'Shoulder', '肩部');

/**
 * Stands in a list for an answer in the patient's own words, which then go in the text field that
 * belongs to the list, such as `Triggers` with `TriggerText`.
 */
const other = label('Other', '其他');
const sleep = label('Lack of sleep', '睡眠不足');
const stress = label('Stress', '精神压力');
const weather = label('Change of weather', '天气变化');
const stairs = label('Stairs', '上下楼梯');

/**
 * The index is the rating, from 0 to 10, so the list needs exactly eleven entries: a rating of 7
 * reads '重度疼痛'.
 */
const WORDS = [
  '无痛',
  '轻微疼痛',
  '轻微疼痛',
  '轻度疼痛',
  '中度疼痛',
  '中度疼痛',
  '中度疼痛',
  '重度疼痛',
  '重度疼痛',
  '剧烈疼痛',
  '剧烈疼痛',
];

type Row = [level: number, headSites: PainSite[], bodySites: PainSite[], more?: Partial<PainLogRecord>];

/**
 * Rows spread this object and then replace single fields. Setting `Auras` to undefined after the
 * spread takes the auras away again.
 */
const migraine: Partial<PainLogRecord> = {
  ActivityLevel: { Rating: 2, DisplayText: '轻度活动', DisplayTextEn: 'Light activity' },
  Sessions: [label('Morning', '上午'), label('Afternoon', '下午')],
  Symptoms: [label('Throbbing', '搏动样痛')],
  Auras: [label('Flashing lights', '闪光')],
  Triggers: [sleep, stress],
  ConcomitantSymptom: [label('Nausea', '恶心'), label('Sensitivity to light', '畏光')],
  Relief: [label('A dark room', '暗室休息')],
  Medications: [{ Name: label('Ibuprofen', '布洛芬') }, { Name: { zh: '佐米曲普坦' } }],
  Mood: [label('Anxious', '焦虑')],
  Sleep: label('Poor', '较差'),
  Frequency: 1,
  TotalTimeMinute: 560,
};
const inOwnWords: Partial<PainLogRecord> = {
  Sessions: [label('Night', '夜间')],
  Symptoms: [label('Pressing', '压迫样痛'), other],
  SymptomText: '像戴了一顶很紧的帽子',
  Auras: [other],
  AuraText: '打哈欠停不下来',
  Triggers: [weather, other],
  TriggerText: '闻到油漆味',
  ConcomitantSymptom: [other],
  ConcomitantSymptomText: '右眼流泪',
  Relief: [other],
  ReliefText: '喝一杯浓茶',
  Treatments: [label('Acupuncture', '针灸'), other],
  TreatmentText: '艾灸',
  Mood: [other],
  MoodText: '担心明天的会议',
  Sleep: label('Fair', '一般'),
  Notes: '下午请了半天假，躺了两个小时后好转。',
  Frequency: 3,
  TotalTimeMinute: 95,
};

/**
 * Rows run from the earliest day to the latest. Those rated 0 name no sites, which makes them
 * painless in the month's count.
 */
const ofLiMin: Row[] = [
  [7, [temple], [], migraine],
  [0, [], []],
  [3, [forehead], [neck], { Triggers: [stress], TotalTimeMinute: 40, Frequency: 2 }],
  [4, [], [neck, shoulder], { Triggers: [label('Long desk work', '久坐伏案')] }],
  [5, [backOfHead], [], inOwnWords],
  [0, [], []],
  [8, [temple, forehead], [], { ...migraine, TotalTimeMinute: 1080 }],
  [2, [forehead], [], { Triggers: [sleep] }],
  [3, [], [waist], { Triggers: [label('Heavy lifting', '提重物')] }],
  [6, [temple], [], { ...migraine, Auras: undefined }],
  [1, [], [neck]],
  [0, [], [], { Sleep: label('Good', '良好'), Notes: '今天一整天都很好！' }],
  [4, [backOfHead], [neck], { Triggers: [stress, weather] }],
  [5, [temple], [], { Triggers: [label('Menstruation', '月经期')], TotalTimeMinute: 300, Frequency: 1 }],
];
const ofWangXiuying: Row[] = [
  [4, [], [knee], { Triggers: [stairs], Treatments: [label('Warm compress', '热敷')], TotalTimeMinute: 120 }],
  [5, [], [knee, waist], { Triggers: [stairs, weather] }],
  [3, [], [knee]],
];

/**
 * Counts from the first of the month, because a day such as the 31st could spill over into another
 * month. A negative month rolls back the year: in January 2026 a count of 1 gives '2025-12'.
 */
const monthAgo = (count: number) => {
  const now = new Date();
  return new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - count, 1)).toISOString().slice(0, 7);
};

/** Spreads the rows over the days of a month up to `lastDay`. */
function addMonth(patientId: string, monthsAgo: number, lastDay: number, rows: Row[]) {
  const month = monthAgo(monthsAgo);
  rows.forEach(([Rating, HeadPainSites, PainSites, more], index) => {
    // Three rows over 28 days fall on days 1, 10 and 19. The result never passes `lastDay`, as the
    // index stays below the number of rows. Early in a month rows share days: 14 rows up to the
    // 7th give two a day.
    const day = 1 + Math.floor((index * lastDay) / rows.length);
    // The row number keeps ids apart when several rows share a day.
    const PainLogId = `log-${patientId}-${monthsAgo}-${index + 1}`;
    painLogs.put(PainLogId, {
      patientId,
      PainLogId,
      DateBucket: `${month}-${String(day).padStart(2, '0')}`,
      OverallRating: { Rating, DisplayText: WORDS[Rating] },
      HeadPainSites,
      PainSites,
      ...more,
    });
  });
}

export function addSamplePainLogs() {
  // The day is taken in UTC, as in `monthAgo`, so that day and month belong together. The month
  // before uses 28, a day that every month has.
  const today = new Date().getUTCDate();
  addMonth('li-min', 0, today, ofLiMin);
  addMonth('li-min', 1, 28, ofLiMin.slice(0, 3));
  addMonth('wang-xiuying', 0, today, ofWangXiuying);
  addMonth('wang-xiuying', 1, 28, ofWangXiuying.slice(1));
}
