/** How many rows a block shows that leads on to the whole list. */
export const SHOW_ITEM_COUNT = 3;

/** What an institution is. */
export const GROUP_DETAIL_TYPE = {
  Association: 'Association',
  OpenCustomer: 'OpenCustomer',
  Hospital: 'Hospital',
  Education: 'Education',
} as const;

/** The spellings are the server's. */
export const GroupBusinessType = {
  Association: 'Association',
  Hospital: 'Hospital',
  Education: 'Education',
  Recuiter: 'Recuiter',
  Pharmary: 'Pharmary',
  DeviceProvider: 'DeviceProvider',
  Logistics: 'Logistics',
  GlobalAdmin: 'GlobalAdmin',
  Public: 'Public',
} as const;
