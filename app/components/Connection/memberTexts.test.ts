import { positionLine } from './memberTexts';

const named = (en: string) => ({ Name: { en } });

test.each([
  [{}, ''],
  [{ Department: named('Pain') }, 'Pain'],
  [{ Position: { en: 'Resident' } }, 'Resident'],
  [{ Department: named('Pain'), Position: { en: 'Resident' } }, 'Pain · Resident'],
  [{ SubDepartment: named('Headache'), Position: { en: 'Resident' } }, 'Headache · Resident'],
  [{ Department: named('Pain'), SubDepartment: named('Headache') }, 'Pain / Headache'],
])('the position of %j', (member, line) => {
  expect(positionLine(member, 'en')).toBe(line);
});
