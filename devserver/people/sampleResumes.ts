/*
 * Turns short tuples into the résumé records of a few sample members and hands them to saveResume.
 * The helpers jobs, schools, papers and prizes each map one kind of row to one section, numbering
 * the ids by owner and place in the list. All dates pass through timeOf, and the institutions of
 * jobs and schools through groupOf. Nothing is saved until addSampleResumes is called.
 */
import type { ExperienceGroup } from '../../app/state/experience/records';
import { EducationTypeEnum, EduTypeDisplayText } from '../../app/state/accounts/userEnums';
import { institutionSummary } from '../groups/institutions';
import { type Department, departmentEntry, type Position, positions } from './departments';
import { type Resume, saveResume } from './resumes';

/**
 * Months count from 1 here, so 7 is July. Null stands for a date that is open or not given.
 */
type Month = [year: number, month: number] | null;
/**
 * Null passes through as null. Date.UTC counts months from 0, hence the minus one: [2021, 7] with
 * MIDDLE becomes midnight UTC on 15 July 2021, and without a day 1 July. UTC keeps the result the
 * same in every time zone.
 */
const timeOf = (month: Month, day = 1) => month && Date.UTC(month[0], month[1] - 1, day);
/** Periods are told in months, which the application keeps as their middle. */
const MIDDLE = 15;

/** An institution that is known here, or a name that was typed. */
const groupOf = (name: string): ExperienceGroup => institutionSummary(name) ?? { Name: name };

/**
 * The group goes to groupOf, so it may be a key such as 'haiyun' or a name in plain words.
 */
type Job = [
  group: string,
  position: Position,
  department: Department,
  from: Month,
  to: Month,
  more?: { Description?: string; Url?: string },
];
/**
 * A null end makes the job current, whatever its start. Ids follow the position, as
 * 'lin-yue-job-1', so a row inserted in the middle renumbers those after it. The extras are spread
 * last and add no keys when they are missing.
 */
const jobs = (owner: string, rows: Job[]): Resume['professions'] =>
  rows.map(([group, position, department, from, to, more], index) => ({
    kqvId: `${owner}-job-${index + 1}`,
    Group: groupOf(group),
    Title: positions[position],
    Department: departmentEntry(department),
    StartDate: timeOf(from, MIDDLE),
    EndDate: timeOf(to, MIDDLE),
    IsCurrent: !to,
    ...more,
  }));

/**
 * The kind must be a key of EducationTypeEnum, because it serves both as the stored name and to
 * look up the display text.
 */
type School = [
  kind: keyof typeof EducationTypeEnum,
  group: string,
  from: Month,
  to: Month,
  degree?: [en: string, zh: string],
];
/**
 * Without a degree, undefined is spread and the record has no Degree key at all.
 */
const schools = (owner: string, rows: School[]): Resume['educations'] =>
  rows.map(([kind, group, from, to, degree], index) => ({
    kqvId: `${owner}-education-${index + 1}`,
    EducationType: { Name: kind, DisplayText: EduTypeDisplayText[kind] },
    Group: groupOf(group),
    StartDate: timeOf(from, MIDDLE),
    EndDate: timeOf(to, MIDDLE),
    IsCurrent: !to,
    ...(degree && { Degree: { Name: { en: degree[0], zh: degree[1] } } }),
  }));

/**
 * Unlike the other rows, a paper needs a year and a month, so its date is never null.
 */
type Paper = [year: number, month: number, info: string, url?: string];
/**
 * Publications are dated to the first of the month, not the middle: [2024, 5] gives 1 May 2024.
 * The order of the rows is kept, nothing is sorted here.
 */
const papers = (owner: string, rows: Paper[]): Resume['publications'] =>
  rows.map(([year, month, Info, Url], index) => ({
    kqvId: `${owner}-publication-${index + 1}`,
    Info,
    PublishDate: timeOf([year, month]),
    ...(Url && { Url }),
  }));

/**
 * The giver of a prize is either plain text or a name in both languages. The month may be null for
 * an undated prize.
 */
type Prize = [name: string, from: string | { en: string; zh: string }, month: Month, info?: string];
/**
 * An undated prize keeps its AwardDate key with null in it, whereas a missing Info leaves no key
 * behind.
 */
const prizes = (owner: string, rows: Prize[]): Resume['awards'] =>
  rows.map(([AwardName, AwardInstitution, month, Info], index) => ({
    kqvId: `${owner}-award-${index + 1}`,
    AwardName,
    AwardInstitution,
    AwardDate: timeOf(month),
    ...(Info && { Info }),
  }));

/**
 * Shared by the awards of several members: prizes passes on this same object, not a copy.
 */
const NETWORK = { en: 'River Delta Pain Network', zh: '江海疼痛协作网' };
const HAIYUN = { en: 'Haiyun University Hospital', zh: '海云大学附属医院' };

/**
 * The owner's id is repeated in each helper call because the helpers build the record ids from it;
 * it has to match the id given to saveResume. Sections that a member lacks are left out, not
 * passed as empty lists.
 */
