/*
 * Fills the patients collection for three doctors and then has the sample follow-up plans added.
 * Each doctor has a table of short rows, which `addPatients` expands into full records, joined
 * with the place, the disease tags and whatever `sampleHealth` knows under the same id. All times
 * are reckoned from the moment of the call, so the patients of today stay patients of today. The
 * plans have to come last, because they ask the stored patients for their doctor.
 */
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import type { PatientGender, RegistrationStatus } from '../../app/state/patientCare/careEnums';
import type { PatientType } from '../../app/state/patientCare/patientRecords';
import { DAY } from '../../app/utils/timeSpans';
import { patients } from './patients';
import { diseaseTag } from '../tags/diseases';
import { sampleHealth } from './sampleHealth';
import { addSamplePlans } from './samplePlans';

/**
 * Gives the three fields under the names that the record uses, so that `addPatients` can spread
 * the result straight into it. Spreading the undefined `unknown` adds nothing.
 */
const place = (State: NameByLanguage, City: NameByLanguage, isAmerican = false) => ({
  Country: isAmerican ? { en: 'USA', zh: '美国' } : { en: 'China', zh: '中国' },
  State,
  City,
});
const places = {
  hangzhou: place({ en: 'Zhejiang', zh: '浙江' }, { en: 'Hangzhou', zh: '杭州' }),
  ningbo: place({ en: 'Zhejiang', zh: '浙江' }, { en: 'Ningbo', zh: '宁波' }),
  suzhou: place({ en: 'Jiangsu', zh: '江苏' }, { en: 'Suzhou', zh: '苏州' }),
  nanjing: place({ en: 'Jiangsu', zh: '江苏' }, { en: 'Nanjing', zh: '南京' }),
  hefei: place({ en: 'Anhui', zh: '安徽' }, { en: 'Hefei', zh: '合肥' }),
  boston: place({ en: 'Massachusetts', zh: '马萨诸塞州' }, { en: 'Boston', zh: '波士顿' }, true),
  unknown: undefined,
};

/**
 * What only some rows need. A row without it gets an active patient, no channel, and a date that
 * follows from its place in the table.
 */
interface More {
  /** How many days ago the patient came to the doctor; by default the longer, the further down the table. */
  days?: number;
  channel?: string;
  /**
   * Only active patients appear in a doctor's list unless another status is asked for, and only
   * they can be put on a plan.
   */
  status?: RegistrationStatus;
  /**
   * Leaves out `AddedDate` alone, while `RegisterDate` stays. Lists sort a missing date as 0, so
   * such a patient comes last.
   */
  hasNoDate?: boolean;
}
/**
 * The fields go by position. The order of the rows matters too, since it decides the dates and
 * thereby the order in lists.
 */
type Row = [
  id: string,
  en: string,
  zh: string,
  gender: PatientGender | undefined,
  born: string,
  type: PatientType,
  /** Codes, divided by blanks. */
  diseases: string,
  from: keyof typeof places,
  more?: More,
];

/**
 * The 0 has to survive as a given value, which is why `addPatients` falls back with `??`; with
 * `||` it would turn into the default of eleven days a row.
 */
const today = { days: 0 };
const fromBrenvale = { channel: 'Brenvale' };

