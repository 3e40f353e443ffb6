import { api } from '..';
import type { GiftOrder } from '../../../state/point/pointTypes';
import { isSince } from './compare';
import { holds } from './holds';

/** Orders tell the name of the gift only. */
export async function giftOrder({ ItemId }: { ItemId: string }, since: number): Promise<GiftOrder | undefined> {
  const [store, mine] = await Promise.all([api.getAvailableStoreItems(), api.getMyOrders({ skip: 0, take: 10 })]);
  const gift = store?.StoreItems?.find(({ kqvId }) => kqvId === ItemId);
  const orders = Array.isArray(mine) ? mine : mine?.Orders;
  return gift && orders?.find((order) => isSince(order.CreatedDate, since) && holds(order.ItemInfo?.Name, gift.Name));
}

export const checkIn = async (): Promise<boolean> => (await api.getCheckInPending()).Pending === false;

export async function redeemed({ ItemId }: { ItemId: string }): Promise<boolean> {
  const guide = await api.getGuide({ GuideId: ItemId });
  return !guide.NeedRedeem;
}
