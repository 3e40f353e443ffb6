import type { Paging } from '../../../state/paging';
import type * as point from '../../../state/point/pointTypes';
import type { PointsBalance } from '../../../state/profile/userProfile';
import { get, once, seen } from '../operations';

const looks = () => import('../looks/points');

export const points = {
  // Point
  getTransactions: get<Paging, { Transactions?: point.PointTransaction[] } | null>('/Point/GetTransactions'),
  getRewardPointTasks: get<object, point.RewardTasks | null>('/Point/GetRewardPointTasks'),
  getMyPoints: get<object, PointsBalance | null>('/Point/GetMyPoints', 'POST'),

  // Order
  getMyOrders: get<Paging & { pageSize?: number }, { Orders?: point.GiftOrder[] } | point.GiftOrder[] | null>(
    '/Order/GetMyOrders',
  ),
  placeOrder: once<{ ItemId: string }, void>('/Order/PlaceOrder', seen(looks, 'giftOrder')),
  redeemVirtuelItem: once<{ ItemId: string; EntityType: string }, void>(
    '/Order/RedeemVirtuelItem',
    seen(looks, 'redeemed'),
  ),

  // Store
  getAvailableStoreItems: get<object, { StoreItems?: point.GiftItem[] } | null>('/Store/GetAvailableStoreItems'),

  // Recognition
  getBadgesByMemberId: get<{ mId?: string }, { BadgeNumber?: number; Badges?: point.EarnedMedal[] } | null>(
    '/Recognition/GetBadgesByMemberId',
  ),
  getMyUnachievedBadges: get<object, { Badges?: point.OpenMedal[] } | null>('/Recognition/GetMyUnachievedBadges'),
  getRecognitionsByMemberIdAndBadgeId: get<{ bId: string; mId?: string }, point.MedalDetail | null>(
    '/Recognition/GetRecognitionsByMemberIdAndBadgeId',
  ),
};
