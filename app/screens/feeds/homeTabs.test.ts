import { placeOfTab } from './homeTabs';

const TABS = 900;

test.each([
  ['a list that is still loading starts under the tabs', { current: 3000, isLoading: true }, TABS],
  ['a list that is still loading leaves the modules in sight', { current: 400, isLoading: true }, undefined],
  ['the member comes back to the place left', { current: 5000, left: 3000 }, 3000],
  ['so it does from a tab that stands a pixel too high', { current: TABS - 0.3, left: 3000 }, 3000],
  ['the modules stay in sight although the tab was left further down', { current: 400, left: 3000 }, undefined],
  ['a tab left exactly where the tabs stick goes back there', { current: 400, left: TABS }, TABS],
  ['a tab that was never scrolled starts at its first item, not in its middle', { current: 3000 }, TABS],
  ['a tab left at the modules starts at its first item, too', { current: 3000, left: 200 }, TABS],
])('%s', (_, { isLoading = false, ...places }: { current: number; left?: number; isLoading?: boolean }, place) => {
  expect(placeOfTab({ tabs: TABS, ...places }, isLoading)).toBe(place);
});
