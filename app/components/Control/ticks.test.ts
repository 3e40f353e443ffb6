import { startingTicks, tickedInOrder, toggleTick } from './ticks';

test('records come in the order in which they were first ticked, and ids that the list lacks only count', () => {
  const start = startingTicks(['a', 'b', 'c', 'd'], ['gone', 'c', 'b']);
  expect(tickedInOrder(start)).toEqual(['b', 'c']);

  const withA = toggleTick(start, 'a', 4);
  expect(toggleTick(withA, 'd', 4)).toEqual(withA);
  const withD = toggleTick(toggleTick(withA, 'b', 4), 'd', 4);
  expect(tickedInOrder(withD)).toEqual(['c', 'a', 'd']);
  expect(tickedInOrder(toggleTick(toggleTick(withD, 'd', 4), 'b', 4))).toEqual(['b', 'c', 'a']);
});
