/**
 * Holds the articles of the reference and finds them by a search term. Texts come in pairs,
 * English at index 0 and Chinese at index 1, and callers choose by that index, so the order must
 * not change. A topic has one pair of paragraphs for each chapter, and an article is a topic
 * together with one chapter. Search first picks topics, then spreads them into chapters, and last
 * keeps the chapters that suit the result tab. The order of the topics and of the chapters is
 * therefore also the order of the results; nothing ranks them.
 */
type Texts = [english: string, chinese: string];

/**
 * The fields for paragraphs have the same names as the keys of `chapters`, because the article
 * page reads `topic[name]` for each key. A new chapter needs an entry there and a field here, with
 * a text in every topic. The place of a topic in the list matters too: it sets the order of the
 * contents page and decides which topics an article links to as related.
 */
interface Topic {
  /**
   * Part of the address, so it must be unique and free of slashes: the article page takes the
   * first match, and the route splits the path at each slash. It must not be `search`,
   * `table-of-contents` or `zh-Hans`, which the route handles before it looks for a topic. Search
   * reads it too, with spaces for hyphens: `nerves` finds `pain-of-diabetic-nerves`, although the
   * title has no such word.
   */
  id: string;
  /**
   * Search looks at both languages at once, so a Chinese term also finds the topic for a reader of
   * English. Suggestions likewise offer the names in both.
   */
  title: Texts;
  /** Also for children. */
  isPediatric?: boolean;
  /** A paragraph for each chapter. */
  evaluation: Texts;
  treatment: Texts;
  /**
   * Written to the patient and treated apart from the other chapters in search: the tab for
   * patients shows nothing else, and the other tabs leave it out.
   */
  advice: Texts;
}

