import type { CourseSummary } from '../academy/courseSummary';
import { mirrorCourses, mirrorMedWords } from '../recordMirrors';
import { createReducer, on } from '../requests';
import { type CheckedInInfo, SET_AUDIO_PLAYING_LINK } from './actions';
import type { CheckIn, MedWord } from './medWord';
import type { FeaturedColumn, MedWordCategory } from './medWordEvents';
import type { QuizQuestion, WordQuiz, WordQuizResult } from './wordQuiz';

interface MedicalEnglishState extends CheckedInInfo {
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
  examResult?: WordQuizResult;
  /** Answers are being saved. */
  loading: boolean;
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
  totalDays: 0,
  totalWords: 0,
  todayStatus: false,
  summaries: [],
  beforeMonth: false,
  afterMonth: false,
  examMedWords: [],
  examMedWordsLoading: false,
  loading: false,
};

export const medicalEnglish = createReducer<MedicalEnglishState>(initialState, [
  on(SET_AUDIO_PLAYING_LINK.REQUEST, (state, { url }) => {
    state.audioPlayingLink = url ?? '';
  }),
  ...mirrorMedWords<MedicalEnglishState>(({ medWords }) => [medWords]),
  ...mirrorCourses<MedicalEnglishState>(({ clinicalDialogues }) => [clinicalDialogues]),
]);
