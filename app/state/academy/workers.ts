import { call } from 'typed-redux-saga';
import { api } from '../../services/api';
import { FEATURED, type FeaturedSpot } from '../../services/constants/featured';
import type { Paging } from '../paging';
import { every, latest } from '../requests';
import { idAs, shareWorker } from '../shares';
import * as lessons from './actions';
import { LONG_TAKE } from '../../services/constants/lists';

const GRID_TAKE = 50;

const spotList = async (code: FeaturedSpot, paging?: Paging) => ({
  list: (await api.getEventsBySpotCode({ code, ...paging })) ?? [],
});

export const academyWorkers = [
  latest(lessons.GET_COURSE_TAGS, () => spotList(FEATURED.CourseShortcuts)),
  latest(lessons.GET_GUIDE_GRIDS, () => spotList(FEATURED.GuideGrid, { take: GRID_TAKE })),
  latest(lessons.GET_ACADEMY_TOPICS, function* ({ payload }) {
    const query = { skip: 0, take: LONG_TAKE, code: FEATURED.AcademyTopic, ...payload };
    return { list: (yield* call(api.getEventsBySpotCode, query)) ?? [], skip: query.skip };
  }),
  latest(lessons.GET_BROAD_CAST_COURSES, function* ({ params }) {
    return { Courses: (yield* call(api.getBroadCastCourses, params)).Courses ?? [] };
  }),

  shareWorker(lessons.SHARE_COURSE_TO_CHAT, api.shareCourseToChatSessions, idAs('CourseId')),
  shareWorker(lessons.SHARE_COURSE_WITH_FRIEND, api.shareCourseWithFriends),
  every(lessons.SHARE_SOCIAL_COURSE, ({ data }) => api.shareCourseSocial(data)),
  shareWorker(lessons.SHARE_GUIDE_TO_CHAT, api.shareGuideToChatSessions, idAs('GuideId')),
  shareWorker(lessons.SHARE_GUIDE_WITH_FRIEND, api.shareGuideWithFriends),
  every(lessons.SHARE_SOCIAL_GUIDE, ({ data }) => api.shareGuideSocial(data)),
  shareWorker(lessons.SHARE_ACADEMY_TO_CHAT_SESSIONS, api.shareAcademyToChatSessions, idAs('AcademyId')),
  shareWorker(lessons.SHARE_ACADEMY_WITH_FRIENDS, api.shareAcademyWithFriends),
  every(lessons.SHARE_ACADEMY_SOCIAL, ({ params }) => api.shareAcademySocial(params)),
];
