/** What the server counts of a member's learning, in the order of rings and legends. */
export const SUMMARY_FIELDS = {
  SearchCounts: {
    key: 'SearchCounts',
    color: '#43C6C2',
    fillColor: 'rgba(67, 198, 194, 0.4)',
    bgColor: 'rgba(67, 198, 194, 0.1)',
    name: { en: 'Searches', zh: '搜索次数' },
    unit: { en: 'times', zh: '次' },
  },
  ReadCounts: {
    key: 'ReadCounts',
    color: '#7069E8',
    fillColor: 'rgba(112, 105, 232, 0.4)',
    bgColor: 'rgba(112, 105, 232, 0.1)',
    name: { en: 'Readings', zh: '阅读专题' },
    unit: { en: 'times', zh: '次' },
  },
  TotalTime: {
    key: 'TotalTime',
    color: '#FAA571',
    fillColor: 'rgba(250, 165, 113, 0.4)',
    bgColor: 'rgba(250, 165, 113, 0.1)',
    name: { en: 'Duration', zh: '学习时长' },
    unit: { en: 'mins', zh: '分钟' },
  },
} as const;

export type SummaryField = keyof typeof SUMMARY_FIELDS;
