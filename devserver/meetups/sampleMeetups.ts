import { HOUR } from '../../app/utils/timeSpans';
import { accounts } from '../accounts/accounts';
import type { Department } from '../people/departments';
import { chances } from '../pictures/brush';
import { both, type Texts } from '../texts';
import { meetups, type StoredMeetup } from './meetups';

interface SampleMeetup {
  id: string;
  title: Texts;
  text: Texts;
  /** In days from today, below zero for one that is over. */
  startsIn: number;
  /** The hour of its beginning; without one it has days only. */
  at?: number;
  /** In hours, or in days when it has days only. */
  lasts: number;
  place?: [state: Texts | undefined, city: Texts];
  departments?: Department[];
  mainTag?: string;
  interested?: number;
}

const jiangsu: Texts = ['Jiangsu', '江苏'];
const shanghai: SampleMeetup['place'] = [undefined, ['Shanghai', '上海']];
const nanjing: SampleMeetup['place'] = [jiangsu, ['Nanjing', '南京']];
const suzhou: SampleMeetup['place'] = [jiangsu, ['Suzhou', '苏州']];
const chengdu: SampleMeetup['place'] = [
  ['Sichuan', '四川'],
  ['Chengdu', '成都'],
];

const sampleMeetups: SampleMeetup[] = [
  {
    id: 'meetup-blocks',
    title: ['Evening meeting: regional blocks, live on screen', '晚间沙龙：神经阻滞现场演示'],
    text: [
      '<p>Three blocks, one probe and a camera above the table. Bring your questions; the probe goes round afterwards.</p><h3>Programme</h3><ul><li>18:30 Tea and name tags</li><li>19:00 Interscalene block: finding the window</li><li>19:40 The fascia iliaca block for hip fractures</li><li>20:20 What we got wrong: two honest cases</li></ul><p>Free for members. Please bring your hospital badge.</p>',
      '<p>三种阻滞、一把探头，一台对准手术台的摄像机。带上您的问题，演示结束后大家轮流上手。</p><h3>日程</h3><ul><li>18:30 茶歇与签到</li><li>19:00 肌间沟阻滞：找到那扇窗</li><li>19:40 髋部骨折的髂筋膜阻滞</li><li>20:20 我们做错过什么：两个坦诚的病例</li></ul><p>会员免费参加，请携带工作证。</p>',
    ],
    startsIn: 9,
    at: 18.5,
    lasts: 3,
    place: shanghai,
    departments: ['anesthesia', 'pain', 'orthopedics'],
    mainTag: 'regional-blocks',
    interested: 14,
  },
  {
    id: 'meetup-community',
    title: ['Community medicine breakfast', '社区医学早餐会'],
    text: [
      '<p>Soy milk, dough sticks and one hard question from everyday practice. This time: the patient with eleven medicines.</p>',
      '<p>豆浆、油条，加一个来自日常门诊的难题。本期：同时服用十一种药的患者。</p>',
    ],
    startsIn: 16,
    at: 7.5,
    lasts: 1.5,
    place: nanjing,
    interested: 6,
  },
  {
    id: 'meetup-congress',
    title: [
      'River Delta Pain Congress: from the first acute pain to the last stubborn one, with courses for residents',
      '江海疼痛医学大会：从急性疼痛到顽固性疼痛，另设住院医师培训班',
    ],
    text: [
      '<p>Three days, forty speakers, and a quiet room for those who need one. Abstracts can be handed in until four weeks before.</p>',
      '<p>三天会期，四十位讲者，还有一间供您休息的安静房间。会前四周截止投稿。</p>',
    ],
    startsIn: 24,
    lasts: 3,
    place: suzhou,
    departments: ['pain', 'anesthesia', 'neurology', 'rehabilitation', 'oncology'],
    mainTag: 'pain-medicine',
    interested: 21,
  },
  {
    id: 'meetup-night',
    title: ['Night shift round table', '夜班圆桌会'],
    text: [
      '<p>Online, cameras optional. How do your teams hand over at two in the morning?</p>',
      '<p>线上进行，可不开摄像头。凌晨两点，您的团队如何交班？</p>',
    ],
    startsIn: 0,
    at: 20,
    lasts: 1,
  },
  {
    id: 'meetup-walk',
    title: ['Walking again: workshop for ward teams', '重新行走：病房团队工作坊'],
    text: [
      '<p>Physiotherapists and surgeons practise the first evening after joint replacement together.</p>',
      '<p>康复师与外科医生一起演练关节置换术后的第一个夜晚。</p>',
    ],
    startsIn: -12,
    at: 9,
    lasts: 7,
    place: chengdu,
    departments: ['orthopedics', 'rehabilitation'],
    mainTag: 'rehabilitation',
    interested: 9,
  },
  {
    id: 'meetup-headache',
    title: ['Headache diaries: what we learnt from a thousand pages', '头痛日记：从一千页里学到的事'],
    text: [
      '<p>A look back at two years of diaries, with the nurses who read them.</p>',
      '<p>与读过这些日记的护士一起，回顾两年的记录。</p>',
    ],
    startsIn: -48,
    at: 14,
    lasts: 2,
    place: shanghai,
    departments: ['neurology', 'pain'],
    interested: 4,
  },
];

