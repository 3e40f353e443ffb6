import { readTime, writeTime } from './timeAnswer';

test.each([
  ['7小时30分钟', { hours: '8' }, '8小时30分钟'],
  ['7小时30分钟', { hours: '' }, '0小时30分钟'],
  ['7小时30分钟', { minutes: ' ' }, '7小时0分钟'],
  ['7小时30分钟', { minutes: '75' }, ''],
  ['7.5小时0分钟', {}, ''],
  ['7小时0分钟', { hours: '' }, ''],
  ['7小时0分钟', { hours: '0' }, '0小时0分钟'],
  ['', { hours: 'x' }, ''],
  ['', { minutes: '5' }, '0小时5分钟'],
])('%s becomes with %j: %s', (held, typed, answer) => {
  expect(writeTime({ QuestionStyle: 'HourMinutesChoice' }, { ...readTime(held), ...typed })).toBe(answer);
});
