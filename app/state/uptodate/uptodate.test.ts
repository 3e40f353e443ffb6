import { showSummaryPop } from '../../components/UpToDate/showSummaryPop';
import { cookieStore } from '../../platform/cookieStore';
import { api } from '../../services/api';
import { RequestError } from '../../services/api/http';
import { loadAgain } from '../../services/api/losses';
import { logout } from '../accounts/actions';
import { setUTDManualSetting } from '../settings/actions';
import { clearMemberData } from '../signOut';
import { settle, signedInStore } from '../testStore';
import { isUtdAccountExpired } from './accountExpiry';
import {
  getPendingReminders,
  getPendingSummaries,
  getUpToDataCookies,
  setUptodatePopClosed,
  startUpToDate,
  stopUpToDate,
} from './actions';
import { UTDParams } from './utdConstants';

jest.mock('../../services/api');
jest.mock('../../platform/cookieStore', () => ({
  cookieStore: { setFromResponse: jest.fn(async () => true), clear: jest.fn(async () => true) },
}));

jest.mock('../../components/UpToDate/showSummaryPop', () => ({ showSummaryPop: jest.fn() }));

const credential = (cookie: string) => ({ cookie: [cookie], UpdUserName: 'library', UpdPassword: 'secret' });
const fetchCredential = jest.mocked(api.getUptodateSessionCredentialNew);
const { setFromResponse, clear } = jest.mocked(cookieStore);
const SIX_HOURS = 21_600_000;

beforeEach(() => jest.clearAllMocks());

describe('the credential', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

  test('is good for six hours by a clock that runs on, and its cookies are put back at each return to the front', async () => {
    fetchCredential.mockResolvedValue(credential('session=1'));
    const store = signedInStore();
    store.dispatch(getUpToDataCookies());
    await pass(0);
    await pass(SIX_HOURS);
    store.dispatch(getUpToDataCookies());
    await pass(0);
    expect([fetchCredential.mock.calls.length, setFromResponse.mock.calls.length]).toEqual([1, 2]);
    await pass(1);
    store.dispatch(getUpToDataCookies());
    await pass(0);
    expect(fetchCredential).toHaveBeenCalledTimes(2);
    jest.setSystemTime(Date.now() - 1000);
    store.dispatch(getUpToDataCookies());
    await pass(0);
    expect(fetchCredential).toHaveBeenCalledTimes(3);
  });

  test('that was asked for anew outlasts a return to the front meanwhile', async () => {
    fetchCredential.mockResolvedValueOnce(credential('session=old')).mockResolvedValueOnce(credential('session=new'));
    const store = signedInStore();
    store.dispatch(getUpToDataCookies());
    await pass(0);
    store.dispatch(getUpToDataCookies(true));
    await pass(1000);
    store.dispatch(getUpToDataCookies());
    await pass(3000);
    expect(store.getState().users.updCookies).toEqual(['session=new']);
    expect(setFromResponse.mock.calls.at(-1)![1]).toBe('session=new');
    expect(store.getState().users.updResetLoading).toBe(false);
  });

  test('is left alone when the member signs in by hand, and goes with the member', async () => {
    fetchCredential.mockResolvedValue(credential('session=1'));
    const store = signedInStore();
    store.dispatch(getUpToDataCookies());
    await pass(0);
    store.dispatch(setUTDManualSetting(true));
    store.dispatch(getUpToDataCookies(true));
    await pass(3000);
    expect(fetchCredential).toHaveBeenCalledTimes(1);
    expect(store.getState().users.updResetLoading).toBe(false);

    store.dispatch(logout());
    clearMemberData({ isExpired: false });
    await pass(0);
    const { updUserName, updPassword, updCookies } = store.getState().users;
    expect([updUserName, updPassword, updCookies]).toEqual(['', '', '']);
    expect(clear).toHaveBeenCalled();
  });
});

test('an account has expired when the site says so with a day that exists', () => {
  const reply = (isExpired: boolean, expirationDate: string) =>
    JSON.stringify({
      assetList: [{ assetKey: { assetId: 'sessionManagerInfo' }, data: { isExpired, expirationDate } }],
    });
  const replies = [
    [reply(true, 'March 5, 2024'), true],
    [reply(false, 'March 5, 2024'), false],
    [reply(true, 'February 30, 2024'), false],
    [reply(true, 'soon'), false],
    ['', false],
  ] as const;
  expect(replies.map(([text]) => isUtdAccountExpired(text))).toEqual(replies.map(([, isExpired]) => isExpired));
  expect(() => isUtdAccountExpired('<html>')).toThrow();
});

