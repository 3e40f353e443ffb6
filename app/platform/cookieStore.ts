import CookieManager, { type Cookie } from '@preeternal/react-native-cookie-manager';
import { emptyWebStorage } from './webStorage';

/** The cookies that all web views share. */
export const cookieStore = {
  set: (address: string, cookie: Cookie): Promise<boolean> => CookieManager.set(address, cookie),
  /** Takes a cookie as a site's answer would bring it; gives whether it was stored. */
  setFromResponse: (address: string, header: string): Promise<boolean> =>
    CookieManager.setFromResponse(address, header),
  /** Ends every session that somebody has in a web page, and takes away what the pages have stored. */
  clear(): Promise<boolean> {
    const cleared = CookieManager.clearAllStores();
    emptyWebStorage();
    return cleared;
  },
};
