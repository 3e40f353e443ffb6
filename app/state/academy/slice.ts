import type { SpotEvent } from '../feeds/spotEvent';
import { addPage } from '../paging';
import { mirrorCourses } from '../recordMirrors';
import { createReducer, on } from '../requests';
import { RESTORE_STATE } from '../restore';
import { loadingFlag } from '../sliceHandlers';
import * as lessons from './actions';
import { LONG_TAKE } from '../../services/constants/lists';
import type { CourseSummary } from './courseSummary';

export interface AcademyState {
  guideGrids: SpotEvent[];
  /** The shortcuts above the list of all courses. */
  courseTags: SpotEvent[];
  /** Live courses. */
  broadCastCourses: CourseSummary[];
  loadingBroadCast: boolean;

  academyTopics: SpotEvent[];
  /** Where the next page of topics starts. */
  topicSkip: number;
  canLoadMoreTopic: boolean;
  loadingTopic: boolean;
}

const initialState: AcademyState = {
  guideGrids: [],
  courseTags: [],
  broadCastCourses: [],
  loadingBroadCast: true,
  academyTopics: [],
  topicSkip: 0,
  canLoadMoreTopic: true,
  loadingTopic: true,
};

export const academy = createReducer<AcademyState>(initialState, [
  on(RESTORE_STATE, (state, { saved }) => ({ ...state, ...saved.academy })),
  on(lessons.GET_COURSE_TAGS.SUCCESS, (state, { list }) => {
    state.courseTags = list;
  }),

  ...loadingFlag<AcademyState>(lessons.GET_ACADEMY_TOPICS, 'loadingTopic'),
  on(lessons.GET_ACADEMY_TOPICS.SUCCESS, (state, { list, skip }) => {
    addPage(state.academyTopics, list, skip === 0);
    state.topicSkip = skip + list.length;
    state.canLoadMoreTopic = list.length >= LONG_TAKE;
  }),
  ...loadingFlag<AcademyState>(lessons.GET_BROAD_CAST_COURSES, 'loadingBroadCast'),
  on(lessons.GET_BROAD_CAST_COURSES.SUCCESS, (state, { Courses }) => {
    state.broadCastCourses = Courses;
  }),
  ...mirrorCourses<AcademyState>(({ broadCastCourses }) => [broadCastCourses]),

  on(lessons.GET_GUIDE_GRIDS.SUCCESS, (state, { list }) => {
    state.guideGrids = list;
  }),
]);
