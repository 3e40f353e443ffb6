/** @jest-environment node */
import { mkdtempSync, rmSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { SAMPLE_ACCOUNT } from '../../devserver/accounts/sampleAccounts';
import { summaries } from '../../devserver/learning/summaries';
import { addAlert } from '../../devserver/notifications/alerts';
import { createServer } from '../../devserver/server';
import { fetchForTests } from '../../devserver/fetchForTests';
import { api } from '../services/api';
import { settings } from '../services/api/http';
import { session } from '../services/session';
import { currentUser, LOGIN_USER, setBlockPusher } from './accounts/actions';
import { getUserAwards, removeAward } from './achievement/actions';
import { getHotCircleFeedItems } from './circle/actions';
import { delFriend, getAndSearchFriends, getFriendsRequest, ignore } from './connection/actions';
import { deleteItem, getFollowFeedList, getUserCreatedNewsFeeds, like } from './feeds/actions';
import { archiveBellAlert, getBellAlerts } from './notifications/actions';
import { getMyOpportunities, recycleOpportunity } from './opportunity/actions';
import { StatusType } from './opportunity/opportunityTypes';
import { getMyConsultations, setConsultationStatus } from './patientCare/actions';
import { CONSULTATION_STATUS } from './patientCare/careEnums';
import { type Action, action } from './requests';
import type { RootState } from './rootReducer';
import { signedInStore } from './testStore';

jest.mock('../utils/rootToast');

const dataFolder = mkdtempSync(join(tmpdir(), 'halvora-'));
const server = createServer({ dataFolder, appFolder: dataFolder });

/** Requests on their way, and what holds those up that leave now. */
let running = 0;
let barrier: { before?: Promise<void>; after?: Promise<void> } = {};

beforeAll(async () => {
  global.fetch = (async (...request: Parameters<typeof fetchForTests>) => {
    const { before, after } = barrier;
    running += 1;
    await before;
    const reply = await fetchForTests(...request);
    await after;
    running -= 1;
    return reply;
  }) as typeof fetch;
  await server.listen({ port: 0, host: '127.0.0.1' });
  settings.basePath = `http://127.0.0.1:${(server.server.address() as AddressInfo).port}/mbl`;
  const device = { DeviceId: 'test', DeviceType: 'iOS', AcquireChannel: '' };
  const user = await api.signin({ UserName: SAMPLE_ACCOUNT.phone, Password: SAMPLE_ACCOUNT.password, ...device });
  session.setAuthInfo(user);
});
afterAll(async () => {
  await server.close();
  rmSync(dataFolder, { recursive: true });
});

/** Waits until no more than these are on their way, and nothing follows. */
async function settle(held = 0) {
  for (let calm = 0; calm < 3; calm = running > held ? 0 : calm + 1) {
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
}

const ids = (rows: readonly { kqvId?: string }[]) => rows.map(({ kqvId }) => kqvId);
const first = { skip: 0 };
const { Active } = StatusType;
const { WaitingDoctor, InProgress } = CONSULTATION_STATUS;
const waiting = ({ patientCare }: RootState) => patientCare.consultations.WaitingDoctor.rows;
const notLiked = ({ circle }: RootState) => circle.hotFeedList.filter(({ ILiked }) => !ILiked);

const pairs: Record<
  string,
  [read: Action, change: (state: RootState) => Action, shown: (state: RootState) => unknown]
> = {
  'a consultation is accepted': [
    getMyConsultations({ ...first, status: WaitingDoctor }),
    (state) => setConsultationStatus({ id: waiting(state)[0].kqvId, status: InProgress }),
    (state) => ids(waiting(state)),
  ],
  'an award is removed': [
    getUserAwards(first),
    ({ achievement: { awardsList } }) => removeAward({ AwardId: awardsList[0].kqvId! }, awardsList[0]),
    ({ achievement }) => ids(achievement.awardsList),
  ],
  'an opportunity is taken back': [
    getMyOpportunities({ ...first, status: Active }),
    ({ opportunity }) => recycleOpportunity(opportunity.myList[0].kqvId),
    ({ opportunity }) => ids(opportunity.myList),
  ],
  'an alert is put away': [
    getBellAlerts(first),
    ({ notification }) => archiveBellAlert({ alertId: notification.notificationList[0].kqvId }),
    ({ notification }) => ids(notification.notificationList),
  ],
  'a friend is given up': [
    getAndSearchFriends(first),
    ({ connection }) => delFriend(connection.friendsList[0].Id),
    ({ connection }) => connection.friendsList.map(({ Id }) => Id),
  ],
  'a request is declined': [
    getFriendsRequest(first),
    ({ connection }) => ignore(connection.requestList[0].RequestId),
    ({ connection }) => [connection.totalRequest, connection.requestList.length],
  ],
  'a post of those one follows is liked': [
    getFollowFeedList(first),
    (state) => like(state.feeds.followFeedList.find(({ ILiked }) => !ILiked)!.FeedItemId),
    (state) => state.feeds.followFeedList.map(({ ILiked, LikeCount }) => [ILiked, LikeCount]),
  ],
  'an own post is deleted': [
    getUserCreatedNewsFeeds(first),
    (state) => deleteItem(state.feeds.userCreatedFeeds[0].FeedItemId),
    (state) => state.feeds.userCreatedFeeds.map(({ FeedItemId }) => FeedItemId),
  ],
  'pushes are switched off or on': [
    currentUser(),
    ({ users }) => setBlockPusher(!users.blockPusher),
    ({ users }) => users.blockPusher,
  ],
  'a post of a circle is liked': [
    getHotCircleFeedItems(first),
    (state) => like(notLiked(state)[0].FeedItemId),
    (state) => notLiked(state).length,
  ],
};

describe.each(Object.entries(pairs))('what was read before stays away when %s', (_, [read, change, shown]) => {
  it.each([
    ['the answer comes after the change', 'after', 'read'],
    ['the change takes longer', 'before', 'change'],
  ] as const)('%s', async (_case, side, slow) => {
    const store = signedInStore();
    store.dispatch(action(LOGIN_USER.SUCCESS, { UserToken: session.auth.token! }));
    const see = () => shown(store.getState());
    store.dispatch({ ...read });
    await settle();
    const old = see();

    const changing = change(store.getState());
    const [late, other] = slow === 'read' ? [read, changing] : [changing, read];
    let release = () => {};
    barrier = { [side]: new Promise<void>((resolve) => (release = resolve)) };
    store.dispatch({ ...late });
    while (!running) await new Promise(setImmediate);
    barrier = {};
    const held = running;
    store.dispatch({ ...other });
    await settle(held);
    release();
    await settle();
    const kept = see();

    store.dispatch({ ...read });
    await settle();
    expect(kept).toEqual(see());
    expect(kept).not.toEqual(old);
  });

  it('a second press comes before the answer', async () => {
    const store = signedInStore();
    const see = () => shown(store.getState());
    store.dispatch({ ...read });
    await settle();
    const [old, changing] = [see(), change(store.getState())];
    let release = () => {};
    barrier = { after: new Promise<void>((resolve) => (release = resolve)) };
    store.dispatch({ ...changing });
    store.dispatch({ ...changing });
    await settle(2);
    release();
    barrier = {};
    await settle();
    expect(see()).not.toEqual(old);
  });
});

it.each([
  [
    'a learning summary',
    () =>
      summaries.put('weekly', { id: 'weekly', memberId: 'lin-yue', totalTime: 34, percentile: 0.6, isPending: true }),
    () => api.getPendingSummaries({ st: 'UpToDate' }),
  ],
  [
    'which alerts are new',
    () => addAlert('lin-yue', { EntityType: 'System' }),
    async () => (await api.getTiledBellAlerts(first)).filter(({ Status }) => Status === 'New'),
  ],
])('keeps what the server tells only once, although something was changed meanwhile: %s', async (_, happen, ask) => {
  happen();
  let release = () => {};
  barrier = { after: new Promise<void>((resolve) => (release = resolve)) };
  const told = ask();
  while (!running) await new Promise(setImmediate);
  barrier = {};
  await api.likePost({ FeedItemId: 'post-1' });
  release();
  expect(await told).toHaveLength(1);
});
