import type { NameByLanguage } from '../../services/translations/byLanguage';

/** A word of medical English. */
export interface MedWord {
  kqvId: string;
  Word?: string;
  PhoneticAlphabet?: string;
  Translation?: string;
  /** The sound file. */
  Pronunciation?: string;
  /** How many members have learned it. */
  NewsFeedViewCount?: number;
}

interface MedWordExample {
  English?: string;
  Chinese?: string;
  /** The sound file. */
  Audio?: string;
}

/** A word as its own page shows it. */
export interface MedWordDetail extends MedWord {
  BookmarkId?: string;
  Explanation?: NameByLanguage;
  /** How the word is put together. */
  Formation?: string;
  Examples?: MedWordExample[];
  ImageFileName?: string;
  ImageDescription?: string;
  /** Where it was taken from, as HTML. */
  Source?: string;
}

/** A day on which the member learned words: "YYYY-MM-DD", the same in every time zone. */
export interface CheckIn {
  DateBucket: string;
}

/** What a word's page is opened with; either id will do. */
export interface MedWordDetailParams {
  kqvId?: string;
  mId?: string;
  /** No way from here to the home of medical English. */
  hideRightBtn?: boolean;
  /** Is told how many members have learned the word by now. */
  actionHandler?: (changes: { FeedItemId: string; NewsFeedViewCount?: number }) => void;
}
