import type { MedWordsQuery, MonthQuery, NewQuiz, QuizAnswers } from '../../../state/medicalEnglish/actions';
import type { CheckIn, MedWord, MedWordDetail } from '../../../state/medicalEnglish/medWord';
import type { MedWordCategory } from '../../../state/medicalEnglish/medWordEvents';
import type { QuizQuestion, WordQuiz, WordQuizResult } from '../../../state/medicalEnglish/wordQuiz';
import type { SocialShare } from '../../../state/shares';
import { get, set, tell } from '../operations';
import { intoChats, toFriends } from './sharing';

type Word = { MedWordId: string };
type MedWordPage = { MedWords?: MedWord[] };

export const medicalEnglish = {
  // MedWord
  getDailyMedWords: get<MedWordsQuery, MedWordPage | null>('/MedWord/GetDailyMedWords'),
  getMedWordDetail: get<{ mId: string }, MedWordDetail | null>('/MedWord/GetMedWordDetail'),
  getRelatedMedWords: get<{ mId: string }, MedWordPage | null>('/MedWord/GetRelatedMedWords'),
  getTotalCheckInDays: get<object, { Total?: number } | null>('/MedWord/GetTotalCheckInDays'),
  getLearnedWordsNumber: get<object, number | null>('/MedWord/GetLearnedWordsNumber'),
  getCheckedInToday: get<object, boolean | null>('/MedWord/HaveICheckedInToday'),
  getCheckInsByMonth: get<MonthQuery, { Summaries?: CheckIn[]; Before?: boolean; After?: boolean } | null>(
    '/MedWord/GetCheckInsByMonth',
  ),
  getMedWordEventList: get<{ code: string }, MedWordCategory[] | null>('/MedWord/GetMedWordEventList'),
  shareMedWordToChatSessions: intoChats<Word>('/MedWord/ShareToChatSessions'),
  shareMedWordSocial: tell<Word & SocialShare, void>('/MedWord/ShareSocial'),
  shareMedWordWithFriends: toFriends<Word>('/MedWord/ShareWithFriends'),
  getMedWordModule: get<{ rf?: boolean }, MedWordPage>('/MedWord/GetMedWordModule', 'POST'),

  // Quiz
  getQuizResult: get<{ qId: string }, WordQuizResult | null>('/Quiz/GetQuizResult'),
  countQuizCorrectRate: get<{ count: number }, { CorrectRate?: number } | null>('/Quiz/CountQuizCorrectRate'),
  createWordQuiz: tell<NewQuiz, (WordQuiz & { Questions?: QuizQuestion[] }) | null>('/Quiz/CreateWordQuiz'),
  saveUserAnswer: set<QuizAnswers, void>('/Quiz/SaveUserAnswer'),
  shareQuizSocial: tell<WordQuiz & SocialShare, void>('/Quiz/ShareSocial'),
};
