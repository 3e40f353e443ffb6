import { collection } from '../records';
import { countReading } from './readingTime';

/** How often a member has searched the clinical reference for each term. */
export const searchTerms = collection<{ counts: Record<string, number> }>('reading-search');

export function countSearch(memberId: string, term: string) {
  const counts = { ...searchTerms.get(memberId)?.counts };
  counts[term] = (counts[term] ?? 0) + 1;
  searchTerms.put(memberId, { counts });
  countReading(memberId, { searches: 1 });
}

/** The most frequent first. */
export const termsOf = (memberId: string) =>
  Object.entries(searchTerms.get(memberId)?.counts ?? {})
    .map(([SearchTerm, Count]) => ({ SearchTerm, Count }))
    .sort((one, other) => other.Count - one.Count);
