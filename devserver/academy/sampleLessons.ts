/*
 * Fills the development server with sample lessons. `courseRows` gives the cards of the courses,
 * `coursePage` supplies what their own pages show, and `addSampleLessons` joins the two by id and
 * stores them with the presenting expert. It then has the patient videos and the guides added, so
 * this one call provides all the academy's samples. Live courses are placed relative to the
 * current time, so the set holds running, coming and finished ones whenever it is built.
 */
import { BROAD_CAST_TYPE } from '../../app/state/academy/courseTypes';
import type { CourseSummary } from '../../app/state/academy/courseSummary';
import { HOUR } from '../../app/utils/timeSpans';
import { courses } from './lessons';
import { coursePage } from './sampleCoursePages';
import { addSampleGuides } from './sampleGuides';
import { addPatientVideos } from './samplePatientVideos';

/**
 * `more` holds what depends on the kind of course, from `live` or `recorded`, and may add further
 * summary fields such as `Protected`.
 */
type CourseRow = [
  id: string,
  en: string,
  zh: string,
  cover: string,
  tagIds: string[],
  views: number,
  more: Partial<CourseSummary>,
];

/** A live course. `startsIn` is in hours, and negative when the course has begun already. */
const live = (startsIn: number, SubscribeNumber: number, lasts = 1.5): Partial<CourseSummary> => ({
  BroadCastType: BROAD_CAST_TYPE.Live,
  LiveStartDate: Date.now() + startsIn * HOUR,
  LiveEndDate: Date.now() + (startsIn + lasts) * HOUR,
  SubscribeNumber,
});
/**
 * Shared by several rows. A row that needs more spreads it into a new object, so the others stay
 * unaffected.
 */
const recorded: Partial<CourseSummary> = { BroadCastType: BROAD_CAST_TYPE.Record };

/**
 * A function and not a constant, so that the clock is read when the samples are added. `live(-0.5,
 * 412, 72)` began half an hour ago and runs for another 71.5 hours; `live(1 / 6, 86)` starts in
 * ten minutes and ends in 100; `live(-50, 530)` ended 48.5 hours ago. Courses that have not begun
 * have 0 views.
 */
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
    'course-ward-round',
    'A ward round in ten minutes a bed',
    '每床十分钟的查房',
    'ward-round.jpg',
    ['communication', 'geriatrics'],
    0,
    live(1 / 6, 86),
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
    { ...recorded, Protected: true },
  ],
  [
    'course-plain-words',
    'Plain words for difficult findings',
    '把难懂的结果说明白',
    'clinic-plain-words.jpg',
    ['communication', 'patient-education'],
    4380,
    recorded,
  ],
  [
    'course-paper',
    'Reading a paper in twenty minutes',
    '二十分钟读完一篇论文',
    'library-paper.jpg',
    ['research', 'medical-english'],
    2745,
    recorded,
  ],
  [
    'course-headache-diary',
    'What headache diaries tell us',
    '头痛日记里的秘密',
    'headache-course.jpg',
    ['headache', 'neurology'],
    1968,
    { ...recorded, RequirePermission: 'HeadacheVideoControl' },
  ],
  [
    'course-consent',
    'Consent without a rush: how to explain an operation to somebody who is in pain, has slept badly, hears little and would rather leave every decision to the family',
    '不慌不忙的知情同意：面对疼痛、失眠、听力不佳、希望由家属做全部决定的患者，怎样把手术讲明白',
    'clinic-consent.jpg',
    ['communication', 'perioperative-care'],
    1207,
    recorded,
  ],
  [
    'course-cold-hands',
    'Cold hands in the clinic',
    '门诊里的手脚冰凉',
    '',
    ['neurology', 'pain-medicine'],
    96,
    recorded,
  ],
];

/** Who presents a lesson, where it is one of the experts. */
const experts: Record<string, string> = {
  'course-neuropathic': 'gu-mingzhe',
  'course-probe': 'gu-mingzhe',
  'course-plain-words': 'shen-ruolan',
  'course-walk-again': 'luo-cheng',
  'course-consent': 'shen-ruolan',
  'course-ward-round': 'lin-yue',
};

export function addSampleLessons() {
  for (const [kqvId, en, zh, PreviewFileName, tagIds, ViewCount, more] of courseRows()) {
    const page = coursePage(kqvId);
    // The summary gets only the lengths of the clips; titles, captions and attachments stay on the
    // page. Without clips this is undefined.
    const Files = page.Files?.map(({ Length }) => ({ Length }));
    // `more` is spread last, so a field given there wins over the ones before it. A course that is
    // not in `experts` is stored with an undefined `expertId`. A password stays in `page` and is
    // not copied into the summary.
    courses.put(kqvId, {
      tagIds,
      expertId: experts[kqvId],
      summary: { kqvId, Title: { en, zh }, PreviewFileName, ViewCount, Files, ...more },
      page,
    });
  }
  // These go into the same `courses` collection, marked with `isForPatients`. Their ids begin with
  // 'video-' and so cannot collide with those of the courses above.
  addPatientVideos();
  addSampleGuides();
}
