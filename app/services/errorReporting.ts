import dayjs from 'dayjs';
import { Platform } from 'react-native';
import { onSignOut } from '../state/signOut';
import type { RequestError } from './api/http';
import { ENV_TYPE, type EnvType } from './config';
import { loadDeviceInfo, isEmulator } from './device';
import { session } from './session';

type Keys = Record<EnvType, string | undefined>;

const iosKeys: Keys = {
  dev: process.env.EXPO_PUBLIC_REPORT_KEY_IOS_DEV,
  qa: process.env.EXPO_PUBLIC_REPORT_KEY_IOS_QA,
  demo: process.env.EXPO_PUBLIC_REPORT_KEY_IOS_DEMO,
  staging: process.env.EXPO_PUBLIC_REPORT_KEY_IOS_STAGING,
  production: process.env.EXPO_PUBLIC_REPORT_KEY_IOS_PRODUCTION,
};
const androidKeys: Keys = {
  dev: process.env.EXPO_PUBLIC_REPORT_KEY_ANDROID_DEV,
  qa: process.env.EXPO_PUBLIC_REPORT_KEY_ANDROID_QA,
  demo: process.env.EXPO_PUBLIC_REPORT_KEY_ANDROID_DEMO,
  staging: process.env.EXPO_PUBLIC_REPORT_KEY_ANDROID_STAGING,
  production: process.env.EXPO_PUBLIC_REPORT_KEY_ANDROID_PRODUCTION,
};
export const reportKey = (Platform.OS === 'android' ? androidKeys : iosKeys)[ENV_TYPE];

let started = false;

/**
 * The service is fetched when it is first needed: the first screen does without it. Before its start it is told
 * nothing.
 */
function withService(use: (service: typeof import('../platform/errorService').errorService) => void) {
  if (started)
    void import('../platform/errorService').then(({ errorService }) => use(errorService)).catch(() => undefined);
}

let tellCrash = (_crash: string) => {};
/**
 * Registers what to do about a native crash. The crash itself leaves no time for a report, so this runs at the next
 * start.
 */
export const onNativeCrash = (handle: typeof tellCrash) => {
  tellCrash = handle;
};

/** Starts the reports; only once the member has agreed to the privacy policy, and never on an emulator. */
export async function setUpErrorReporting() {
  await loadDeviceInfo();
  if (isEmulator()) return;
  started = true;
  withService((service) =>
    // In production the application has a handler of its own for errors that no code caught, and hands them on.
    service.start(reportKey, ENV_TYPE, ENV_TYPE !== 'production', () => tellCrash('The last run ended in a crash')),
  );
  setUserExtraContent(session.auth.currentUserId);
}

export const reportScriptError = (error: Error) => withService((service) => service.captureException(error));

const report = (text: string) => withService((service) => service.captureMessage(text));

/** Reports name the member by id, and nobody after a sign-out. */
export function setUserExtraContent(memberId = '') {
  withService((service) => {
    service.setExtras({
      evnType: ENV_TYPE,
      isDev: false,
      dns: reportKey,
      memberId,
      deviceId: session.user ? session.user.deviceId : 'none',
    });
    service.setUser(memberId);
  });
}
onSignOut(() => setUserExtraContent());

/** The present time as reports write it: Friday, December 25, 2026 9:23 PM. */
export const longTime = () => dayjs().format('dddd, MMMM D, YYYY h:mm A');

/** The message of a failed request may quote what the member wrote. Only a code of the server is safe to report. */
const codeOf = (message: string) => (/^\w+(\.\w+)+$/.test(message) ? message : undefined);

/** Reports a failure inside a request worker, which names its operation. */
export function catchSagaMessage(url: string, error: unknown) {
  const { name, message, status } = error as Partial<RequestError>;
  const failure = { url, status, name: name || undefined, code: codeOf(String(message)) };
  report(`Worker error-${url}-${longTime()}${JSON.stringify(failure)}`);
}

/** Reports a failed request: never its query, which may hold search texts and patients' ids. */
export function catchNetworkMessage(status: number, url: string, statusText: string, message: string) {
  if (url.includes('SetInAppStatus')) return;
  const failure = {
    source: `Response inStatus: ${status}`,
    url: url.split('?')[0],
    status,
    statusText,
    code: codeOf(message),
  };
  report(`Request error-${longTime()}${JSON.stringify(failure)}`);
}
