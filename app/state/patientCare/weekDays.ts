/** The week days of a doctor's schedule, Monday first. */
export const WEEK_DAY_TYPE = {
  Monday: { zh: '周一', en: 'Monday' },
  Tuesday: { zh: '周二', en: 'Tuesday' },
  Wednesday: { zh: '周三', en: 'Wednesday' },
  Thursday: { zh: '周四', en: 'Thursday' },
  Friday: { zh: '周五', en: 'Friday' },
  Saturday: { zh: '周六', en: 'Saturday' },
  Sunday: { zh: '周日', en: 'Sunday' },
} as const;
export type WeekDay = keyof typeof WEEK_DAY_TYPE;
