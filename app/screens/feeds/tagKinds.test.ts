import { keptIndex, kindsWithContent, type TagKind } from './tagKinds';

test('only kinds with content have a tab, in the usual order', () => {
  expect(kindsWithContent({ Guide: 2, Article: 0, Post: 3 })).toEqual(['Post', 'Guide']);
  expect(kindsWithContent(undefined)).toEqual([]);
});

test.each([
  ['the same tab', 1, ['Article', 'Post'], ['Article', 'Post', 'Guide'], 1],
  ['the tab before one that went', 1, ['Article', 'Post', 'Guide'], ['Article', 'Guide'], 0],
  ['the first tab, whatever it is now', 0, ['Article', 'Post'], ['Post'], 0],
  ['the last tab when too few are left', 4, ['Article', 'Post', 'Opportunity', 'Course', 'Guide'], ['Article'], 0],
] as [string, number, TagKind[], TagKind[], number][])('a refresh selects %s', (_, index, before, after, kept) => {
  expect(keptIndex(index, before, after)).toBe(kept);
});
