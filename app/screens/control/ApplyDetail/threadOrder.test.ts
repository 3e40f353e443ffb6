/*
 * Checks that the date to read from and the merging of the reply fit together.
 */
import { joined, readUntil } from './threadOrder';

const comment = (kqvId: string, minute: number, UserId = 'chen') => ({
  kqvId,
  UserId,
  CreatedDate: new Date(Date.UTC(2026, 8, 1, 9, minute)).toISOString(),
});

test('an answer written before the own last comment is asked for, and takes its place', () => {
  const held = [comment('own', 5, 'lin'), comment('first', 1)];
  const since = readUntil(held, 'lin');
  // The own comment of minute 5 is passed over, so the date is that of minute 1.
  expect(since).toBe(held[1].CreatedDate);
  const later = [comment('own', 5, 'lin'), comment('answer', 3)].filter(({ CreatedDate }) => CreatedDate > since!);
  expect(joined(held, later).map(({ kqvId }) => kqvId)).toEqual(['own', 'answer', 'first']);
});
