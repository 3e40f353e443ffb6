import { getQueryParams } from './webAddresses';

test('the parameters of an address stay as they are written', () => {
  expect(getQueryParams('https://a.example/b?x=1&y=%20&x=2&flag')).toEqual({ x: '2', y: '%20', flag: undefined });
  expect([getQueryParams('x=1'), getQueryParams('')]).toEqual([{ x: '1' }, '']);
});
