/*
 * Runs the patient care state in a signed-in store against a mocked API, and checks lists,
 * counters, ticks and follow-up plans after real dispatches. Most of the consultation tests start
 * from `withConsultations`, which seeds the totals and reads four lists, so their expected numbers
 * build on its figures. Replies given with a `Once` mock are used up by the next call and then
 * fall back to the standing mock, which makes the order of mock, dispatch and `settle` matter.
 */
import { api } from '../../services/api';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { GET_TO_LIST_ALL_NUMBER } from '../chronicPain/actions';
import { ENTER_SESSION_BY_CONSULTATION_ID as ENTER } from '../patientMessages/actions';
import { action, ask } from '../requests';
import { settle, signedInStore } from '../testStore';
import * as care from './actions';
import type { ConsultationRecord } from './consultationRecord';

// Jest hoists this call above the imports, so the store's modules get the mocked API as well.
jest.mock('../../services/api');

/**
 * `more` is spread last, so it can override the status, as `running` does.
 */
const waiting = (kqvId: string, more: object = {}): ConsultationRecord => ({
  kqvId,
  Type: 'PictureText',
  Status: 'WaitingDoctor',
  ...more,
});
const running = (kqvId: string, UnReadMessagCount = 0) => waiting(kqvId, { Status: 'InProgress', UnReadMessagCount });
const pages = jest.mocked(api.getMyConsultations);

/** Reads lists, and lets the numbers be counted that follow a while later. */
async function read(lists: () => void) {
  // The fake clock has to be in place before the lists are requested, or timers started by them
  // would run on the real clock and not be moved by the 1000 ms below.
  jest.useFakeTimers();
  lists();
  await jest.advanceTimersByTimeAsync(1000);
  jest.useRealTimers();
}

/**
 * Gives a store with 4 unread messages in progress, 2 in completed consultations and 4 in
 * follow-ups. Lists are keyed by status, with `allList` standing for the empty status; one that is
 * left out is answered without consultations.
 */
async function withConsultations(lists: Partial<Record<string, ConsultationRecord[]>>) {
  const store = signedInStore();
  jest.mocked(api.getCountConsultationMessages).mockResolvedValue({
    InProgressNewMessageCount: 4,
    CompleteNewMessageCount: 2,
    NewFollowUpMessageCount: 4,
  });
  // These totals are put in directly. The tests below count down from them: 2 waiting, and 1 phone
  // consultation in progress.
  store.dispatch(
    action(GET_TO_LIST_ALL_NUMBER.SUCCESS, {
      waitingNumber: 2,
      inProgressNumber: 0,
      phoneWaitingNumber: 0,
      phoneInProgressNumber: 1,
    }),
  );
  pages.mockImplementation(async ({ status } = {}) => ({ Consultations: lists[status || 'allList'] }));
  await read(() => {
    for (const status of ['', 'WaitingDoctor', 'InProgress', 'Complete'] as const)
      store.dispatch(care.getMyConsultations({ skip: 0, status }));
  });
  const idsIn = (tab: 'allList' | 'WaitingDoctor' | 'InProgress') =>
    store.getState().patientCare.consultations[tab].rows.map(({ kqvId }) => kqvId);
  return { ...store, idsIn };
}

