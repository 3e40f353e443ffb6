import type { LoginResult } from '../state/accounts/loginResult';
import { appVersion } from '../platform/appVersion';
import { phoneLocale } from '../platform/phoneLocale';
import { ENV_TYPE } from './config';
import type { ThemeMode } from './constants/theme';
import { getLanguage, translations } from './translations';
import type { StsToken } from './uploads/credential';

const phone = phoneLocale();
const CHINESE_REGIONS = ['ZH', 'CN', 'CHINA', 'CH'];

export const countryOf = (regionCode: string | null | undefined, chineseRegions = CHINESE_REGIONS) =>
  chineseRegions.includes((regionCode ?? '').toUpperCase()) ? 'CN' : 'USA';

const signedOutAuth = () => ({
  redirectName: '' as string | boolean | undefined,
  appCountry: '' as string | undefined,
  /** Where a registration stands: a `UserStatus`, or empty. */
  status: '',
  uptodateEnabled: '' as boolean | '' | undefined,
  token: null as string | null | undefined,
  isVisitor: false,
});

interface SessionAuth extends ReturnType<typeof signedOutAuth> {
  groupClassification?: string;
  currentGroupId?: string;
  currentUserId?: string;
  memberId?: string | null;
  ShowResidency?: boolean;
  /** The practice is open: the doctor may begin something new for patients. */
  isPractising?: boolean;
}

/**
 * What code outside the screens needs at once: the token and language that every request carries, the member's country,
 * the last sign-in reply. It lives as long as the process; restoring the store copies the saved values into it.
 */
export const session = {
  user: {
    isConnected: true,
    /** The phone has no connection at all: no request can leave it. */
    isOffline: false,
    isInternetReachable: true as boolean | null,
    connType: 'INIT',
    deviceId: '',
    accessToken: '',
    language: phone.languageCode ?? 'en',
    locale: countryOf(phone.regionCode) as string,
    loginState: '' as boolean | '',
    userData: '',
    channel: '',
    uniqueID: '',
    userName: undefined as string | undefined,
  },
  auth: { ...signedOutAuth(), groupClassification: '' } as SessionAuth,
  upToDate: { updUserName: '', updPassword: '', updCookies: '' as string | string[], isReady: false } as {
    updUserName: string;
    updPassword: string;
    updCookies?: string | string[];
    isReady?: boolean;
  },
  storage: { currentVersionNumber: appVersion.replace(/[^\d.]/g, '') } as {
    currentVersionNumber: string;
    showWelcomePop?: string;
  },
  ossToken: {} as Partial<StsToken>,
  codePush: {} as { curVersion?: string; updateVersion?: string },
  appTheme: null as ThemeMode | null,
  isDemoEnv: ENV_TYPE === 'demo',
  UserData: null as LoginResult | null,
  /** When the application last shared something itself; links that arrive right after that are its own. */
  lastShareTime: 0,

  globalStore(token: string | null | undefined) {
    if (!token) return;
    Object.assign(session.user, { loginState: true, accessToken: token, language: getLanguage() });
  },

  setAuthInfo({ RedirectName, AppCountry, UserContext, UserToken, kqvId, IsVisitor, PatientCareEnabled }: LoginResult) {
    Object.assign(session.auth, {
      redirectName: RedirectName,
      appCountry: AppCountry,
      uptodateEnabled: UserContext?.UptodateEnabled,
      groupClassification: UserContext?.CurrentGroupClassification,
      currentGroupId: UserContext?.CurrentGroupId,
      token: UserToken,
      currentUserId: kqvId,
      memberId: UserContext?.MemberIdInGroup,
      isVisitor: Boolean(IsVisitor),
      ShowResidency: UserContext?.ShowResidency,
      isPractising: Boolean(PatientCareEnabled),
    });
  },

  setLanguage(language: string | null) {
    if (language !== null) session.user.language = language;
  },

  async setDeviceId() {
    try {
      const [{ pushDelivery }, { getUniqueId }] = await Promise.all([
        import('../platform/pushDelivery'),
        import('../platform/deviceIds'),
      ]);
      session.user.deviceId = await pushDelivery.getDeviceId();
      session.user.uniqueID = await getUniqueId();
    } catch {
      // Both stay as they were.
    }
  },

  setOSSToken(credential: StsToken) {
    session.ossToken = { ...credential };
  },

  /** What signing out leaves of the session. */
  signOut() {
    Object.assign(session.user, { accessToken: '', loginState: '', userData: '', userName: '' });
    session.upToDate = { updUserName: '', updPassword: '' };
    session.auth = signedOutAuth();
    session.UserData = null;
    session.ossToken = {};
  },
};

/** A member is signed in, and no visitor. */
export const isAuthUser = () => Boolean(session.auth.token) && !session.auth.isVisitor;

// Requests are answered in the language that the screens speak.
translations.on('languageChanged', session.setLanguage);
