/*
 * Finds out from what the server shows whether a gift was ordered, a check-in was made or a guide
 * was redeemed, for requests whose own answer is missing.
 */
import { api } from '..';
import type { GiftOrder } from '../../../state/point/pointTypes';

/** Orders tell the name of the gift only. */
export async function giftOrder({ ItemId }: { ItemId: string }, since: number): Promise<GiftOrder | undefined> {
  const [store, mine] = await Promise.all([api.getAvailableStoreItems(), api.getMyOrders({ skip: 0, take: 10 })]);
  const ordered = store?.StoreItems?.find(({ kqvId }) => kqvId === ItemId)?.Name;
  return mine?.Orders?.find(
    ({ CreatedDate, ItemInfo }) =>
      CreatedDate >= since && ItemInfo?.Name?.en === ordered?.en && ItemInfo?.Name?.zh === ordered?.zh,
  );
}

/**
 * Only an explicit `false` counts: without a reply the check-in is not taken as made.
 */
export const checkIn = async (): Promise<boolean> => (await api.getCheckInPending())?.Pending === false;

export async function redeemed({ ItemId }: { ItemId: string }): Promise<boolean> {
  const guide = await api.getGuide({ GuideId: ItemId });
  // A guide that could not be read counts as not redeemed.
  return Boolean(guide) && !guide?.NeedRedeem;
}
