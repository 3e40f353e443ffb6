/*
 * Presses the enter key twice in each code screen while the server gives no answer, and counts the
 * requests that go out. The API module is mocked with a promise that stays pending, so the first
 * request is still under way at the second press. A screen that did not hold back the second press
 * would call twice.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import { TokenType } from '../../state/accounts/userEnums';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import AuthCode from './AuthCode';
import AuthCodeEmail from './AuthCodeEmail';
import ResetPassword from './ResetPassword';

jest.mock('../../services/api');
beforeAll(() => translationsReady);

/**
 * Neither resolves nor rejects, so a request that returns it stays open until the test ends.
 */
const never = () => new Promise<never>(() => undefined);

/** As somebody does who sees nothing happen. */
async function pressEnterTwice(testId: string) {
  // Settling after each press lets the screen's updates run, so the second press meets the state
  // that the first one left.
  for (let time = 0; time < 2; time++) {
    fireEvent(screen.getByTestId(testId, { includeHiddenElements: true }), 'submitEditing');
    await act(settle);
  }
}

test('one code is sent to an address, since only the last one would count', async () => {
  jest.mocked(api.requestAuthCodeByEmail).mockImplementation(never);
  renderScreen(<ResetPassword userName="claire@example.com" />);
  await pressEnterTwice('reset_email');
  expect(api.requestAuthCodeByEmail).toHaveBeenCalledTimes(1);
});

test.each([
  ['a text message', <AuthCode key="phone" phone="13800000001" actionType={TokenType.PhoneResetPassword} />],
  ['an e-mail', <AuthCodeEmail key="email" />],
])('a code from %s is checked once, since it can be used up by then', async (_way, screenOfCode) => {
  // Both cases share this mock, so its count has to start again from zero in each.
  jest.mocked(api.verifyActionToken).mockReset().mockImplementation(never);
  renderScreen(screenOfCode, { users: { tokenType: TokenType.EmailResetPassword } });
  fireEvent.changeText(screen.getByTestId('verify_code_input'), '1234');
  await pressEnterTwice('verify_code_input');
  expect(api.verifyActionToken).toHaveBeenCalledTimes(1);
});
