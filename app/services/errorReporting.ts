import dayjs from 'dayjs';
import { Platform } from 'react-native';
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
/** A crash leaves no time to report it: it is told of at the next start. */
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
  setUserExtraContent('');
}

export const reportScriptError = (error: Error) => withService((service) => service.captureException(error));

const report = (text: string) => withService((service) => service.captureMessage(text));

export function setUserExtraContent(userName: string) {
  withService((service) =>
    service.setExtras({
      evnType: ENV_TYPE,
      isDev: false,
      dns: reportKey,
      userName,
      deviceId: session.user ? session.user.deviceId : 'none',
    }),
  );
  setUserId(userName);
}

export const setUserId = (userName: string) => withService((service) => service.setUser(userName));

/** The present time as reports write it: Friday, December 25, 2026 9:23 PM. */
export const longTime = () => dayjs().format('dddd, MMMM D, YYYY h:mm A');

interface WorkerFailure {
  /** A short name of what failed. */
  url?: string;
  status?: number;
  msg?: string;
  data?: unknown;
}

/** Reports a failure inside a request worker. */
export const catchSagaMessage = (failure: WorkerFailure) =>
  report(`Worker error-${failure.url ?? ''}-${longTime()}${JSON.stringify(failure)}`);

/** Reports a failed request: never its query, which may hold search texts and patients' ids. */
export function catchNetworkMessage(status: number, url: string, statusText: string, msg: string) {
  if (url.includes('SetInAppStatus')) return;
  const failure = { source: `Response inStatus: ${status}`, url: url.split('?')[0], status, statusText, msg };
  report(`Request error-${longTime()}${JSON.stringify(failure)}`);
}
