/*
 * Talks to the server about consultations: reads their lists and details, sends the doctor's
 * decisions and advice, and has the counters follow. Results go out as SUCCESS actions, either
 * returned by a worker or put by it, and the handlers lay them into the lists. The list workers
 * also read that state back, since the number of rows held decides where the next page starts.
 */
import { call, debounce, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { getToDoListAllNumber, SYNC_RECEIVE_PATIENT_NUMS } from '../chronicPain/actions';
import { readPages } from '../pagedList';
import { readConsultations } from '../chat/unseen';
import { type Action, action, every, latestPer, type Watcher } from '../requests';
import { getCurrentUserId } from '../accounts/selectors';
import * as care from './actions';
import { CONSULTATION_STATUS, CONSULTATION_TYPE } from './careEnums';
import { CONSULTATION_OPERATE_TYPE as OPERATE } from './consultationConstants';
import { tabOf } from './consultationHandlers';
import { getKnownConsultation } from './selectors';

const { InProgress, Complete } = CONSULTATION_STATUS;
const { PictureText, Phone } = CONSULTATION_TYPE;

/** The cards of these lists show the last message of each chat. */
const WITH_MESSAGES: (string | undefined)[] = [undefined, '', InProgress, Complete];

const pagesOf = (
  family: typeof care.GET_MY_CONSULTATIONS,
  type: typeof PictureText | typeof Phone,
  field: 'consultations' | 'phoneConsultations',
) =>
  readPages(family, {
    listOf: ({ params }) => tabOf(params),
    // Rows put on top by arriving messages are not counted, as their own pages have not been read:
    // 21 rows with 1 ahead give 20.
    held({ patientCare }, { params }) {
      const { rows, ahead = 0 } = patientCare[field][tabOf(params)];
      return rows.length - ahead;
    },
    read: async (window, { params: { status } }) => {
      // For the other statuses this is false, and spreading false adds no field to the query.
      const withMessages = WITH_MESSAGES.includes(status) && { lm: true };
      const page = await readConsultations({ ...window, status, type, ...withMessages });
      return { rows: page.Consultations, total: page.Total };
    },
  });

/** In milliseconds. A page reads all of its lists at once, and the numbers only need to be counted once for them. */
const TOGETHER = 300;
const isReadAnew = ({ type, skip }: Action<{ skip?: number }>) =>
  skip === 0 && [care.GET_MY_CONSULTATIONS.SUCCESS, care.GET_PHONE_CONSULTATIONS.SUCCESS].includes(type);

/** What was accepted, ended or read on another device shows in a list that is read anew. The numbers beside it follow. */
const countWatcher: Watcher = Object.assign(
  function* () {
    // The wait starts again with each matching action. Lists that arrive at 0, 100 and 250 ms lead
    // to a single count at 550 ms.
    yield* debounce(TOGETHER, isReadAnew, function* () {
      yield* put(care.getCountConsultationMessages());
      yield* put(getToDoListAllNumber());
    });
  },
  { requestType: '' },
);

export const consultationWorkers = [
  pagesOf(care.GET_MY_CONSULTATIONS, PictureText, 'consultations'),
  pagesOf(care.GET_PHONE_CONSULTATIONS, Phone, 'phoneConsultations'),
  countWatcher,

  latestPer(
    care.GET_CONSULTATION_DETAIL,
    ({ id }) => id,
    function* ({ id }) {
      // Has to be read before the request, because the SUCCESS that follows overwrites the status
      // held. For a consultation not known yet there is nothing to compare, and the counters are
      // left alone.
      const known = yield* select(getKnownConsultation, id);
      const data = yield* call(api.getConsultationById, { cId: id });
      // The patient may have cancelled it, or another phone accepted it.
      if (known && data && known.Status !== data.Status) {
        yield* put(care.getCountConsultationMessages());
        yield* put(getToDoListAllNumber());
      }
      return { id, data };
    },
  ),

  every(care.SET_CONSULTATION_STATUS, function* ({ params: { id, status, isPhoneConsultation, callback } }) {
    const isAccepted = status === InProgress;
    // If this call fails, it throws, so no counter moves, no row changes its list and the callback
    // does not run.
    const detail = yield* call(isAccepted ? api.acceptConsultation : api.rejectConsultation, { ConsultationId: id });
    const [accepted, rejected] = isPhoneConsultation
      ? [OPERATE.AcceptPhoneConsultation, OPERATE.RejectPhoneConsultation]
      : [OPERATE.AcceptConsultation, OPERATE.RejectConsultation];
    yield* put(action(SYNC_RECEIVE_PATIENT_NUMS, { operate: isAccepted ? accepted : rejected }));
    // Put here and not returned, so that the row has moved before the callback runs. The callback
    // itself is kept out of the action.
    yield* put(action(care.SET_CONSULTATION_STATUS.SUCCESS, { id, status, isPhoneConsultation, detail }));
    callback?.();
    if (!isPhoneConsultation) yield* put(care.getCountConsultationMessages());
  }),

  every(care.SAVE_DOCTOR_ADVICE, function* ({ params: { status, type, ...advice } }) {
    // The status and type are taken out above and serve only the decisions here; the server gets
    // the rest, including the id.
    const id = advice.ConsultationId;
    const data = yield* call(api.saveDoctorAdvice, advice);
    // The type in the reply wins over the one in the request. If the reply is null and the request
    // says Phone, it is a phone consultation; if neither tells, it is treated as picture and text.
    const isPhone = (data?.Type ?? type) === Phone;
    // Only advice that ends a running consultation moves the counters. Advice changed after
    // completion has the status Complete and must not be counted again.
    if (status === InProgress) {
      yield* put(action(SYNC_RECEIVE_PATIENT_NUMS, { operate: isPhone ? OPERATE.PhoneComplete : OPERATE.Complete }));
    }
    // The returned action files the row under `consultations`. A phone consultation gets its own
    // SUCCESS below instead, which files it under `phoneConsultations`.
    if (!isPhone) return { id, data, userId: yield* select(getCurrentUserId) };
    yield* put(action(care.SAVE_PHONE_DOCTOR_ADVICE.SUCCESS, { id, data }));
  }),
];