test('a decision changes its own consultation, and the numbers only once the server agrees', async () => {
  const store = await withConsultations({
    allList: [waiting('a'), waiting('b')],
    WaitingDoctor: [waiting('a'), waiting('b')],
  });
  // Both details are opened first, so that the test can see the decision on `a` leave the page of
  // `b` alone.
  jest.mocked(api.getConsultationById).mockImplementation(async ({ cId }) => waiting(cId));
  store.dispatch(care.getConsultationDetail('a'));
  store.dispatch(care.getConsultationDetail('b'));
  await settle();

  const callback = jest.fn();
  // The first attempt is refused: the callback must not run and both rows must stay in the waiting
  // list.
  jest.mocked(api.acceptConsultation).mockRejectedValueOnce(new Error('cancelled by the patient'));
  const accept = care.setConsultationStatus({ id: 'a', status: 'InProgress', callback });
  expect(await ask(store.dispatch, accept)).toBe('failed');
  expect([callback.mock.calls.length, store.idsIn('WaitingDoctor')]).toEqual([0, ['a', 'b']]);

  jest.mocked(api.acceptConsultation).mockResolvedValueOnce(running('a'));
  // The refusal is used up, so the same request now succeeds.
  expect(await ask(store.dispatch, { ...accept })).toBe('done');
  const { patientCare, chronicPain } = store.getState();
  expect(callback).toHaveBeenCalledTimes(1);
  expect([store.idsIn('WaitingDoctor'), store.idsIn('InProgress')]).toEqual([['b'], ['a']]);
  // In the list of all, `a` keeps its place and only its status changes, while in the lists by
  // status it moves from one to the other.
  expect(patientCare.consultations.allList.rows.map(({ Status }) => Status)).toEqual(['InProgress', 'WaitingDoctor']);
  expect(patientCare.consultationDetail).toMatchObject({
    a: { record: { kqvId: 'a', Status: 'InProgress' } },
    b: { record: { kqvId: 'b', Status: 'WaitingDoctor' } },
  });
  // One consultation has moved, so 2 waiting become 1 and 0 in progress become 1.
  expect(chronicPain).toMatchObject({ waitingNumber: 1, inProgressNumber: 1 });
});

test('the studio counts again when a page finds out that the patient has cancelled, and once for lists that are read together', async () => {
  const store = await withConsultations({ WaitingDoctor: [waiting('a'), waiting('b')] });
  const all = () => store.types().filter((type) => type === GET_TO_LIST_ALL_NUMBER.REQUEST).length;
  // Reading the lists during setup may already have asked for the numbers, so only requests after
  // this point are counted.
  const before = all();
  const counts = () => all() - before;
  jest.mocked(api.getConsultationById).mockImplementation(async ({ cId }) => waiting(cId));
  store.dispatch(care.getConsultationDetail('a'));
  await settle();
  expect(counts()).toBe(0);
  // This one reply overrides the standing mock, which would have called `b` still waiting.
  jest.mocked(api.getConsultationById).mockResolvedValueOnce(waiting('b', { Status: 'Cancelled' }));
  store.dispatch(care.getConsultationDetail('b'));
  await settle();
  // Finding `a` unchanged cost no count; finding `b` cancelled costs one and takes it off the
  // waiting list.
  expect([counts(), store.idsIn('WaitingDoctor')]).toEqual([1, ['a']]);
  await read(() => void store.dispatch(care.getPhoneConsultations({ skip: 0, status: '' })));
  expect(counts()).toBe(2);
  // Two lists requested in the same go add one count between them, from 2 to 3, not one each.
  await read(() => {
    store.dispatch(care.getMyConsultations({ skip: 0, status: '' }));
    store.dispatch(care.getMyConsultations({ skip: 0, status: 'WaitingDoctor' }));
  });
  expect(counts()).toBe(3);
});

test('the reply tells which kind of consultation has been concluded', async () => {
  const store = await withConsultations({ InProgress: [running('a')] });
  // The request below says `PictureText` but the reply says `Phone`, and it is the phone total
  // that has to fall from 1 to 0.
  jest.mocked(api.saveDoctorAdvice).mockResolvedValueOnce({ ...running('p'), Type: 'Phone', Status: 'Complete' });
  const advice = { DoctorAdvice: 'Rest', status: 'InProgress' } as const;
  store.dispatch(care.saveDoctorAdvice({ ...advice, ConsultationId: 'p', type: 'PictureText' }));
  await settle();
  // The type and status serve the state only and are not sent to the server.
  expect(api.saveDoctorAdvice).toHaveBeenLastCalledWith({ ConsultationId: 'p', DoctorAdvice: 'Rest' });
  expect(store.getState().chronicPain).toMatchObject({ phoneInProgressNumber: 0 });
  expect(store.types()).not.toContain('SAVE_DOCTOR_ADVICE_SUCCESS');

  // Without a type in the request, the reply still takes `a` out of the list in progress.
  jest.mocked(api.saveDoctorAdvice).mockResolvedValueOnce({ ...running('a'), Status: 'Complete' });
  store.dispatch(care.saveDoctorAdvice({ ...advice, ConsultationId: 'a' }));
  await settle();
  expect(store.idsIn('InProgress')).toEqual([]);
});

