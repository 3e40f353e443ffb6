import type { Texts } from '../texts';
import { medicalEvents } from './medicalEvents';

/** The drawn pictures say what they are by their names, or no browser could take them into the picture of a card. */
type Row = [date: string, file: string | undefined, title: Texts, text: Texts];

const rows: Row[] = [
  [
    '1922-01-11',
    'clinic-syringe.svg',
    ['A boy receives insulin', '第一位接受胰岛素注射的少年'],
    [
      'In Toronto, fourteen-year-old Leonard Thompson was given an extract of the pancreas. The first one was impure; with a cleaner batch twelve days later his blood sugar fell, and diabetes stopped being a sentence.',
      '在多伦多，十四岁的伦纳德·汤普森接受了胰腺提取物注射。首剂纯度不足；十二天后改用更纯的制剂，他的血糖下降了，糖尿病从此不再是绝症。',
    ],
  ],
  [
    '1849-01-23',
    'library-degree.svg',
    ['Elizabeth Blackwell receives her degree', '伊丽莎白·布莱克韦尔获得医学学位'],
    [
      'She was the first woman to be awarded a medical degree in the United States, at the top of her class.',
      '她以全班第一的成绩毕业，成为美国首位获得医学学位的女性。',
    ],
  ],
  [
    '1882-03-24',
    'research-microscope.svg',
    ['Robert Koch presents the cause of tuberculosis', '罗伯特·科赫公布结核病的病原体'],
    [
      'He brought his microscopes to a small reading room in Berlin. When he had finished nobody asked a question: they went to look for themselves. The day is World Tuberculosis Day now.',
      '他把显微镜带进柏林一间小小的阅览室。演讲结束后没有人提问——大家都走上前亲眼去看。这一天如今是世界防治结核病日。',
    ],
  ],
  [
    '1842-03-30',
    undefined,
    ['Ether for a small operation', '一次小手术中的乙醚'],
    [
      'Crawford Long removed a tumour from a friend’s neck while he slept. He told hardly anybody for seven years.',
      '克劳福德·朗在朋友熟睡时切除了他颈部的肿物，此后七年几乎没有告诉任何人。',
    ],
  ],
  [
    '1948-04-07',
    'team-world.svg',
    ['The World Health Organization begins its work', '世界卫生组织成立'],
    [
      'Its constitution came into force on this day, which is World Health Day since 1950.',
      '《组织法》于当日生效；自1950年起，这一天成为世界卫生日。',
    ],
  ],
  [
    '1953-04-25',
    'research-helix.svg',
    ['One page about a double helix', '关于双螺旋的一页纸'],
    [
      'The structure of DNA was published beside the X-ray work from London that had made it visible, Rosalind Franklin’s among it.',
      'DNA结构论文发表，同期刊出的还有来自伦敦、使其得以看见的X射线研究，其中包括罗莎琳德·富兰克林的工作。',
    ],
  ],
  [
    '1980-05-08',
    'team-smallpox.svg',
    ['Smallpox is gone', '天花被消灭'],
    [
      'The World Health Assembly declared the first disease of humans to have been eradicated.',
      '世界卫生大会宣布：人类首次彻底消灭了一种疾病。',
    ],
  ],
  [
    '1796-05-14',
    'clinic-vaccine.svg',
    ['Edward Jenner tries cowpox', '爱德华·詹纳试种牛痘'],
    [
      'He scratched fluid from a milkmaid’s hand into the arm of his gardener’s son. Weeks later smallpox did the boy no harm.',
      '他把挤奶女工手上的牛痘浆液接种到园丁儿子的手臂上。数周后，天花未能伤及这个男孩。',
    ],
  ],
  [
    '1868-06-14',
    'research-blood.svg',
    ['Karl Landsteiner is born', '卡尔·兰德施泰纳诞生'],
    [
      'He found the blood groups, and made transfusion safe. Blood donors are thanked on his birthday.',
      '他发现了血型，使输血变得安全。人们在他的生日这天感谢献血者。',
    ],
  ],
  [
    '1885-07-06',
    'clinic-rabies.svg',
    ['A vaccine against rabies', '狂犬病疫苗首次用于人体'],
    [
      'Nine-year-old Joseph Meister had been bitten two days before. Louis Pasteur, who was no doctor, had two physicians give the injections.',
      '九岁的约瑟夫·迈斯特两天前被狗咬伤。路易·巴斯德并非医生，于是请两位医师为他注射。',
    ],
  ],
  [
    '1978-07-25',
    'ward-newborn.svg',
    ['Louise Brown is born', '路易丝·布朗诞生'],
    ['She was the first child conceived outside the body.', '她是世界上第一个体外受精诞生的孩子。'],
  ],
  [
    '1865-08-12',
    'ward-dressing.svg',
    ['Joseph Lister dresses a wound with carbolic acid', '约瑟夫·李斯特用石炭酸包扎伤口'],
    [
      'An eleven-year-old with an open fracture kept his leg, and went home on it six weeks later.',
      '一名开放性骨折的十一岁男孩保住了腿，六周后自己走回了家。',
    ],
  ],
  [
    '1928-09-28',
    'research-mould.svg',
    ['Alexander Fleming looks at a spoilt dish', '亚历山大·弗莱明看着一只被污染的培养皿'],
    [
      'Around the mould the bacteria had gone. It took twelve more years until penicillin reached a patient.',
      '霉菌周围的细菌消失了。又过了十二年，青霉素才用到患者身上。',
    ],
  ],
  [
    '2015-10-05',
    'library-artemisinin.svg',
    ['The Nobel Prize for artemisinin', '青蒿素获得诺贝尔奖'],
    [
      'Tu Youyou had read in a text of the fourth century that sweet wormwood is to be soaked, not boiled.',
      '屠呦呦从一部四世纪的典籍中读到：青蒿应当浸泡绞汁，而不是煎煮。',
    ],
  ],
  [
    '1846-10-16',
    'ward-ether.svg',
    ['An operation without pain, in public', '一场公开的无痛手术'],
    [
      'William Morton gave ether in Boston, and a full theatre heard nothing. It is World Anaesthesia Day.',
      '威廉·莫顿在波士顿施用乙醚，座无虚席的手术厅里鸦雀无声。这一天是世界麻醉日。',
    ],
  ],
  [
    '1895-11-08',
    'research-rays.svg',
    ['Wilhelm Röntgen sees a glow', '威廉·伦琴看到一片荧光'],
    [
      'He did not know what the rays were, and called them X. Six weeks later he took a picture of his wife’s hand.',
      '他不知道这是什么射线，便称之为“X”。六周后，他拍下了妻子的手。',
    ],
  ],
  [
    '1967-12-03',
    'ward-heart.svg',
    ['A heart is transplanted', '首例人类心脏移植'],
    [
      'Christiaan Barnard’s team in Cape Town operated for about five hours. Louis Washkansky lived for eighteen days.',
      '克里斯蒂安·巴纳德的团队在开普敦手术约五小时。路易斯·沃什坎斯基术后存活了十八天。',
    ],
  ],
  [
    '1954-12-23',
    'ward-kidney.svg',
    ['A kidney from a twin', '来自孪生兄弟的肾脏'],
    [
      'In Boston, Ronald Herrick gave his brother Richard a kidney: the first transplant that lasted.',
      '在波士顿，罗纳德·赫里克把一个肾捐给了孪生兄弟理查德：首例长期成功的器官移植。',
    ],
  ],
];

