/** The name under which the server knows the application. */
export const APP_NAME = 'Halvora';

/** The iOS group through which the phone's share extension gets the token and the server's address. */
export const appGroupIdentifier = process.env.EXPO_PUBLIC_APP_GROUP || 'group.com.halvora.app';

const APP_STORE_ID = process.env.EXPO_PUBLIC_APP_STORE_ID || '0000000000';

export const APP_STORE_URL = `https://apps.apple.com/app/id${APP_STORE_ID}`;

const phone = process.env.EXPO_PUBLIC_CONTACT_PHONE || '400-000-0000';

export const ABOUT_US = {
  website: process.env.EXPO_PUBLIC_CONTACT_WEBSITE || 'https://www.halvora.example',
  email: process.env.EXPO_PUBLIC_CONTACT_EMAIL || 'contact@halvora.example',
  wechat_public_account: process.env.EXPO_PUBLIC_CONTACT_WECHAT || 'Halvora',
  phone,
  phone_to_dail: phone.replace(/[^\d+]/g, ''),
  work_time: process.env.EXPO_PUBLIC_CONTACT_HOURS || '9:00-18:00',
} as const;
