import { act, renderHook } from '@testing-library/react-native';
import { strings, translationsReady } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { PASSWORD_LENGTH } from './MarkedPassword';
import { useNewPassword } from './useNewPassword';

jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn() }));
beforeAll(() => translationsReady);

test('a field that is left says what is wrong with its text, and nothing while it is empty', () => {
  const { result } = renderHook(useNewPassword);
  const leaveWith = (first: string, second: string) => {
    jest.mocked(showRootToast).mockClear();
    act(() => result.current.fields[0].onChangePassword(first));
    act(() => result.current.fields[1].onChangePassword(second));
    act(() => result.current.fields[1].onBlur());
    return jest.mocked(showRootToast).mock.lastCall?.[0];
  };
  expect(leaveWith('', '')).toBeUndefined();
  expect(leaveWith('halvora', '')).toBe(strings('settings.password_error', PASSWORD_LENGTH));
  expect(leaveWith('Halvora#1', '')).toBeUndefined();
  expect(leaveWith('Halvora#1', 'Halvora#2')).toBe(strings('register.confirm_password_error'));
});