export function addSampleResumes() {
  // The fullest résumé, with twelve publications and twelve awards, listed from newest to oldest.
  // Its last job has an institution in plain words and no dates, and its last award has no month,
  // so both null cases occur.
  saveResume('lin-yue', {
    professions: jobs('lin-yue', [
      [
        'haiyun',
        'attending',
        'pain',
        [2021, 7],
        null,
        { Description: '慢性疼痛门诊与随访；带教住院医师。', Url: 'haiyun.example/pain-clinic' },
      ],
      ['haiyun', 'resident', 'anesthesia', [2018, 7], [2021, 6]],
      ['lakeshore', 'scientist', 'pain', [2017, 9], [2018, 6], { Description: 'Visiting scholar: sleep and pain.' }],
      ['meixiang', 'resident', 'general', [2016, 7], [2017, 8]],
      ['海岛巡回医疗队', 'attending', 'general', null, null],
    ]),
    educations: schools('lin-yue', [
      ['Fellowship', 'haiyun', [2021, 1], [2021, 12]],
      ['ChiefResidency', 'haiyun', [2020, 7], [2021, 6]],
      ['Residency', 'haiyun', [2018, 7], [2021, 6]],
      ['Internship', 'qinglan', [2015, 7], [2016, 6]],
      ['School', 'haiyun-school', [2008, 9], [2016, 6], ['Doctor of Medicine', '医学博士']],
    ]),
    publications: papers('lin-yue', [
      [2024, 5, '林悦, 顾明哲. 疼痛日记在慢性腰痛随访中的应用. 疼痛与康复, 2024.'],
      [
        2023,
        11,
        'Lin Y, Moreau C. Two questions in place of one: asking about pain at the bedside.',
        'papers.example/two-questions',
      ],
      [2023, 4, '林悦. 老年患者术后镇痛的随访要点. 海云医学, 2023.'],
      [2022, 12, 'Lin Y, Chen W. Sleep in the first week after knee replacement: a diary study.'],
      [2022, 8, '林悦, 宋怡然. 护士主导的疼痛评估：一年的经验. 临床护理, 2022.'],
      [2022, 2, 'Lin Y. What patients draw when they draw their pain.'],
      [2021, 9, '林悦, 陈维. 区域阻滞后的居家随访流程. 麻醉与监护, 2021.'],
      [2021, 3, 'Lin Y, Gu M. Walking distance as an outcome that patients understand.'],
      [2020, 10, '林悦. 带状疱疹后神经痛 42 例回顾. 海云医学, 2020.'],
      [2020, 1, 'Lin Y, Raman P. Weekday headaches: a case report.'],
      [2019, 6, '林悦, 许嘉禾. 急诊疼痛评分的两个常见误差. 急诊医学札记, 2019.'],
      [2018, 5, 'Lin Y. A year at the lake: notes on a sleep laboratory.'],
    ]),
    awards: prizes('lin-yue', [
      ['Young Physician of the Year', NETWORK, [2024, 3], 'For the pain diary and its four hundred readers.'],
      ['优秀带教老师', HAIYUN, [2023, 12]],
      ['Best Poster', 'Spring Meeting on Pain and Sleep', [2023, 4]],
      ['病历书写一等奖', '海云大学附属医院', [2022, 11], '字迹工整，内容更工整。'],
      ['Travel Grant', NETWORK, [2022, 5]],
      ['年度随访之星', HAIYUN, [2021, 12], '全年失访率最低。'],
      ['Teaching Certificate', 'Lakeshore Institute for Pain Research', [2021, 6]],
      ['优秀住院总医师', HAIYUN, [2021, 6]],
      ['Case Report Prize', 'Journal Club of Four Hospitals', [2020, 9]],
      ['优秀住院医师', HAIYUN, [2019, 12]],
      ['优秀毕业生', '海云大学医学院', [2016, 6]],
      ['院运动会女子 800 米第三名', '海云大学附属医院', null],
    ]),
  });

  // The first job starts in the month after the second one ends. The articles and courses of
  // sampleSeries.ts belong to this same id.
  saveResume('gu-mingzhe', {
    professions: jobs('gu-mingzhe', [
      ['haiyun', 'chief', 'pain', [2009, 3], null],
      ['haiyun', 'associate', 'anesthesia', [1999, 8], [2009, 2]],
    ]),
    educations: schools('gu-mingzhe', [
      ['School', 'haiyun-school', [1988, 9], [1996, 6], ['Doctor of Medicine', '医学博士']],
    ]),
    publications: papers('gu-mingzhe', [
      [2023, 9, '顾明哲. 疼痛科的三十年. 疼痛与康复, 2023.'],
      [2019, 3, 'Gu M, Luo C. Rehabilitation begins before the block wears off.'],
      [1999, 12, '顾明哲. 硬膜外镇痛 200 例. 海云医学, 1999.'],
    ]),
    awards: prizes('gu-mingzhe', [['终身成就奖', NETWORK, [2022, 10]]]),
  });
  // Neither educations nor awards are passed. This id also owns the single handout at the end of
  // addSampleSeries.
  saveResume('claire-moreau', {
    professions: jobs('claire-moreau', [['lakeshore', 'professor', 'pain', [2012, 1], null]]),
    publications: papers('claire-moreau', [
      [2024, 2, 'Moreau C. Why pain stays: twelve lectures.', 'papers.example/why-pain-stays'],
    ]),
  });
  saveResume('chen-wei', {
    professions: jobs('chen-wei', [['haiyun', 'associate', 'anesthesia', [2015, 7], null]]),
    educations: schools('chen-wei', [
      ['School', 'haiyun-school', [2003, 9], [2011, 6], ['Master of Medicine', '医学硕士']],
    ]),
  });
  // Somebody with awards and nothing else.
  saveResume('fang-qing', { awards: prizes('fang-qing', [['康复技能竞赛金奖', NETWORK, [2023, 8]]]) });
  // An education that is still going on: the null end gives EndDate null and IsCurrent true, while
  // the degree aimed at is already named.
  saveResume('hu-yuting', {
    educations: schools('hu-yuting', [
      ['School', 'haiyun-school', [2021, 9], null, ['Bachelor of Medicine', '医学学士']],
    ]),
  });
}