test('unread messages follow what arrives and what the doctor opens', async () => {
  const store = await withConsultations({ InProgress: [running('a', 3), running('b', 1)] });
  const unread = () => {
    const { inProgressConsulMsgCount, completeConsulMsgCount, newConsultationMessageCount, newFollowUpMessageCount } =
      store.getState().patientCare;
    return [inProgressConsulMsgCount, completeConsulMsgCount, newConsultationMessageCount, newFollowUpMessageCount];
  };
  // The third number is the sum of the first two, 4 + 2, and has to follow them through the steps
  // below.
  expect(unread()).toEqual([4, 2, 6, 4]);

  // The server now reports 2 unread for `b`, which had 1. The total goes from 4 to 5, and `b`
  // moves ahead of `a`.
  pages.mockResolvedValueOnce({ Consultations: [running('b', 2)] });
  store.dispatch(care.updateConsultationMessage('b'));
  await settle();
  expect([unread(), store.idsIn('InProgress')]).toEqual([
    [5, 2, 7, 4],
    ['b', 'a'],
  ]);

  const session = {
    SessionId: 's',
    Consultation: { ConsultationId: 'b', ConsultationStatus: 'InProgress' as const },
  };
  // Entering the chat takes off the 2 unread of the row of `b`: 5 becomes 3, and the sum 7 becomes
  // 5.
  store.dispatch(action(care.UPDATE_CONSULTATION_MESSAGE.REQUEST, { session }));
  await settle();
  expect(unread()).toEqual([3, 2, 5, 4]);
  expect(store.getState().patientCare.consultations.InProgress.rows[0].UnReadMessagCount).toBe(0);

  // A message in another chat makes 4 into 5, and entering `f` with its 2 unread then makes 3.
  store.dispatch(care.updateFollowUpMessage('another'));
  store.dispatch(action(care.UPDATE_FOLLOW_UP_MESSAGE.REQUEST, { session: { SessionId: 'f', NewMessageCounts: 2 } }));
  await settle();
  expect(unread()[3]).toBe(3);

  // Both were read before their numbers came, and their chats are left already.
  pages.mockResolvedValueOnce({ Consultations: [running('b')] });
  store.dispatch(care.updateConsultationMessage('b'));
  const read = { SessionId: 'f', NewMessageCounts: 0 };
  store.dispatch(action(care.UPDATE_FOLLOW_UP_MESSAGE.REQUEST, { sessionId: 'f', session: read }));
  await settle();
  expect(unread()).toEqual([3, 2, 5, 3]);
});

test('a message from further down comes first, in the list of all it shows, and no consultation is passed over', async () => {
  const all = Array.from({ length: 24 }, (_, at) => running(`c${at}`));
  const store = await withConsultations({});
  // A request with an id gets that one consultation with 1 unread; others get a slice, ten rows
  // unless told otherwise.
  pages.mockImplementation(async ({ cId, skip = 0, take } = {}) => ({
    Consultations: cId ? [running(cId, 1)] : all.slice(skip, skip + (take ?? 10)),
  }));
  store.dispatch(care.getMyConsultations({ skip: 0, status: 'InProgress' }));
  store.dispatch(care.getMyConsultations({ skip: 0, status: '' }));
  await settle();
  // `c12` lies beyond the first ten rows and `c3` within them; the repeated `c12` must move up
  // again without being added twice.
  for (const id of ['c12', 'c3', 'c12']) {
    store.dispatch(care.updateConsultationMessage(id));
    await settle();
  }
  // Eleven rows are held by now, though `c10` has not been read. A next page that skipped 11 would
  // pass it over.
  for (let page = 2; page <= 3; page++) {
    store.dispatch(care.getMyConsultations({ status: 'InProgress' }));
    await settle();
  }
  const ids = store.idsIn('InProgress');
  // The length shows a gap and the set shows a duplicate; both have to be 24.
  expect([ids.slice(0, 3), ids.length, new Set(ids).size]).toEqual([['c12', 'c3', 'c0'], 24, 24]);
  // In the list of all, `c3` has kept index 3 and only its unread number has changed.
  expect(store.getState().patientCare.consultations.allList.rows[3].UnReadMessagCount).toBe(1);
});

