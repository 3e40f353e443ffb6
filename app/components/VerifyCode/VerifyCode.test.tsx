import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { showAlert } from '../../platform/alert';
import { useCountdown } from './useCountdown';
import { VerifyCode } from './VerifyCode';

jest.mock('../../platform/alert', () => ({ showAlert: jest.fn() }));
jest.useFakeTimers();
beforeEach(() => jest.clearAllMocks());

test('a code is complete with its last digit, and a text with anything else in it never is', () => {
  const completed = jest.fn();
  render(<VerifyCode verifyCodeLength={4} onInputCompleted={completed} />);
  const type = (text: string) => fireEvent.changeText(screen.getByTestId('verify_code_input'), text);
  ['1a23', '12', '1234', '123', '1235'].forEach(type);
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(completed.mock.calls).toEqual([['1234'], ['1235']]);
  // It may not have reached the server.
  fireEvent(screen.getByTestId('verify_code_input'), 'submitEditing');
  expect(completed.mock.calls.at(-1)).toEqual(['1235']);
  expect(completed).toHaveBeenCalledTimes(3);
});

test.each(['2041', ' 2041', '20 41\n', '２０４１', '20415'])('%j fills the four boxes with the code 2041', (pasted) => {
  const completed = jest.fn();
  render(<VerifyCode verifyCodeLength={4} onInputCompleted={completed} />);
  fireEvent.changeText(screen.getByTestId('verify_code_input'), pasted);
  expect(showAlert).not.toHaveBeenCalled();
  expect(completed.mock.calls).toEqual([['2041']]);
});

describe('the countdown', () => {
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  const startedFor = (codeSentAt?: number) => {
    const { result, rerender } = renderHook((phone: string) => useCountdown(phone, codeSentAt), {
      initialProps: '138',
    });
    act(() => result.current.start());
    return (phone = '138') => {
      rerender(phone);
      return result.current.secondsLeft;
    };
  };

  test('shows what is left of the minute and then ends', () => {
    const secondsLeft = startedFor(Date.now() - 20_000);
    expect(secondsLeft()).toBe(40);
    pass(40);
    expect(secondsLeft()).toBe(0);
    pass(1);
    expect(secondsLeft()).toBeUndefined();
  });

  test('holds up no code for another number', () => {
    const secondsLeft = startedFor();
    expect([secondsLeft(), secondsLeft('139')]).toEqual([60, undefined]);
  });

  test('lasts no longer than a minute when the clock is set back', () => {
    expect(startedFor(Date.now() + 3_600_000)()).toBe(60);
    const secondsLeft = startedFor();
    pass(10);
    jest.setSystemTime(Date.now() - 3_600_000);
    pass(1);
    expect(secondsLeft()).toBeUndefined();
  });
});
