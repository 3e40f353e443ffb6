/*
 * Checks that `giftOrder` goes from the id of a gift to its name in the store and from there to a
 * recent order.
 */
import { api } from '..';
import { giftOrder } from './points';

jest.mock('..');

const order = (kqvId: string, CreatedDate: number, en: string) => ({
  kqvId,
  CreatedDate,
  ItemInfo: { Name: { en }, PointCost: 5 },
});

it('finds the order of the same gift only, and no earlier one', async () => {
  const gifts = { lamp: 'Lamp', mug: 'Mug', pen: 'Pen' };
  const StoreItems = Object.entries(gifts).map(([kqvId, en]) => ({ kqvId, Name: { en } }));
  jest.mocked(api.getAvailableStoreItems).mockResolvedValue({ StoreItems } as never);
  jest.mocked(api.getMyOrders).mockResolvedValue({ Orders: [order('o2', 200, 'Lamp'), order('o1', 100, 'Mug')] });
  // With 150 as the start, the lamp ordered at 200 is found, the mug ordered at 100 is too old,
  // and the pen has no order.
  const found = Object.keys(gifts).map(async (ItemId) => (await giftOrder({ ItemId }, 150))?.kqvId);
  expect(await Promise.all(found)).toEqual(['o2', undefined, undefined]);
});
