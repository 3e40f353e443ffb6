import type { FeedItem } from '../feeds/feedItem';
import type { SpotEvent } from '../feeds/spotEvent';
import { addPage } from '../paging';
import { mirrorCourses } from '../recordMirrors';
import { createReducer, on } from '../requests';
import { RESTORE_STATE } from '../restore';
import { loadingFlag } from '../sliceHandlers';
import * as lessons from './actions';
import { defaultTake } from './contentTypes';
import type { CourseSummary } from './courseSummary';
import type { GuideDetail } from './guideSummary';

export interface AcademyState {
  /** Departments with featured guidelines. */
  guides: object[];
  guideDetail?: GuideDetail;
  loadingDetail: boolean;
  /** Featured departments or categories of courseware are on their way. */
  loadingGuide: boolean;
  guideGrids: SpotEvent[];
  guideGridSkip: number;
  canLoadMoreGuideGrid: boolean;
  /** The guidelines opened one from another, the newest last. */
  guideLinkList: string[];

  /** The pages of the running request for courses. */
  courses: CourseSummary[];
  skipCourse: number;
  courseTotal: number;
  canLoadMoreCourse: boolean;
  loadingCourses: boolean;
  refreshingCourses: boolean;
  /** The first page of all courses. */
  courseList: CourseSummary[];
  /** The shortcuts above the list of all courses. */
  courseTags: SpotEvent[];
  coursewares: SpotEvent[];
  /** Live courses. */
  broadCastCourses: CourseSummary[];
  loadingBroadCast: boolean;

  academyTopics: SpotEvent[];
  /** Where the next page of topics starts. */
  topicSkip: number;
  canLoadMoreTopic: boolean;
  loadingTopic: boolean;

  /** The academy's banner. */
  events: SpotEvent[];
  loadingAcademyBanner: boolean;
  recommends: object[];
  topicIcons: object[];
  doctorWord?: FeedItem;
  forceJumpAcademyTab: boolean;
}

const initialState: AcademyState = {
  guides: [],
  loadingDetail: false,
  loadingGuide: false,
  guideGrids: [],
  guideGridSkip: 0,
  canLoadMoreGuideGrid: true,
  guideLinkList: [],
  courses: [],
  skipCourse: 0,
  courseTotal: 0,
  canLoadMoreCourse: false,
  loadingCourses: false,
  refreshingCourses: false,
  courseList: [],
  courseTags: [],
  coursewares: [],
  broadCastCourses: [],
  loadingBroadCast: true,
  academyTopics: [],
  topicSkip: 0,
  canLoadMoreTopic: true,
  loadingTopic: true,
  events: [],
  loadingAcademyBanner: false,
  recommends: [],
  topicIcons: [],
  forceJumpAcademyTab: false,
};

export const academy = createReducer<AcademyState>(initialState, [
  on(RESTORE_STATE, (state, { saved }) => ({ ...state, ...saved.academy })),
  ...loadingFlag<AcademyState>(lessons.GET_ACADEMY_TOPICS, 'loadingTopic'),
  on(lessons.GET_ACADEMY_TOPICS.SUCCESS, (state, { list, skip }) => {
    addPage(state.academyTopics, list, skip === 0);
    state.topicSkip = skip + list.length;
    state.canLoadMoreTopic = list.length >= defaultTake;
  }),
  ...loadingFlag<AcademyState>(lessons.GET_BROAD_CAST_COURSES, 'loadingBroadCast'),
  on(lessons.GET_BROAD_CAST_COURSES.SUCCESS, (state, { Courses }) => {
    state.broadCastCourses = Courses;
  }),
  ...mirrorCourses<AcademyState>(({ courses, courseList, broadCastCourses }) => [
    courses,
    courseList,
    broadCastCourses,
  ]),
  on(lessons.GET_GUIDE_LINKS.SUCCESS, ({ guideLinkList }, { GuideId, pushData }) => {
    if (pushData) guideLinkList.push(GuideId);
    else guideLinkList.pop();
  }),
]);