test('whoever leaves right after coming does not go on reading, and whoever comes back does', async () => {
  const answers: (() => void)[] = [];
  const told: string[] = [];
  const slowly = (name: string) => () => {
    told.push(name);
    return new Promise<void>((resolve) => answers.push(resolve));
  };
  jest.mocked(api.checkIn).mockImplementation(slowly('in'));
  jest.mocked(api.checkOut).mockImplementation(slowly('out'));
  const store = signedInStore();
  store.dispatch(startUpToDate(UTDParams.LearnUTD));
  store.dispatch(stopUpToDate(UTDParams.LearnUTD));
  store.dispatch(startUpToDate(UTDParams.LearnUTD));
  store.dispatch(startUpToDate(UTDParams.LearnUTD));
  for (let turn = 0; turn < 4; turn++) {
    await settle();
    answers.shift()?.();
  }
  expect(told).toEqual(['in', 'out', 'in']);
  expect(store.getState().uptodate.status).toBe(true);
});

test.each([
  ['may have begun without an answer is ended, once', new RequestError('Network Error'), 1],
  ['the server has refused has no end', new RequestError('no', 200), 0],
])('reading that %s', async (_what, error, ends) => {
  jest.mocked(api.checkIn).mockRejectedValueOnce(error);
  jest.mocked(api.checkOut).mockResolvedValue(undefined);
  const store = signedInStore();
  store.dispatch(startUpToDate(UTDParams.LearnUTD));
  store.dispatch(stopUpToDate(UTDParams.LearnUTD));
  store.dispatch(stopUpToDate(UTDParams.LearnUTD));
  await settle();
  expect(api.checkOut).toHaveBeenCalledTimes(ends);
});

test('an end of reading that was lost is told again once the server can be reached, unless somebody reads again', async () => {
  jest.mocked(api.checkIn).mockResolvedValue(undefined);
  jest.mocked(api.checkOut).mockRejectedValue(new RequestError('Network Error'));
  const store = signedInStore();
  const read = async (...steps: (typeof startUpToDate)[]) => {
    for (const step of steps) store.dispatch(step(UTDParams.LearnUTD));
    await settle();
    loadAgain();
    await settle();
    return jest.mocked(api.checkOut).mock.calls.length;
  };
  expect(await read(startUpToDate, stopUpToDate)).toBe(2);
  expect(await read(startUpToDate)).toBe(2);
});

test('of the days that a member has learned the first is told, until its window is closed', async () => {
  const { dispatch, getState } = signedInStore();
  const days = [3, 5].map((TotalTime) => ({ kqvId: `${TotalTime}`, Percentile: 0.5, TotalTime }));
  const read = async (list: typeof days) => {
    jest.mocked(api.getPendingSummaries).mockResolvedValueOnce(list);
    dispatch(getPendingSummaries({ setUptodatePopClosed: () => dispatch(setUptodatePopClosed()) }));
    await settle();
  };
  await read([]);
  expect(getState().uptodate).toMatchObject({ utdIsClosed: true, lastSummaryDate: '' });
  await read(days);
  const held = { summaries: days, utdSummary: -2, lastSummaryDate: new Date().toLocaleDateString() };
  expect(getState().uptodate).toMatchObject({ ...held, utdIsClosed: false });
  const [[shown, { setUptodatePopClosed: close } = {}]] = jest.mocked(showSummaryPop).mock.calls;
  expect(shown).toBe(days[0]);
  close?.();
  expect(getState().uptodate).toMatchObject({ ...held, utdIsClosed: true });

  jest.mocked(api.getPendingReminders).mockResolvedValueOnce(days);
  dispatch(getPendingReminders());
  await settle();
  expect(api.getPendingReminders).toHaveBeenCalledWith({ rt: 'MissedUpToDate' });
  expect(getState().uptodate).toMatchObject({ ...held, reminders: days, utdReminder: -2, utdIsClosed: true });
});
