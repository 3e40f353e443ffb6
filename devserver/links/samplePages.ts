import type { WebPage } from '../webSite/page';

interface SamplePage extends WebPage {
  description: string;
}

/** Pages to post links to, by the last piece of their address. */
export const samplePages: Record<string, SamplePage | undefined> = {
  'home-blood-pressure': {
    title: 'Measuring blood pressure at home: what patients get wrong',
    description: 'Seven common mistakes, and a page to print and hand out.',
    text: 'Rest for five minutes, both feet on the floor, the arm at the height of the heart. Take two readings a minute apart, in the morning before any medicine and in the evening before the meal, for seven days.',
  },
  'night-shift': {
    title: '夜班医生如何保持清醒',
    description: '十位住院医师的经验：小睡、灯光与饮食。',
    text: '夜班开始前小睡九十分钟；前半夜保持明亮的灯光；凌晨三点以后不再喝咖啡。下班路上戴墨镜，回家后尽快入睡。',
  },
  'hand-hygiene': {
    title: 'Clean hands on the ward: one year, four small changes',
    description: 'How a surgical ward went from 54 to 91 percent.',
    text: 'Dispensers within reach of every bed, a reminder on the chart trolley, a weekly figure on the door, and a head nurse who asks.',
  },
};
