import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { CURRENT_USER } from '../state/accounts/actions';
import type { LoginResult } from '../state/accounts/loginResult';
import { action } from '../state/requests';
import { signedInStore } from '../state/testStore';
import { useKeptText } from './useKeptText';

jest.mock('../services/api');
jest.mock('../platform/sealedText', () => ({ sealText: async (text: string) => text }));

beforeEach(() => jest.useFakeTimers());

const within = (store: ReturnType<typeof signedInStore>) =>
  function Within({ children }: PropsWithChildren) {
    return <Provider store={store}>{children}</Provider>;
  };

test('a field shows what it began with until something is typed, and keeps what was typed since the sending', () => {
  const { result, rerender } = renderHook(({ initial }: { initial?: string }) => useKeptText('about', initial), {
    wrapper: within(signedInStore()),
    initialProps: {},
  });
  rerender({ initial: 'Saved' });
  expect(result.current.text).toBe('Saved');
  act(() => result.current.setText(''));
  expect(result.current.text).toBe('');
  act(() => result.current.setText('Sent'));
  act(() => result.current.setText('Typed since'));
  act(() => result.current.forget('Sent'));
  expect(result.current.text).toBe('Typed since');
  act(() => result.current.forget());
  expect(result.current.text).toBe('Saved');
});

test('what is typed after a visitor has signed in on an open page is kept for the member', () => {
  const store = signedInStore({ users: { userId: 'visitor' } });
  const comment = () => renderHook(() => useKeptText('comment'), { wrapper: within(store) }).result;
  const field = comment();
  act(() => void store.dispatch(action(CURRENT_USER.SUCCESS, { user: { kqvId: 'member' } as LoginResult })));
  act(() => field.current.setText('Well said'));
  expect(comment().current.text).toBe('Well said');
});
