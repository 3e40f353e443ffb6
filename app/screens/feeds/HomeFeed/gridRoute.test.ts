/*
 * Checks when routeDataOf adds the encoded username to an address.
 */
import { routeDataOf } from './gridRoute';

const open = (url: string, AppCountry = 'USA') =>
  routeDataOf({ kqvId: '1', RouteData: { url, id: 7 } }, { AppCountry, username: 'a&b@c.org' });

// Only a setName parameter with a value counts, even behind an escaped ampersand; an empty one or
// a mere path does not.
test.each([
  ['https://x.org/?setName=1', '&username=a%26b%40c.org'],
  ['https://x.org/?page=2&amp;setName=1', '&username=a%26b%40c.org'],
  ['https://x.org/?setName=', ''],
  ['https://x.org/setName', ''],
])('%s is continued by "%s" abroad, and never in China', (url, added) => {
  expect(open(url)).toEqual({ url: url + added, id: 7 });
  expect(open(url, 'China')).toEqual({ url, id: 7 });
});
