/*
 * Checks when lost requests lead to a look at the server and when a look leads to loading
 * everything again. `status` decides how the server answers a look, `read` how ordinary requests
 * end, and `calls` counts looks, loads and repeated reads in this order. Time is simulated, so the
 * pauses can be checked to the second.
 */
import { clearMemberData } from '../../state/signOut';
import { RequestError, setUpHttp } from './http';
import { byItself, failedChanges, loadAgain, noteFailedChange, noteLoss, reconnections } from './losses';
import { get } from './operations';

const MINUTE = 60_000;
const lost = new RequestError('lost');
/** What the server answers to a look; nothing while the line is dead. */
let status = 0;
/**
 * Like the real `fetch`, this rejects with a `TypeError` when there is no connection at all.
 */
const look = jest.fn(async () => {
  if (!status) throw new TypeError();
  return { status } as Response;
});
const read = jest.fn(() => Promise.reject());
const load = jest.fn();
const readAgain = jest.fn();
let isInFront = true;
const pass = (time: number) => jest.advanceTimersByTimeAsync(time);
const calls = () => [look, load, readAgain].map(({ mock }) => mock.calls.length);

reconnections.follow(load);
failedChanges.follow(readAgain);

beforeAll(() => void jest.useFakeTimers());
beforeEach(async () => {
  // An earlier test may have given `load` an implementation that reads again. `clearAllMocks`
  // below forgets only the calls, so it has to be removed here.
  load.mockReset();
  clearMemberData({ isExpired: false });
  // Ten minutes put the last load so far back that it no longer lengthens the first pause of the
  // next test.
  await pass(10 * MINUTE);
  status = 0;
  jest.clearAllMocks();
  setUpHttp({
    basePath: '/mbl',
    getToken: () => null,
    getLanguage: () => 'en',
    failedCallBack: () => undefined,
    describeBadReply: () => 'bad gateway',
    isConnected: () => true,
    isInFront: () => isInFront,
  } as never);
  // Whatever is read gets lost.
  global.fetch = ((_url: string, { method }: RequestInit) => (method === 'HEAD' ? look() : read())) as never;
});
afterAll(() => void jest.useRealTimers());

it('loads everything once when the server can be reached again, also after a change that got lost', async () => {
  noteLoss(lost);
  noteLoss(lost);
  // The second loss changes nothing while a look is planned. The first look comes after 3 seconds
  // and fails, so the next one follows 6 seconds later, at 9 seconds.
  await pass(4000);
  expect(calls()).toEqual([1, 0, 0]);
  status = 200;
  await pass(6000);
  expect(calls()).toEqual([2, 1, 0]);

  await pass(MINUTE);
  // The screens are told at once, whereas everything else waits for a look. More than 15 seconds
  // have passed since the last load, so that look comes after 3 seconds again.
  noteFailedChange(lost);
  expect(calls()).toEqual([2, 1, 1]);
  await pass(MINUTE);
  expect(calls()).toEqual([3, 2, 1]);
});

it('asks a dead line ever more rarely', async () => {
  noteLoss(lost);
  // Looks come at 3, 9, 21 and 45 seconds. From 93 seconds on they are a minute apart, which makes
  // ten in the following ten minutes.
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
  ['what gets lost again each time', () => Promise.reject(), () => byItself(readPrice)],
  [
    'what fails each time, also when it is read later',
    async () => ({ status: 502 }),
    () => void setTimeout(readPrice, 4000),
  ],
])('loads ever more rarely %s although the server answers', async (_what, answer, readAgain) => {
  status = 200;
  read.mockImplementation(answer as never);
  load.mockImplementation(readAgain);
  readPrice();
  await pass(10 * MINUTE);
  // The server answers each look, so only the entry in `lostReads` slows this down: the pause
  // grows from 3 to 15, 30 and then 60 seconds. Without that, a load would follow every few
  // seconds.
  expect(load.mock.calls.length).toBeGreaterThan(7);
  expect(load.mock.calls.length).toBeLessThan(13);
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
      // Loading by another way calls off the planned look, which would otherwise load everything a
      // second time.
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
  // In the background the timer goes on every 3 seconds without sending anything. The pause does
  // not grow meanwhile, so 4 seconds in front are enough for a look and a load.
  await pass(10 * MINUTE);
  expect(calls()).toEqual([0, 0, 0]);
  isInFront = true;
  await pass(4000);
  expect(calls()).toEqual([1, 1, 0]);
});
