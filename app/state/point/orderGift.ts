import { api } from '../../services/api';
import { isDecided, type RequestError } from '../../services/api/http';
import { onSignOut } from '../signOut';

/** An order whose answer never came, with the newest one that there was before it. */
let unanswered: { ItemId: string; newest?: string } | undefined;
/** Gifts whose order turned out to have arrived after its failure had been told. */
const arrived = new Set<string>();
onSignOut(() => {
  unanswered = undefined;
  arrived.clear();
});

const askNewestOrder = async () => (await api.getMyOrders({ skip: 0, take: 1, pageSize: 1 }))?.Orders?.[0]?.kqvId;

/**
 * Orders a gift, which is paid for once however the connection fares: an order that seems lost is looked for before
 * anybody is told so, and before the same gift is ordered again.
 */
export async function orderGift(ItemId: string) {
  const newest = await askNewestOrder();
  if (unanswered && unanswered.newest !== newest) arrived.add(unanswered.ItemId);
  unanswered = undefined;
  if (arrived.delete(ItemId)) return;
  try {
    await api.placeOrder({ ItemId });
  } catch (error) {
    if (isDecided(error as RequestError)) throw error;
    unanswered = { ItemId, newest };
    if ((await askNewestOrder().catch(() => newest)) === newest) throw error;
    unanswered = undefined;
  }
}
