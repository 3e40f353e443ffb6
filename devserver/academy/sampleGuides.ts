/*
 * Fills the `guides` collection with sample guidelines. Each entry is written in a short form with
 * bilingual pairs, and `stored` reshapes it into a summary, the detail for its own page, and the
 * tags, expert and related ids that stand beside them. `addSampleGuides` stores the results one by
 * one and is called from `addSampleLessons`. The attachment is only described, by a name and a
 * size; no file is created here.
 */
import { both, type Texts } from '../texts';
import { guides, type StoredGuide } from './lessons';

/**
 * The short form in which the samples are written. It never leaves this module: `stored` converts
 * it before anything is put into the collection.
 */
interface SampleGuide {
  /**
   * Serves as the key in the collection, as `kqvId` of the summary and as the stem of the
   * attachment's name, and other guides refer to it in `related`.
   */
  id: string;
  title: Texts;
  setter: Texts;
  source: Texts;
  /**
   * Written as year-month-day and passed on as a string without conversion.
   */
  published: string;
  /**
   * `withTags` finds a guide only if all the tags asked for are in this list.
   */
  tags: string[];
  /**
   * Paragraphs are separated by an empty line within the string, not by HTML as on the course
   * pages.
   */
  content: Texts;
  /** In bytes; without a size there is no attachment. */
  size?: number;
  /**
   * The price goes with the attachment: `stored` copies it only when there is a `size`, so points
   * on a guide without one would be dropped.
   */
  points?: number;
  /**
   * The member id that `by` compares with. A guide without it matches no member.
   */
  expert?: string;
  /**
   * Ids of other guides in this list. The link goes one way: 'guide-quiet-ward' is named by
   * 'guide-first-evening' but does not point back. Nothing here checks that an id exists, so
   * renaming a guide means searching these lists too.
   */
  related?: string[];
}

/**
 * Lets sizes be written as 3.2 or 0.6 times this. The products are often not whole numbers, which
 * is why `stored` rounds them.
 */
const MEBIBYTE = 1_048_576;
/**
 * The setters are constants so that guides of the same body carry exactly the same names in both
 * languages. They have to stand above `sampleGuides`, which reads them while the module loads.
 */
const network: Texts = ['River Delta Pain Network', '江海疼痛协作网'];
const songhe: Texts = ['Songhe Hospital', '松鹤医院'];
const editors: Texts = ['Halvora Editors', 'Halvora编辑部'];
const xiaoman: Texts = ['Xiaoman Children’s Hospital', '小满儿童医院'];

/**
 * The entries differ on purpose of coverage in their optional parts: 'guide-quiet-ward' has no
 * attachment, 'guide-medicine-review' has one without a price, and others have a price, an expert
 * or related guides.
 */
