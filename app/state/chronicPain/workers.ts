/*
 * Does the server calls behind the studio's requests. Each worker returns an object whose fields
 * the reducer reads from the SUCCESS action, so the names must match on both sides. The four
 * counters need four calls, which are joined into one result.
 */
import { call } from 'typed-redux-saga';
import { api } from '../../services/api';
import { loadTogether } from '../../services/api/operations';
import { FEATURED } from '../../services/constants/featured';
import { CONSULTATION_STATUS, CONSULTATION_TYPE } from '../patientCare/careEnums';
import { inTurn, latest, type Watcher } from '../requests';
import * as studio from './actions';

const { PictureText, Phone } = CONSULTATION_TYPE;
const { WaitingDoctor, InProgress } = CONSULTATION_STATUS;

/** In the order of the studio's counters. */
const COUNTED = [
  { type: PictureText, status: WaitingDoctor },
  { type: PictureText, status: InProgress },
  { type: Phone, status: WaitingDoctor },
  { type: Phone, status: InProgress },
] as const;

/**
 * Promise.all keeps the order of COUNTED whichever reply comes first, and rejects as soon as one
 * call fails, so there is no partly updated set.
 */
const countAll = () => loadTogether(() => Promise.all(COUNTED.map((which) => api.getCountMyConsultation(which))));

export const chronicPainWorkers: Watcher[] = [
  latest(studio.GET_CHRONIC_PAIN_BANNER, function* () {
    // Without a reply the banner becomes an empty list, which keeps bannerList an array.
    return { bannerList: (yield* call(api.getEventsBySpotCode, { code: FEATURED.DoctorHandbook })) ?? [] };
  }),

  latest(studio.GET_TO_LIST_ALL_NUMBER, function* () {
    const replies = yield* call(countAll);
    // The names follow the order of COUNTED; changing one without the other would swap counters
    // silently. A reply without a Total counts as 0.
    const [waitingNumber, inProgressNumber, phoneWaitingNumber, phoneInProgressNumber] = replies.map(
      (reply) => reply?.Total ?? 0,
    );
    return { waitingNumber, inProgressNumber, phoneWaitingNumber, phoneInProgressNumber };
  }),

  latest(studio.GET_PRACTICE_INFO, function* () {
    return { practiceInfo: yield* call(api.getPracticeInfo) };
  }),
  inTurn(studio.UPDATE_PRACTICE_INFO, function* ({ params }) {
    return { practiceInfo: yield* call(api.updateMyPracticeInfo, params) };
  }),

  latest(studio.GET_CARE_SUMMARY_UNREAD, function* () {
    return { careSummaryUnread: Boolean((yield* call(api.getCareSummaryUnread)).CareSummaryUnread) };
  }),
  latest(studio.RESET_CARE_SUMMARY_UNREAD, function* () {
    yield* call(api.resetCareSummaryUnread);
    // The reducer needs no data here, as it sets the mark to false by itself.
    return {};
  }),
];
