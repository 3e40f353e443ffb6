import { renderHook } from '@testing-library/react-native';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import { useAskedLeave } from '../../components/Form/useAskedLeave';
import * as navigation from '../../navigations/navigation';
import { pushDelivery } from '../../platform/pushDelivery';
import { session } from '../../services/session';
import { clearMemberData } from '../../state/signOut';
import type { AppStore } from '../../state/store';
import { handleAliyunPushMessage, openLostNotice, receivePushes } from './deliveries';

jest.mock('../../navigations/navigation');
jest.mock('../../services/consoleLogger', () => ({ consoleLogger: { log: jest.fn() } }));

const { currentParams, currentScene, jumpToScene, openScene, refreshScene } = jest.mocked(navigation);
const dispatch = jest.fn();
/** Of the chat room in sight. */
let roomIds: string[] = [];
const store = {
  dispatch,
  getState: () => ({
    auth: { uptodateEnabled: false },
    group: { pages: { open: {} } },
    messages: { roomIds, heardOf: ['known'] },
    patientCare: { phoneConsultations: { allList: { status: 'LOADING' }, WaitingDoctor: { status: 'FINISH' } } },
  }),
} as unknown as AppStore;

const put = () => dispatch.mock.calls.map(([action]) => action.type.replace('_REQUEST', ''));
const tell = (message: object) =>
  handleAliyunPushMessage(store, { type: 'message', body: JSON.stringify({ GroupId: 'g1', ...message }) });
const tap = (extras: object) =>
  handleAliyunPushMessage(store, {
    type: 'notification',
    actionIdentifier: 'opened',
    extras: { GroupId: 'g1', ...extras },
  });

beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(session.auth, { token: 'token', currentGroupId: 'g1' });
  currentScene.mockReturnValue('feeds');
});

test('a body that cannot be read changes nothing', () => {
  const bodies = [
    undefined,
    '',
    'no JSON',
    '{"Type":',
    '{"Type":5,"GroupId":"g1"}',
    '{"in":{"Type":"NewFriendRequest"}}',
  ];
  for (const body of bodies) handleAliyunPushMessage(store, { type: 'message', body });
  tell({ Type: 'constructor' });
  expect(dispatch).not.toHaveBeenCalled();
});

test('what comes after the member has signed out changes and opens nothing', () => {
  session.signOut();
  tell({ Type: 'NewChatMessage', GroupId: undefined });
  tell({ Type: 'NewChatMessage' });
  tap({ Type: 'ReplyComment', FeedItemId: 'one', GroupId: undefined });
  expect(put()).toEqual([]);
  expect(openScene).not.toHaveBeenCalled();
});

test('what started the application with an ended session opens for the same member after the sign-in', async () => {
  const notice = { type: 'notification', extras: { Type: 'ReplyComment', FeedItemId: 'one', GroupId: 'g1' } } as const;
  jest.spyOn(pushDelivery, 'getInitialMessage').mockResolvedValue(notice as never);
  for (const member of ['chen', 'lin']) {
    session.auth.token = 'old';
    receivePushes(store)();
    await Promise.resolve();
    clearMemberData({ userId: 'lin', isExpired: true });
    openScene.mockClear();
    Object.assign(session.auth, { token: 'new', currentUserId: member });
    openLostNotice(store);
    openLostNotice(store);
    expect(openScene).toHaveBeenCalledTimes(member === 'lin' ? 1 : 0);
  }
});

test('messages of another group only count there, its notifications open nothing', () => {
  tell({ Type: 'NewChatMessage', GroupId: 'g2' });
  tap({ Type: 'NewChatMessage', GroupId: 'g2' });
  expect(put()).toEqual(['ADD_MY_OTHER_GROUPS_NUMBERS']);
  expect(openScene).not.toHaveBeenCalled();
});