/** A name stands in one language only where the other is empty. */
const patientsOfLinYue: Row[] = [
  ['wang-xiuying', 'Wang Xiuying', '王秀英', 'Female', '1958-03-12', 'Outpatient', 'M17.9 M81.9', 'hangzhou', today],
  ['li-min', 'Li Min', '李敏', 'Female', '1990-06-15', 'Online', 'G43', 'ningbo', { ...today, ...fromBrenvale }],
  ['zhou-guoqiang', 'Zhou Guoqiang', '周国强', 'Male', '1946-11-02', 'Inpatient', 'B02.2 B02.9 I10', 'suzhou', today],
  ['wu-ting', 'Wu Ting', '吴婷', 'Female', '1995-01-28', 'Online', 'G44.2', 'hangzhou', { ...today, ...fromBrenvale }],
  ['sun-hao', 'Sun Hao', '孙浩', 'Male', '1984-09-09', 'Outpatient', 'M51.2 M54.3', 'nanjing', today],
  [
    'ma-lihua',
    'Ma Lihua',
    '马丽华',
    'Female',
    '1967-07-21',
    'ServicePack',
    'M79.7 F51.0 F32.9 M54.2 G89.4',
    'hangzhou',
    today,
  ],
  ['zhu-jianguo', 'Zhu Jianguo', '朱建国', 'Male', '1952-12-30', 'Inpatient', 'G89.3', 'hefei', today],
  ['hu-xinyi', 'Hu Xinyi', '胡欣怡', 'Female', '2017-04-05', 'Outpatient', 'G43.1', 'hangzhou', today],
  ['guo-yong', 'Guo Yong', '郭勇', 'Male', '1979-02-14', 'Online', '', 'ningbo', { ...today, channel: 'WeChat' }],
  ['he-jing', 'He Jing', '何静', 'Female', '1988-10-10', 'MedRecord', 'M75.0', 'suzhou', today],
  ['gao-fei', 'Gao Fei', '高飞', 'Male', '1999-05-19', 'Outpatient', 'M77.1', 'nanjing', today],
  ['lin-guizhen', 'Lin Guizhen', '林桂珍', 'Female', '1941-08-08', 'Inpatient', 'M48.0 M81.9', 'hangzhou', today],
  ['luo-wei', 'Luo Wei', '罗伟', 'Male', '1973-03-03', 'Outpatient', 'G50.0', 'hefei'],
  ['zheng-yan', 'Zheng Yan', '郑燕', 'Female', '1982-11-25', 'Online', 'G44.4 G43', 'hangzhou', fromBrenvale],
  ['liang-zhiyuan', 'Liang Zhiyuan', '梁志远', 'Male', '1961-06-01', 'ServicePack', 'G63.2', 'suzhou'],
  ['xie-fang', 'Xie Fang', '谢芳', 'Female', '1976-01-17', 'Outpatient', 'M54.5', 'ningbo'],
  ['song-jiaming', 'Song Jiaming', '宋佳明', 'Male', '2003-09-23', 'Online', 'G44.2', 'nanjing'],
  ['tang-shulan', '', '唐淑兰', 'Female', '1949-02-02', 'Inpatient', 'M16.9', 'hefei'],
  ['xu-lei', 'Xu Lei', '许磊', 'Male', '1986-07-07', 'Outpatient', 'M47.8', 'hangzhou'],
  ['han-mei', 'Han Mei', '韩梅', 'Female', '1970-12-12', 'MedRecord', 'M05.9', 'suzhou'],
  ['feng-bo', 'Feng Bo', '冯波', 'Male', '1991-04-18', 'Online', 'G44.0', 'hangzhou', fromBrenvale],
  ['deng-xiaohong', 'Deng Xiaohong', '邓小红', 'Female', '1964-10-31', 'Outpatient', 'G56.0', 'ningbo'],
  ['cao-zhen', 'Cao Zhen', '曹震', 'Male', '1955-05-05', 'ServicePack', 'M96.1 G89.4', 'nanjing'],
  ['peng-yu', 'Peng Yu', '彭宇', 'Male', '1997-08-16', 'Outpatient', 'M72.2', 'hefei'],
  ['zeng-qing', 'Zeng Qing', '曾青', 'Female', '1993-03-29', 'Online', 'N94.6 N80.9', 'hangzhou'],
  ['xiao-dongmei', 'Xiao Dongmei', '肖冬梅', 'Female', '1969-12-21', 'Outpatient', 'M79.1', 'suzhou'],
  ['tian-ye', 'Tian Ye', '田野', 'Male', '1981-06-06', 'MedRecord', 'M45', 'hangzhou'],
  ['dong-aihua', 'Dong Aihua', '董爱华', 'Female', '1957-09-14', 'Inpatient', 'G90.5', 'ningbo'],
  ['yuan-chao', 'Yuan Chao', '袁超', undefined, '1989-01-01', 'Online', '', 'unknown'],
  ['pan-yulan', 'Pan Yulan', '潘玉兰', 'Female', '1944-04-24', 'ServicePack', 'M17.9', 'hangzhou', { hasNoDate: true }],
  ['emma-whitfield', 'Emma Whitfield', '', 'Female', '1985-02-20', 'Online', 'G43.1', 'boston'],
  [
    'alexandra-li',
    'Alexandra Konstantinopoulou-Li',
    '亚历山德拉·康斯坦丁诺普洛',
    'Female',
    '1978-08-30',
    'Outpatient',
    'K07.6',
    'boston',
  ],
  ['jiang-tao', 'Jiang Tao', '蒋涛', 'Male', '1966-11-11', 'Outpatient', 'M10.9 I10', 'nanjing'],
  ['ye-zi', 'Ye Zi', '叶子', 'Female', '2000-10-08', 'Online', 'G54.6', 'hefei'],
  // Not the doctor's patients any more: only their former follow-up plans still lead to them.
  ['shi-lei', 'Shi Lei', '石磊', 'Male', '1974-07-15', 'Outpatient', 'M54.5', 'hangzhou', { status: 'Rejected' }],
  ['lei-ming', 'Lei Ming', '雷鸣', 'Male', '1963-03-08', 'Inpatient', 'M51.2', 'suzhou', { status: 'Terminated' }],
];

