import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { settle, signedInStore } from '../../state/testStore';
import { setUTDLoginStatus } from '../../state/uptodate/actions';
import { LoginTip } from './LoginTip';

jest.mock('../../services/api');

test('an attempt to sign in anew stays used after a sign-in that did not last, but the wait for the next one passes', async () => {
  const store = signedInStore({ uptodate: { isLogin: false } });
  render(
    <Provider store={store}>
      <LoginTip openLogin={jest.fn()} />
    </Provider>,
  );
  fireEvent.press(screen.getByTestId('upd_refresh'));
  await act(settle);
  act(() => void store.dispatch(setUTDLoginStatus(true)));
  expect(screen.queryByText(/attempts remaining/)).toBeNull();
  act(() => void store.dispatch(setUTDLoginStatus(false)));
  screen.getByText(/1 attempts remaining/);
  screen.getByText(/60s/);

  act(() => void store.dispatch(setUTDLoginStatus(true)));
  jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 3_600_000);
  act(() => void store.dispatch(setUTDLoginStatus(false)));
  expect(screen.getByTestId('upd_refresh')).toBeTruthy();
  jest.restoreAllMocks();
});
