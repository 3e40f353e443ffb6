import { fileNameFromAddress } from './fileNameFromAddress';

test.each([
  ['https://host/a/b.png?x=1/2', 'b.png'],
  ['https://host/%E5%9B%BE%201.png#top', '图 1.png'],
  ['https://host/a/..%2F..%2Fb.png', '.._.._b.png'],
  ['https://host/a%5Cb%00.png', 'a_b_.png'],
  ['https://host/100%.png', '100%.png'],
])('%s is stored as %s', (address, name) => expect(fileNameFromAddress(address)).toBe(name));

test.each(['https://host/', 'https://host/a/%2E%2E', '..'])('%s gets a fresh name', (address) =>
  expect(fileNameFromAddress(address)).toMatch(/^\d+$/),
);
