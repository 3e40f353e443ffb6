/*
 * Declares the academy's requests as families of action types, each built by `createRequestTypes`
 * from its own name, together with the creators that fill in their REQUEST actions. The first type
 * argument describes what a REQUEST carries and the second what a SUCCESS carries, so that
 * screens, workers and reducer share one set of shapes. Normally a creator is dispatched, the
 * worker registered for the family asks the server, and the slice stores the SUCCESS. The key
 * around the arguments (`data`, `params` or `payload`) differs between families and has to match
 * what the worker destructures.
 */
import type { FeedItem } from '../feeds/feedItem';
import type { SpotEvent } from '../feeds/spotEvent';
import type { Paging } from '../paging';
import { action, createRequestTypes } from '../requests';
import type { SocialShare, ToChatSessions } from '../shares';
import type { CourseReservations, CourseView } from './courseDetail';
import type { CourseSummary } from './courseSummary';
import type { GuideDetail } from './guideSummary';

/**
 * The worker sends the whole query to the server and hands `skip` and `tId` back with the reply,
 * because the reducer needs both to tell a first page of all courses from any other page.
 */
export type CourseQuery = Paging & { tId?: string; st?: string };
/**
 * The reducer assigns or reads `list` without checking it, so a worker has to turn an empty reply
 * into an empty array first.
 */
type SpotList = { list: SpotEvent[] };

export const GET_FEATURED_DEPARTMENTS = createRequestTypes<object, { list: object[] }>('GET_FEATURED_DEPARTMENTS');
export const GET_GUIDE = createRequestTypes<{ data: { GuideId: string } }, { result?: GuideDetail }>('GET_GUIDE');
/**
 * `skip` and `tId` in the SUCCESS repeat the query and are not read from the server's reply.
 * Without `skip` the reducer could not tell whether to start the list anew or to continue it.
 */
export const GET_COURSES = createRequestTypes<
  { data: CourseQuery },
  { Courses: CourseSummary[]; Total: number; skip: number; tId?: string }
>('GET_COURSES');
/**
 * Only the REQUEST is used: it switches the refreshing flag on, and the end of a GET_COURSES
 * request switches it off. Dispatch it together with `getCourses`, or the flag stays on.
 */
export const REFRESHING = createRequestTypes('REFRESHING');
export const GET_COURSE_WARE_CATEGORY_TAGS = createRequestTypes<object, SpotList>('GET_COURSE_WARE_CATEGORY_TAGS');
export const GET_ACADEMY_BANNER = createRequestTypes<{ params?: object }, SpotList>('GET_ACADEMY_BANNER');
/**
 * No academy worker answers this one; the reducer takes the value straight from the REQUEST.
 */
export const SET_FORCE_JUMP_TAB = createRequestTypes<{ canJump: boolean }>('SET_FORCE_JUMP_TAB');
export const GET_COURSE_TAGS = createRequestTypes<object, SpotList>('GET_COURSE_TAGS');
export const GET_DOCTOR_WORD = createRequestTypes<{ payload?: object }, { data?: FeedItem }>('GET_DOCTOR_WORD');
/**
 * Shares its SUCCESS shape with GET_DOCTOR_WORD, but the reducer treats it differently: an article
 * with the same id as the present one is not stored again.
 */
export const SET_DOCTOR_WORD = createRequestTypes<object, { data?: FeedItem }>('SET_DOCTOR_WORD');
export const GET_GUIDE_GRIDS = createRequestTypes<{ payload?: object }, SpotList>('GET_GUIDE_GRIDS');
/**
 * `skip` in the SUCCESS is the start that was really used, after the worker has filled in its
 * defaults, so the reducer can add the page's length to it.
 */
export const GET_ACADEMY_TOPICS = createRequestTypes<
  { payload?: Paging & { code?: string } },
  SpotList & { skip: number }
>('GET_ACADEMY_TOPICS');
export const GET_ACADEMIC_SPOT = createRequestTypes<object, { recommends: object[]; topicIcons: object[] }>(
  'GET_ACADEMIC_SPOT',
);
export const GET_BROAD_CAST_COURSES = createRequestTypes<{ params: Paging }, { Courses: CourseSummary[] }>(
  'GET_BROAD_CAST_COURSES',
);

export const getFeaturedDepartments = () => action(GET_FEATURED_DEPARTMENTS.REQUEST);
export const getGuide = (data: { GuideId: string }) => action(GET_GUIDE.REQUEST, { data });
export const getCourses = (data: CourseQuery) => action(GET_COURSES.REQUEST, { data });
export const academyRefreshing = () => action(REFRESHING.REQUEST);
export const getCoursewareCategoryTags = () => action(GET_COURSE_WARE_CATEGORY_TAGS.REQUEST);
export const getAcademyBanner = (params?: object) => action(GET_ACADEMY_BANNER.REQUEST, { params });
export const setForceJumpTab = (canJump: boolean) => action(SET_FORCE_JUMP_TAB.REQUEST, { canJump });
export const getCourseTags = () => action(GET_COURSE_TAGS.REQUEST);
export const getDoctorWord = (payload?: object) => action(GET_DOCTOR_WORD.REQUEST, { payload });
/**
 * Goes straight to SUCCESS, since the caller already has the article and nothing has to be
 * fetched.
 */