test('messages in the open chat are read at once, whatever its list entry says', async () => {
  const store = await withConsultations({ InProgress: [] });
  // After request and reply, chat `s` with consultation `a` is the one in sight, which the
  // counters compare against.
  store.dispatch(action(ENTER.REQUEST, { id: 'a' }));
  store.dispatch(action(ENTER.SUCCESS, { data: { SessionId: 's', Consultation: { ConsultationId: 'a' } } }));
  store.dispatch(
    action(care.UPDATE_FOLLOW_UP_MESSAGE.REQUEST, {
      sessionId: 's',
      session: { SessionId: 's', NewMessageCounts: 4 },
    }),
  );
  pages.mockResolvedValueOnce({ Consultations: [running('a', 1)] });
  store.dispatch(care.updateConsultationMessage('a'));
  await settle();
  // Neither arrival is counted, although both replies carry unread numbers: the totals stay at 4
  // and 6, and the new row comes in with 0.
  expect(store.getState().patientCare).toMatchObject({ newFollowUpMessageCount: 4, newConsultationMessageCount: 6 });
  expect(store.getState().patientCare.consultations.InProgress.rows).toMatchObject([{ UnReadMessagCount: 0 }]);
});

test('ticks are kept in their order, by picker', () => {
  const { dispatch, getState } = signedInStore();
  // The second `a` unticks it, which leaves `b` and `c` in the order they were ticked.
  for (const id of ['a', 'b', 'c', 'a']) dispatch(care.selectPatient('article', id));
  dispatch(care.selectPatient('survey', 'a'));
  expect(getState().patientCare.selectedPatientIds).toEqual({ article: ['b', 'c'], survey: ['a'] });
  // Without an id the picker's whole entry is removed, not left as an empty list.
  dispatch(care.selectPatient('article'));
  expect(getState().patientCare.selectedPatientIds).toEqual({ survey: ['a'] });
});

test('a chat offers one page of follow-up plans, the studio all', async () => {
  // Both calls get the same ten plans, so the difference in status comes from the kind of list and
  // not from the size of the page.
  const Templates = Array.from({ length: 10 }, (_, index) => ({ kqvId: String(index) }));
  jest.mocked(api.getTemplates).mockResolvedValue({ Templates });
  jest.mocked(api.getTemplatesForPatient).mockResolvedValue({ Templates });
  const { dispatch, getState } = signedInStore();
  dispatch(care.getTemplates({ skip: 0 }));
  dispatch(care.getTemplates({ skip: 0, pId: 'wang', isFromCareChat: true }));
  await settle();
  expect(getState().patientCare.followUpPlanTemplates).toMatchObject({
    studio: { status: LIST_PAGE_STATUS.IDLE },
    wang: { status: LIST_PAGE_STATUS.FINISH },
  });
});

test('the plan of a patient has a page of its own, whoever else is on it', async () => {
  jest
    .mocked(api.getPlanById)
    .mockImplementation(async ({ pId }) => ({ kqvId: pId, Template: { kqvId: `of ${pId}` } }));
  const { dispatch, getState } = signedInStore();
  // Both patients are on the template `sleep`. If the details were kept by template, the second
  // reply would overwrite the first; the plan's id goes before it as the key.
  for (const planId of ['li', 'wang']) dispatch(care.getTemplateById({ planId, tId: 'sleep' }));
  await settle();
  const { li, wang } = getState().patientCare.followUpPlanDetail;
  expect([li.template?.kqvId, wang.template?.kqvId]).toEqual(['of li', 'of wang']);
});
