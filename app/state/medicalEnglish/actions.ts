/*
 * Defines the requests of the medical English area, each family typed by what its request carries
 * and, where there is one, what its success brings back. The creators build the `REQUEST` actions
 * that pages dispatch. Several success types are copied into the state field by field, so their
 * names have to match those of the `medicalEnglish` state. Taking a quiz runs through creating it,
 * saving the answers and reading the result, and the slice ties the last two together by the quiz
 * id.
 */
import type { CourseSummary } from '../academy/courseSummary';
import type { Paging } from '../paging';
import { action, createRequestTypes } from '../requests';
import type { SocialShare, ToChatSessions } from '../shares';
import type { CheckIn, MedWord } from './medWord';
import type { FeaturedColumn, MedWordCategory } from './medWordEvents';
import type { QuizAnswer, QuizQuestion, WordQuiz, QuizResultRecord } from './wordQuiz';

/** `tId` asks for the words of one category. */
export type MedWordsQuery = Paging & { tId?: string };
/** The month counts from 0. */
export type MonthQuery = { yr: string; mo: string };
export type NewQuiz = { Random: true; Count: 10 | 20 };
/**
 * The answers to a quiz travel together under its id, which the slice later compares with the
 * `qId` of a result request.
 */
export type QuizAnswers = { QuizId: string; AnswerArray: QuizAnswer[] };
/**
 * These names are also fields of the state, where they stay undefined until a reply or a sync
 * fills them.
 */
export interface CheckedInInfo {
  totalDays: number;
  totalWords: number;
  todayStatus: boolean;
}

/**
 * `skip` comes back with the words because the reducer needs it: 0 replaces the words held, while
 * a higher value, such as 10, adds a page to them.
 */
export const GET_DAILY_MED_WORDS = createRequestTypes<
  { payload?: MedWordsQuery },
  { medWords: MedWord[]; skip: number; canLoadMore: boolean }
>('GET_DAILY_MED_WORDS');
/**
 * The reducer copies both fields as they are, so renaming one here means renaming it in the state
 * too.
 */
export const GET_CLINICAL_DIALOGUES = createRequestTypes<
  object,
  { clinicalDialogues: CourseSummary[]; clinicalDialoguesTagId: string }
>('GET_CLINICAL_DIALOGUES');
export const GET_FEATURED_COLUMNS_EVENTS_LIST = createRequestTypes<
  object,
  { featuredColumnsEventsList: FeaturedColumn[] }
>('GET_FEATURED_COLUMNS_EVENTS_LIST');
export const GET_MED_WORD_EVENT_LIST = createRequestTypes<object, { medWordCategory: MedWordCategory[] }>(
  'GET_MED_WORD_EVENT_LIST',
);
/**
 * Carries a changed word to the copies held in the state; a new view count reaches the list this
 * way without reading it again.
 */
export const SYNC_MED_WORD = createRequestTypes<{ data: MedWord }>('SYNC_MED_WORD');
/** The one sound that may be heard now; an empty address stops it. */
export const SET_AUDIO_PLAYING_LINK = createRequestTypes<{ url?: string }>('SET_AUDIO_PLAYING_LINK');

export const getDailyMedWords = (payload?: MedWordsQuery) => action(GET_DAILY_MED_WORDS.REQUEST, { payload });
export const getClinicalDialogues = () => action(GET_CLINICAL_DIALOGUES.REQUEST);
export const getFeaturedColumnsEventsList = () => action(GET_FEATURED_COLUMNS_EVENTS_LIST.REQUEST);
export const getMedWordEventList = () => action(GET_MED_WORD_EVENT_LIST.REQUEST);
export const syncMedWord = (data: MedWord) => action(SYNC_MED_WORD.REQUEST, { data });
export const setAudioPlayingLink = (url?: string) => action(SET_AUDIO_PLAYING_LINK.REQUEST, { url });

// Check-ins

export const GET_CHECKED_IN_INFO = createRequestTypes<object, CheckedInInfo>('GET_CHECKED_IN_INFO');
/**
 * Fields that are left out keep their value, but one given as undefined overwrites what was known,
 * since the reducer uses `Object.assign`.
 */
