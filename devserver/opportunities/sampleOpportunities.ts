import { institutionSummary } from '../groups/institutions';
import { opportunities } from './opportunities';

type Row = [
  id: string,
  type: string,
  institution: string,
  lang: 'en' | 'zh',
  en: string,
  zh: string,
  tagIds: string[],
  startsInDays: number,
  lastsDays: number,
  wanted: number,
  fulfilled: number,
];

const DAY = 86_400_000;

const rows: Row[] = [
  [
    'opportunity-observership',
    'ClinicalObservation',
    'alder-point',
    'en',
    'Four-week observership in pain medicine and regional anesthesia',
    '疼痛医学与区域麻醉四周临床观摩',
    ['fellowships', 'pain-medicine', 'anesthesiology'],
    60,
    28,
    6,
    2,
  ],
  [
    'opportunity-spring-meeting',
    'Conference',
    'pain-network',
    'zh',
    'Spring meeting of the pain network: one day, forty hospitals',
    '疼痛协作网春季会议：一天，四十家医院',
    ['pain-medicine'],
    82,
    2,
    300,
    118,
  ],
  [
    'opportunity-research-summer',
    'Internship',
    'lakeshore',
    'en',
    'Research summer for students: how pain changes with company',
    '学生科研暑期：陪伴如何改变疼痛',
    ['research', 'pain-medicine'],
    160,
    56,
    8,
    1,
  ],
  [
    'opportunity-leaflets',
    'Consulting',
    'halvora-editors',
    'zh',
    'Wanted: physicians who like to rewrite patient leaflets',
    '招募：爱改患者宣教单的医生',
    ['patient-education', 'communication'],
    14,
    90,
    12,
    5,
  ],
  [
    'opportunity-evening-talk',
    'Speech',
    'songhe',
    'zh',
    'Evening talk for the neighbourhood: sleeping well at seventy',
    '社区晚讲座：七十岁也能睡好',
    ['sleep', 'geriatrics'],
    21,
    1,
    2,
    0,
  ],
  [
    'opportunity-rehab-visit',
    'ClinicalObservation',
    'cedar-hollow',
    'en',
    'Two weeks in a rehabilitation team on the west coast',
    '西海岸康复团队两周观摩',
    ['fellowships', 'rehabilitation'],
    95,
    14,
    4,
    4,
  ],
];

const dayAfter = (days: number) => new Date(Date.now() + days * DAY).toISOString();

export function addSampleOpportunities() {
  for (const [
    kqvId,
    Name,
    institutionId,
    TitleLang,
    en,
    zh,
    tagIds,
    startsInDays,
    Duration,
    NumberWanted,
    NumberFulfilled,
  ] of rows) {
    const Institution = institutionSummary(institutionId);
    opportunities.put(kqvId, {
      titles: { en, zh },
      tagIds,
      summary: {
        kqvId,
        Title: TitleLang === 'en' ? en : zh,
        TitleLang,
        Type: { Name },
        Institution,
        Country: Institution?.Country,
        State: Institution?.State,
        City: Institution?.City,
        StartDate: dayAfter(startsInDays),
        EndDate: dayAfter(startsInDays + Duration),
        NumberWanted,
        NumberFulfilled,
        Duration,
      },
    });
  }
}
