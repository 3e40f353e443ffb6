/*
 * Fills the points centre with sample transactions, medals and awards. Times are set back from the
 * moment of the call, so the samples keep their age whenever it runs. The tables above hold the
 * texts, and addSamplePoints feeds them through addPoints, medals and award.
 */
import { DAY } from '../../app/utils/timeSpans';
import { addPoints, award, medals } from './points';

type Level = [icon: string, en: string, zh: string];
/**
 * The place of a level in its list is the number that award takes, so reordering levels changes
 * what members have earned.
 */
const sampleMedals: [id: string, en: string, zh: string, levels: Level[]][] = [
  [
    'reader',
    'Long Reader',
    '深度阅读',
    [
      ['book-open', 'Read 10 articles', '阅读 10 篇文章'],
      ['book-marked', 'Read 50 articles', '阅读 50 篇文章'],
      ['library', 'Read 200 articles', '阅读 200 篇文章'],
    ],
  ],
  ['night', 'Night Owl', '夜班之星', [['moon-star', 'Learn on 5 nights after 10 pm', '5 个夜晚在 22 点后学习']]],
  ['words', 'Word Collector', '词汇收藏家', [['languages', 'Learn 100 medical words', '学会 100 个医学词汇']]],
  ['helper', 'Good Colleague', '热心同行', [['hand-heart', 'Answer questions of colleagues', '回答同行的提问']]],
  ['case', 'Case Teller', '病例分享者', [['stethoscope', 'Share 3 cases', '分享 3 个病例']]],
  ['course', 'Front Row', '前排听众', [['presentation', 'Attend 12 live courses', '参加 12 场直播课程']]],
  ['guide', 'By the Book', '有章可循', [['scroll-text', 'Read 20 guidelines', '阅读 20 部指南']]],
  ['week', 'Seven in a Row', '七日连签', [['calendar-check', 'Check in on 7 days in a row', '连续签到 7 天']]],
  ['host', 'Host', '东道主', [['users', 'Invite 3 colleagues', '邀请 3 位同行']]],
];

/**
 * Days may be fractions, which settles the order within a day: 2.2 sorts as older than 2. Points
 * below zero are spending, and 0 leaves a note without changing the balance.
 */
type Note = [days: number, points: number, en: string, zh: string];
const notes: Note[] = [
  [1, 1, 'Daily check-in', '每日签到'],
  [2, 1, 'Daily check-in', '每日签到'],
  [2.2, 20, 'Shared a case', '分享病例'],
  [3, -300, 'Gift: desk lamp', '兑换礼品：台灯'],
  [5, 5, 'Check-in on the seventh day', '连续签到第七天'],
  [6, 50, 'A colleague whom you invited has been verified', '您邀请的同行已通过认证'],
  [
    9,
    0,
    'Trial of the new points centre: no points this time, but thank you very much for the long list of remarks that you sent us',
    '积分中心内测：本次不计积分，感谢您发来的长长的意见清单，我们逐条读过了',
  ],
  [12, 10, 'Finished a course', '完成课程学习'],
  [15, 10, 'Finished a course', '完成课程学习'],
  [18, 100, 'Profile completed', '完善个人资料'],
  [20, 200, 'Identity verified', '完成身份认证'],
  [21, -50, 'Gift: notebook', '兑换礼品：笔记本'],
  [25, 20, 'First post', '首次发帖'],
  [26, 10, 'First comment', '首次评论'],
  [28, 300, 'Welcome to the practice', '开通执业服务奖励'],
  [30, 500, 'Welcome', '新人礼包'],
];

/**
 * A second call would add the transactions and awards again under new ids, while the medals are
 * put under their fixed ids.
 */
export function addSamplePoints() {
  const now = Date.now();
  // These notes add up to 877 points, which addSampleStore later reads as the price of one gift.
  for (const [days, points, en, zh] of notes) addPoints('lin-yue', points, { en, zh }, now - days * DAY);
  addPoints('chen-wei', 500, { en: 'Welcome', zh: '新人礼包' }, now - 30 * DAY);

  for (const [id, en, zh, levels] of sampleMedals) {
    medals.put(id, {
      id,
      name: { en, zh },
      levels: levels.map(([icon, titleEn, titleZh]) => ({
        IconFileName: `badge-${icon}.svg`,
        Title: { en: titleEn, zh: titleZh },
      })),
    });
  }
  award('lin-yue', 'reader', 0, now - 60 * DAY);
  // Levels count from 0, so this is "Read 50 articles". The wall shows this one, as the highest
  // level reached.
  award('lin-yue', 'reader', 1, now - 9 * DAY);
  award('lin-yue', 'helper', 0, now - 30 * DAY);
  award('lin-yue', 'night', 0, now - 12 * DAY);
  // The same level twice gives one medal with two recognition ids, and the later time, two days
  // ago, is shown.
  award('lin-yue', 'night', 0, now - 2 * DAY);
  // The first eight of the nine medals are given, which leaves only "host" unachieved for this
  // member.
  for (const [id] of sampleMedals.slice(0, 8)) award('gu-mingzhe', id, 0, now - 40 * DAY);
  award('xu-jiahe', 'night', 0, now - DAY);
}
