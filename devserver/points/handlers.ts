/*
 * Answers the requests of the points centre: balance, tasks, check-ins, gifts and medals. Lookups
 * use the account that asks, while checking in and ordering first pass the asker through acting.
 * The handlers shape the answers; the stored points, orders and check-in days belong to the
 * imported modules.
 */
import { acting } from '../accounts/acting';
import { type Handlers, Refusal } from '../handlers';
import { pageOf } from '../paging';
import { theMember } from '../people/members';
import { checkIn, hasCheckedIn, streakOf } from './checkIns';
import { balanceOf, levelsFor, medals, medalsOf, transactionsOf } from './points';
import { gifts, order, ordersOf } from './store';
import { tasksOf } from './tasks';

export const pointsHandlers: Handlers = {
  getMyPoints: (_params, { account }) => ({ Balance: balanceOf(account.id) }),
  getTransactions: (paging, { account }) => ({ Transactions: pageOf(transactionsOf(account.id), paging, 15) }),
  // This read can change the balance, because tasksOf pays finished tasks that have not been paid
  // yet.
  getRewardPointTasks: (_, { account }) => ({
    ...tasksOf(account),
    UserCheckIn: { Pending: !hasCheckedIn(account.id) },
  }),
  getCheckInPending: (_, { account }) => ({ Pending: !hasCheckedIn(account.id) }),
  getCheckInStreakDays: (_, { account }) => streakOf(account.id),
  profileCheckIn: (_, asker) => checkIn(acting(asker).id),

  getAvailableStoreItems: () => ({ StoreItems: gifts.all() }),
  placeOrder: ({ ItemId }, asker) => order(acting(asker).id, ItemId),
  getMyOrders: (paging, { account }) => ({ Orders: pageOf(ordersOf(account.id), paging, 15) }),

  // Without an mId the asker's own wall is returned.
  getBadgesByMemberId({ mId }, { account }) {
    const Badges = medalsOf(theMember(mId || account.id).id);
    return { BadgeNumber: Badges.length, Badges };
  },
  getMyUnachievedBadges(_, { account }) {
    const earned = new Set(medalsOf(account.id).map(({ BadgeId }) => BadgeId));
    // A medal leaves this list with its first earned level, even if higher levels are still open.
    const open = medals.filter(({ id }) => !earned.has(id));
    return { Badges: open.map(({ id, name, levels }) => ({ kqvId: id, Name: name, Levels: levels })) };
  },
  // The answer holds the levels of the medal that are not earned too; only earned ones carry a
  // time and recognition ids.
  getRecognitionsByMemberIdAndBadgeId({ bId, mId }, { account }) {
    const medal = medals.get(bId);
    if (!medal) throw new Refusal('This badge is gone.', '该勋章已不存在。');
    const member = theMember(mId || account.id);
    return {
      IsSelf: member.id === account.id,
      Badge: { Name: medal.name, Levels: levelsFor(member.id, medal) },
    };
  },
};
