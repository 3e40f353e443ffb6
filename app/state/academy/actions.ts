import type { SpotEvent } from '../feeds/spotEvent';
import type { Paging } from '../paging';
import { action, createRequestTypes } from '../requests';
import type { CourseSummary } from './courseSummary';

export const GET_ACADEMY_TOPICS = createRequestTypes<
  { payload?: Paging & { code?: string } },
  { list: SpotEvent[]; skip: number }
>('GET_ACADEMY_TOPICS');
export const GET_BROAD_CAST_COURSES = createRequestTypes<{ params: Paging }, { Courses: CourseSummary[] }>(
  'GET_BROAD_CAST_COURSES',
);

export const getAcademyTopics = (payload?: Paging & { code?: string }) =>
  action(GET_ACADEMY_TOPICS.REQUEST, { payload });
export const getBroadCastCourses = (params: Paging) => action(GET_BROAD_CAST_COURSES.REQUEST, { params });
