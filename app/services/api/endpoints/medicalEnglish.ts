import type { MedWord } from '../../../state/medicalEnglish/medWord';
import { get, post } from '../http';

export const medicalEnglish = {
  // MedWord
  getDailyMedWords: get('/MedWord/GetDailyMedWords'),
  getMedWordDetail: get('/MedWord/GetMedWordDetail'),
  getRelatedMedWords: get('/MedWord/GetRelatedMedWords'),
  getTotalCheckInDays: get('/MedWord/GetTotalCheckInDays'),
  getLearnedWordsNumber: get('/MedWord/GetLearnedWordsNumber'),
  getCheckedInToday: get('/MedWord/HaveICheckedInToday'),
  getCheckInsByMonth: get('/MedWord/GetCheckInsByMonth'),
  getMedWordEventList: get('/MedWord/GetMedWordEventList'),
  shareMedWordToChatSessions: post('/MedWord/ShareToChatSessions'),
  shareMedWordSocial: post('/MedWord/ShareSocial'),
  shareMedWordWithFriends: post('/MedWord/ShareWithFriends'),
  getMedWordModule: post<{ rf?: boolean }, { MedWords?: MedWord[] }>('/MedWord/GetMedWordModule'),

  // Quiz
  getQuizResult: get('/Quiz/GetQuizResult'),
  countQuizCorrectRate: get('/Quiz/CountQuizCorrectRate'),
  createWordQuiz: post('/Quiz/CreateWordQuiz'),
  saveUserAnswer: post('/Quiz/SaveUserAnswer'),
  shareQuizSocial: post('/Quiz/ShareSocial'),
};
