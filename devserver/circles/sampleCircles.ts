/*
 * Fills the circles collection with sample circles. Compact rows are unpacked into stored records,
 * pairing the English and Chinese texts on the way.
 */
import { circles } from './circles';

/**
 * The order of the strings matters: swapping `en` and `zh`, for example, would still compile and
 * show the wrong language.
 */
type Row = [id: string, icon: string, en: string, zh: string, aboutEn: string, aboutZh: string, tags: string[]];

/**
 * The last element decides what a circle contains. An item tagged `ultrasound` lands in
 * `block-room`, and one that also carries `sleep` appears in `night-owls` too. A circle with an
 * empty tag list would hold no items.
 */
const sampleCircles: Row[] = [
  [
    'pain-clinic',
    'shield-plus',
    'The Pain Clinic',
    '疼痛门诊',
    'Difficult consultations, shared over lunch.',
    '把难看的门诊，放到午饭时聊一聊。',
    ['pain-medicine', 'back-pain', 'headache', 'palliative-care'],
  ],
  [
    'block-room',
    'syringe',
    'Block Room',
    '阻滞小屋',
    'Probe in one hand, anatomy in the other.',
    '一手探头，一手解剖。',
    ['regional-blocks', 'ultrasound', 'anesthesiology'],
  ],
  [
    'night-owls',
    'coffee',
    'Night Owls',
    '夜班人',
    'For everybody who knows the hospital at four in the morning.',
    '写给见过凌晨四点医院的人。',
    ['night-shift', 'emergency', 'sleep'],
  ],
  [
    'small-patients',
    'baby',
    'Small Patients',
    '小病人',
    'Tricks that make children forget the needle.',
    '让孩子忘记针头的小办法。',
    ['pediatrics'],
  ],
  [
    'moving-again',
    'footprints',
    'Moving Again',
    '重新出发',
    'Rehabilitation, joint by joint.',
    '一个关节一个关节地康复。',
    ['rehabilitation', 'orthopedics', 'perioperative-care'],
  ],
  [
    'plain-words',
    'message-circle-heart',
    'Plain Words',
    '好好说话',
    'How we explain things, and what patients heard.',
    '我们怎么解释，患者听到了什么。',
    ['communication', 'patient-education', 'general-practice'],
  ],
  [
    'long-lives',
    'tree-deciduous',
    'Long Lives',
    '长寿课',
    'Fewer tablets, more steps, better sleep.',
    '少些药片，多些步数，睡个好觉。',
    ['geriatrics', 'polypharmacy', 'cardiology'],
  ],
  [
    'going-abroad',
    'plane',
    'Going Abroad',
    '出国进修',
    'Fellowships, papers and English.',
    '进修、论文与英语。',
    ['fellowships', 'medical-english', 'research'],
  ],
];

export function addSampleCircles() {
  for (const [id, icon, en, zh, aboutEn, aboutZh, tagIds] of sampleCircles) {
    // The id serves both as the key in the collection and as a field of the record, so handlers
    // find the circle under the same id that they send out.
    circles.put(id, { id, icon, name: { en, zh }, description: { en: aboutEn, zh: aboutZh }, tagIds });
  }
}
