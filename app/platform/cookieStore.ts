import CookieManager, { type Cookie } from '@preeternal/react-native-cookie-manager';

/** The cookies that all web views share. */
export const cookieStore = {
  set: (address: string, cookie: Cookie): Promise<boolean> => CookieManager.set(address, cookie),
};
