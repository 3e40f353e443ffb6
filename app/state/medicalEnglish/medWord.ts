/** A word of medical English. */
export interface MedWord {
  kqvId: string;
  Word?: string;
  PhoneticAlphabet?: string;
  Translation?: string;
  /** The sound file. */
  Pronunciation?: string;
  NewsFeedViewCount?: number;
}
