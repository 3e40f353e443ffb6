import { renderHook } from '@testing-library/react-native';
import { loadAgain } from '../../services/api/losses';
import type { AppStore } from '../../state/store';
import { UPTODATE_LOGIN } from '../../state/uptodate/actions';
import { useStartRequests } from './memberRequests';

test.each([
  ['is missing is asked for once', '', true, 1],
  ['is there is not', ['session=1'], true, 0],
  ['is not for this member is not', '', false, 0],
])('after a gap, a credential for the clinical reference that %s', (_what, updCookies, uptodateEnabled, times) => {
  jest.useFakeTimers();
  const dispatch = jest.fn();
  const getState = () => ({ auth: { token: 'token', uptodateEnabled }, users: { updCookies } });
  renderHook(() => useStartRequests({ dispatch, getState } as unknown as AppStore));
  for (let gaps = 0; gaps < 2; gaps++) loadAgain();
  expect(dispatch.mock.calls.filter(([{ type }]) => type === UPTODATE_LOGIN.REQUEST)).toHaveLength(times);
});
