import type { Account } from '../accounts/accounts';
import { collection } from '../records';

interface Learner {
  /** The days on which the member opened a list of words, such as "2026-09-01". */
  days: string[];
  learnedIds: string[];
}
/** By the member's id. */
export const learners = collection<Learner>('word-learner');

export const learnerOf = ({ id }: Account): Learner => learners.get(id) ?? { days: [], learnedIds: [] };

/** A calendar day as people here write it down, so many days ago. */
export const dayBefore = (days = 0) => new Date(Date.now() - days * 86_400_000).toLocaleDateString('sv');

export function checkIn(account: Account) {
  const learner = learnerOf(account);
  const today = dayBefore();
  if (!learner.days.includes(today)) learners.put(account.id, { ...learner, days: [...learner.days, today] });
}

/** Whether the word is new to the member. */
export function learn(account: Account, wordId: string) {
  const learner = learnerOf(account);
  if (learner.learnedIds.includes(wordId)) return false;
  learners.put(account.id, { ...learner, learnedIds: [...learner.learnedIds, wordId] });
  return true;
}