export const SYNC_CHECKED_IN_INFO = createRequestTypes<{ payload: Partial<CheckedInInfo> }>('SYNC_CHECKED_IN_INFO');
/**
 * Writes the same `totalWords` as `GET_CHECKED_IN_INFO`, so whichever reply comes later stands.
 */
export const GET_LEARNED_WORDS_NUMBER = createRequestTypes<object, { totalWords: number }>('GET_LEARNED_WORDS_NUMBER');
export const GET_CHECK_INS_BY_MONTH = createRequestTypes<
  { payload: MonthQuery },
  { summaries: CheckIn[]; beforeMonth: boolean; afterMonth: boolean }
>('GET_CHECK_INS_BY_MONTH');

export const getCheckedInInfo = () => action(GET_CHECKED_IN_INFO.REQUEST);
export const syncCheckedInInfo = (payload: Partial<CheckedInInfo>) => action(SYNC_CHECKED_IN_INFO.REQUEST, { payload });
export const getLearnedWordsNumber = () => action(GET_LEARNED_WORDS_NUMBER.REQUEST);
export const getCheckInsByMonth = (payload: MonthQuery) => action(GET_CHECK_INS_BY_MONTH.REQUEST, { payload });

// The word quiz

export const CREATE_WORD_QUIZ = createRequestTypes<
  { payload: NewQuiz },
  { examActivity: WordQuiz; examMedWords: QuizQuestion[] }
>('CREATE_WORD_QUIZ');
/**
 * The request puts the answers into the state as `examAnswers` and drops the former result. A
 * failure leaves them there, so that they can be sent again.
 */
export const SAVE_USER_ANSWER = createRequestTypes<{ payload: QuizAnswers }>('SAVE_USER_ANSWER');
/**
 * Asking for a result counts as a sign that the answers have arrived: the reducer drops
 * `examAnswers` when its `QuizId` equals `qId`. Dispatched before the save is done, it would lose
 * the answers that a retry needs.
 */
export const GET_QUIZ_RESULT = createRequestTypes<{ payload: { qId: string } }, { data: QuizResultRecord }>(
  'GET_QUIZ_RESULT',
);
export const CLEAR_MED_WORD_EXAM = createRequestTypes('CLEAR_MED_WORD_EXAM');

export const createWordQuiz = (payload: NewQuiz) => action(CREATE_WORD_QUIZ.REQUEST, { payload });
export const saveUserAnswer = (payload: QuizAnswers) => action(SAVE_USER_ANSWER.REQUEST, { payload });
export const getQuizResult = (payload: { qId: string }) => action(GET_QUIZ_RESULT.REQUEST, { payload });
/**
 * Forgets the quiz, its questions and a failed request for one; `examAnswers` and `examResult`
 * stay.
 */
export const clearMedWordExam = () => action(CLEAR_MED_WORD_EXAM.REQUEST);

// Shares

type WithFriends = { MedWordId: string; MemberIds: string[] };
/**
 * The share itself plus the id of what is shared; the quiz below does the same with its own id.
 */
type SocialWord = SocialShare & { MedWordId: string };
type SocialQuiz = SocialShare & { QuizId: string };

export const SHARE_MED_WORD_TO_CHAT_SESSIONS = createRequestTypes<{ params: ToChatSessions }>(
  'SHARE_MED_WORD_TO_CHAT_SESSIONS',
);
export const SHARE_MED_WORD_WITH_FRIENDS = createRequestTypes<{ data: WithFriends }>('SHARE_MED_WORD_WITH_FRIENDS');
export const SHARE_MED_WORD_SOCIAL = createRequestTypes<{ data: SocialWord }>('SHARE_MED_WORD_SOCIAL');
export const SHARE_QUIZ_SOCIAL = createRequestTypes<{ payload: SocialQuiz }>('shareQuizSocial');

export const shareMedWordToChatSessions = (params: ToChatSessions) =>
  action(SHARE_MED_WORD_TO_CHAT_SESSIONS.REQUEST, { params });
export const shareMedWordWithFriends = (data: WithFriends) => action(SHARE_MED_WORD_WITH_FRIENDS.REQUEST, { data });
export const shareMedWordSocial = (data: SocialWord) => action(SHARE_MED_WORD_SOCIAL.REQUEST, { data });
export const shareQuizSocial = (payload: SocialQuiz) => action(SHARE_QUIZ_SOCIAL.REQUEST, { payload });
