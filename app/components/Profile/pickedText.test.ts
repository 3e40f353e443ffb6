import { pickedText } from './pickedText';

const boston = { city: { en: 'Boston', zh: '波士顿' }, state: { en: 'Massachusetts' } };
const doctor = { Name: { en: 'Doctor', zh: '医生' } };

test.each([
  ['a text', 'typed', 'typed'],
  ['nothing', undefined, ''],
  ['an empty record', {}, ''],
  ['a list', [doctor, { Name: 'Nurse' }], 'Doctor, Nurse'],
  ['several picked', { multiple: true, data: [doctor] }, 'Doctor'],
  ['several, but none picked', { multiple: true }, ''],
  ['a typed name', { userInput: true, item: { Name: 'City Hospital' } }, 'City Hospital'],
  ['a place in the USA', { country: { en: 'USA' }, ...boston }, 'Boston Massachusetts USA'],
  ['a place elsewhere', { country: { en: 'Canada' }, ...boston }, 'Canada Massachusetts Boston'],
  ['a place without a state', { country: { en: 'Canada' }, city: boston.city }, 'Canada  Boston'],
  ['a record with a text to show', { item: { ...doctor, DisplayText: { en: 'Dr.' } } }, 'Dr.'],
  ['a record with a name', { item: doctor }, 'Doctor'],
  ['a plain record', { item: { en: 'Boston' } }, 'Boston'],
])('%s', (_, result, text) => {
  expect(pickedText(result, 'en')).toBe(text);
});
