import type { SpotEvent } from '../feeds/spotEvent';
import { addPage } from '../paging';
import { createReducer, on } from '../requests';
import { RESTORE_STATE } from '../restore';
import { keepError, loadingFlag } from '../sliceHandlers';
import { GET_ACADEMY_TOPICS, GET_BROAD_CAST_COURSES } from './actions';
import type { CourseSummary } from './courseSummary';

/** A full page of the academy's lists. */
export const defaultTake = 20;

export interface AcademyState {
  academyTopics: SpotEvent[];
  /** Where the next page of topics starts. */
  topicSkip: number;
  canLoadMoreTopic: boolean;
  loadingTopic: boolean;
  /** Live courses. */
  broadCastCourses: CourseSummary[];
  loadingBroadCast: boolean;
  error?: unknown;
}

const initialState: AcademyState = {
  academyTopics: [],
  topicSkip: 0,
  canLoadMoreTopic: true,
  loadingTopic: true,
  broadCastCourses: [],
  loadingBroadCast: true,
};

export const academy = createReducer<AcademyState>(initialState, [
  on(RESTORE_STATE, (state, { saved }) => ({ ...state, ...saved.academy })),
  ...loadingFlag<AcademyState>(GET_ACADEMY_TOPICS, 'loadingTopic'),
  on(GET_ACADEMY_TOPICS.SUCCESS, (state, { list, skip }) => {
    addPage(state.academyTopics, list, skip === 0);
    state.topicSkip = skip + list.length;
    state.canLoadMoreTopic = list.length >= defaultTake;
  }),
  ...loadingFlag<AcademyState>(GET_BROAD_CAST_COURSES, 'loadingBroadCast'),
  on(GET_BROAD_CAST_COURSES.SUCCESS, (state, { Courses }) => {
    state.broadCastCourses = Courses;
  }),
  keepError([GET_ACADEMY_TOPICS, GET_BROAD_CAST_COURSES]),
]);
