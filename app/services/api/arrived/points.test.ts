import { api } from '..';
import type { GiftOrder } from '../../../state/point/pointTypes';
import { giftOrder } from './points';

jest.mock('..');

const order = (kqvId: string, CreatedDate: number, en: string) => ({
  kqvId,
  CreatedDate,
  ItemInfo: { Name: { en, zh: '' }, PointCost: 5 },
});
const inWords = (given: GiftOrder) => ({ ...given, CreatedDate: new Date(given.CreatedDate).toISOString() });

it.each<[string, (orders: GiftOrder[]) => Awaited<ReturnType<typeof api.getMyOrders>>]>([
  ['orders', (Orders) => ({ Orders })],
  ['a plain list, its times as texts', (orders) => orders.map(inWords)],
])('finds the order of the same gift only, and no earlier one, among %s', async (_form, reply) => {
  const gifts = { lamp: 'Lamp', mug: 'Mug', pen: 'Pen' };
  const StoreItems = Object.entries(gifts).map(([kqvId, en]) => ({ kqvId, Name: { en } }));
  jest.mocked(api.getAvailableStoreItems).mockResolvedValue({ StoreItems } as never);
  jest.mocked(api.getMyOrders).mockResolvedValue(reply([order('o2', 200, 'Lamp'), order('o1', 100, 'Mug')]));
  const found = Object.keys(gifts).map(async (ItemId) => (await giftOrder({ ItemId }, 150))?.kqvId);
  expect(await Promise.all(found)).toEqual(['o2', undefined, undefined]);
});