/** What the stand-in for the clinical reference has articles about: short ones, to try the application with. */
export const topics: Topic[] = [
  {
    id: 'evaluation-of-headache-in-adults',
    title: ['Headache', '头痛'],
    isPediatric: true,
    evaluation: [
      'Ask how fast the pain came, what it keeps the patient from doing, and how many days a month are free of it. A sudden worst headache, fever with a stiff neck, a new deficit, or a first headache after fifty needs imaging or admission the same day.',
      '询问疼痛起病的快慢、对日常活动的影响，以及每月无头痛的天数。突发的剧烈头痛、发热伴颈强直、新出现的神经功能缺损，或五十岁后首次头痛，应当日影像检查或收治。',
    ],
    treatment: [
      'Treat attacks early, and on no more than two days a week. From four days a month on, offer prevention and judge it after eight weeks at the full dose.',
      '发作早期用药，每周不超过两天。每月头痛四天及以上者考虑预防治疗，足量使用八周后评估效果。',
    ],
    advice: [
      'Write down each day with pain and what you took for it. Regular sleep and meals help more than avoiding a long list of foods.',
      '记录每个头痛日和所用的药物。规律的睡眠和三餐，比忌口一长串食物更有用。',
    ],
  },
  {
    id: 'low-back-pain',
    title: ['Low back pain', '腰痛'],
    evaluation: [
      'Most acute back pain needs no picture. Look for cancer, infection, fracture, and for trouble with bladder, bowel or saddle sensation, which is an emergency.',
      '多数急性腰痛无需影像检查。注意排查肿瘤、感染和骨折；出现大小便障碍或鞍区感觉减退属于急症。',
    ],
    treatment: [
      'Keep the patient moving. An anti-inflammatory for some days can help; exercise with guidance is the mainstay once the pain has lasted twelve weeks.',
      '鼓励患者保持活动。可短期使用抗炎药；疼痛超过十二周者，以有指导的运动为主。',
    ],
    advice: [
      'Bed rest makes backs weaker. Walk a little several times a day, and a little more each week.',
      '卧床会让腰背更无力。每天分几次走一走，每周多走一点。',
    ],
  },
  {
    id: 'pain-after-shingles',
    title: ['Pain after shingles', '带状疱疹后神经痛'],
    evaluation: [
      'Pain that stays for three months after the rash is called by this name. Test light touch: a shirt that hurts tells more than a scale.',
      '皮疹愈合后疼痛持续三个月以上即属此类。检查轻触觉：衣物摩擦即痛，比评分更能说明问题。',
    ],
    treatment: [
      'Begin with a gabapentinoid or a tricyclic at a low dose and raise it slowly, slower in older patients and with poor kidneys. Patches with lidocaine suit small areas.',
      '以小剂量加巴喷丁类或三环类药物起始并缓慢加量，老年人及肾功能不全者更慢。范围局限者可用利多卡因贴剂。',
    ],
    advice: [
      'Soft, close-fitting cotton irritates less than loose cloth. Do not stop the medicine from one day to the next.',
      '柔软贴身的棉质衣物比宽松衣物刺激更小。请勿突然停药。',
    ],
  },
  {
    id: 'pain-of-diabetic-nerves',
    title: ['Painful diabetic neuropathy', '糖尿病痛性神经病变'],
    evaluation: [
      'Both feet burn, worse at night. Check vibration, a monofilament and the pulses, and measure vitamin B12 in those who take metformin.',
      '双足灼痛、夜间加重。检查振动觉、单丝触觉和足背动脉搏动；服用二甲双胍者查维生素 B12。',
    ],
    treatment: [
      'Duloxetine, a gabapentinoid or a tricyclic work about equally well: choose by what else the patient has. Half the pain gone is a good result.',
      '度洛西汀、加巴喷丁类与三环类疗效相近，可按合并症选择。疼痛减轻一半即为良好效果。',
    ],
    advice: [
      'Look at your feet every evening, the soles too, and never walk barefoot.',
      '每晚检查双脚，包括脚底；不要赤足行走。',
    ],
  },
  {
    id: 'cancer-pain',
    title: ['Cancer pain', '癌痛'],
    isPediatric: true,
    evaluation: [
      'Ask separately about the steady pain and the attacks on top of it. New back pain in a patient with cancer is cord compression until imaging says otherwise.',
      '分别询问持续性疼痛和爆发痛。癌症患者新发背痛，在影像排除之前应按脊髓压迫处理。',
    ],
    treatment: [
      'Give opioids by the clock with an extra dose for attacks of about a tenth of the daily amount, and a laxative from the first day.',
      '按时给予阿片类药物，爆发痛时追加约日剂量十分之一的药量，并从第一天起使用通便药。',
    ],
    advice: [
      'Take the medicine before the pain is back. Needing more of it does not mean addiction.',
      '在疼痛复发之前服药。需要加量并不等于成瘾。',
    ],
  },
  {
    id: 'pain-after-operations',
    title: ['Pain after operations', '术后疼痛'],
    isPediatric: true,
    evaluation: [
      'Measure pain at rest and while coughing or standing up. Pain that rises after the second day may be a complication.',
      '分别评估静息痛和咳嗽、起身时的疼痛。术后第二天起反而加重的疼痛，要警惕并发症。',
    ],
    treatment: [
      'Combine paracetamol, an anti-inflammatory where kidneys and stomach allow it, and a regional block; keep opioids for what is left.',
      '联合对乙酰氨基酚、抗炎药（肾功能和胃肠情况允许时）及区域阻滞，阿片类药物仅用于补充。',
    ],
    advice: [
      'Tell the nurse when pain keeps you from breathing deeply or from getting up.',
      '如果疼痛让您不敢深呼吸或下床，请告诉护士。',
    ],
  },
  {
    id: 'neck-pain',
    title: ['Neck pain', '颈痛'],
    evaluation: [
      'Weak hands, an unsteady gait and brisk reflexes point to the cord and need an MRI soon.',
      '手无力、步态不稳、腱反射亢进提示脊髓受累，应尽快行磁共振检查。',
    ],
    treatment: [
      'Exercises for the neck and shoulder blades work better than a collar, which should be off again within days.',
      '颈肩部锻炼优于颈托；颈托仅宜短期佩戴数日。',
    ],
    advice: [
      'Raise the screen to the height of your eyes, and look away from it twice an hour.',
      '把屏幕抬到与眼同高，每小时至少两次移开视线。',
    ],
  },
  {
    id: 'knee-osteoarthritis-pain',
    title: ['Pain of the osteoarthritic knee', '膝骨关节炎疼痛'],
    evaluation: [
      'Pain with walking and stiffness under half an hour are enough for the diagnosis after fifty. A hot, swollen knee needs a needle, not a picture.',
      '五十岁以上、活动痛且晨僵短于半小时即可临床诊断。红肿发热的膝关节应先穿刺，而非先拍片。',
    ],
    treatment: [
      'Strong thigh muscles and less weight come first, then an anti-inflammatory gel. A steroid injection helps for some weeks.',
      '首先加强股四头肌锻炼并减重，其次外用抗炎凝胶。关节内注射激素可缓解数周。',
    ],
    advice: [
      'Stairs are fine as long as the knee is quiet again the next morning.',
      '只要第二天早晨膝盖不痛，爬楼梯是可以的。',
    ],
  },
  {
    id: 'frozen-shoulder-pain',
    title: ['Painful stiff shoulder', '冻结肩疼痛'],
    evaluation: [
      'Turning the arm outwards is limited, whoever moves it. Check for diabetes.',
      '主动与被动外旋均受限。应筛查糖尿病。',
    ],
    treatment: [
      'An early injection into the joint shortens the painful months. Stretch gently within what the patient bears.',
      '早期关节内注射可缩短疼痛期。在可耐受范围内轻柔牵伸。',
    ],
    advice: ['It takes months, and it nearly always gets better.', '恢复需要数月，但绝大多数都会好转。'],
  },
  {
    id: 'gout-pain',
    title: ['Pain of acute gout', '急性痛风疼痛'],
    evaluation: [
      'Uric acid may be normal during an attack. Fever with one hot joint means infection until fluid has been looked at.',
      '发作期血尿酸可以正常。单关节红热伴发热，在检查关节液之前应考虑感染。',
    ],
    treatment: [
      'Colchicine at a low dose, an anti-inflammatory or a short course of steroid: what matters is to begin on the first day. Go on with the medicine that lowers uric acid.',
      '小剂量秋水仙碱、抗炎药或短程激素均可，关键是首日开始。已在服用的降尿酸药物不要停。',
    ],
    advice: [
      'Keep the medicine for an attack at home, and take it at the first twinge.',
      '家中备好发作用药，一有刺痛就服用。',
    ],
  },
  {
    id: 'chest-wall-pain',
    title: ['Chest wall pain', '胸壁痛'],
    evaluation: [
      'Pain that a finger can find is reassuring, but rules out no infarction: record an ECG when age or risk suggest it.',
      '可用手指定位的疼痛较为安全，但不能排除心肌梗死；年龄或危险因素提示时应做心电图。',
    ],
    treatment: ['Explain, warm, and give an anti-inflammatory for a week.', '解释病情、局部热敷，抗炎药使用一周。'],
    advice: [
      'Call an ambulance for pressure in the chest that lasts, or with sweating or short breath.',
      '胸部压迫感持续不缓解，或伴出汗、气短，请立即呼叫急救。',
    ],
  },
  {
    id: 'abdominal-pain-of-children',
    title: ['Recurrent abdominal pain', '反复腹痛'],
    isPediatric: true,
    evaluation: [
      'Pain far from the navel, weight loss, blood, or waking at night ask for tests. Without these a good history is enough.',
      '远离脐周的疼痛、体重下降、便血或夜间痛醒需要检查；没有这些表现时，详细病史已经足够。',
    ],
    treatment: [
      'Treat constipation first. Help the family to keep school and play going.',
      '首先处理便秘，并帮助家庭维持上学和玩耍。',
    ],
    advice: [
      'The pain is real. Ask about the day, not about the pain.',
      '疼痛是真实的。多问孩子一天过得怎样，少问痛不痛。',
    ],
  },
  {
    id: 'trigeminal-pain',
    title: ['Trigeminal nerve pain', '三叉神经痛'],
    evaluation: [
      'Electric shocks of seconds, set off by touch or chewing. Before forty, or on both sides, look for multiple sclerosis.',
      '触碰或咀嚼诱发、持续数秒的电击样疼痛。四十岁以前或双侧发病者应排查多发性硬化。',
    ],
    treatment: [
      'Carbamazepine helps most patients; check sodium and blood count, and test for HLA-B*15:02 in patients of Asian descent before the first dose.',
      '卡马西平对多数患者有效；监测血钠和血常规，亚裔患者首次用药前检测 HLA-B*15:02。',
    ],
    advice: [
      'Call the practice at once when a rash appears with the new medicine.',
      '服用新药后如出现皮疹，请立即联系医生。',
    ],
  },
  {
    id: 'widespread-pain',
    title: ['Fibromyalgia and widespread pain', '纤维肌痛与广泛性疼痛'],
    evaluation: [
      'Pain all over for three months, poor sleep and fatigue, with normal joints. Thyroid, blood count and inflammation are enough to test.',
      '全身疼痛三个月以上，伴睡眠差和疲乏，而关节正常。检查甲状腺功能、血常规和炎症指标即可。',
    ],
    treatment: [
      'Exercise that is raised slowly helps most. Opioids do not help.',
      '循序渐进的运动最有效。阿片类药物无益。',
    ],
    advice: [
      'On a good day do no more than planned; on a bad day do a little of it.',
      '状态好时不要超出计划，状态差时也完成一小部分。',
    ],
  },
  {
    id: 'opioids-for-lasting-pain',
    title: ['Opioids for lasting pain', '慢性疼痛的阿片类治疗'],
    evaluation: [
      'Before the first prescription agree on what the patient wants to be able to do, and on when it will be stopped.',
      '首次处方前，与患者商定希望恢复的功能，以及何时停药。',
    ],
    treatment: [
      'Stay below the equivalent of 50 mg of morphine a day, and do not combine with sleeping pills. Taper by a tenth a month.',
      '日剂量保持在相当于吗啡 50 毫克以下，不与安眠药合用。减量时每月减少十分之一。',
    ],
    advice: ['Lock the medicine away, and bring back what is left over.', '药品请上锁保管，剩余药物交回药房。'],
  },
];

