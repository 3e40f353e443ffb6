import type { ValueOf } from '../../utils/valueOf';

/** The start-up pop-ups, of which one shows at a time. */
export const APP_MODAL = {
  APP_VERSION: 'appVersion',
  WELCOME: 'welcome',
  UPTODATE: 'uptodate',
  TODAY_MEDICINE: 'todayMedicine',
  EMAIL: 'email',
  HOT_TOPIC: 'hotTopic',
  HOME_POPUP: 'homePopup',
} as const;
export type AppModal = ValueOf<typeof APP_MODAL>;

/** The kinds of the guide pop-up: complete the profile, prove the identity, read a summary. */
export const APP_MODAL_TYPES = { WELCOME: 'welcome', PROFILE: 'profile', AUTH: 'auth', SUMMARY: 'summary' } as const;
export type AppModalType = ValueOf<typeof APP_MODAL_TYPES>;
