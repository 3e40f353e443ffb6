import { call } from 'typed-redux-saga';
import { api } from '../../services/api';
import { FEATURED } from '../../services/constants/featured';
import { latest } from '../requests';
import { GET_ACADEMY_TOPICS, GET_BROAD_CAST_COURSES } from './actions';
import { defaultTake } from './slice';

export const academyWorkers = [
  latest(GET_ACADEMY_TOPICS, function* ({ payload }) {
    const query = { skip: 0, take: defaultTake, code: FEATURED.AcademyTopic, ...payload };
    return { list: (yield* call(api.getEventsBySpotCode, query)) ?? [], skip: query.skip };
  }),
  latest(GET_BROAD_CAST_COURSES, function* ({ params }) {
    return { Courses: (yield* call(api.getBroadCastCourses, params))?.Courses ?? [] };
  }),
];
