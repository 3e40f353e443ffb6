import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { api } from '../../services/api';
import { RequestError } from '../../services/api/http';
import { translationsReady } from '../../services/translations';
import * as account from '../../state/accounts/actions';
import { TokenType } from '../../state/accounts/userEnums';
import { action, type Action } from '../../state/requests';
import { rootReducer } from '../../state/rootReducer';
import { RESET_USER_PASSWORD } from '../../state/profile/actions';
import SetPassword from '../auth/SetPassword';
import ResetPasswordV2 from '../control/ResetPasswordV2';
import BindAccount from './BindAccount';
import EmailLogin from './EmailLogin';
import PhoneLogin from './PhoneLogin/PhoneLogin';

jest.mock('../../services/api');
jest.mock('../../components/Auth/SignInProgress', () => ({ SignInProgress: () => null }));
jest.useFakeTimers();
beforeAll(() => translationsReady);

function show(form: ReactNode) {
  const sent: Action[] = [];
  const reducer = (state: Parameters<typeof rootReducer>[0], next: Action) => {
    sent.push(next);
    return rootReducer(state, next);
  };
  const store = createStore(reducer);
  render(<Provider store={store}>{form}</Provider>);
  return { store, sent };
}

const valueOf = (field: string) => screen.getByTestId(field).props.value;
const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);
/** The guard against double taps lets a press through only after a pause. */
function press(control: string) {
  act(() => jest.advanceTimersByTime(2000));
  fireEvent.press(screen.getByTestId(control));
}

const pictures = new Map<string, (data: string) => Promise<void>>();
beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(api.getImgAuthCode).mockImplementation(
    ({ PhoneNumber }) =>
      new Promise((resolve) => {
        pictures.set(PhoneNumber, (data) => act(async () => resolve({ data })));
      }),
  );
});

describe('the phone form', () => {
  test('keeps what was typed in either way to sign in, and asks for no picture with a password', () => {
    const { sent } = show(<PhoneLogin userName="13800000001" />);
    type('login_code_input', '1234');
    press('login_phone_submit');
    expect(sent).not.toContainEqual(account.loginOrRegisterByPhone('13800000001', '1234'));
    press('login_nav_right');
    type('login_password_input', 'Halvora#1');
    press('login_phone_submit');
    expect(sent.at(-1)).toEqual(account.login('13800000001', 'Halvora#1'));

    press('login_nav_right');
    expect(valueOf('login_code_input')).toBe('1234');
    type('login_image_code_input', 'ABCD');
    press('login_phone_submit');
    expect(sent.at(-1)).toEqual(account.loginOrRegisterByPhone('13800000001', '1234'));
  });

  test('shows the picture of the number in its field, whichever arrives last', async () => {
    show(<PhoneLogin userName="13800000001" />);
    type('login_phone_input', '138 0000 0002');
    await pictures.get('13800000002')?.('second');
    await pictures.get('13800000001')?.('first');
    expect(JSON.stringify(screen.toJSON())).toContain('second');

    type('login_image_code_input', 'ABCD');
    type('login_phone_input', '138 0000 000');
    await act(async () => undefined);
    expect(screen.queryByTestId('login_image_code')).toBeNull();
    expect(valueOf('login_image_code_input')).toBe('');
  });

  test('asks for no other picture while one is on its way', async () => {
    show(<PhoneLogin userName="13800000001" />);
    await pictures.get('13800000001')?.('first');
    for (const _press of [1, 2]) press('login_image_code');
    expect(api.getImgAuthCode).toHaveBeenCalledTimes(2);
  });

  test.each([
    ['138 0000 0001', '138 0000 0001'],
    ['+86 138 0000 0001', '138 0000 0001'],
    ['0086-13800000001', '138 0000 0001'],
    ['１３８００００００01', '138 0000 0001'],
    ['+1 (415) 555-0100', '+14155550100'],
    ['138 0000 0001 2', '138 0000 00012'],
  ])('makes of %s no other number', async (filledIn, shown) => {
    show(<PhoneLogin userName="" />);
    type('login_phone_input', filledIn);
    expect(valueOf('login_phone_input')).toBe(shown);
    const isMainland = shown === '138 0000 0001';
    expect(Boolean(screen.queryByText(/not a mainland China mobile number/))).toBe(!isMainland);
    expect(jest.mocked(api.getImgAuthCode).mock.calls.length > 0).toBe(isMainland);
    await act(async () => undefined);
  });

  test('empties a refused code, and keeps one that never arrived', () => {
    const { store } = show(<PhoneLogin userName="13800000001" />);
    type('login_code_input', '1234');
    const fail = (error: Error) =>
      act(() => void store.dispatch(action(account.LOGIN_OR_REGISTER_BY_PHONE.FAILURE, { error })));
    fail(new RequestError('Network Error'));
    expect(valueOf('login_code_input')).toBe('1234');
    fail(new RequestError('wrong', 200));
    expect(valueOf('login_code_input')).toBe('');
    expect(store.getState().users.error).toBeNull();
    type('login_code_input', '5');
    expect(valueOf('login_code_input')).toBe('5');
  });
});

