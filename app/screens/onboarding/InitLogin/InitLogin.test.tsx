/*
 * Runs the sign-in page against the real root reducer, recording each action that reaches the
 * store, while navigation, toasts and the outside sign-in services are mocked or spied on. The
 * cases cover consent, doubtful phone numbers, a code kept over a restart and sign-in through
 * other services. The last one tests `listen` without a page. Time is fake throughout, so pending
 * promises and timers move on only through `pass` and `settle`.
 */
import { legacy_createStore as createStore } from 'redux';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { openScene } from '../../../navigations/navigation';
import { appleSignIn } from '../../../platform/appleSignIn';
import { onePassClient } from '../../../platform/oneTapLogin';
import { weChat } from '../../../platform/weChat';
import { initSdks } from '../../../services/initSdks';
import { jsonStorage } from '../../../services/jsonStorage';
import { session } from '../../../services/session';
import { strings, translationsReady } from '../../../services/translations';
import * as account from '../../../state/accounts/actions';
import { askedCode } from '../../../state/accounts/askedCode';
import { action, type Action } from '../../../state/requests';
import { rootReducer } from '../../../state/rootReducer';
import { showRootToast } from '../../../utils/rootToast';
import { MINUTE } from '../../../utils/timeSpans';
import InitLogin from './InitLogin';
import { listen } from './oneTapLogin';

jest.mock('../../../components/Auth/SignInProgress', () => ({ SignInProgress: () => null }));
jest.mock('../../../navigations/navigation');
jest.mock('../../../platform/appleSignIn', () => ({ appleSignIn: jest.fn() }));
jest.mock('../../../services/initSdks', () => ({ initSdks: jest.fn() }));
jest.mock('../../../utils/rootToast', () => ({ showRootToast: jest.fn() }));

// Fake time: on a slow machine the page could otherwise begin to load the code of the other areas.
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
/**
 * Long enough for the storage reads of the page to finish, and well below the 3000 after which it
 * loads the other areas.
 */
const settle = () => pass(50);

async function show() {
  const sent: Action[] = [];
  // No middleware is installed, so requests are recorded here but never carried out. The list also
  // holds the action Redux sends when the store is created.
  const reducer = (state: Parameters<typeof rootReducer>[0], next: Action) => {
    sent.push(next);
    return rootReducer(state, next);
  };
  const store = createStore(reducer);
  render(
    <Provider store={store}>
      <InitLogin />
    </Provider>,
  );
  await settle();
  return { store, sent };
}

async function press(control: string) {
  fireEvent.press(screen.getByTestId(control));
  await settle();
}

beforeAll(() => translationsReady);
// Clearing empties the recorded calls of mocked modules; restoring puts spied methods back. The
// promise of `clear` is returned so that Jest waits for empty storage before the test starts.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.restoreAllMocks();
  // Tests that need the American variant set another locale after this.
  session.user.locale = 'CN';
  return jsonStorage.clear();
});

test('nothing that tells of the phone runs before consent, which is asked for once', async () => {
  const init = jest.spyOn(onePassClient, 'init');
  const { sent } = await show();
  // The dialog is open at this point and nothing has been agreed to yet.
  expect([jest.mocked(initSdks).mock.calls.length, init.mock.calls.length]).toEqual([0, 0]);
  expect(sent).not.toContainEqual(account.checkAppStatus());

  await press('policy_agree');
  expect([jest.mocked(initSdks).mock.calls.length, init.mock.calls.length]).toEqual([1, 1]);
  expect(sent).toContainEqual(account.checkAppStatus());

  screen.unmount();
  // A new page with a new store: the consent can only have come from storage.
  await show();
  expect(screen.queryByTestId('policy_dialog')).toBeNull();
  expect(screen.getByTestId('login_one_pass')).toBeDisabled();
});

