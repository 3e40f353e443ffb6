/*
 * Answers the academy's requests by calling the server and shaping each reply into the SUCCESS
 * that the reducer expects. `latest` serves reads, where only the newest request matters, and
 * `every` serves actions that must each be carried out, such as shares and opened guideline links.
 * Missing lists become empty arrays here, because the reducer reads their length.
 */
import { call } from 'typed-redux-saga';
import { appVersion } from '../../platform/appVersion';
import { api } from '../../services/api';
import { FEATURED, type FeaturedSpot } from '../../services/constants/featured';
import type { Paging } from '../paging';
import { every, latest } from '../requests';
import { idAs, shareWorker } from '../shares';
import * as lessons from './actions';
import { defaultTake } from './contentTypes';

const BANNER_TAKE = 3;
const GRID_TAKE = 50;

/**
 * The paging is optional; spreading undefined adds no keys, and the query then holds only the
 * code.
 */
const spotList = async (code: FeaturedSpot, paging?: Paging) => ({
  list: (await api.getEventsBySpotCode({ code, ...paging })) ?? [],
});
const spotFiles = async (spotCode: FeaturedSpot) =>
  (await api.getSpotImage({ spotCode, version: appVersion })).Files ?? [];

export const academyWorkers = [
  latest(lessons.GET_COURSES, async ({ data }) => {
    // These defaults stand in for undefined fields only; a null would pass through to the reducer.
    const { Courses = [], Total = 0 } = await api.getCourses(data);
    return { Courses, Total, skip: data.skip ?? 0, tId: data.tId };
  }),
  latest(lessons.GET_COURSE_TAGS, () => spotList(FEATURED.CourseShortcuts)),
  latest(lessons.GET_COURSE_WARE_CATEGORY_TAGS, () => spotList(FEATURED.Courseware)),
  latest(lessons.GET_ACADEMY_BANNER, () => spotList(FEATURED.Academy001, { take: BANNER_TAKE })),
  latest(lessons.GET_GUIDE_GRIDS, () => spotList(FEATURED.GuideGrid, { take: GRID_TAKE })),
  latest(lessons.GET_ACADEMIC_SPOT, async () => {
    const spots = [FEATURED.AcademyRecommended, FEATURED.AcademyTopic].map(spotFiles);
    // Both sets of pictures are fetched at the same time and come back in the order of the codes.
    // If either request fails, neither result is stored.
    const [recommends, topicIcons] = await Promise.all(spots);
    return { recommends, topicIcons };
  }),
  latest(lessons.GET_FEATURED_DEPARTMENTS, async () => ({ list: await api.getFeaturedDepartments_v3({}) })),
  latest(lessons.GET_GUIDE, async ({ data }) => ({ result: await api.getGuide(data) })),
  latest(lessons.GET_DOCTOR_WORD, async () => ({
    data: (await api.getMedicalEnglishArticles({ skip: 0, take: defaultTake })).FeedItems?.[0],
  })),
  latest(lessons.GET_ACADEMY_TOPICS, function* ({ payload }) {
    // The payload is spread last, so its keys win over the defaults, even a key that is present
    // with the value undefined.
    const query = { skip: 0, take: defaultTake, code: FEATURED.AcademyTopic, ...payload };
    // Returns the `skip` of the merged query, as the payload may lack one.
    return { list: (yield* call(api.getEventsBySpotCode, query)) ?? [], skip: query.skip };
  }),
  latest(lessons.GET_BROAD_CAST_COURSES, function* ({ params }) {
    return { Courses: (yield* call(api.getBroadCastCourses, params)).Courses ?? [] };
  }),
  every(lessons.GET_GUIDE_LINKS, async ({ data }) => data),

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
