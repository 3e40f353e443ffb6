import type { MedWordDetail } from '../../app/state/medicalEnglish/medWord';
import { collection } from '../records';

export interface StoredWord extends Omit<MedWordDetail, 'BookmarkId'> {
  /** The group of words that it belongs to. */
  categoryId: string;
}
export const words = collection<StoredWord>('medical-word');

/** A word as lists and cards show it. */
export const wordRow = ({
  kqvId,
  Word,
  PhoneticAlphabet,
  Translation,
  Pronunciation,
  NewsFeedViewCount,
}: StoredWord) => ({ kqvId, Word, PhoneticAlphabet, Translation, Pronunciation, NewsFeedViewCount });
