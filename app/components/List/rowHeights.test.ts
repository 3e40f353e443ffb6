import type { FlashListRef } from '@shopify/flash-list';
import { createRowHeights } from './rowHeights';

const HEIGHT = 50;

test.each([
  ['a row from further down goes to the top', 120, 'habcdefg', 170],
  ['a row in sight goes to the top', 120, 'dabcefgh', 120],
  ['a row above goes away', 120, 'acdefgh', 70],
  ['rows come below', 120, 'abcdefghij', 120],
  ['other rows take their place', 120, 'stuvwxyz', 120],
  ['a row goes to the top, where it is to be seen', 0, 'habcdefg', 0],
])('what is in sight stays there when %s', (_what, scrolled, after, expected) => {
  const places = [...'abcdefghij'].map((_, at) => ({ y: at * HEIGHT, height: HEIGHT, isHeightMeasured: true }));
  let offset = scrolled;
  const heights = createRowHeights<string>();
  heights.setList({
    getLayout: (index: number) => places[index],
    getAbsoluteLastScrollOffset: () => offset,
    getFirstItemOffset: () => 0,
    scrollToOffset: (to: { offset: number }) => void (offset = to.offset),
  } as unknown as FlashListRef<string>);
  for (const rows of ['abcdefgh', after]) {
    heights.note([...rows], (row) => row);
    heights.restore();
  }
  expect(offset).toBe(expected);
});
