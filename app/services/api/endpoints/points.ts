/*
 * Binds the server's paths for points, orders, store items and badges to typed functions. Reading
 * goes through `get`, while ordering and redeeming go through `once`, each with a name for the
 * module that `looks` loads.
 */
import type { Paging } from '../../../state/paging';
import type * as point from '../../../state/point/pointTypes';
import type { PointsBalance } from '../../../state/profile/userProfile';
import { get } from '../operations';
import { once, seen } from '../once';

/**
 * Passed on as a function, so the import waits until it is called.
 */
const looks = () => import('../arrived/points');

/**
 * `getMyOrders` may answer with a bare list or a record holding `Orders`, so callers have to tell
 * them apart. `getMyPoints` reads by POST.
 */
export const points = {
  // Point
  getTransactions: get<Paging, { Transactions?: point.PointTransaction[] }>('/Point/GetTransactions'),
  getRewardPointTasks: get<object, point.RewardTasks>('/Point/GetRewardPointTasks'),
  getMyPoints: get<object, PointsBalance>('/Point/GetMyPoints', 'POST'),

  // Order
  getMyOrders: get<Paging & { pageSize?: number }, { Orders?: point.GiftOrder[] } | point.GiftOrder[]>(
    '/Order/GetMyOrders',
  ),
  placeOrder: once<{ ItemId: string }, void>('/Order/PlaceOrder', seen(looks, 'giftOrder')),
  redeemVirtuelItem: once<{ ItemId: string; EntityType: string }, void>(
    '/Order/RedeemVirtuelItem',
    seen(looks, 'redeemed'),
  ),

  // Store
  getAvailableStoreItems: get<object, { StoreItems?: point.GiftItem[] }>('/Store/GetAvailableStoreItems'),

  // Recognition
  getBadgesByMemberId: get<{ mId?: string }, { BadgeNumber?: number; Badges?: point.EarnedMedal[] }>(
    '/Recognition/GetBadgesByMemberId',
  ),
  getMyUnachievedBadges: get<object, { Badges?: point.OpenMedal[] }>('/Recognition/GetMyUnachievedBadges'),
  getRecognitionsByMemberIdAndBadgeId: get<{ bId: string; mId?: string }, point.MedalDetail>(
    '/Recognition/GetRecognitionsByMemberIdAndBadgeId',
  ),
};
