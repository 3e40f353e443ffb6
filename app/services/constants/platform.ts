import type { ValueOf } from '../../utils/valueOf';

export const OS = { IOS: 'ios', Android: 'android' } as const;

/** Distribution flavours of the Android build. */
export const FLAVORS = {
  GOOGLE: 'google',
  VIVO: 'vivo',
  MEIZU: 'meizu',
  XIAOMI: 'xiaomi',
  BAIDU: 'baidu',
  PGYER: 'pgyer',
} as const;
export type Flavor = ValueOf<typeof FLAVORS>;

/** Names of the events by which the phone reports on the application. */
export const EVENT_TYPE = { State_Change: 'change', Open_Page: 'OpenPageEvent', Linking_Url: 'url' } as const;

/** The connection on which a course video plays without asking first. */
export const NET_WORK = { Wifi: 'wifi' } as const;