test('where an American number is likely, the mainland is asked about before a code goes there', async () => {
  session.user.locale = 'USA';
  const question = jest.spyOn(ShowConfirmDialog, 'show').mockReturnValue({} as never);
  // Consent stored beforehand keeps the dialog from covering the page.
  await jsonStorage.save('policyAgree', true);
  await show();
  await press('agree_check_box');
  const enter = async (name: string) => {
    await pass(1000);
    fireEvent.changeText(screen.getByTestId('login_input'), name);
    await press('login_next');
  };
  // Without its signs this reads 13125550142, eleven digits that also pass as a mainland number,
  // so the question comes first and no scene opens.
  await enter('1 (312) 555-0142');
  expect(openScene).not.toHaveBeenCalled();
  // The dialog is a spy and shows nothing; its right button is pressed by calling the handler it
  // was given.
  question.mock.lastCall?.[0].onRightPress?.();
  expect(openScene).toHaveBeenLastCalledWith('phoneLogin', { userName: '13125550142' });
  // The country code makes the first digit an 8 and not a 1, so no second question is asked.
  await enter('+86 138 0000 0001');
  expect(openScene).toHaveBeenLastCalledWith('phoneLogin', { userName: '13800000001' });
  expect(question).toHaveBeenCalledTimes(1);
});

test('a code that was asked for before a restart can be entered for ten minutes', async () => {
  const now = Date.now();
  await askedCode.keep({ ActionTokenId: 'sent', phoneNumber: '13800000001', lastTime: now, firstTime: now });
  // Each call renders a page with a fresh store, so a token found there was read back from
  // storage.
  const codeOf = async () => (await show()).store.getState().users.actionTokenId;
  expect(await codeOf()).toBe('sent');
  screen.unmount();
  // Counts from the time the code was kept, plus the moments `settle` has already used, so the ten
  // minutes are over.
  await pass(10 * MINUTE);
  expect(await codeOf()).toBeNull();
});

test('accounts of outside services sign in once the agreement is ticked', async () => {
  const authorise = jest.spyOn(weChat, 'authorise').mockResolvedValue({ openid: 'test-1' });
  jest.mocked(appleSignIn).mockResolvedValueOnce({
    identityToken: 'test-1',
    authorizationCode: 'code',
    user: 'user',
    email: null,
    fullName: null,
  });
  await jsonStorage.save('policyAgree', true);
  const { store, sent } = await show();
  // The page shows the outside services only while `appInReview` is not set, so an answer that
  // says so is put into the store.
  act(() => void store.dispatch(action(account.CHECK_APP_STATUS.SUCCESS, { data: { AppReview: false } })));
  await settle();
  // The box is still empty: the press ends in a toast.
  await press('wechat_login');
  expect(showRootToast).toHaveBeenLastCalledWith(strings('login.policy_toast_tips'));

  await press('agree_check_box');
  await pass(1000);
  await press('wechat_login');
  // With the box ticked, the next hurdle is that WeChat is not installed, and `authorise` is still
  // not reached.
  expect(showRootToast).toHaveBeenLastCalledWith(strings('common.not_installed_wechat'), true);
  expect(authorise).not.toHaveBeenCalled();

  jest.spyOn(weChat, 'isInstalled').mockResolvedValue(true);
  await pass(1000);
  await press('wechat_login');
  expect(sent.at(-1)).toEqual(account.wechatLogin({ openid: 'test-1' }));
  await press('apple_login');
  expect(sent.at(-1)).toMatchObject({ payload: { identityToken: 'test-1', user: 'user' } });
});

test('the page of the carrier signs in with its token, and tells only of real failures', () => {
  const handlers = new Map<string, (outcome: never) => void>();
  // Keeps one handler per event, and `remove` deletes it, so an empty map at the end proves that
  // `stop` released them all.
  jest.spyOn(onePassClient, 'addListener').mockImplementation((event, handler) => {
    handlers.set(event, handler);
    return { remove: () => void handlers.delete(event) };
  });
  const signIn = jest.fn();
  const stop = listen(signIn);
  const tell = (event: string, outcome: object) => handlers.get(event)?.(outcome as never);
  tell('onTokenSuccess', { code: '600000', token: 'test-13800000001' });
  // A success event with another code and no token must not sign in.
  tell('onTokenSuccess', { code: 700001, token: '' });
  expect(signIn.mock.calls).toEqual([['test-13800000001']]);

  // This failure stays silent, while the next one is shown: only one toast is expected.
  tell('onTokenFailed', { code: '700000', msg: 'The member left' });
  tell('onTokenFailed', { code: '600002', msg: 'No SIM card' });
  expect(jest.mocked(showRootToast).mock.calls).toEqual([['No SIM card', true]]);
  stop();
  expect(handlers.size).toBe(0);
});
