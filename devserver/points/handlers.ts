import type { Handlers } from '../handlers';
import { pageOf } from '../paging';
import { theMember } from '../people/members';
import { balanceOf, medalsOf, transactionsOf } from './points';

export const pointsHandlers: Handlers = {
  getMyPoints: (_params, { account }) => ({ Balance: balanceOf(account.id) }),
  getTransactions: (paging, { account }) => ({ Transactions: pageOf(transactionsOf(account.id), paging, 15) }),
  getBadgesByMemberId({ mId }, { account }) {
    const Badges = medalsOf(theMember(mId || account.id).id);
    return { BadgeNumber: Badges.length, Badges };
  },
};