/**
 * Another doctor's patients, who let one see that lists and lookups stop at the doctor's own. The
 * row index starts again at 0 here, so the second row dates from eleven days and one minute ago.
 */
const patientsOfGuMingzhe: Row[] = [
  ['qian-yue', 'Qian Yue', '钱悦', 'Female', '1987-05-23', 'Outpatient', 'G43', 'hangzhou', today],
  ['ren-huifang', 'Ren Huifang', '任慧芳', 'Female', '1954-01-09', 'Inpatient', 'B02.2', 'ningbo'],
  ['shao-lin', 'Shao Lin', '邵琳', 'Female', '1972-09-27', 'Online', 'M79.7 F51.0', 'suzhou'],
  ['fu-xiaoyun', 'Fu Xiaoyun', '傅晓云', 'Female', '1996-12-05', 'Outpatient', 'M54.2', 'nanjing'],
];

/** Their doctor's practice was closed. */
const patientsOfHeZhiyuan: Row[] = [
  ['mei-lanying', 'Mei Lanying', '梅兰英', 'Female', '1968-02-11', 'Outpatient', 'G50.0', 'hangzhou'],
  ['kong-wei', 'Kong Wei', '孔伟', 'Male', '1980-07-03', 'Online', 'G43', 'ningbo'],
];

function addPatients(doctorId: string, rows: Row[]) {
  // Read once for the whole table, so that the distances between rows are exact.
  const now = Date.now();
  // Fetched once for each table; a row then takes the entry under its own id, if there is one.
  const health = sampleHealth();
  // The row at index 12, the first without `days` in the longest table, dates from 132 days and 12
  // minutes ago. The rows of today lie within a few minutes of each other and keep the order of
  // the table in a list that shows the newest first.
  rows.forEach(([id, en, zh, Gender, born, PatientType, diseases, from, more = {}], index) => {
    // A few minutes apart, so that their order is plain.
    const since = now - (more.days ?? index * 11) * DAY - index * 60_000;
    // One value fills both `Status` and `RegistrationStatus`, so the two cannot differ in the
    // samples.
    const status = more.status ?? 'Active';
    // An empty name leaves out its language altogether, so that no blank text is stored. The
    // birthdate is read as local midnight because of the added time; a bare date would be read as
    // UTC and could fall on the day before in zones west of it. Filtering the split codes drops
    // empty pieces, so a row without diseases gets an empty list. The health details are spread
    // last and would replace any field of the same name above them.
    patients.put(id, {
      doctorId,
      PatientId: id,
      UserId: `user-${id}`,
      Name: { ...(en && { en }), ...(zh && { zh }) },
      Gender,
      Birthdate: new Date(`${born}T00:00`).getTime(),
      PatientType,
      DiseaseTags: diseases.split(' ').filter(Boolean).map(diseaseTag),
      ...places[from],
      RegisterDate: since,
      AddedDate: more.hasNoDate ? undefined : since,
      AcquireChannel: more.channel,
      Status: status,
      RegistrationStatus: status,
      ...health[id],
    });
  });
}

export function addSamplePatients() {
  addPatients('lin-yue', patientsOfLinYue);
  addPatients('gu-mingzhe', patientsOfGuMingzhe);
  addPatients('he-zhiyuan', patientsOfHeZhiyuan);
  // The assertion holds because every patient named in the sample plans stands in one of the
  // tables stored just above. A plan for an unknown id would make this throw.
  addSamplePlans((patientId) => patients.get(patientId)!.doctorId);
}
