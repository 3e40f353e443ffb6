import { cookieStore } from '../../platform/cookieStore';
import { IsAndroid } from '../../platform/screen';
import { onSignOut } from '../signOut';
import { search_domain } from './utdConstants';

const PAGE = `${search_domain}/contents/search`;

/** In turn, so that a cookie on its way into the store cannot outlast the sign-out that clears it. */
let work: Promise<unknown> = Promise.resolve();
const next = (step: () => Promise<unknown>) => {
  work = work.then(step).catch(() => undefined);
};

async function install(cookie: string) {
  const isStored = await cookieStore.setFromResponse(PAGE, cookie).catch(() => false);
  // Some versions of Android refuse the attribute.
  if (!isStored && cookie && IsAndroid()) await cookieStore.setFromResponse(PAGE, cookie.replace(' SameSite=None', ''));
}

/** Signs the web pages of the clinical reference in. Nobody waits for it. */
export const installSiteCookies = (cookies: string[]) => next(() => Promise.allSettled(cookies.map(install)));

onSignOut(() => next(cookieStore.clear));
