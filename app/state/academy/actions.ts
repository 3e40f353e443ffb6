import type { SpotEvent } from '../feeds/spotEvent';
import type { Paging } from '../paging';
import { action, createRequestTypes } from '../requests';
import type { SocialShare, ToChatSessions } from '../shares';
import type { CourseReservations, CourseView } from './courseDetail';
import type { CourseSummary } from './courseSummary';

export type CourseQuery = Paging & { tId?: string; st?: string };
type SpotList = { list: SpotEvent[] };

export const GET_COURSE_TAGS = createRequestTypes<object, SpotList>('GET_COURSE_TAGS');
export const GET_GUIDE_GRIDS = createRequestTypes<{ payload?: object }, SpotList>('GET_GUIDE_GRIDS');
export const GET_ACADEMY_TOPICS = createRequestTypes<
  { payload?: Paging & { code?: string } },
  SpotList & { skip: number }
>('GET_ACADEMY_TOPICS');
export const GET_BROAD_CAST_COURSES = createRequestTypes<{ params: Paging }, { Courses: CourseSummary[] }>(
  'GET_BROAD_CAST_COURSES',
);

export const getCourseTags = () => action(GET_COURSE_TAGS.REQUEST);
export const getGuideGrids = (payload?: object) => action(GET_GUIDE_GRIDS.REQUEST, { payload });
export const getAcademyTopics = (payload?: Paging & { code?: string }) =>
  action(GET_ACADEMY_TOPICS.REQUEST, { payload });
export const getBroadCastCourses = (params: Paging) => action(GET_BROAD_CAST_COURSES.REQUEST, { params });

// What a course's page tells the lists that hold the course

export const SYNC_COURSE_VIEW = createRequestTypes<{ data: CourseView }>('SYNC_COURSE_VIEW');
export const SYNC_COURSE_SUBSCRIBE = createRequestTypes<{ data: CourseReservations }>('SYNC_COURSE_SUBSCRIBE');

export const syncCourseView = (data: CourseView) => action(SYNC_COURSE_VIEW.REQUEST, { data });
export const syncCourseSubscribe = (data: CourseReservations) => action(SYNC_COURSE_SUBSCRIBE.REQUEST, { data });

// Shares

type Course = { CourseId: string };
type Guide = { GuideId: string };
type Academy = { AcademyId: string };
type WithFriends = { MemberIds: string[] };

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
