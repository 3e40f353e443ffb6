/*
 * Checks how the counts that the phone changes by itself and the server's counts come together in
 * the number on the app icon. Fake timers stand in for the quiet time that the correction waits
 * for, so each test decides whether it has passed. The tests cover a correction after a row of
 * steps, the bell after alerts were handled, and answers overtaken by a step.
 */
import { setAppBadge } from '../../platform/appBadge';
import { api } from '../../services/api';
import { SYNC_RECEIVE_PATIENT_NUMS } from '../chronicPain/actions';
import { getCountConsultationMessages, UPDATE_FOLLOW_UP_MESSAGE_COUNT } from '../patientCare/actions';
import { CONSULTATION_OPERATE_TYPE } from '../patientCare/consultationConstants';
import { action } from '../requests';
import { signedInStore } from '../testStore';
import {
  addFriendRequestNumber,
  addMessageNumber,
  archiveBellAlert,
  delBellAlertsNumber,
  GetAllInitNumbers,
  getBellAlerts,
  getFriendAndChatNumber,
} from './actions';

jest.mock('../../services/api');
jest.mock('../../platform/appBadge', () => ({ setAppBadge: jest.fn() }));
jest.mock('../../utils/rootToast');

const server = jest.mocked(api);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

/**
 * Adds 1 + 2 = 3 to the icon; the first test adds 4 pending patients and 8 follow-up messages for
 * 15.
 */
const numbers = {
  MainNewFeedItemNumber: 0,
  FollowedNewFeedItemNumber: 0,
  NewBellAlert: 0,
  NewOpportunityNumber: 0,
  FriendAndChatNumber: { FriendRequestNumber: 1, NewChatNumber: 2 },
};

test('what was added up is corrected once no further push comes, for a doctor with patients too', async () => {
  server.getAllInitNumbers.mockResolvedValue(numbers);
  server.getPendingPatientNumber.mockResolvedValue({ Number: 4 });
  server.getCountConsultationMessages.mockResolvedValue({ NewFollowUpMessageCount: 8 });
  // Without this flag countAll would leave out the two patient requests.
  const { dispatch } = signedInStore({ users: { patientCareEnabled: true } });
  for (const step of [addMessageNumber, addMessageNumber, addFriendRequestNumber, addFriendRequestNumber]) {
    dispatch(step());
    // Shorter than the 4000 ms that the correction waits, so each step starts the wait anew.
    await jest.advanceTimersByTimeAsync(3000);
  }
  // Two messages and two friend requests, counted by the phone alone.
  expect(setAppBadge).toHaveBeenLastCalledWith(4);
  expect(server.getAllInitNumbers).not.toHaveBeenCalled();

  await jest.advanceTimersByTimeAsync(60_000);
  expect(setAppBadge).toHaveBeenLastCalledWith(15);
  const asked = [server.getAllInitNumbers, server.getPendingPatientNumber, server.getCountConsultationMessages];
  // One call each shows that the answers do not set off another correction.
  expect(asked.map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);
});

test.each([
  ['seen', getBellAlerts({ skip: 0 })],
  ['opened', delBellAlertsNumber('one of three')],
  ['deleted', archiveBellAlert({ alertId: 'the last one' })],
])('the bell shows what the server still counts once alerts were %s', async (_how, request) => {
  server.getTiledBellAlerts.mockResolvedValue([]);
  server.getFoldedBellAlerts.mockResolvedValue([]);
  server.getAllInitNumbers.mockResolvedValue(numbers);
  const { dispatch, getState } = signedInStore({ notification: { bellAlertsNumber: 3, hasNewBellAlerts: true } });
  dispatch(request);
  // Opening an alert only lowers the count from 3 to 2 on the phone; the 0 comes from the server
  // after 4000 ms.
  await jest.advanceTimersByTimeAsync(5000);
  expect(getState().notification).toMatchObject({ bellAlertsNumber: 0, hasNewBellAlerts: false });
});

test('the icon follows whatever changes the sum, such as a phone consultation that is accepted', async () => {
  const { dispatch } = signedInStore({ chronicPain: { phoneWaitingNumber: 2 } });
  dispatch(action(SYNC_RECEIVE_PATIENT_NUMS, { operate: CONSULTATION_OPERATE_TYPE.AcceptPhoneConsultation }));
  // No timer has been advanced, so the icon has to change with the dispatch itself: 2 waiting less
  // 1 accepted.
  expect(setAppBadge).toHaveBeenLastCalledWith(1);
});

test.each([
  ['getAllInitNumbers', GetAllInitNumbers(), addMessageNumber()],
  ['getFriendAndChatNumber', getFriendAndChatNumber(), addMessageNumber()],
  [
    'getCountConsultationMessages',
    getCountConsultationMessages(),
    action(UPDATE_FOLLOW_UP_MESSAGE_COUNT.SUCCESS, { count: 1 }),
  ],
] as const)('what came while %s was asked stays counted when the answer is older', async (operation, request, step) => {
  let answer = (_none: never) => {};
  // The promise runs its function at once, so answer is already the real resolver when the request
  // goes out.
  server[operation].mockReturnValueOnce(new Promise<never>((resolve) => (answer = resolve)));
  const { dispatch } = signedInStore();
  dispatch(request);
  // Has to follow the request: the step must arrive while the answer is still awaited.
  dispatch(step);
  // One object fits each answer, as the chat and friend numbers are read either from the top level
  // or from FriendAndChatNumber.
  const none = { FriendRequestNumber: 0, NewChatNumber: 0, NewFollowUpMessageCount: 0 };
  answer({ ...none, FriendAndChatNumber: none } as never);
  await jest.advanceTimersByTimeAsync(1000);
  // The zeros must never reach the icon, and after 1000 ms no correction has come yet.
  expect(jest.mocked(setAppBadge).mock.calls).toEqual([[1]]);
});
