import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { api } from '../services/api';
import { logout, setPassword } from '../state/accounts/actions';
import { settle, signedInStore } from '../state/testStore';
import { useBuild } from './Router';

jest.mock('../services/api');

test('a newcomer who registers with a phone number leaves the sign-in screen', async () => {
  const store = signedInStore();
  store.dispatch(logout());
  await settle();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useBuild, { wrapper });
  expect(result.current).toMatchObject({ count: 0, state: { token: null } });

  jest.mocked(api.registerNewUser).mockResolvedValueOnce({ UserToken: 'newcomer', UserName: '13900000001' });
  await act(async () => {
    store.dispatch(setPassword({ Password1: 'Halvora#1', Password2: 'Halvora#1' }));
    await settle();
  });
  expect(result.current).toMatchObject({ count: 1, state: { token: 'newcomer' } });
});
