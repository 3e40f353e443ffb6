import { BROAD_CAST_TYPE } from '../../app/state/academy/courseTypes';
import type { CourseSummary } from '../../app/state/academy/courseSummary';
import { courses } from './lessons';
import { addSampleGuides } from './sampleGuides';
import { addPatientVideos } from './samplePatientVideos';

const HOUR = 3_600_000;

type CourseRow = [
  id: string,
  en: string,
  zh: string,
  cover: string,
  tagIds: string[],
  views: number,
  more: Partial<CourseSummary>,
];

/** A live course begins in so many hours, or began that long ago. */
const live = (startsIn: number, SubscribeNumber: number, lasts = 1.5): Partial<CourseSummary> => ({
  BroadCastType: BROAD_CAST_TYPE.Live,
  LiveStartDate: Date.now() + startsIn * HOUR,
  LiveEndDate: Date.now() + (startsIn + lasts) * HOUR,
  SubscribeNumber,
});
const recorded = (clips: number, Protected = false): Partial<CourseSummary> => ({
  BroadCastType: BROAD_CAST_TYPE.Record,
  Files: Array.from({ length: clips }, (_, index) => ({ kqvId: `clip-${index + 1}` })),
  Protected,
});

const courseRows = (): CourseRow[] => [
  [
    'course-older-patients',
    'Surgery at eighty: preparing older patients and their families',
    '八十岁的手术：和患者、家属一起做准备',
    'ward-preparing.jpg',
    ['geriatrics', 'perioperative-care'],
    1840,
    live(-0.5, 412, 72),
  ],
  [
    'course-neuropathic',
    'Questions and answers on neuropathic pain',
    '神经病理性疼痛答疑',
    'nerve-questions.jpg',
    ['pain-medicine', 'neurology'],
    0,
    live(27, 268),
  ],
  [
    'course-first-visit',
    'The first ten minutes of a first visit',
    '初诊的前十分钟',
    'clinic-first-visit.jpg',
    ['communication', 'general-practice'],
    0,
    live(76, 153),
  ],
  [
    'course-night-team',
    'Night teams: handing over without losing anybody',
    '夜班团队：交班不掉队',
    'night-team.jpg',
    ['night-shift', 'emergency'],
    2960,
    live(-50, 530),
  ],
  [
    'course-walk-again',
    'From bed to stairs: the first week after joint replacement',
    '从病床到楼梯：关节置换术后第一周',
    'walk-stairs.jpg',
    ['rehabilitation', 'orthopedics'],
    3215,
    live(-120, 377),
  ],
  [
    'course-probe',
    'Probe, screen, neighbours: seeing nerves with ultrasound',
    '探头、屏幕与邻居：看见神经',
    'ultrasound-course.jpg',
    ['regional-blocks', 'ultrasound'],
    5120,
    recorded(6, true),
  ],
  [
    'course-plain-words',
    'Plain words for difficult findings',
    '把难懂的结果说明白',
    'clinic-plain-words.jpg',
    ['communication', 'patient-education'],
    4380,
    recorded(4),
  ],
  [
    'course-paper',
    'Reading a paper in twenty minutes',
    '二十分钟读完一篇论文',
    'library-paper.jpg',
    ['research', 'medical-english'],
    2745,
    recorded(3),
  ],
  [
    'course-headache-diary',
    'What headache diaries tell us',
    '头痛日记里的秘密',
    'headache-course.jpg',
    ['headache', 'neurology'],
    1968,
    recorded(2),
  ],
];

/** Who presents a lesson, where it is one of the experts. */
const experts: Record<string, string> = {
  'course-neuropathic': 'gu-mingzhe',
  'course-probe': 'gu-mingzhe',
  'course-plain-words': 'shen-ruolan',
  'course-walk-again': 'luo-cheng',
};

export function addSampleLessons() {
  for (const [kqvId, en, zh, PreviewFileName, tagIds, ViewCount, more] of courseRows()) {
    courses.put(kqvId, {
      tagIds,
      expertId: experts[kqvId],
      summary: { kqvId, Title: { en, zh }, PreviewFileName, ViewCount, ...more },
    });
  }
  addPatientVideos();
  addSampleGuides();
}
