import { BROAD_CAST_TYPE } from '../../app/state/academy/courseTypes';
import { courses } from './lessons';

type Row = [
  id: string,
  en: string,
  zh: string,
  cover: string,
  tagId: 'exercise-videos' | 'medicine-videos',
  length: [minutes: number, seconds: number],
  expertId?: string,
];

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

export function addPatientVideos() {
  for (const [kqvId, en, zh, PreviewFileName, tagId, [minutes, seconds], expertId] of rows) {
    courses.put(kqvId, {
      tagIds: [tagId],
      expertId,
      isForPatients: true,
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