export const setDoctorWord = (data?: FeedItem) => action(SET_DOCTOR_WORD.SUCCESS, { data });
export const getGuideGrids = (payload?: object) => action(GET_GUIDE_GRIDS.REQUEST, { payload });
/**
 * What is given here overrides the worker's defaults key by key: `{ skip: 20 }` still asks for a
 * page of 20 under the default code.
 */
export const getAcademyTopics = (payload?: Paging & { code?: string }) =>
  action(GET_ACADEMY_TOPICS.REQUEST, { payload });
export const getAcademicSpot = () => action(GET_ACADEMIC_SPOT.REQUEST);
export const getBroadCastCourses = (params: Paging) => action(GET_BROAD_CAST_COURSES.REQUEST, { params });

// What a course's page tells the lists that hold the course

export const SYNC_COURSE_VIEW = createRequestTypes<{ data: CourseView }>('SYNC_COURSE_VIEW');
/**
 * Carries the id and one count only, as the view count travels in its own action. Neither can
 * overwrite the other with an older number.
 */
export const SYNC_COURSE_SUBSCRIBE = createRequestTypes<{ data: CourseReservations }>('SYNC_COURSE_SUBSCRIBE');

export const syncCourseView = (data: CourseView) => action(SYNC_COURSE_VIEW.REQUEST, { data });
export const syncCourseSubscribe = (data: CourseReservations) => action(SYNC_COURSE_SUBSCRIBE.REQUEST, { data });

/** `pushData` puts the guideline on top of those opened one from another; without it the last one is taken off. */
export type GuideLink = { GuideId: string; pushData: boolean };
/**
 * The worker returns the data unchanged, and the list of opened guidelines changes on the SUCCESS,
 * not on the REQUEST.
 */
export const GET_GUIDE_LINKS = createRequestTypes<{ data: GuideLink }, GuideLink>('GET_GUIDE_LINKS');
export const getGuideLinks = (data: GuideLink) => action(GET_GUIDE_LINKS.REQUEST, { data });

// Shares

type Course = { CourseId: string };
type Guide = { GuideId: string };
type Academy = { AcademyId: string };
type WithFriends = { MemberIds: string[] };

/**
 * The parameters name no course id of their own type; the worker states with `idAs('CourseId')`
 * under which name the id is sent.
 */
export const SHARE_COURSE_TO_CHAT = createRequestTypes<{ params: ToChatSessions }>('SHARE_COURSE_TO_CHAT');
export const SHARE_COURSE_WITH_FRIEND = createRequestTypes<{ params: Course & WithFriends }>(
  'SHARE_COURSE_WITH_FRIEND',
);
export const SHARE_SOCIAL_COURSE = createRequestTypes<{ data: Course & SocialShare }>('SHARE_SOCIAL_COURSE');
export const SHARE_GUIDE_TO_CHAT = createRequestTypes<{ params: ToChatSessions }>('SHARE_GUIDE_TO_CHAT');
export const SHARE_GUIDE_WITH_FRIEND = createRequestTypes<{ params: Guide & WithFriends }>('SHARE_GUIDE_WITH_FRIEND');
export const SHARE_SOCIAL_GUIDE = createRequestTypes<{ data: Guide & SocialShare }>('SHARE_SOCIAL_GUIDE');
export const SHARE_ACADEMY_TO_CHAT_SESSIONS = createRequestTypes<{ params: ToChatSessions }>(
  'SHARE_ACADEMY_TO_CHAT_SESSIONS',
);
export const SHARE_ACADEMY_WITH_FRIENDS = createRequestTypes<{ params: Academy & WithFriends }>(
  'SHARE_ACADEMY_WITH_FRIENDS',
);
/**
 * Wrapped in `params`, whereas the social shares of courses and guidelines use `data`; creator and
 * worker have to change together.
 */
export const SHARE_ACADEMY_SOCIAL = createRequestTypes<{ params: Academy & SocialShare }>('SHARE_ACADEMY_SOCIAL');

export const shareCourseToChatSession = (params: ToChatSessions) => action(SHARE_COURSE_TO_CHAT.REQUEST, { params });
export const shareCourseWithFriends = (params: Course & WithFriends) =>
  action(SHARE_COURSE_WITH_FRIEND.REQUEST, { params });
/** Of a course. */
export const shareSocial = (data: Course & SocialShare) => action(SHARE_SOCIAL_COURSE.REQUEST, { data });
export const shareGuideToChatSession = (params: ToChatSessions) => action(SHARE_GUIDE_TO_CHAT.REQUEST, { params });
export const shareGuideWithFriends = (params: Guide & WithFriends) =>
  action(SHARE_GUIDE_WITH_FRIEND.REQUEST, { params });
export const shareSocialGuide = (data: Guide & SocialShare) => action(SHARE_SOCIAL_GUIDE.REQUEST, { data });
export const shareAcademyToChatSessions = (params: ToChatSessions) =>
  action(SHARE_ACADEMY_TO_CHAT_SESSIONS.REQUEST, { params });
export const shareAcademyWithFriends = (params: Academy & WithFriends) =>
  action(SHARE_ACADEMY_WITH_FRIENDS.REQUEST, { params });
export const shareAcademySocial = (params: Academy & SocialShare) => action(SHARE_ACADEMY_SOCIAL.REQUEST, { params });
