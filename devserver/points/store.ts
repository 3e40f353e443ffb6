/*
 * Keeps the gifts and the orders for them. order checks that the gift exists and that the points
 * suffice, then addOrder records the order and books its cost as a negative transaction. Sample
 * data calls addOrder directly, with a state and time of its own.
 */
import { randomUUID } from 'node:crypto';
import type { GiftItem, GiftOrder } from '../../app/state/point/pointTypes';
import { Refusal } from '../handlers';
import { collection } from '../records';
import { addPoints, balanceOf } from './points';

export const gifts = collection<GiftItem>('gift');

const states = {
  Pending: { en: 'Pending', zh: '待处理' },
  Processing: { en: 'Processing', zh: '处理中' },
  Fulfilled: { en: 'Fulfilled', zh: '已完成' },
};

interface StoredOrder {
  id: string;
  memberId: string;
  at: number;
  state: keyof typeof states;
  /**
   * The cost is kept with the order, so a later price change of the gift does not alter past
   * orders.
   */
  gift: Pick<GiftItem, 'Name' | 'PointCost'>;
}
const orders = collection<StoredOrder>('gift-order');

/**
 * The balance is not checked here; callers have to make sure that it covers the cost.
 */
export function addOrder(
  memberId: string,
  { Name, PointCost }: GiftItem,
  state: StoredOrder['state'] = 'Pending',
  at = Date.now(),
) {
  const id = randomUUID();
  orders.put(id, { id, memberId, at, state, gift: { Name, PointCost } });
  // The booking shares the order's time, so both stand at the same point of their histories.
  addPoints(memberId, -PointCost, { en: `Gift: ${Name?.en}`, zh: `兑换礼品：${Name?.zh}` }, at);
}

export function order(memberId: string, giftId: string) {
  const gift = gifts.get(giftId);
  if (!gift) throw new Refusal('This gift is no longer available.', '该礼品已下架。');
  // A balance equal to the cost is enough and ends at 0.
  if (balanceOf(memberId) < gift.PointCost) throw new Refusal('You do not have enough points.', '您的积分不足。');
  addOrder(memberId, gift);
}

/** The latest first. */
export const ordersOf = (id: string): GiftOrder[] =>
  orders
    .filter(({ memberId }) => memberId === id)
    .sort((one, other) => other.at - one.at)
    .map(({ id: kqvId, at, state, gift }) => ({
      kqvId,
      CreatedDate: at,
      StatusText: states[state],
      ItemInfo: gift,
    }));
