/*
 * Keeps what the academy's screens show: courses, guidelines, topics, banner, live courses and the
 * article of the day's word. Each list is filled by the SUCCESS of its request, while
 * `loadingFlag` ties a boolean field to the request's family. Paged lists also keep where the next
 * page starts and whether there is one. A course can stand in three lists at once, which is why
 * `mirrorCourses` is given all three. Errors of the families declared in the actions are gathered
 * by the last handler.
 */
import type { FeedItem } from '../feeds/feedItem';
import type { SpotEvent } from '../feeds/spotEvent';
import { addPage } from '../paging';
import { mirrorCourses } from '../recordMirrors';
import { createReducer, on } from '../requests';
import { RESTORE_STATE } from '../restore';
import { familiesOf, keepError, loadingFlag } from '../sliceHandlers';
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
  /**
   * Equals the length of `courses` after each page, so it is the `skip` of the next request.
   */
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
  /**
   * Set and cleared only by the REQUEST of SET_FORCE_JUMP_TAB; no other handler here resets it by
   * name.
   */
  forceJumpAcademyTab: boolean;
  /** What the last request failed with. */
  error?: unknown;
}

/**
 * Topics and live courses start as loading, so their screens do not look empty before the first
 * request is sent. Courses start with nothing more to load, because that is known only once a
 * Total has arrived.
 */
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

/**
 * A restored state is laid over the present one: fields that were saved replace the initial
 * values, and fields missing from the saved state keep them. If nothing was saved for the academy,
 * the spread adds nothing.
 */
export const academy = createReducer<AcademyState>(initialState, [
  on(RESTORE_STATE, (state, { saved }) => ({ ...state, ...saved.academy })),

  ...loadingFlag<AcademyState>(lessons.GET_COURSES, 'loadingCourses'),
  on(lessons.REFRESHING.REQUEST, (state) => {
    state.refreshingCourses = true;
  }),
  on([lessons.GET_COURSES.SUCCESS, lessons.GET_COURSES.FAILURE], (state) => {
    // Runs on failure as well, so that a refresh without a connection does not leave the indicator
    // turning.
    state.refreshingCourses = false;
  }),
  on(lessons.GET_COURSES.SUCCESS, (state, { Courses, Total, skip, tId }) => {
    addPage(state.courses, Courses, skip === 0);
    // Only the first page of a query without `tId` is kept here. Browsing by `tId` or loading
    // further pages changes `courses` and leaves this list as it is.
    if (skip === 0 && !tId) state.courseList = Courses;
    state.skipCourse = state.courses.length;
    state.courseTotal = Total;
    // With 20 courses held and a Total of 45, the next page starts at 20 and more can be loaded;
    // with 45 held, 45 < 45 is false and loading ends.
    state.canLoadMoreCourse = state.courses.length < Total;
  }),
  on(lessons.GET_COURSE_TAGS.SUCCESS, (state, { list }) => {
    state.courseTags = list;
  }),
  ...loadingFlag<AcademyState>(lessons.GET_COURSE_WARE_CATEGORY_TAGS, 'loadingGuide'),
  on(lessons.GET_COURSE_WARE_CATEGORY_TAGS.SUCCESS, (state, { list }) => {
    state.coursewares = list;
  }),

  ...loadingFlag<AcademyState>(lessons.GET_ACADEMY_TOPICS, 'loadingTopic'),
  on(lessons.GET_ACADEMY_TOPICS.SUCCESS, (state, { list, skip }) => {
    addPage(state.academyTopics, list, skip === 0);
    // Counted from the query and the reply: a page asked for with skip 20 that brings 20 topics
    // makes the next one start at 40.
    state.topicSkip = skip + list.length;
    // The reply has no total, so a full page of 20 is taken as a sign of more, and 13 as the end.
    // If the last page happens to be full, one more request brings an empty list and ends it.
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

  ...loadingFlag<AcademyState>(lessons.GET_FEATURED_DEPARTMENTS, 'loadingGuide'),
  on(lessons.GET_FEATURED_DEPARTMENTS.SUCCESS, (state, { list }) => {
    state.guides = list;
  }),
  ...loadingFlag<AcademyState>(lessons.GET_GUIDE, 'loadingDetail'),
  on(lessons.GET_GUIDE.SUCCESS, (state, { result }) => {
    state.guideDetail = result;
  }),
  on(lessons.GET_GUIDE.FAILURE, (state) => {
    // Removes the guideline opened before, which would otherwise stand on the page of the one that
    // failed to load.
    state.guideDetail = undefined;
  }),
  on(lessons.GET_GUIDE_GRIDS.SUCCESS, (state, { list }) => {
    state.guideGrids = list;
    state.guideGridSkip = list.length;
    state.canLoadMoreGuideGrid = list.length >= defaultTake;
  }),
  on(lessons.GET_GUIDE_LINKS.SUCCESS, ({ guideLinkList }, { GuideId, pushData }) => {
    // Closing takes off the newest entry whatever `GuideId` says: after pushing A and B, a call
    // without `pushData` leaves A. On an empty list `pop` does nothing.
    if (pushData) guideLinkList.push(GuideId);
    else guideLinkList.pop();
  }),

  ...loadingFlag<AcademyState>(lessons.GET_ACADEMY_BANNER, 'loadingAcademyBanner'),
  on(lessons.GET_ACADEMY_BANNER.SUCCESS, (state, { list }) => {
    state.events = list;
  }),
  on(lessons.GET_ACADEMIC_SPOT.SUCCESS, (state, { recommends, topicIcons }) => {
    state.recommends = recommends;
    state.topicIcons = topicIcons;
  }),
  on(lessons.GET_DOCTOR_WORD.SUCCESS, (state, { data }) => {
    state.doctorWord = data;
  }),
  on(lessons.SET_DOCTOR_WORD.SUCCESS, (state, { data }) => {
    // Compares ids only, so the object already held stays when the same article is set again.
    // Setting undefined clears a present article, since its id differs from undefined.
    if (data?.FeedItemId !== state.doctorWord?.FeedItemId) state.doctorWord = data;
  }),
  on(lessons.SET_FORCE_JUMP_TAB.REQUEST, (state, { canJump }) => {
    state.forceJumpAcademyTab = canJump;
  }),
  keepError(familiesOf(lessons)),
]);
