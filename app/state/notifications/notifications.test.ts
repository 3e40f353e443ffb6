/*
 * Sends notification requests through a signed-in store with a mocked api and checks the state
 * that the workers and the reducer leave behind. openList loads ten alerts and one folded group,
 * then hands back a function that dispatches one action, waits for it to settle and reads the
 * slice. State carries over from one such call to the next, so their order within a test matters.
 */
import { api } from '../../services/api';
import type { Action } from '../requests';
import { settle, signedInStore } from '../testStore';
import * as count from './actions';
import { type BellAlert, BellAlertStatus } from './bellAlert';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

/**
 * The upper bound is left out: alerts(9, 13) gives a9, a10, a11 and a12.
 */
const alerts = (from: number, to: number) =>
  Array.from({ length: to - from }, (_, at): BellAlert => ({
    kqvId: `a${from + at}`,
    Status: 'New',
    EntityType: 'FeedItem',
  }));
const ids = (list: BellAlert[]) => list.map(({ kqvId }) => kqvId);

/** A store that holds the first page of alerts. */
async function openList() {
  const store = signedInStore();
  // The dispatch runs before the first await, so calls that nobody awaits still go out in the
  // order written.
  const ask = async (action: Action) => {
    store.dispatch(action);
    await settle();
    return store.getState().notification;
  };
  jest.mocked(api.getFoldedBellAlerts).mockResolvedValue([{ kqvId: 'g', Status: 'New', EntityType: 'Course' }]);
  jest.mocked(api.getTiledBellAlerts).mockResolvedValueOnce(alerts(0, 10));
  await ask(count.getBellAlerts({ skip: 0 }));
  return ask;
}

beforeEach(() => jest.clearAllMocks());

test('pages follow one another, also when an alert has arrived meanwhile', async () => {
  const ask = await openList();
  // An alert that has arrived pushes the others down by one, so the next page begins with a9
  // again. Ten held and four told make thirteen, not fourteen.
  jest.mocked(api.getTiledBellAlerts).mockResolvedValueOnce(alerts(9, 13));
  const { notificationList, foldedData, notificationStatus } = await ask(count.getBellAlerts({ skip: 20 }));
  // The caller's skip of 20 is not used: the window starts at the number of alerts held.
  expect(api.getTiledBellAlerts).toHaveBeenLastCalledWith({ skip: 10, take: 10 });
  expect(ids(notificationList)).toEqual(ids(alerts(0, 13)));
  // This page reads no folded groups, so the one from the first page has to survive it.
  expect([foldedData, notificationStatus]).toEqual([[expect.objectContaining({ kqvId: 'g', folded: true })], 'FINISH']);
});

test('what has come since stands above the alerts held, or in their place where it does not reach them', async () => {
  const ask = await openList();
  const news = count.getBellAlerts({ skip: 0, isNews: true });
  const fresh = [{ ...alerts(0, 1)[0], kqvId: 'new' }];
  jest.mocked(api.getTiledBellAlerts).mockResolvedValueOnce(alerts(10, 20));
  await ask(count.getBellAlerts());
  // The second one has been deleted elsewhere. Those that were handed out before do not count as new any more.
  const handedOut = [...alerts(0, 1), ...alerts(2, 10)].map((alert) => ({ ...alert, Status: BellAlertStatus.Viewed }));
  jest.mocked(api.getTiledBellAlerts).mockResolvedValueOnce([...fresh, ...handedOut]);
  // The answer spans a0 to a9 without a1, so a1 goes, while a10 to a19 lie beyond it and stay.
  // Held alerts keep the status New although the answer says Viewed.
  expect((await ask(news)).notificationList).toEqual([...fresh, ...alerts(0, 1), ...alerts(2, 20)]);
  // No row is shared with the held ones, so alerts in between may be unknown and the page replaces
  // the list.
  jest.mocked(api.getTiledBellAlerts).mockResolvedValueOnce(alerts(100, 110));
  expect(ids((await ask(news)).notificationList)).toEqual(ids(alerts(100, 110)));
});

test('alerts that are deleted in quick succession all go, those that the server keeps stay', async () => {
  const ask = await openList();
  jest.mocked(api.archiveBellAlert).mockImplementation(async ({ AlertId }) => {
    if (AlertId === 'a2') throw new Error('kept');
  });
  // None of these is awaited, so the requests overlap; taking only the latest would lose a
  // deletion.
  ['a0', 'a1', 'a2'].forEach((alertId) => void ask(count.archiveBellAlert({ alertId })));
  const { notificationList } = await ask(count.delBellAlertsNumber('a3'));
  expect(ids(notificationList)).toEqual(ids(alerts(2, 10)));
  // With a0 and a1 gone and a2 refused, index 1 is a3, the alert opened above.
  expect(notificationList[1].Status).toBe('Viewed');
});

test('no count falls below zero, and an empty answer is no news', async () => {
  const ask = await openList();
  // Raises the count to 1, so the second opening below has nothing left to subtract.
  await ask(count.addBellAlertNewNum());
  expect(await ask(count.delBellAlertsNumber('a0'))).toMatchObject({ bellAlertsNumber: 0, hasNewBellAlerts: false });
  expect(await ask(count.delBellAlertsNumber('a1'))).toMatchObject({ bellAlertsNumber: 0 });
  await ask(count.GetAllInitNumbers());
  await ask(count.getFriendAndChatNumber());
  expect(await ask(count.getNewBellAlertsNumber())).toMatchObject({ bellAlertsNumber: 0, hasNewBellAlerts: false });
});

test('each count can be asked for alone, and new opportunities raise their flag', async () => {
  const ask = await openList();
  jest.mocked(api.getMainNewFeedItemNumber).mockResolvedValueOnce(2);
  jest.mocked(api.getFollowedNewFeedItemNumber).mockResolvedValueOnce(3);
  // Answers in turn: 4 raises the flag, 0 lowers it again.
  jest.mocked(api.getNewOpportunityNumber).mockResolvedValueOnce(4).mockResolvedValueOnce(0);
  await ask(count.getNewFeedItemNumber());
  await ask(count.getNewFollowFeedItemNumber());
  expect(await ask(count.getNewOpportunityNumber())).toMatchObject({
    newMainFeedCount: 2,
    newFollowFeedCount: 3,
    newOpportunityCount: 4,
    hasNewOpportunity: true,
  });
  expect(await ask(count.getNewOpportunityNumber())).toMatchObject({ hasNewOpportunity: false });
});
