import type { FlashListRef } from '@shopify/flash-list';
import { createRowHeights, scrollOnceDrawn } from './rowHeights';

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
  const list = {
    getLayout: (index: number) => places[index],
    getAbsoluteLastScrollOffset: () => offset,
    getFirstItemOffset: () => 0,
    scrollToOffset: (to: { offset: number }) => void (offset = to.offset),
  } as unknown as FlashListRef<string>;
  for (const rows of ['abcdefgh', after]) {
    heights.note([...rows], (row) => row);
    heights.setList(list);
    heights.restore();
    // The scene is frozen until the other rows are there.
    heights.setList(null);
  }
  expect(offset).toBe(expected);
});

test('a list scrolls once more after it was drawn, unless it was sent elsewhere meanwhile', () => {
  jest.useFakeTimers();
  const scrollToOffset = jest.fn();
  const list = { scrollToOffset } as unknown as FlashListRef<string>;
  scrollOnceDrawn(list);
  const [place, top] = [
    { offset: 900, animated: false },
    { offset: 0, animated: true },
  ];
  list.scrollToOffset(place);
  jest.runAllTimers();
  list.scrollToOffset(place);
  list.scrollToOffset(top);
  jest.runAllTimers();
  expect(scrollToOffset.mock.calls).toEqual([[place], [place], [place], [top]]);
});
