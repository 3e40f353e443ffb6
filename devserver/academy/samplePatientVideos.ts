/*
 * Adds the sample videos for patients to the `courses` collection that the doctors' courses also
 * use, told apart by `isForPatients`. `rows` holds what the card shows and `about` the paragraph
 * for the page; `addPatientVideos` joins them by id. Each video is stored as a recorded course
 * with a single clip, so it has no start or end time.
 */
import { BROAD_CAST_TYPE } from '../../app/state/academy/courseTypes';
import type { Texts } from '../texts';
import { courses } from './lessons';

/**
 * A video has exactly one of the two tags, so `withTags` finds none when asked for both at once.
 * The length is a pair, minutes first, and the presenter may be left out.
 */
type Row = [
  id: string,
  en: string,
  zh: string,
  cover: string,
  tagId: 'exercise-videos' | 'medicine-videos',
  length: [minutes: number, seconds: number],
  expertId?: string,
];

/**
 * Being recordings, these depend on no clock, so a constant is enough here where the live courses
 * need a function.
 */
const rows: Row[] = [
  [
    'video-stairs',
    'Up and down the stairs with a new knee',
    '换膝后怎样上下楼梯',
    'walk-stairs-home.jpg',
    'exercise-videos',
    [4, 38],
    'luo-cheng',
  ],
  [
    'video-headache-diary',
    'Keeping a headache diary in one minute a day',
    '每天一分钟，记好头痛日记',
    'headache-pencil.jpg',
    'medicine-videos',
    [2, 5],
    'lin-yue',
  ],
  [
    'video-back-morning',
    'Five gentle movements for a stiff back in the morning',
    '晨起腰背僵硬：五个温和的动作',
    'spine-morning.jpg',
    'exercise-videos',
    [6, 12],
    'lin-yue',
  ],
  [
    'video-patch',
    'How to use a lidocaine patch',
    '利多卡因贴膏的正确用法',
    'medicine-patch.jpg',
    'medicine-videos',
    [3, 0],
  ],
  [
    'video-neck-desk',
    'A break for your neck at the desk',
    '办公桌前的颈部放松',
    'neck-break.jpg',
    'exercise-videos',
    [3, 47],
  ],
  [
    'video-breathing',
    'Breathing when the pain rises',
    '疼痛发作时的呼吸练习',
    'lungs-calm.jpg',
    'exercise-videos',
    [8, 30],
  ],
  [
    'video-pregabalin',
    'Starting a medicine for nerve pain: what to expect',
    '开始服用神经痛药物：您可能会遇到什么',
    'nerve-medicine.jpg',
    'medicine-videos',
    [5, 21],
    'gu-mingzhe',
  ],
  [
    'video-pendulum',
    'Pendulum exercises for a frozen shoulder',
    '肩周炎的钟摆练习',
    'shoulder-pendulum.jpg',
    'exercise-videos',
    [4, 9],
  ],
  [
    'video-constipation',
    'Strong painkillers without constipation',
    '服用强效止痛药，如何预防便秘',
    'food-fibre.jpg',
    'medicine-videos',
    [3, 33],
  ],
  [
    'video-sleep-evening',
    'A whole evening for better sleep, to listen along',
    '陪您一整晚：助眠放松音频课',
    'night-evening.jpg',
    'exercise-videos',
    [62, 15],
  ],
  [
    'video-first-visit',
    'Your first visit to the pain clinic',
    '第一次来疼痛门诊，需要准备什么',
    'clinic-welcome.jpg',
    'medicine-videos',
    [2, 44],
    'lin-yue',
  ],
];

/**
 * Each id in `rows` needs an entry here, English first and Chinese second. `addPatientVideos`
 * reads both texts without a check, so a missing entry would throw and stop the samples after it
 * from being added.
 */
const about: Record<string, Texts> = {
  'video-stairs': [
    'The good leg goes up first, the operated one goes down first. Hold the rail, and take your time.',
    '上楼先迈健侧腿，下楼先迈手术侧腿。扶好扶手，不用着急。',
  ],
  'video-headache-diary': [
    'When, how strong, which tablet: three marks a day are enough for your doctor to see the pattern.',
    '几点痛、有多痛、吃了什么药：每天三个记号，医生就能看出规律。',
  ],
  'video-back-morning': [
    'Done lying in bed and sitting on its edge. Stop a movement that sends pain into your leg.',
    '躺在床上和坐在床边就能做。如果某个动作让疼痛窜到腿上，请停下来。',
  ],
  'video-patch': [
    'On dry, healthy skin, for twelve hours at most, then twelve hours without one.',
    '贴在干燥、完好的皮肤上，最多十二小时，然后休息十二小时。',
  ],
  'video-neck-desk': ['Two minutes every hour, without leaving your chair.', '每小时两分钟，不用离开椅子。'],
  'video-breathing': [
    'Breathe out for longer than you breathe in. The pain may stay, but the tension goes.',
    '呼气比吸气更长。疼痛也许还在，但紧张会慢慢放松。',
  ],
  'video-pregabalin': [
    'Some dizziness and sleepiness are common in the first week. Do not drive until you know how you react, and never stop it all at once.',
    '第一周常会有些头晕、嗜睡。了解自己的反应之前请勿开车，也不要突然停药。',
  ],
  'video-pendulum': [
    'Let the arm hang and the body swing it. Five minutes, three times a day.',
    '手臂自然下垂，用身体带动它摆动。每次五分钟，每天三次。',
  ],
  'video-constipation': [
    'Begin on the first day: drink, move, eat fibre, and take the laxative that was prescribed.',
    '从用药第一天开始：多喝水、多活动、吃膳食纤维，并按医嘱服用通便药。',
  ],
  'video-sleep-evening': [
    'Put the phone beside the bed, dim the light and listen. You need not stay awake until the end.',
    '把手机放在床边，调暗灯光，静静地听。不必坚持听到最后。',
  ],
  'video-first-visit': [
    'Bring your reports and all the medicines that you take, and tell us what you would like to do again.',
    '带上检查报告和正在服用的所有药物，并告诉我们，您最想重新做到的是什么。',
  ],
};

/**
 * The steps repeat for each row: the length pair becomes seconds, the single tag a list, and the
 * paragraph an HTML page. For 'video-stairs' the pair 4 and 38 gives 60 * 4 + 38 = 278 seconds.
 */
export function addPatientVideos() {
  for (const [kqvId, en, zh, PreviewFileName, tagId, [minutes, seconds], expertId] of rows) {
    // The view count is made up from the seconds part of the length, so it varies between videos
    // but is the same at each start: 38 seconds give 366 views, 0 seconds give 100. The clip gets
    // an id of its own, derived from the video's. `page` has no `Files`; the clip is listed in the
    // summary alone.
    courses.put(kqvId, {
      tagIds: [tagId],
      expertId,
      isForPatients: true,
      page: { HtmlContent: { en: `<p>${about[kqvId][0]}</p>`, zh: `<p>${about[kqvId][1]}</p>` } },
      summary: {
        kqvId,
        Title: { en, zh },
        PreviewFileName,
        ViewCount: 100 + 7 * seconds,
        BroadCastType: BROAD_CAST_TYPE.Record,
        Files: [{ kqvId: `${kqvId}-clip`, Length: 60 * minutes + seconds }],
      },
    });
  }
}