test('an e-mail address is sent without the blanks around it', () => {
  const { sent } = show(<EmailLogin userName="doc@halvora.test " />);
  type('login_password_input', 'Halvora#1');
  press('login_email_submit');
  expect(sent.at(-1)).toEqual(account.loginOrRegisterByEmail('doc@halvora.test', 'Halvora#1'));
});

test.each([
  ['phone', PhoneLogin, '13800000001', account.login('13800000001', 'Halvora#1')],
  ['e-mail', EmailLogin, 'doc@halvora.test', account.loginOrRegisterByEmail('doc@halvora.test', 'Halvora#1')],
])(
  'the keyboard sends the %s form with its password, but not before it is complete',
  (_name, Form, userName, sending) => {
    const { sent } = show(<Form userName={userName} />);
    if (!screen.queryByTestId('login_password_input')) press('login_nav_right');
    const password = () => screen.getByTestId('login_password_input');
    type('login_password_input', 'short');
    fireEvent(password(), 'submitEditing');
    expect(sent).not.toContainEqual(expect.objectContaining({ type: sending.type }));
    type('login_password_input', 'Halvora#1');
    fireEvent(password(), 'submitEditing');
    expect(sent.at(-1)).toEqual(sending);
  },
);

test('the binding of an address does not count on a right phone number', () => {
  const { sent } = show(<BindAccount />);
  if (!screen.queryByTestId('login_phone_input')) press('bind_switch_mode');
  type('login_phone_input', '138 0000 0001');
  type('login_code_input', '1234');
  press('bind_switch_mode');
  type('login_password_input', 'Halvora#1');
  press('bind_submit');
  expect(sent.map(({ type: name }) => name)).not.toContain(account.THIRD_PARTY_BIND_EMAIL.REQUEST);
  type('login_email_input', ' doc@halvora.test ');
  press('bind_submit');
  expect(sent.at(-1)).toEqual(account.thirdPartyBindEmail('doc@halvora.test', 'Halvora#1'));
});

const newPassword = { new_password: 'Halvora#2', confirm_password: 'Halvora#2' };
test.each([
  ['SetPassword', SetPassword, 'set_password_done', newPassword],
  ['ResetPasswordV2', ResetPasswordV2, 'reset_submit', { old_password: 'Halvora#1', ...newPassword }],
])('%s sends a new password once, however long the answer takes', (_name, Form, done, typed) => {
  const { sent, store } = show(<Form oldPassword="Halvora#1" />);
  // The member had forgotten the password for a moment, and requested a code on the way here.
  const verification = { ActionTokenId: 'a', TokenType: TokenType.PhoneResetPassword };
  act(() => void store.dispatch(action(account.REQUEST_RESET_PASSWORD_AUTH_CODE.SUCCESS, verification)));
  for (const [field, text] of Object.entries(typed)) {
    fireEvent(screen.getByTestId(field), 'change', { nativeEvent: { text } });
  }
  press(done);
  press(done);
  expect(sent.filter(({ type: name }) => name === RESET_USER_PASSWORD.REQUEST)).toHaveLength(1);
});
