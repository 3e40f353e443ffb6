/*
 * Stores the more detailed sample institutions: hospitals, schools, associations and a few others,
 * with descriptions, places and, for some, moderators, members and facts. Each is written as a
 * tuple whose rarely used parts stand at the end and can be left out. Small helpers build the
 * media lists and look up the employee size while the table is created; the function at the end
 * turns each tuple into a stored institution. Other sample data refers to these ids, so renaming
 * one means changing it there, too.
 */
import type { InstitutionSummary } from '../../app/state/group/institution';
import { employeeSizes } from './employeeSizes';
import { type Institution, type InstitutionFacts, institutions } from './institutions';

/**
 * The parts may be missing: Shanghai has no State, and 'ward-nine' passes an empty object.
 */
type Place = Pick<InstitutionSummary, 'Country' | 'State' | 'City'>;

const china = { en: 'China', zh: '中国' };
const usa = { en: 'USA', zh: '美国' };
/**
 * Shared by several rows, as is Boston below, so a change here reaches each institution that uses
 * it.
 */
const shanghai: Place = { Country: china, City: { en: 'Shanghai', zh: '上海' } };
const boston: Place = {
  Country: usa,
  State: { en: 'Massachusetts', zh: '马萨诸塞州' },
  City: { en: 'Boston', zh: '波士顿' },
};

/**
 * The position gives each entry its meaning, so a row that needs `more` has to fill the place of
 * the moderators as well. That is why 'marlow' passes an empty array before its facts. `more` is
 * limited to members and facts and so cannot overwrite what the other entries set.
 */
type Row = [
  id: string,
  icon: string,
  kind: Institution['BusinessType'],
  en: string,
  zh: string,
  place: Place,
  about: Institution['Description'],
  moderators?: string[],
  more?: Pick<Institution, 'members' | 'facts'>,
];

/**
 * Takes names without an extension and adds .jpg for pictures and .mp4 for films. The result is
 * spread into an institution's facts, next to fields such as its website.
 */
const pictures = (names: string[], films: string[] = []): InstitutionFacts => {
  const ImageFiles = names.map((name) => ({ Filename: `${name}.jpg` }));
  const VideoFiles = films.map((name) => ({ Filename: `${name}.mp4` }));
  // The mixed list starts with one film, continues with all the pictures and ends with the
  // remaining films. For 'pain-network', with 5 pictures and 7 films, that is 'nerve-map.mp4',
  // then the five pictures, then six films from 'back-school.mp4' on: 12 files. Without films,
  // both slices are empty and only the pictures remain.
  const Files = [
    ...VideoFiles.slice(0, 1).map((file) => ({ ...file, FileType: 'Video' })),
    ...ImageFiles.map((file) => ({ ...file, FileType: 'Picture' })),
    ...VideoFiles.slice(1).map((file) => ({ ...file, FileType: 'Video' })),
  ];
  // The separate lists hold the same files without a FileType, each in the order in which the
  // names were given.
  return { ImageFiles, VideoFiles, Files };
};
/**
 * The name has to match exactly, as find returns undefined for an unknown one and the institution
 * would then have no size.
 */
const size = (name: string) => employeeSizes.find(({ Name }) => Name === name);

/**
 * A fixed Ranking takes effect only if RankingType equals the institution's own kind, because
 * rankedGroups compares the two. 'alder-point' with 3 and 'haiyun' with 12 are placed in ascending
 * order, at indexes 2 and 11 among the hospitals. Institutions without facts fill the places
 * between them.
 */
