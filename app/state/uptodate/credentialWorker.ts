import { call, delay, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { session } from '../../services/session';
import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { ShownError } from '../../utils/shownError';
import { getIsValidForAccount, getUtdCookie, getUtdCookieCreateTime } from '../accounts/selectors';
import { action, latestPer } from '../requests';
import { getUpdManualEnable } from '../shell/selectors';
import { isUtdAccountExpired } from './accountExpiry';
import { SET_UTD_EXPIRED, UPTODATE_LOGIN, UPTODATE_LOGIN_KEPT } from './actions';
import { installSiteCookies } from './siteCookies';
import { UPTODATE_COOKIE_FETCH_INTERVAL } from './utdConstants';

/** The site needs a moment until it knows a new session. */
const RESET_DELAY = 3000;

/** One from the future is stale, too: the phone's clock has been put back, and nobody knows how old it is. */
export function isUtdCookieStale(cookies: unknown, createTime: number | null) {
  const age = Date.now() - (createTime || 0);
  return !cookies || age < 0 || age > UPTODATE_COOKIE_FETCH_INTERVAL;
}

function takeCookies(cookies: string[]) {
  installSiteCookies(cookies);
  session.upToDate.updCookies = cookies;
}

/**
 * Fetches the credential for the clinical reference when it is missing, old, or asked for anew. The application asks at
 * each return to the front. If a reset is running then, the request waits for it and finds the new credential.
 */
export const utdCredentialLogin = latestPer(
  UPTODATE_LOGIN,
  () => 'credential',
  function* ({ reset }) {
    const isManual = yield* select(getUpdManualEnable);
    const hasAccount = Boolean(yield* select(getIsValidForAccount));
    const cookies = yield* select(getUtdCookie);
    const isStale = reset || isManual || isUtdCookieStale(cookies, yield* select(getUtdCookieCreateTime));
    if (!isStale || (isManual && hasAccount)) {
      if (!isManual && cookies) takeCookies(cookies);
      yield* put(action(UPTODATE_LOGIN_KEPT));
      return;
    }

    const data = yield* call(api.getUptodateSessionCredentialNew);
    if (!data) throw new ShownError(strings('upd.reset_error'));
    const newCookies = Array.isArray(data.cookie) ? data.cookie : undefined;
    if (newCookies) {
      yield* put(action(SET_UTD_EXPIRED, { isExpireAccount: isUtdAccountExpired(data.bodyData) }));
      takeCookies(newCookies);
    }
    if (reset) {
      yield* delay(RESET_DELAY);
      showRootToast(strings(newCookies ? 'upd.reset_success' : 'upd.reset_error'));
    }
    return { data };
  },
  ({ reset }) => !reset,
);