const LONG_AGO = 1816;

/** Whatever day it is, there is an event of today. */
function today(): Row {
  const now = new Date();
  const [month, day] = [now.getMonth() + 1, now.getDate()].map((part) => String(part).padStart(2, '0'));
  return [
    // The year has to be a leap year, so that 29 February exists.
    `${LONG_AGO}-${month}-${day}`,
    'clinic-stethoscope.svg',
    ['René Laennec rolls up a sheet of paper', '雷奈·拉埃内克卷起一张纸'],
    [
      'In 1816 he held a paper tube to a young woman’s chest and heard her heart more clearly than with his ear. Nobody wrote down the day, so it may as well have been this one.',
      '1816年，他把一个纸筒贴在一位年轻女子的胸前，听到的心音比直接用耳朵更清楚。没有人记下那是哪一天——不妨就当作今天。',
    ],
  ];
}

export function addSampleMedicalEvents() {
  const isFree = ({ 0: date }: Row) => !rows.some((row) => row[0].slice(5) === date.slice(5));
  for (const [date, file, [en, zh], [textEn, textZh]] of [...rows, ...[today()].filter(isFree)]) {
    const id = `event-${date}`;
    medicalEvents.put(id, { id, date, file, title: { en, zh }, text: { en: textEn, zh: textZh } });
  }
}
