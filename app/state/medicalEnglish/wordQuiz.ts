import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { MedWord } from './medWord';

/** A question of a word quiz: which of four translations is right. */
export interface QuizQuestion extends Omit<MedWord, 'kqvId' | 'NewsFeedViewCount'> {
  MedWordId: string;
  /** The same text as `Translation`. */
  StandardAnswer?: string;
  FalseAnswers?: string[];
  Explanation?: NameByLanguage;
  BookmarkId?: string;
}

export interface WordQuiz {
  QuizId: string;
}
export interface QuizAnswer {
  MedWordId: string;
  Answer: string;
}

export interface ResultWordRow extends Pick<MedWord, 'Word' | 'PhoneticAlphabet' | 'Translation'> {
  EntityId: string;
}
export interface QuizResultRecord {
  /** The share of right answers, in percent. */
  QuizResult?: number;
  TotalCount?: number;
  CorrectCount?: number;
  CorrectList?: ResultWordRow[];
  FalseCount?: number;
  FalseList?: ResultWordRow[];
}
