import { EVENTS, type OneTapEvents, onePassClient, RESULT_CODES } from '../../../platform/oneTapLogin';
import { IsAndroid } from '../../../platform/screen';
import { analytics } from '../../../services/analytics';
import { config } from '../../../services/config';
import { getLanguage } from '../../../services/translations';
import { showRootToast } from '../../../utils/rootToast';
import { onePassUiConfig } from './oneTapPage';

/** The only codes of the kit that mean something here. */
const TOKEN_IS_GOOD = RESULT_CODES[600000];
const PAGE_IS_DONE = RESULT_CODES[700001];
const MEMBER_LEFT = RESULT_CODES[700000];

const parsed = (failure: unknown): unknown => {
  if (typeof failure !== 'string') return failure;
  try {
    return JSON.parse(failure);
  } catch {
    return failure;
  }
};

/** The kit's errors are objects, texts, or texts that contain an object. */
function showFailure(failure: unknown) {
  const value = parsed(failure) as { msg?: string; message?: string } | string | null;
  showRootToast(typeof value === 'object' ? value?.msg || value?.message : value, true);
}

/** The kit's own progress mark and page may be gone already. */
const quietly = (step: Promise<void>) => step.catch(() => undefined);

/** Makes the kit ready. It fails where the phone cannot sign in with its number. */
export async function prepare() {
  await onePassClient.init(IsAndroid() ? config.onePassAndroidSecret : config.onePassSecret);
  await onePassClient.checkEnvAvailable();
  await onePassClient.prefetch();
}

/** Hears what becomes of the carrier's page, until the returned function is called. */
export function listen(signIn: (token: string) => void) {
  const takeToken = async ({ code, token }: OneTapEvents['onTokenSuccess']) => {
    analytics.onEvent('num_onepass_login');
    try {
      if (Number(code) === TOKEN_IS_GOOD) {
        signIn(token);
        await onePassClient.hideLoginLoading();
        await onePassClient.quitLoginPage();
      } else if (Number(code) === PAGE_IS_DONE) {
        await onePassClient.quitLoginPage();
      }
    } catch (error) {
      showFailure(error);
      void quietly(onePassClient.hideLoginLoading());
    }
  };
  const takeFailure = (failure: OneTapEvents['onTokenFailed']) => {
    if (Number(failure.code) !== MEMBER_LEFT) showFailure(failure);
    void quietly(onePassClient.hideLoginLoading());
  };
  const listeners = [
    onePassClient.addListener(EVENTS.onTokenSuccess, (outcome) => void takeToken(outcome)),
    onePassClient.addListener(EVENTS.onTokenFailed, takeFailure),
  ];
  return () => listeners.forEach((listener) => listener.remove());
}

/** Opens the carrier's page. Without a carrier nothing happens. */
export async function openPage() {
  const operator = await onePassClient.getOperatorType().catch(() => undefined);
  if (operator === undefined) return;
  try {
    await onePassClient.setUIConfig(onePassUiConfig(operator, getLanguage()));
    await onePassClient.onePass();
  } catch (error) {
    showFailure(error);
  }
}