const rows: Row[] = [
  [
    'haiyun',
    'waves',
    'Hospital',
    'Haiyun University Hospital',
    '海云大学附属医院',
    shanghai,
    {
      en: 'A teaching hospital by the river, with one of the oldest pain clinics in the city.',
      zh: '滨江教学医院，疼痛门诊开设已逾三十年。',
    },
    ['bai-lu', 'gu-mingzhe'],
    {
      facts: {
        Website: 'https://haiyun.example.com',
        EstYear: 1907,
        EmployeeSize: size('Huge'),
        Ranking: 12,
        RankingType: 'Hospital',
        ...pictures(['river-wing', 'ward-morning', 'garden-roof', 'clinic-hall', 'night-entrance']),
      },
    },
  ],
  [
    'qinglan',
    'mountain',
    'Hospital',
    'Qinglan District People’s Hospital',
    '青岚区人民医院',
    { Country: china, State: { en: 'Zhejiang', zh: '浙江' }, City: { en: 'Hangzhou', zh: '杭州' } },
    {
      en: 'Emergency care and general medicine for a district of hills and tea gardens.',
      zh: '服务茶山与老城的综合医院，急诊全年无休。',
    },
  ],
  [
    'songhe',
    'leaf',
    'Hospital',
    'Songhe Hospital',
    '松鹤医院',
    { Country: china, State: { en: 'Sichuan', zh: '四川' }, City: { en: 'Chengdu', zh: '成都' } },
    {
      en: 'Medicine for the second half of life: heart, sleep, metabolism and memory.',
      zh: '专注中老年健康：心血管、睡眠、代谢与记忆。',
    },
  ],
  [
    'xiaoman',
    'baby',
    'Hospital',
    'Xiaoman Children’s Hospital',
    '小满儿童医院',
    { Country: china, City: { en: 'Beijing', zh: '北京' } },
    { en: 'Small patients, short corridors, many picture books.', zh: '小小的病人，短短的走廊，很多很多绘本。' },
  ],
  [
    'liuan',
    'sprout',
    'Hospital',
    'Willow Bank Rehabilitation Hospital',
    '柳岸康复医院',
    { Country: china, State: { en: 'Guangdong', zh: '广东' }, City: { en: 'Guangzhou', zh: '广州' } },
    { en: 'From the first step after surgery to the first day back at work.', zh: '从术后第一步，到重返工作第一天。' },
  ],
  [
    'meixiang',
    'house',
    'Hospital',
    'Plum Lane Community Health Centre',
    '梅巷社区卫生服务中心',
    { Country: china, State: { en: 'Jiangsu', zh: '江苏' }, City: { en: 'Nanjing', zh: '南京' } },
    { en: 'Four doctors, two nurses and everybody’s blood pressure.', zh: '四位医生、两位护士，记得整条巷子的血压。' },
    ['wei-dong'],
  ],
  [
    'alder-point',
    'tree-pine',
    'Hospital',
    'Alder Point Medical Center',
    '桤木角医学中心',
    boston,
    {
      en: 'An academic medical center with a large program for visiting physicians.',
      zh: '设有大型访问学者项目的学术医学中心。',
    },
    ['victor-hale', 'james-whitlock'],
    {
      facts: {
        Website: 'https://alder-point.example.com',
        EstYear: 1884,
        EmployeeSize: size('Huge'),
        Ranking: 3,
        RankingType: 'Hospital',
        ...pictures(['harbour-front', 'library-hall']),
      },
    },
  ],
  [
    'cedar-hollow',
    'trees',
    'Hospital',
    'Cedar Hollow Hospital',
    '雪松谷医院',
    { Country: usa, State: { en: 'Oregon', zh: '俄勒冈州' }, City: { en: 'Portland', zh: '波特兰' } },
    {
      en: 'A community hospital that takes night shifts and good coffee equally seriously.',
      zh: '一家对待夜班和咖啡同样认真的社区医院。',
    },
  ],
  [
    'lakeshore',
    'flask-conical',
    'Education',
    'Lakeshore Institute for Pain Research',
    '湖岸疼痛研究所',
    { Country: usa, State: { en: 'Illinois', zh: '伊利诺伊州' }, City: { en: 'Chicago', zh: '芝加哥' } },
    { en: 'Why pain stays, and how it leaves.', zh: '研究疼痛为何停留，又如何离开。' },
    ['claire-moreau'],
  ],
  [
    'marlow',
    'graduation-cap',
    'Education',
    'Marlow College of Medicine',
    '马洛医学院',
    { Country: usa, State: { en: 'Pennsylvania', zh: '宾夕法尼亚州' }, City: { en: 'Philadelphia', zh: '费城' } },
    { en: 'Small classes, early patient contact.', zh: '小班教学，早期接触临床。' },
    [],
    { facts: { EstYear: 1871, EmployeeSize: size('Medium'), Ranking: 5, RankingType: 'Education' } },
  ],
  [
    'pain-network',
    'handshake',
    'Association',
    'River Delta Pain Network',
    '江海疼痛协作网',
    shanghai,
    {
      en: 'Pain physicians of forty hospitals who share cases, courses and a newsletter.',
      zh: '四十家医院的疼痛科医生共享病例、课程与通讯。',
    },
    ['lin-yue', 'gu-mingzhe'],
    {
      members: ['shen-ruolan', 'song-yiran', 'luo-cheng', 'su-man', 'claire-moreau'],
      facts: {
        Website: 'https://pain-network.example.com',
        EstYear: 2011,
        EmployeeSize: size('Medium'),
        ...pictures(
          ['spring-meeting', 'case-evening', 'river-walk', 'poster-wall', 'shared-lunch'],
          ['nerve-map', 'back-school', 'first-visit', 'needle-angles', 'sleep-and-pain', 'home-exercise', 'handover'],
        ),
      },
    },
  ],
  [
    'night-doctors',
    'moon',
    'Association',
    'Association of Night Doctors',
    '夜班医师协会',
    shanghai,
    {
      en: 'Handovers, naps and coffee: what keeps a night team safe and awake.',
      zh: '交班、小睡与咖啡：让夜班团队安全又清醒。',
    },
    ['xu-jiahe'],
    { members: ['lin-yue', 'chen-wei', 'tang-xiaoyu'] },
  ],
  [
    'ultrasound-society',
    'radar',
    'Association',
    'Bedside Ultrasound Society',
    '床旁超声学会',
    { Country: china, City: { en: 'Beijing', zh: '北京' } },
    { en: 'Every probe finds its nerve.', zh: '每一只探头，都能找到它的神经。' },
    ['dong-yifan', 'lu-jian', 'xu-jiahe', 'qin-lan', 'daniel-okafor'],
  ],
  [
    'perioperative-union',
    'heart-pulse',
    'Association',
    'Joint Working Group for Perioperative Pain, Early Mobilisation and Home Rehabilitation of Older Patients',
    '长三角老年患者围手术期疼痛管理、早期活动与居家康复多学科联合工作组',
    { Country: china, State: { en: 'Jiangsu', zh: '江苏' }, City: { en: 'Suzhou', zh: '苏州' } },
    {
      en: '',
      zh: '由麻醉、疼痛、骨科、康复与社区医生共同发起，为老年患者制定从入院前到回家后的连续镇痛与活动方案。',
    },
    ['he-zhiyuan'],
  ],
  ['ward-nine', 'book-open', 'Association', 'Ward Nine Readers', '九病区读书会', {}, {}],
  [
    'harbour-staffing',
    'briefcase',
    'Recuiter',
    'Harbour Medical Staffing',
    '海港医疗人才',
    boston,
    { en: 'Finds the right ward for the right people.', zh: '为合适的人找到合适的科室。' },
    ['victor-hale'],
  ],
  [
    'home-care-partners',
    'house-heart',
    'Association',
    'Home Care Partners',
    '居家照护伙伴',
    { Country: china, State: { en: 'Jiangsu', zh: '江苏' }, City: { en: 'Nanjing', zh: '南京' } },
    { en: 'Clinics and families who care for people at home.', zh: '携手家庭与诊所，照护居家的每一位。' },
    ['wei-dong'],
    { members: ['lin-yue', 'ye-zhiqiu'], facts: { Classification: 'OpenCustomer' } },
  ],
  [
    'halvora-editors',
    'feather',
    'Public',
    'Halvora Editors',
    'Halvora编辑部',
    shanghai,
    { en: 'We read a lot so that you can read a little.', zh: '我们多读一些，让你少读一些。' },
  ],
];

export function addSampleInstitutions() {
  // Rows that end early get an empty list of moderators here, since the code that checks and
  // appoints moderators expects an array.
  for (const [Id, icon, BusinessType, en, zh, place, Description, moderators = [], more] of rows) {
    // The logo's name joins id and icon, as in 'haiyun-waves.png'. Spreading the place adds only
    // the parts it has, so an institution without a State gets no such key.
    const summary = { Id, Name: { en, zh }, LogoFilename: `${Id}-${icon}.png`, LogoVersion: '1', ...place };
    // Spreading `more` adds nothing when it is undefined, which leaves members and facts unset;
    // release, for example, falls back to an empty list for missing members.
    institutions.put(Id, { summary, BusinessType, Description, moderators, ...more });
  }
}
