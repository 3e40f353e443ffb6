import { contactError, isComplete, toFields, toForm } from './opportunityFields';

const talk = { ...toFields(null), type: 'Speech', title: 'Sleep', content: 'An evening', specialtyIds: ['pain'] };
const days = { startDate: '2026-09-01', endDate: '2026-09-02' };
const place = { Country: { en: 'Singapore' }, State: {}, City: {} };

test.each([
  ['a talk', talk, true],
  ['a talk without a specialty', { ...talk, specialtyIds: [] }, false],
  ['a conference without a place', { ...talk, ...days, type: 'Conference' }, false],
  ['a conference in a country without states', { ...talk, ...days, place, type: 'Conference' }, true],
])('%s: complete is %j', (_, fields, complete) => expect(isComplete(fields)).toBe(complete));

test('a conference keeps its days on the way to the server and back; a talk has none', () => {
  const conference = { ...talk, ...days, place, type: 'Conference' };
  const form = toForm(conference, 'haiyun');
  expect(toFields(form)).toMatchObject(days);
  expect(new Date(form.StartDate!).toISOString()).toBe('2026-09-01T12:00:00.000Z');
  expect(toForm({ ...conference, type: 'Speech' }, 'haiyun')).not.toHaveProperty('StartDate');
});

test.each([
  ['', '', true],
  ['lin@haiyun', '', false],
  ['lin@haiyun.org', '13800000001', true],
  ['visitors+2027@haiyun.health ', '+86 138 0000 0001', true],
  ['', '10800000001', false],
  ['', '1380000000', false],
  ['', '+1 312 555 0142', true],
  ['', '(312) 555-0142', true],
  ['', '555-014', false],
])('the contact "%s" "%s" is right: %j', (email, phone, isRight) =>
  expect(contactError({ ...talk, email, phone }) === undefined).toBe(isRight),
);