/**
 * The keys serve as path segments and as field names of a topic, so renaming one changes addresses
 * and needs the same change in `Topic`. Their order is that of the sections in a full article and
 * of the results within a topic. The texts are used as headings and at the end of titles, which is
 * why the English ones begin in lower case.
 */
export const chapters = {
  evaluation: ['evaluation', '评估'],
  treatment: ['treatment', '治疗'],
  advice: ['advice for patients', '给患者的建议'],
} as const;
/**
 * Follows the keys above, so a new chapter is included by itself. `Object.keys` returns plain
 * strings, hence the casts where chapters are listed.
 */
export type Chapter = keyof typeof chapters;

/**
 * Limits the topics to those marked `isPediatric` and, like any tab but the one for patients,
 * drops the advice. Four topics have the mark, so `pain` gives 4 × 2 = 8 results here.
 */
const SP_PEDIATRIC = 2;
/**
 * Keeps the topics of all ages but only their advice: `pain` gives 15 results, one for each topic.
 */
const SP_PATIENT = 3;

/**
 * Refers to the whole topic with both languages, so the language is chosen only when a title or
 * page is made.
 */
export interface Article {
  topic: Topic;
  chapter: Chapter;
}

/** All chapters whose title or topic has the term, for all readers or for those of one result tab. */
export function findChapters(term: string, sp = 0): Article[] {
  // An empty term, or one of spaces only, becomes the empty string, which every text includes, so
  // it finds all topics.
  const wanted = term.trim().toLowerCase();
  // The words for pain find everything here.
  const fits = ({ title, id }: Topic) =>
    ['疼痛', '痛'].includes(wanted) || [...title, id.replaceAll('-', ' ')].join(' ').toLowerCase().includes(wanted);
  // `pain` is let through without a look at the texts, since the headache topic has the word in
  // neither its titles nor its id. Without a tab it gives 15 × 3 = 45 articles, which the search
  // route hands out as 20, 20 and 5. `gout` gives three articles without a tab, only the advice on
  // the tab for patients, and none on the one for children, as that topic lacks the mark. Any
  // other tab number keeps all matching topics without their advice. Both 0 and NaN count as no
  // tab.
  return topics
    .filter((topic) => (sp !== SP_PEDIATRIC || topic.isPediatric) && (wanted === 'pain' || fits(topic)))
    .flatMap((topic) => (Object.keys(chapters) as Chapter[]).map((chapter) => ({ topic, chapter })))
    .filter(({ chapter }) => !sp || (sp === SP_PATIENT) === (chapter === 'advice'));
}

/**
 * Gives `Low back pain: treatment` or `腰痛：治疗`, the latter with the full-width colon of Chinese.
 * The result is plain text: the article page escapes it for its links, while the search route
 * sends it as JSON.
 */
export const titleOf = ({ topic, chapter }: Article, isChinese: boolean) =>
  isChinese ? `${topic.title[1]}：${chapters[chapter][1]}` : `${topic.title[0]}: ${chapters[chapter][0]}`;
