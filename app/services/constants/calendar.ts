/** The span of the learning standings and statistics; the standings' tabs follow this order. */
export const TIME_UNIT = { Today: 'Today', Week: 'Week', Month: 'Month', Year: 'Year' } as const;

export const MOUNTH_ENUM = {
  zh: ['1月 /', '2月 /', '3月 /', '4月 /', '5月 /', '6月 /', '7月 /', '8月 /', '9月 /', '10月 /', '11月 /', '12月 /'],
  en: ['JAN. ', 'FEB. ', 'MAR. ', 'APR. ', 'MAY. ', 'JUN. ', 'JUL. ', 'AUG. ', 'SEPT. ', 'OCT. ', 'NOV. ', 'DEC. '],
} as const;

export const WEEK_ENUM = {
  zh: ['星期日', '星期一', '星期二', '星期三', '星期四', '星期五', '星期六'],
  en: ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY'],
} as const;

/** The tabs of the medical calendar, the latest month first. */
export const CALENDAR = [
  { Title: { zh: '十二月', en: 'Dec' }, id: 'Dec' },
  { Title: { zh: '十一月', en: 'Nov' }, id: 'Nov' },
  { Title: { zh: '十月', en: 'Oct' }, id: 'Oct' },
  { Title: { zh: '九月', en: 'Sept' }, id: 'Sept' },
  { Title: { zh: '八月', en: 'Aug' }, id: 'Aug' },
  { Title: { zh: '七月', en: 'Jul' }, id: 'Jul' },
  { Title: { zh: '六月', en: 'Jun' }, id: 'Jun' },
  { Title: { zh: '五月', en: 'May' }, id: 'May' },
  { Title: { zh: '四月', en: 'Apr' }, id: 'Apr' },
  { Title: { zh: '三月', en: 'Mar' }, id: 'Mar' },
  { Title: { zh: '二月', en: 'Feb' }, id: 'Feb' },
  { Title: { zh: '一月', en: 'Jan' }, id: 'Jan' },
] as const;
