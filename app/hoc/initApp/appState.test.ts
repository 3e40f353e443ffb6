import { openScenes } from '../../navigations/navigation';
import type { AppStore } from '../../state/store';
import { MINUTE } from '../../utils/timeSpans';
import { createAppStateHandler } from './appState';

jest.mock('../../navigations/navigation');
jest.mock('../../services/consoleLogger', () => ({ consoleLogger: { log: jest.fn() } }));

const START = Date.UTC(2026, 0, 1, 12);
let auth: { token: string | null; isVisitor: boolean };
let status: string;
const dispatch = jest.fn();
const store = {
  dispatch,
  getState: () => ({
    auth,
    users: { patientCareEnabled: true, appState: true, status },
    chronicPain: { hasToDoNumbers: true },
  }),
} as unknown as AppStore;

const asked = (type: string) => dispatch.mock.calls.filter(([action]) => action.type === `${type}_REQUEST`).length;

beforeEach(() => {
  jest.useFakeTimers({ now: START });
  dispatch.mockClear();
  auth = { token: 'token', isVisitor: false };
  status = 'Verified';
  jest.mocked(openScenes).mockReturnValue(['feeds']);
});
afterEach(() => jest.useRealTimers());

test('coming back refreshes the counts at most every ten minutes, whatever the clock does', () => {
  const follow = createAppStateHandler(store);
  const comeBackAt = (time: number) => {
    jest.setSystemTime(time);
    follow('active');
    jest.advanceTimersByTime(13_000);
    return asked('GET_ALL_INIT_NUMBERS');
  };
  expect(comeBackAt(START)).toBe(1);
  expect(comeBackAt(START + 10 * MINUTE)).toBe(1);
  expect(comeBackAt(START + 10 * MINUTE + 1)).toBe(2);
  expect(comeBackAt(START - 600 * MINUTE)).toBe(3);
  expect(comeBackAt(START - 595 * MINUTE)).toBe(3);
  // In the morning a doctor must not see the counts of yesterday.
  const others = ['GET_GROUP_BELLALERTS_NUM', 'GET_TO_LIST_ALL_NUMBER', 'COUNT_TODAY_NEW_PATIENTS', 'CURRENT_USER'];
  expect(others.map(asked)).toEqual([3, 3, 3, 3]);

  // The member may belong to another hospital now. `CURRENT_USER` would then close the open scene.
  jest.mocked(openScenes).mockReturnValue(['feeds', 'patientChatRoom']);
  expect([comeBackAt(START), asked('CURRENT_USER')]).toEqual([4, 3]);
});

test('whoever has yet to confirm an address is asked for anew on coming back', () => {
  createAppStateHandler(store)('active');
  expect(asked('CURRENT_USER')).toBe(0);
  status = 'Tentative';
  createAppStateHandler(store)('active');
  expect(asked('CURRENT_USER')).toBe(1);
});

test('nothing is asked for a member who has signed out meanwhile, nor for a visitor', () => {
  createAppStateHandler(store)('active');
  auth = { token: null, isVisitor: false };
  jest.runAllTimers();
  auth = { token: 'token', isVisitor: true };
  createAppStateHandler(store)('active');
  jest.runAllTimers();
  expect(dispatch.mock.calls.map(([{ type, state }]) => [type, state])).toEqual([
    ['APP_STATE_REQUEST', true],
    ['APP_STATE_REQUEST', true],
  ]);
});