const sampleGuides: SampleGuide[] = [
  {
    id: 'guide-first-evening',
    title: [
      'Early mobilisation after joint replacement: recommendations for ward teams',
      '关节置换术后早期活动：病房团队建议',
    ],
    setter: network,
    source: ['Consensus meeting, autumn 2026', '2026年秋季共识会议'],
    published: '2026-11-12',
    tags: ['orthopedics', 'rehabilitation', 'perioperative-care'],
    content: [
      'Sitting at the edge of the bed on the evening of the operation is safe for most patients and shortens their stay. This guideline says who should wait, what has to be checked first, and how nurses, physiotherapists and families share the first steps.\n\nIt covers pain relief before moving, blood pressure on standing, and walking aids for the first week at home.',
      '对大多数患者而言，手术当晚坐到床边是安全的，还能缩短住院时间。本指南说明哪些患者应当等待、活动前需要检查什么，以及护士、康复师和家属如何分工完成最初的几步。\n\n内容包括活动前镇痛、站立时的血压，以及出院第一周的助行器选择。',
    ],
    size: 3.2 * MEBIBYTE,
    expert: 'luo-cheng',
    related: ['guide-medicine-review', 'guide-quiet-ward'],
  },
  {
    id: 'guide-first-visit',
    title: ['Structured first visit in the pain clinic', '疼痛门诊结构化初诊指引'],
    setter: network,
    source: ['Working group on outpatient care', '门诊工作组'],
    published: '2026-09-30',
    tags: ['pain-medicine', 'communication'],
    content: [
      'Ten questions, a body chart and one shared goal: a first visit that leaves neither red flags nor worries out. With a list of findings that need to be looked into on the same day.',
      '十个问题、一张人体图、一个共同目标：让初诊既不遗漏危险信号，也不遗漏患者的担心。附当日必须进一步检查的表现清单。',
    ],
    size: 1.4 * MEBIBYTE,
    points: 50,
    expert: 'gu-mingzhe',
    related: ['guide-neuropathic'],
  },
  {
    id: 'guide-neuropathic',
    title: ['Neuropathic pain in general practice: first steps', '基层神经病理性疼痛诊疗：第一步'],
    setter: network,
    source: ['Third edition', '第三版'],
    published: '2026-07-02',
    tags: ['pain-medicine', 'neurology'],
    content: [
      'How to recognise neuropathic pain with a short history and a cotton swab, which medicine to begin with, how slowly to raise it in older people and in kidney disease, and when to refer.',
      '如何用简短问诊和一根棉签识别神经病理性疼痛，首选哪类药物，老年人和肾病患者如何缓慢加量，以及何时转诊。',
    ],
    size: 2.1 * MEBIBYTE,
    points: 1_000_000,
    expert: 'gu-mingzhe',
    related: ['guide-first-visit', 'guide-medicine-review'],
  },
  {
    id: 'guide-medicine-review',
    title: ['Reviewing medicines together with older patients', '与老年患者共同梳理用药'],
    setter: songhe,
    source: ['Department of Geriatrics', '老年医学科'],
    published: '2026-08-18',
    tags: ['geriatrics', 'polypharmacy'],
    content: [
      'Everything on the table, including what the neighbour recommended. Which medicines to question first after seventy-five, how to stop them one at a time, and what to write down for the family.',
      '把所有的药都摆到桌上，包括邻居推荐的。七十五岁以后先审视哪些药，如何逐一减停，以及该给家属写下什么。',
    ],
    size: 0.6 * MEBIBYTE,
  },
  {
    id: 'guide-quiet-ward',
    title: ['A quieter ward at night: a checklist', '更安静的夜间病房：检查清单'],
    setter: editors,
    source: ['Collected from eleven wards', '汇集自十一个病房'],
    published: '2026-12-03',
    tags: ['sleep', 'night-shift'],
    content: [
      'Soft-closing bins, bundled blood draws, dimmed corridors from ten: small changes that let patients sleep, in the order in which they are easiest to make.',
      '静音垃圾桶、集中采血、十点后调暗走廊灯光：让患者睡得着的小改变，按容易做到的顺序排列。',
    ],
  },
  {
    id: 'guide-children',
    title: ['Needle procedures in children: comfort first', '儿童穿刺操作：舒适优先'],
    setter: xiaoman,
    source: ['Nursing council', '护理委员会'],
    published: '2026-10-21',
    tags: ['pediatrics', 'communication'],
    content: [
      'Numbing cream in time, an upright position on a parent’s lap, honest words and something to look at. What works at which age, and what to say when it did not.',
      '及时使用局麻药膏、坐在家长怀里、诚实的话语和能看的东西。不同年龄用什么方法有效，没做好时又该说些什么。',
    ],
    size: 1.1 * MEBIBYTE,
    expert: 'shen-ruolan',
  },
  {
    id: 'guide-headache-emergency',
    title: ['Headache in the emergency room: who needs a scan tonight', '急诊头痛：今晚谁需要影像检查'],
    setter: songhe,
    source: ['Emergency and Neurology', '急诊科与神经内科'],
    published: '2026-05-27',
    tags: ['headache', 'emergency', 'neurology'],
    content: [
      'Thunderclap onset, fever with a stiff neck, new signs, pregnancy, cancer or weakened defences: the warning signs on one page, with times for imaging and lumbar puncture.',
      '雷击样起病、发热伴颈强直、新发体征、妊娠、肿瘤或免疫低下：一页纸的警示征象，附影像与腰穿时限。',
    ],
    size: 0.9 * MEBIBYTE,
  },
  {
    id: 'guide-blocks-safety',
    title: ['Safety of regional blocks: before, during and after', '区域神经阻滞安全：操作前、中、后'],
    setter: network,
    source: ['Section for Regional Anaesthesia', '区域麻醉学组'],
    published: '2026-04-15',
    tags: ['regional-blocks', 'ultrasound', 'anesthesiology', 'perioperative-care'],
    content: [
      'Stop before you block: side, dose and rescue drugs. With a table of highest doses by weight, the first minutes of local anaesthetic toxicity, and what patients should know before they go home with a numb arm.',
      '阻滞前暂停：核对侧别、剂量与抢救药物。附按体重计算的最大剂量表、局麻药中毒的最初几分钟处理，以及患者带着麻木的手臂回家前应知道的事。',
    ],
    size: 4.8 * MEBIBYTE,
    expert: 'gu-mingzhe',
    related: ['guide-first-evening'],
  },
];

/**
 * A missing `size` makes the spread add nothing, so all four attachment fields, the price
 * included, are absent together. For 'guide-first-visit', 1.4 mebibytes are 1468006.4 bytes and
 * become 1468006; its file is guide-first-visit.pdf, while the original name is the English title
 * without an ending. `related` is stored as an empty list when the sample names none.
 */
const stored = (sample: SampleGuide): StoredGuide => ({
  tagIds: sample.tags,
  expertId: sample.expert,
  summary: {
    kqvId: sample.id,
    Title: both(sample.title),
    Setter: both(sample.setter),
    PublishDate: sample.published,
  },
  detail: {
    Source: both(sample.source),
    Content: both(sample.content),
    ...(sample.size && {
      FileName: `${sample.id}.pdf`,
      OriginalFileName: sample.title[0],
      FileSize: Math.round(sample.size),
      PointCost: sample.points,
    }),
  },
  related: sample.related ?? [],
});

export function addSampleGuides() {
  // The key and the `kqvId` in the summary come from the same id, so a guide can be looked up by
  // what its summary shows.
  for (const sample of sampleGuides) guides.put(sample.id, stored(sample));
}
