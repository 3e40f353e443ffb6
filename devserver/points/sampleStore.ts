/*
 * Fills the store with sample gifts, past orders and check-in days, and then settles the tasks
 * that sample members have finished. It has to run after the sample points, since one price is
 * read from a balance. The past orders are covered by an equal credit, so they leave that balance
 * as it was.
 */
import { DAY } from '../../app/utils/timeSpans';
import { dayBefore } from '../medicalEnglish/learners';
import { checkIns } from './checkIns';
import { addPoints, balanceOf } from './points';
import { addOrder, gifts } from './store';
import { settleSampleTasks } from './tasks';

type Gift = [picture: string, cost: number, en: string, zh: string];
const sampleGifts: Gift[] = [
  ['coffee', 60, 'Coffee voucher', '咖啡券'],
  ['notebook-pen', 50, 'Notebook', '笔记本'],
  ['cup-soda', 120, 'Insulated mug', '保温杯'],
  ['umbrella', 150, 'Folding umbrella', '折叠伞'],
  ['lamp-desk', 300, 'Desk lamp', '台灯'],
  [
    'book-heart',
    450,
    'Atlas of ultrasound-guided nerve blocks, third edition, with access to all films for a year',
    '《超声引导下神经阻滞图谱》第三版（附全年视频课程）',
  ],
  ['stethoscope', 0, 'Stethoscope', '听诊器'],
  ['headphones', 2400, 'Headphones', '降噪耳机'],
];

export function addSampleStore() {
  const now = Date.now();
  // Prices are fixed here, before the credit and the orders below touch the balance. A cost of 0
  // in the table stands for the balance itself, 877 after the sample points.
  const own = sampleGifts.map(([picture, cost, en, zh]) => {
    const file = `${picture}.png`;
    // One costs what the first sample member has, to the point.
    const PointCost = cost || balanceOf('lin-yue');
    const gift = { kqvId: `gift-${picture}`, Name: { en, zh }, PointCost, PreviewFileName: { en: file, zh: file } };
    return gifts.put(gift.kqvId, gift);
  });

  const ordered = Array.from({ length: 17 }, (_, place) => own[place % 4]);
  // The first four gifts cost 60, 50, 120 and 150, or 380 a round. Four rounds and one more coffee
  // voucher make 1580, which is credited first and then spent by the orders.
  const spent = ordered.reduce((sum, { PointCost }) => sum + PointCost, 0);
  addPoints('lin-yue', spent, { en: 'Points of earlier years', zh: '往年积分' }, now - 900 * DAY);
  ordered.forEach((gift, place) => {
    // A higher place is an older order: two are pending, the next three in processing and the
    // other twelve fulfilled. The oldest is 424 days old, well after the credit.
    const state = place < 2 ? 'Pending' : place < 5 ? 'Processing' : 'Fulfilled';
    addOrder('lin-yue', gift, state, now - (40 + place * 24) * DAY);
  });

  const days = (from: number, to: number) =>
    Array.from({ length: to - from + 1 }, (_, place) => dayBefore(from + place));
  // The days are put directly, without checkIn, so they earn no points. The three members show a
  // streak that waits for today, one of seven days that includes today, and one that broke
  // yesterday.
  checkIns.put('lin-yue', { days: days(1, 3) });
  checkIns.put('gu-mingzhe', { days: days(0, 6) });
  checkIns.put('chen-wei', { days: days(2, 5) });
  settleSampleTasks();
}
