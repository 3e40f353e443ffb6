import type { MedWordsQuery, MonthQuery, NewQuiz, QuizAnswers } from '../../../state/medicalEnglish/actions';
import type { CheckIn, MedWord, MedWordDetail } from '../../../state/medicalEnglish/medWord';
import type { MedWordCategory } from '../../../state/medicalEnglish/medWordEvents';
import type { QuizQuestion, WordQuiz, QuizResultRecord } from '../../../state/medicalEnglish/wordQuiz';
import type { SocialShare } from '../../../state/shares';
import { get, getIfAny, set, tell } from '../operations';
import { intoChats, toFriends } from './sharing';

type Word = { MedWordId: string };
type MedWordPage = { MedWords?: MedWord[] };

export const medicalEnglish = {
  // MedWord
  getDailyMedWords: get<MedWordsQuery, MedWordPage>('/MedWord/GetDailyMedWords'),
  getMedWordDetail: get<{ mId: string }, MedWordDetail>('/MedWord/GetMedWordDetail'),
  getRelatedMedWords: getIfAny<{ mId: string }, MedWordPage | null>('/MedWord/GetRelatedMedWords'),
  getTotalCheckInDays: get<object, { Total?: number }>('/MedWord/GetTotalCheckInDays'),
  getLearnedWordsNumber: get<object, number>('/MedWord/GetLearnedWordsNumber'),
  getCheckedInToday: get<object, boolean>('/MedWord/HaveICheckedInToday'),
  getCheckInsByMonth: get<MonthQuery, { Summaries?: CheckIn[]; Before?: boolean; After?: boolean }>(
    '/MedWord/GetCheckInsByMonth',
  ),
  getMedWordEventList: getIfAny<{ code: string }, MedWordCategory[] | null>('/MedWord/GetMedWordEventList'),
  shareMedWordToChatSessions: intoChats<Word>('/MedWord/ShareToChatSessions'),
  shareMedWordSocial: tell<Word & SocialShare, void>('/MedWord/ShareSocial'),
  shareMedWordWithFriends: toFriends<Word>('/MedWord/ShareWithFriends'),
  getMedWordModule: get<{ rf?: boolean }, MedWordPage>('/MedWord/GetMedWordModule', 'POST'),

  // Quiz
  getQuizResult: get<{ qId: string }, QuizResultRecord>('/Quiz/GetQuizResult'),
  countQuizCorrectRate: getIfAny<{ count: number }, { CorrectRate?: number } | null>('/Quiz/CountQuizCorrectRate'),
  createWordQuiz: tell<NewQuiz, (WordQuiz & { Questions?: QuizQuestion[] }) | null>('/Quiz/CreateWordQuiz'),
  saveUserAnswer: set<QuizAnswers, void>('/Quiz/SaveUserAnswer'),
  shareQuizSocial: tell<WordQuiz & SocialShare, void>('/Quiz/ShareSocial'),
};
