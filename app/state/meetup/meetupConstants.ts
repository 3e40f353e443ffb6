/** A page of meetups. */
export const DefaultTake = 20;

export const MEETING_MONTHS = [
  { zh: '一月', en: 'Jan' },
  { zh: '二月', en: 'Feb' },
  { zh: '三月', en: 'Mar' },
  { zh: '四月', en: 'Apr' },
  { zh: '五月', en: 'May' },
  { zh: '六月', en: 'Jun' },
  { zh: '七月', en: 'Jul' },
  { zh: '八月', en: 'Aug' },
  { zh: '九月', en: 'Sep' },
  { zh: '十月', en: 'Oct' },
  { zh: '十一月', en: 'Nov' },
  { zh: '十二月', en: 'Dec' },
] as const;
