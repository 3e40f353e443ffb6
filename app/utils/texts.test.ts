import { covertResponseToJSON, getByteSplitString, getSpecification, hashCode, joinedName, lengthOf } from './texts';
import { extractUrl, getQueryStringParameter } from './webAddresses';

test('texts are cut to a width, never through a character', () => {
  expect(getByteSplitString('a'.repeat(60))).toHaveLength(60);
  expect(getByteSplitString('中'.repeat(31))).toBe('中'.repeat(30));
  expect(getByteSplitString('中文字符宽度', 10)).toBe('中文字符宽');
  expect(getByteSplitString('abc😀', 6)).toBe('abc');
  expect(getByteSplitString('abc😀', 7)).toBe('abc😀');
  expect(getByteSplitString(undefined)).toBe('');
});

test('a character counts once, however the phone stores it', () => {
  expect(lengthOf('𠮷😀', 2)).toEqual({ characters: 2, most: 2, isTooLong: false });
});

test('a Chinese name begins with the family name', () => {
  expect([joinedName('伟', '王'), joinedName('Claire', 'Moreau')]).toEqual(['王伟', 'Claire Moreau']);
});

test('a text always gives the same digit', () => {
  expect([hashCode(''), hashCode('a'), hashCode('ab'), hashCode('a longer text 中文')]).toEqual([0, 7, 5, 3]);
  expect(hashCode(undefined)).toBeNaN();
});

test('packs and answers', () => {
  const drug = { Dosage: 0.5, DosageUnit: 'g', Amount: 12, AmountUnit: '片' };
  expect(getSpecification(drug)).toBe('0.5g * 12片');
  expect(getSpecification({ ...drug, PackNumber: 2, PackUnit: '盒' })).toBe('0.5g * 12片 * 2盒');
  expect([covertResponseToJSON('{"a":1}'), covertResponseToJSON('a')]).toEqual([{ a: 1 }, 'a']);
});

test.each([
  [
    'see https://example.com/a?b=1#c now, or FTP://files.example.org.',
    ['https://example.com/a?b=1#c', 'FTP://files.example.org.'],
  ],
  ['http://user:secret@医院.中国:8080/x', ['http://user:secret@医院.中国:8080/x']],
  ['http://8.8.8.123/x http://223.255.255.254', ['http://8.8.8.123/x', 'http://223.255.255.254']],
  ['http://10.0.0.1 http://127.0.0.1 http://192.168.1.1 http://172.20.0.1 http://169.254.1.1 http://224.1.1.1', null],
  ['example.com http://localhost http://-a.com http://a.b', null],
])('the web addresses of "%s"', (text, found) => {
  expect(extractUrl(text)?.slice() ?? null).toEqual(found);
});

test('a long address without an end is read at once', () => {
  const started = Date.now();
  extractUrl(`http://${'a'.repeat(5000)}`);
  extractUrl(`http://${'a-'.repeat(2500)}`);
  expect(Date.now() - started).toBeLessThan(500);
});

test('one parameter of an address', () => {
  const address = 'https://a.example/?xid=0&id=%201&ids[]=2&id=3#id=4';
  expect(['id', 'ids[]', 'i.', 'd'].map((name) => getQueryStringParameter(name, address))).toEqual([
    '%201',
    '2',
    '',
    '',
  ]);
});