test.each([
  ['feeds', { Type: 'NewChatMessage' }, ['ADD_MESSAGE_NUM', 'UPDATE_ACTIVE_SESSION', 'GET_RECENT_CONTACTS']],
  ['feeds', { Type: 'NewChatMessage', Session: { last: { _id: 'known' } } }, ['CORRECT_NUMBERS']],
  ['chatRoom', { Type: 'NewChatMessage' }, ['CHECK_MESSAGE']],
  ['feeds', { Type: 'NewCareChatMessage' }, ['RECEIVE_PATIENT_MESSAGE']],
  [
    'feeds',
    { Type: 'ConsultationWaitingForDoctor', ConsultationType: 'Phone' },
    ['GET_COUNT_CONSULTATION_MESSAGES', 'GET_TO_LIST_ALL_NUMBER', 'GET_PHONE_CONSULTATIONS'],
  ],
  [
    'feeds',
    { Type: 'ApproveAssociationMemberApplication', RepGroupId: 'open' },
    ['ADD_BELLALERT_NEW_NUM', 'GET_GROUP'],
  ],
  ['feeds', { Type: 'RemoveAssociationMember', RepGroupId: 'never opened' }, ['ADD_BELLALERT_NEW_NUM']],
  [
    'feeds',
    { Type: 'UserCancelOrder', ConsultationId: 'c1' },
    ['GET_COUNT_CONSULTATION_MESSAGES', 'GET_TO_LIST_ALL_NUMBER', 'GET_CONSULTATION_DETAIL'],
  ],
  ['feeds', { Type: 'InboudApplicationComment' }, ['ADD_INBOUND_UNREAD_NUM']],
  ['applyDetail', { Type: 'InboudApplicationComment', ApplicationId: 'open' }, ['NEW_APPLICANT_COMMENT']],
  ['applyDetail', { Type: 'InboudApplicationComment', ApplicationId: 'other' }, ['ADD_INBOUND_UNREAD_NUM']],
  [
    'applyDetail',
    { Type: 'MakeOffer', ApplicationId: 'open' },
    ['GET_APPLICATION_DETAIL', 'NEW_APPLICANT_COMMENT', 'ADD_BELLALERT_NEW_NUM'],
  ],
])('on %s, %j puts %j', (scene, message, actions) => {
  currentScene.mockReturnValue(scene);
  currentParams.mockReturnValue({ applicantId: 'open' });
  roomIds = scene === 'chatRoom' ? ['open'] : [];
  tell(message);
  expect(put()).toEqual(actions);
});

test('a tapped notification opens its screen, or shows the open one what it is about', () => {
  tap({ Type: 'ReplyComment', FeedItemId: 'one' });
  expect(openScene).toHaveBeenCalledWith('feedItemDetail', { FeedItemId: 'one' });
  currentScene.mockReturnValue('feedItemDetail');
  tap({ Type: 'ReplyComment', FeedItemId: 'two' });
  expect(openScene).toHaveBeenCalledTimes(1);
  expect(refreshScene).toHaveBeenCalledWith({ FeedItemId: 'two', refresh: true, key: expect.any(Number) });
});

test('the way to the studio asks before it closes a page on which something is written or picked', () => {
  const question = jest.spyOn(ShowConfirmDialog, 'show').mockReturnValue({} as never);
  const { unmount } = renderHook(() => useAskedLeave(true));
  tap({ Type: 'PatientCareEnabled' });
  expect(jumpToScene).not.toHaveBeenCalled();
  question.mock.lastCall?.[0].onRightPress?.();
  expect(jumpToScene).toHaveBeenCalledTimes(1);
  unmount();
  tap({ Type: 'PatientCareEnabled' });
  expect(jumpToScene).toHaveBeenCalledTimes(2);
});

test('the answer to papers takes the place of their page, or opens above it while other papers are picked there', () => {
  currentScene.mockReturnValue('authentication');
  tap({ Type: 'ServiceVerificationDeclined' });
  expect(refreshScene).toHaveBeenCalledWith({ tabIndex: 0, refresh: true, key: expect.any(Number) });
  const { unmount } = renderHook(() => useAskedLeave(true));
  tap({ Type: 'VerificationDeclined' });
  expect(openScene.mock.calls).toEqual([['authentication', { tabIndex: 1 }]]);
  expect(refreshScene).toHaveBeenCalledTimes(1);
  unmount();
});

test('a chat opens under the name in the interface language, and without one when the names cannot be read', () => {
  const names = [{ en: 'Chen Wei' }, '{"en":"Chen Wei"}', '{broken', undefined];
  for (const DisplayName of names) tap({ Type: 'NewChatMessage', SessionId: 's1', DisplayName });
  expect(openScene.mock.calls.map(([, room]) => (room as { title: string }).title)).toEqual([
    'Chen Wei',
    'Chen Wei',
    '',
    '',
  ]);
});

test('the chat of a consultation opens by its own id, under which its unread messages are counted', () => {
  const notice = { Type: 'NewCareChatMessage', SessionId: 's1', EntityId: 'c1' };
  for (const SessionType of ['Consultation', 'FollowUp']) tap({ ...notice, SessionType });
  const rooms = openScene.mock.calls.map(([, room]) => room);
  expect(rooms).toEqual([
    { data: 's1', consultationId: 'c1', isSession: true },
    { data: 's1', isSession: true },
  ]);
});

test('a tapped notification of a colleague’s message adds nothing to the numbers: the server knows them', () => {
  tap({ Type: 'NewChatMessage', SessionId: 's1' });
  expect(put()).toEqual(['GET_FRIEND_AND_CHAT_NUMBER']);
});

test('the clinical reference opens only for those who have it', () => {
  tap({ Type: 'SummaryLearnUpToDate', ReminderId: 'r1' });
  expect(openScene).not.toHaveBeenCalled();
});
