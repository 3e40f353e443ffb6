import { getObjProperty, inEitherLanguage } from './byLanguage';

test('names that are one text or a record of texts', () => {
  const values = ['text', { en: 'Name' }, { zh: '名' }, null, undefined, 5];
  expect(values.map((value) => getObjProperty(value, 'en'))).toEqual(['text', 'Name', '', '', '', '']);
  expect(values.map((value) => inEitherLanguage(value, 'en'))).toEqual(['text', 'Name', '名', '', '', '']);
});
