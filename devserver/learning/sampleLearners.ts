import { accounts, hashPassword } from '../accounts/accounts';
import { addSamplePerson, SAMPLE_ACCOUNT } from '../accounts/sampleAccounts';
import { institutions } from '../groups/institutions';
import { type Department, departments } from '../people/departments';
import { bases } from './bases';
import { daysBack, learnersOf } from './learners';
import { readingDays } from './readingTime';
import { searchTerms } from './searchTerms';
import { sampleTerms } from './sampleTerms';

const TEACHING_HOSPITAL = 'lanting';
/** The phone number of the first resident ends in 301. */
const FIRST_PLACE = 300;

const provinces = {
  zhejiang: { en: 'Zhejiang', zh: '浙江', icon: 'zhejiang-leaf.png' },
  jiangsu: { en: 'Jiangsu', zh: '江苏', icon: 'jiangsu-flower-2.png' },
  shanghai: { en: 'Shanghai', zh: '上海', icon: 'shanghai-building-2.png' },
  guangdong: { en: 'Guangdong', zh: '广东', icon: 'guangdong-sun.png' },
  sichuan: { en: 'Sichuan', zh: '四川', icon: 'sichuan-mountain.png' },
  beijing: { en: 'Beijing', zh: '北京', icon: 'beijing-landmark.png' },
};

/** The hospitals that train residents, with the number of residents that they get here. */
const hospitals: [id: string, province: keyof typeof provinces, residents: number][] = [
  ['haiyun', 'shanghai', 0],
  ['yunting', 'shanghai', 0],
  ['qinglan', 'zhejiang', 0],
  ['songhe', 'sichuan', 0],
  ['liuan', 'guangdong', 0],
  ['xiaoman', 'beijing', 0],
  ['meixiang', 'jiangsu', 0],
  ['gulou-lane', 'jiangsu', 5],
  ['jinji', 'jiangsu', 4],
  ['pearl-bank', 'guangdong', 4],
];

const surnames = 'Zhou 周,Wu 吴,Zheng 郑,Sun 孙,Ma 马,Zhu 朱,Guo 郭,Liang 梁,Xie 谢,Han 韩,Xiao 萧,Cheng 程'.split(',');
const givenNames = (
  'Siyuan 思远,Yutong 雨桐,Zihan 子涵,Jingyi 静怡,Haoran 浩然,Kexin 可欣,Mingyu 明宇,Yilin 依琳,' +
  'Tianyou 天佑,Anran 安然,Zhihao 志豪'
).split(',');

/** Lists of twelve and eleven names give 132 residents different names. */
function addResident(number: number, department: Department, institutionId: string, passwordHash: string) {
  const [surname, sign] = surnames[number % surnames.length].split(' ');
  const [given, signs] = givenNames[number % givenNames.length].split(' ');
  const gender = (number % givenNames.length) % 2 ? 'Female' : 'Male';
  addSamplePerson(
    [`resident-${number}`, `${surname} ${given}`, sign + signs, gender, 'resident', department, institutionId],
    FIRST_PLACE + number,
    passwordHash,
  );
}

function addResidents() {
  const passwordHash = hashPassword(SAMPLE_ACCOUNT.password);
  const all = (Object.keys(departments) as Department[]).filter((id) => id !== 'office');
  // Nobody is trained in the last one yet.
  const trained = all.filter((id) => id !== 'sleep');
  institutions.put(TEACHING_HOSPITAL, {
    summary: {
      Id: TEACHING_HOSPITAL,
      Name: { en: 'Lanting Teaching Hospital', zh: '兰亭教学医院' },
      Country: { en: 'China', zh: '中国' },
      State: { en: 'Zhejiang', zh: '浙江' },
      City: { en: 'Shaoxing', zh: '绍兴' },
    },
    BusinessType: 'Hospital',
    Description: { en: 'Trains residents in seventeen departments.', zh: '设有十七个专业的住院医师规范化培训基地。' },
    moderators: [],
    departments: [...trained, 'sleep'],
  });
  const places: [Department, string][] = [
    ...trained.flatMap((id) => Array<[Department, string]>(id === 'general' ? 45 : 2).fill([id, TEACHING_HOSPITAL])),
    ...hospitals.flatMap(([id, , number]) =>
      Array.from({ length: number }, (_, at): [Department, string] => [trained[at % 3], id]),
    ),
  ];
  places.forEach(([department, id], number) => addResident(number, department, id, passwordHash));
}

/** How much a member reads differs from one to the next; some have read nothing this month, few never. */
function addYear(memberId: string, number: number) {
  if (number % 17 === 11) return;
  const sabbatical = daysBack(200).slice(0, 7);
  for (let back = 0; back <= 365; back++) {
    const day = daysBack(back);
    const isRecent = back <= 30;
    const isFree = isRecent ? number % 6 === 4 || (back + number) % 3 > 0 : (back + number) % 6 > 0;
    if (isFree || day.startsWith(sabbatical) || readingDays.get(`${memberId} ${day}`)) continue;
    const minutes = 12 + ((back * 13 + number * 29) % (isRecent ? 47 : 71));
    const reads = Math.round(minutes / 6);
    readingDays.put(`${memberId} ${day}`, { memberId, day, minutes, reads, searches: Math.ceil(reads / 2) });
  }
}

/** The more frequent a term, the earlier it stands in the list. */
const addTerms = (memberId: string, number: number) =>
  searchTerms.put(memberId, {
    counts: Object.fromEntries(sampleTerms.slice(0, number).map((term, at) => [term, Math.ceil(40 / (at + 1))])),
  });

/** Training bases with their residents, and a year of reading for all who work there. */
export function addSampleLearners() {
  addResidents();
  const all = [[TEACHING_HOSPITAL, 'zhejiang'] as const, ...hospitals];
  for (const [institutionId, province] of all) {
    bases.put(institutionId, { institutionId, province: provinces[province] });
  }
  const learners = all.flatMap(([id]) => learnersOf(id));
  learners.forEach(({ id }, number) => {
    addYear(id, number);
    addTerms(id, id === 'lin-yue' ? sampleTerms.length : number % 3 ? 22 : 14);
  });

  const administrator = accounts.get('yu-shan');
  if (!administrator) return;
  const { profile } = administrator;
  const PermissionsHash = { ...profile.UserContext?.PermissionsHash, LearnCenter: true };
  accounts.change(administrator.id, {
    profile: { ...profile, UserContext: { ...profile.UserContext, LearningEnabled: true, PermissionsHash } },
  });
}