const rounds: Texts[] = [
  ['a shoulder that will not lift', '抬不起来的肩膀'],
  ['the cough that was a medicine', '原来是药物引起的咳嗽'],
  ['numb feet and a normal scan', '麻木的双脚与正常的影像'],
  ['pain after shingles', '带状疱疹之后的疼痛'],
  ['a back that stopped an athlete', '让运动员停下来的腰'],
  ['three falls in one month', '一个月里摔倒三次'],
];

/** Each month has its rounds, so that there is something whichever month is looked at. */
const monthlyRounds = (): SampleMeetup[] =>
  Array.from({ length: 26 }, (_, place) => {
    const today = new Date();
    const [en, zh] = rounds[place % rounds.length];
    const day = new Date(today.getFullYear(), today.getMonth() + place - 1, 5 + ((place * 7) % 20));
    return {
      id: `meetup-rounds-${place}`,
      title: [`Monthly case round: ${en}`, `每月病例讨论：${zh}`],
      text: ['<p>One case, forty minutes, no slides.</p>', '<p>一个病例，四十分钟，不用幻灯片。</p>'],
      startsIn: Math.round((day.getTime() - new Date().setHours(0, 0, 0, 0)) / (24 * HOUR)),
      at: 12.5,
      lasts: 1,
      place: place % 2 ? nanjing : shanghai,
      departments: ['pain', 'general'],
      interested: place % 5,
    };
  });

function stored({ id, startsIn, at, lasts, place, ...sample }: SampleMeetup): StoredMeetup {
  const start = new Date();
  start.setDate(start.getDate() + startsIn);
  start.setHours(0, (at ?? 0) * 60, 0, 0);
  const startsAt = start.getTime();
  const [state, city] = place ?? [];
  const chance = chances(`${id} followers`);
  const members = accounts
    .filter(({ profile }) => !profile.IsVisitor && Boolean(profile.UserPersonal?.DisplayName))
    .map((account) => ({ id: account.id, place: chance() }))
    .sort((one, other) => one.place - other.place);
  return {
    id,
    titles: both(sample.title),
    texts: both(sample.text),
    startsAt,
    // The last day counts as well.
    endsAt: startsAt + (at === undefined ? (lasts - 1) * 24 + 23 : lasts) * HOUR,
    HourMinuteSelected: at !== undefined,
    ...(city && { Country: { en: 'China', zh: '中国' }, State: state && both(state), City: both(city) }),
    IncludeAllDepartments: !sample.departments,
    departments: sample.departments ?? [],
    mainTagId: sample.mainTag,
    // Lin Yue is interested in two of the meetups, so that she can still become interested in others.
    followers: members
      .slice(0, sample.interested ?? 0)
      .map((member) => member.id)
      .filter((memberId) => memberId !== 'lin-yue')
      .concat(id === 'meetup-congress' || id === 'meetup-headache' ? 'lin-yue' : []),
  };
}

/** The feed tells of some. */
export const sampleMeetup = (id: string) => stored(sampleMeetups.find((sample) => sample.id === id)!);

export function addSampleMeetups() {
  for (const sample of [...sampleMeetups, ...monthlyRounds()]) meetups.put(sample.id, stored(sample));
}
