import { clearMemberData } from '../../state/signOut';
import { RequestError, setUpHttp } from './http';
import { byItself, failedChanges, loadAgain, noteFailedChange, noteLoss, reconnections } from './losses';
import { get } from './operations';

const MINUTE = 60_000;
const lost = new RequestError('lost');
/** What the server answers to a look; nothing while the line is dead. */
let status = 0;
/** Whether it answers reads, too. */
let isWell = false;
const look = jest.fn(async () => {
  if (!status) throw new TypeError();
  return { status } as Response;
});
const load = jest.fn();
const readAgain = jest.fn();
let isInFront = true;
const pass = (time: number) => jest.advanceTimersByTimeAsync(time);
const calls = () => [look, load, readAgain].map(({ mock }) => mock.calls.length);

reconnections.follow(load);
failedChanges.follow(readAgain);

beforeAll(() => void jest.useFakeTimers());
beforeEach(async () => {
  load.mockReset();
  clearMemberData({ isExpired: false });
  await pass(10 * MINUTE);
  status = 0;
  isWell = false;
  jest.clearAllMocks();
  setUpHttp({
    basePath: '/mbl',
    getToken: () => null,
    getLanguage: () => 'en',
    failedCallBack: () => undefined,
    isConnected: () => true,
    isInFront: () => isInFront,
  } as never);
  const read = async () => (isWell ? { ok: true, status, json: async () => ({ data: 5 }) } : Promise.reject());
  global.fetch = ((_url: string, { method }: RequestInit) => (method === 'HEAD' ? look() : read())) as never;
});
afterAll(() => void jest.useRealTimers());

it('loads everything once when the server can be reached again, also after a change that got lost', async () => {
  noteLoss(lost);
  noteLoss(lost);
  await pass(4000);
  expect(calls()).toEqual([1, 0, 0]);
  status = 200;
  await pass(6000);
  expect(calls()).toEqual([2, 1, 0]);

  await pass(MINUTE);
  noteFailedChange(lost);
  expect(calls()).toEqual([2, 1, 1]);
  await pass(MINUTE);
  expect(calls()).toEqual([3, 2, 1]);
});

it('asks a dead line ever more rarely', async () => {
  noteLoss(lost);
  await pass(MINUTE);
  expect(look.mock.calls.length).toBeLessThan(6);
  look.mockClear();
  await pass(10 * MINUTE);
  expect(look.mock.calls.length).toBeLessThan(11);
  expect(load).not.toHaveBeenCalled();
});

const price = get('/Price');
const readPrice = () => void price().catch(() => undefined);

it.each([
  ['at once', () => byItself(readPrice)],
  ['later', () => void setTimeout(readPrice, 4000)],
])(
  'loads ever more rarely what is read %s and gets lost each time, although the server answers',
  async (_when, read) => {
    status = 200;
    load.mockImplementation(read);
    readPrice();
    await pass(10 * MINUTE);
    expect(load.mock.calls.length).toBeGreaterThan(7);
    expect(load.mock.calls.length).toBeLessThan(13);
  },
);

it('loads soon what gets lost again after it had been answered', async () => {
  status = 200;
  load.mockImplementation(readPrice);
  readPrice();
  await pass(3000);
  isWell = true;
  await pass(20_000);
  expect(load).toHaveBeenCalledTimes(1);
  isWell = false;
  readPrice();
  await pass(6000);
  expect(load).toHaveBeenCalledTimes(2);
});

it.each([
  ['the server has decided', () => noteLoss(new RequestError('refused', 403))],
  [
    'the member has signed out',
    () => {
      noteFailedChange(lost);
      readAgain.mockClear();
      clearMemberData({ isExpired: true });
    },
  ],
  [
    'the phone was online again meanwhile',
    () => {
      noteLoss(lost);
      loadAgain();
      load.mockClear();
    },
  ],
])('asks nothing when %s', async (_when, happen) => {
  status = 200;
  happen();
  await pass(MINUTE);
  expect(calls()).toEqual([0, 0, 0]);
});

it('asks nothing in the background, and soon after the application is in front again', async () => {
  status = 200;
  isInFront = false;
  noteLoss(lost);
  await pass(10 * MINUTE);
  expect(calls()).toEqual([0, 0, 0]);
  isInFront = true;
  await pass(4000);
  expect(calls()).toEqual([1, 1, 0]);
});
