/*
 * Holds the state of the doctor's studio and changes it when requests start, succeed or fail. The
 * counters have two sources: a reading from the server replaces all four, and between readings
 * SYNC_RECEIVE_PATIENT_NUMS moves them by one according to what the doctor did. The next
 * successful reading overwrites whatever those moves have added up to.
 */
import type { SpotEvent } from '../feeds/spotEvent';
import { CONSULTATION_OPERATE_TYPE as OPERATE } from '../patientCare/consultationConstants';
import { createReducer, on } from '../requests';
import { keepError, loadingFlag } from '../sliceHandlers';
import * as studio from './actions';
import type { PracticeInfo } from './practiceInfo';

interface ChronicPainState extends studio.ToDoNumbers {
  bannerList: SpotEvent[];
  loadingBanner: boolean;
  loadingToDoList: boolean;
  /** The numbers have been read once: until then 0 does not mean that nobody waits. */
  hasToDoNumbers: boolean;
  /** The doctor's own practice; nothing until it has been read. */
  practiceInfo: PracticeInfo | null;
  loadingPracticeInfo: boolean;
  /** There is a report that the doctor has not opened yet. */
  careSummaryUnread: boolean;
  error?: unknown;
}

/**
 * The loading flags start as true, so that the empty banner list and the zeros are not taken for
 * results before the first reading.
 */
const initialState: ChronicPainState = {
  bannerList: [],
  loadingBanner: true,
  waitingNumber: 0,
  inProgressNumber: 0,
  phoneWaitingNumber: 0,
  phoneInProgressNumber: 0,
  loadingToDoList: true,
  hasToDoNumbers: false,
  practiceInfo: null,
  loadingPracticeInfo: true,
  careSummaryUnread: false,
  error: null,
};

/** By what a doctor did: the counter that falls, and the one that rises. */
const MOVES = {
  [OPERATE.AcceptConsultation]: ['waitingNumber', 'inProgressNumber'],
  [OPERATE.RejectConsultation]: ['waitingNumber'],
  [OPERATE.Complete]: ['inProgressNumber'],
  [OPERATE.AcceptPhoneConsultation]: ['phoneWaitingNumber', 'phoneInProgressNumber'],
  [OPERATE.RejectPhoneConsultation]: ['phoneWaitingNumber'],
  [OPERATE.PhoneComplete]: ['phoneInProgressNumber'],
} as const satisfies Record<string, [falls: keyof studio.ToDoNumbers, rises?: keyof studio.ToDoNumbers]>;

export const chronicPain = createReducer<ChronicPainState>(initialState, [
  ...loadingFlag<ChronicPainState>(studio.GET_CHRONIC_PAIN_BANNER, 'loadingBanner'),
  on(studio.GET_CHRONIC_PAIN_BANNER.SUCCESS, (state, { bannerList }) => void Object.assign(state, { bannerList })),

  ...loadingFlag<ChronicPainState>(studio.GET_TO_LIST_ALL_NUMBER, 'loadingToDoList'),
  on(
    studio.GET_TO_LIST_ALL_NUMBER.SUCCESS,
    (state, { waitingNumber, inProgressNumber, phoneWaitingNumber, phoneInProgressNumber }) =>
      void Object.assign(state, {
        waitingNumber,
        inProgressNumber,
        phoneWaitingNumber,
        phoneInProgressNumber,
        hasToDoNumbers: true,
      }),
  ),
  on(studio.SYNC_RECEIVE_PATIENT_NUMS, (state, { operate }) => {
    // A missing operation, or one without an entry in MOVES, gives an empty list, and then no
    // counter changes.
    const [falls, rises] = (operate && MOVES[operate]) ?? [];
    // The counter may be older than the doctor's action, so it stops at 0 instead of going
    // negative.
    if (falls) state[falls] = Math.max(0, state[falls] - 1);
    // This counter rises even if the other one already stood at 0. Rejections and completions have
    // no second entry and end before this.
    if (rises) state[rises] += 1;
  }),

  ...loadingFlag<ChronicPainState>(studio.GET_PRACTICE_INFO, 'loadingPracticeInfo'),
  on([studio.GET_PRACTICE_INFO.SUCCESS, studio.UPDATE_PRACTICE_INFO.SUCCESS], (state, { practiceInfo }) => {
    // A reply without a practice keeps the one already held, so null only stands here until a
    // first practice has arrived.
    state.practiceInfo = practiceInfo ?? state.practiceInfo;
  }),

  on(studio.GET_CARE_SUMMARY_UNREAD.SUCCESS, (state, { careSummaryUnread }) => {
    state.careSummaryUnread = careSummaryUnread;
  }),
  on(studio.RESET_CARE_SUMMARY_UNREAD.SUCCESS, (state) => {
    // The mark goes out only after the server has confirmed the reset; if that fails, it stays as
    // it was.
    state.careSummaryUnread = false;
  }),

  keepError([
    studio.GET_CHRONIC_PAIN_BANNER,
    studio.GET_TO_LIST_ALL_NUMBER,
    studio.GET_CARE_SUMMARY_UNREAD,
    studio.RESET_CARE_SUMMARY_UNREAD,
  ]),
]);
