import { call } from 'typed-redux-saga';
import { every } from '../requests';
import * as chat from './actions';

/** Fetched when the first one is sent. */
const sendings = () => import('./sendings');

/** What doctors send to patients beside texts and pictures. */
export const sendingWorkers = [
  every(chat.ADD_SURVEY, function* (request) {
    yield* (yield* call(sendings)).sendSurvey(request);
  }),
  every(chat.ADD_FOLLOW_UP_PLAN_MESSAGE, function* (request) {
    yield* (yield* call(sendings)).sendPlan(request);
  }),
  every(chat.ADD_MANAGEMENT_PLAN, function* (request) {
    yield* (yield* call(sendings)).sendPackage(request);
  }),
  every(chat.ADD_COUPON_MESSAGE, function* (request) {
    return yield* (yield* call(sendings)).sendCoupon(request);
  }),
];
