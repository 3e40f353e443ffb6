import { nextTry } from './newestEntry';

test.each([
  ['a stored entry keeps its id', { kqvId: 'own' }, {}, 'own'],
  ['a new one has none', {}, {}, undefined],
  ['one that was corrected after it had arrived takes the id of that', {}, { arrived: 'a', last: undefined }, 'a'],
  ['one that was corrected once more, too', {}, { last: 'a' }, 'a'],
])('%s', async (_, id, { arrived, last }: { arrived?: string; last?: string }, expected) => {
  const keep = jest.fn();
  const lastTry = {
    find: async () => arrived && { sent: {}, reply: { kqvId: arrived } },
    read: async () => ({ sent: { kqvId: last }, at: 0 }),
    keep,
  };
  const next = await nextTry({ Name: 'Second prize', ...id }, lastTry as never);
  expect(next).toEqual({ Name: 'Second prize', ...(expected && { kqvId: expected }) });
  expect(keep).toHaveBeenCalledWith(next);
});
