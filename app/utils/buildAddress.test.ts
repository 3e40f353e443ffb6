import { build } from './buildAddress';

it.each([
  [{ path: 'a', query: { x: 1, y: null } }, '/a?x=1'],
  [
    { base: 'https://h.org//', path: '/a/', query: { q: 'B#12 & 50%+?' } },
    'https://h.org/a?q=B%2312%20%26%2050%25%2B%3F',
  ],
  [{ base: 'http://h.org', path: 'a?b=1', query: { c: '中' } }, 'http://h.org/a?b=1&c=%E4%B8%AD'],
  [{ base: 'https://h.org', path: '/#!/a/#b' }, 'https://h.org/#!/a#b'],
  [{ base: 'file:////data', path: 'a' }, 'file:///data/a'],
])('joins %j', (parts, address) => {
  expect(build(parts)).toBe(address);
});
