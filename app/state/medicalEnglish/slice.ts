import type { CourseSummary } from '../academy/courseSummary';
import { mirrorCourses, mirrorMedWords } from '../recordMirrors';
import { addPage } from '../paging';
import { type Action, createReducer, on } from '../requests';
import { familiesOf, keepError, loadingFlag } from '../sliceHandlers';
import * as english from './actions';
import type { CheckIn, MedWord } from './medWord';
import type { FeaturedColumn, MedWordCategory } from './medWordEvents';
import type { QuizQuestion, WordQuiz, QuizResultRecord } from './wordQuiz';

/** What is known of check-ins and learned words is missing until it has been read. */
interface MedicalEnglishState extends Partial<english.CheckedInInfo> {
  medWords: MedWord[];
  canLoadMoreMedWords: boolean;
  /** Courses of one tag. */
  clinicalDialogues: CourseSummary[];
  clinicalDialoguesTagId: string;
  loadingClinicalDialogues: boolean;
  featuredColumnsEventsList: FeaturedColumn[];
  loadingFeaturedColumnsEventsList: boolean;
  medWordCategory: MedWordCategory[];
  /** The sound that is heard now: wherever another starts, this one ends. */
  audioPlayingLink: string;

  /** The check-ins of the month asked for last, and whether there are any before and after it. */
  summaries: CheckIn[];
  beforeMonth: boolean;
  afterMonth: boolean;

  /** The quiz that is taken now. */
  examActivity?: WordQuiz;
  examMedWords: QuizQuestion[];
  examMedWordsLoading: boolean;
  /** What was asked for when it could not be made. */
  failedQuiz?: english.NewQuiz;
  /** What was answered last, until it has arrived. */
  examAnswers?: english.QuizAnswers;
  examResult?: QuizResultRecord;
  /** Answers are being saved, or their result read. */
  loading: boolean;
  /** What the last request failed with. */
  error?: unknown;
}

const initialState: MedicalEnglishState = {
  medWords: [],
  canLoadMoreMedWords: true,
  clinicalDialogues: [],
  clinicalDialoguesTagId: '',
  loadingClinicalDialogues: false,
  featuredColumnsEventsList: [],
  loadingFeaturedColumnsEventsList: false,
  medWordCategory: [],
  audioPlayingLink: '',
  summaries: [],
  beforeMonth: false,
  afterMonth: false,
  examMedWords: [],
  examMedWordsLoading: false,
  loading: false,
};

/** Their fields are those of the state. */
const answers = [
  english.GET_CLINICAL_DIALOGUES.SUCCESS,
  english.GET_FEATURED_COLUMNS_EVENTS_LIST.SUCCESS,
  english.GET_MED_WORD_EVENT_LIST.SUCCESS,
  english.GET_CHECKED_IN_INFO.SUCCESS,
  english.GET_LEARNED_WORDS_NUMBER.SUCCESS,
  english.GET_CHECK_INS_BY_MONTH.SUCCESS,
] as const;

const forgetQuiz = (state: Pick<MedicalEnglishState, 'examActivity' | 'examMedWords' | 'failedQuiz'>) => {
  state.examActivity = undefined;
  state.examMedWords = [];
  state.failedQuiz = undefined;
};

export const medicalEnglish = createReducer<MedicalEnglishState>(initialState, [
  on(english.GET_DAILY_MED_WORDS.SUCCESS, (state, { medWords, skip, canLoadMore }) => {
    addPage(state.medWords, medWords, !skip);
    state.canLoadMoreMedWords = canLoadMore;
  }),
  ...loadingFlag<MedicalEnglishState>(english.GET_CLINICAL_DIALOGUES, 'loadingClinicalDialogues'),
  ...loadingFlag<MedicalEnglishState>(english.GET_FEATURED_COLUMNS_EVENTS_LIST, 'loadingFeaturedColumnsEventsList'),
  on(answers, (state, fields) => {
    const { type: _type, ...read } = fields as unknown as Action;
    Object.assign(state, read);
  }),
  on(english.SYNC_CHECKED_IN_INFO.REQUEST, (state, { payload }) => void Object.assign(state, payload)),

  on(english.CREATE_WORD_QUIZ.REQUEST, (state) => {
    forgetQuiz(state);
    state.examMedWordsLoading = true;
  }),
  on(english.CREATE_WORD_QUIZ.SUCCESS, (state, { examActivity, examMedWords }) => {
    Object.assign(state, { examActivity, examMedWords, examResult: undefined, examMedWordsLoading: false });
  }),
  on(english.CREATE_WORD_QUIZ.FAILURE, (state, { payload }) => {
    state.examMedWordsLoading = false;
    state.failedQuiz = payload;
  }),
  on(english.CLEAR_MED_WORD_EXAM.REQUEST, (state) => forgetQuiz(state)),
  on(english.SAVE_USER_ANSWER.REQUEST, (state, { payload }) => {
    state.examAnswers = payload;
    // The same quiz may be taken again: what it came to the last time is no answer to this one.
    state.examResult = undefined;
    state.loading = true;
  }),
  on(english.GET_QUIZ_RESULT.REQUEST, (state, { payload }) => {
    if (state.examAnswers?.QuizId === payload.qId) state.examAnswers = undefined;
    state.loading = true;
  }),
  on(english.GET_QUIZ_RESULT.SUCCESS, (state, { data }) => {
    state.examResult = data;
    state.loading = false;
  }),
  on([english.SAVE_USER_ANSWER.FAILURE, english.GET_QUIZ_RESULT.FAILURE], (state) => {
    state.loading = false;
  }),

  on(english.SET_AUDIO_PLAYING_LINK.REQUEST, (state, { url }) => {
    state.audioPlayingLink = url ?? '';
  }),
  keepError(familiesOf(english)),
  ...mirrorMedWords<MedicalEnglishState>(({ medWords }) => [medWords]),
  ...mirrorCourses<MedicalEnglishState>(({ clinicalDialogues }) => [clinicalDialogues]),
]);
