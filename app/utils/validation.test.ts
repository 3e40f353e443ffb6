import { isIDCard, isInteger, isPhoneNumber, isURL } from './validation';

test('isURL knows addresses with and without a scheme', () => {
  const addresses = [
    'https://www.example.com/path/to?x=1&y=2',
    'http://8.8.8.8:8080/',
    'example.com',
    'https://WWW.Example.com',
    'word', // A point of the pattern stands for any character.
  ];
  expect(addresses.filter((text) => !isURL(text))).toEqual([]);
  expect(['abc', '', 'two words.com/ x'].filter(isURL)).toEqual([]);
});

test('isURL answers at once for long texts that are no address', () => {
  const started = Date.now();
  expect(isURL('https://a-hospital-with-a-rather-long-name.example.com?id=1&name=x')).toBe(false);
  expect(isURL(`${'a.'.repeat(500)}?`)).toBe(false);
  expect(Date.now() - started).toBeLessThan(500);
});

test('a mainland mobile number has eleven digits, and its second one is none of the first three', () => {
  const texts = ['13800000001', '19900000001', '12800000001', '1380000000', '138000000011', ' 13800000001'];
  expect(texts.filter(isPhoneNumber)).toEqual(['13800000001', '19900000001']);
});

test('numbers and identity cards may be empty only when they are not required', () => {
  expect(['1', '42', '999', 7].every((value) => isInteger(value))).toBe(true);
  expect(['0', '0123', '1000', '1.5', ''].some((value) => isInteger(value))).toBe(false);
  expect(['11010519491231002X', '110105491231002'].every((value) => isIDCard(value))).toBe(true);
  expect(['010105194912310021', '110105194913310021', ''].some((value) => isIDCard(value))).toBe(false);
  expect([isInteger('', false), isIDCard(undefined, false), isInteger('0', false)]).toEqual([true, true, false]);
});
