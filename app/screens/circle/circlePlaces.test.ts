/*
 * Checks `placesAfter` by replaying sequences of scroll moves, starting from the top with a header
 * of fixed height, and comparing the resulting places of all tabs.
 */
import { AT_TOP, type CircleTab, placesAfter } from './circlePlaces';

const EDGE = 400;
/**
 * Feeds each result into the next move, so a case describes a whole session and not a single step.
 */
const scroll = (...moves: [CircleTab, number][]) =>
  moves.reduce((places, [tab, offset]) => placesAfter(places, tab, offset, EDGE), AT_TOP);

// In the case with 399.7, the offset is within 1 of 400 and is taken as 400. Unrounded it would
// count as header in sight, and Hot would lose its 3000.
test.each([
  ['the header stays where it is while it can be seen', [['Hot', 120]], { Hot: 120, New: 120, Feed: 120 }],
  ['a pull beyond the top is the top', [['New', -60]], AT_TOP],
  ['other tabs start right under the tab bar', [['Hot', 3000]], { Hot: 3000, New: EDGE, Feed: EDGE }],
  [
    'each tab keeps its own place below that',
    [
      ['Hot', 3000],
      ['New', 900],
    ],
    { Hot: 3000, New: 900, Feed: EDGE },
  ],
  [
    'so it does when another one stops a pixel too high',
    [
      ['Hot', 3000],
      ['New', EDGE - 0.3],
    ],
    { Hot: 3000, New: EDGE, Feed: EDGE },
  ],
  [
    'back at the header all are there again',
    [
      ['Hot', 3000],
      ['New', 10],
    ],
    { Hot: 10, New: 10, Feed: 10 },
  ],
] as [string, [CircleTab, number][], object][])('%s', (_, moves, places) => {
  expect(scroll(...moves)).toEqual(places);
});
