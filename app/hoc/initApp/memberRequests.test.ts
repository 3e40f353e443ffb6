import { renderHook } from '@testing-library/react-native';
import { loadAgain } from '../../services/api/losses';
import type { AppStore } from '../../state/store';
import { UPTODATE_LOGIN } from '../../state/uptodate/actions';
import { useStartRequests } from './memberRequests';

test.each([
  ['is missing is asked for once for each member', '', true, 2],
  ['is there is not', ['session=1'], true, 0],
  ['is not for this member is not', '', false, 0],
])('after gaps, a credential for the clinical reference that %s', (_what, updCookies, uptodateEnabled, times) => {
  jest.useFakeTimers();
  const dispatch = jest.fn();
  let userId = '';
  const getState = () => ({ auth: { token: 'token', uptodateEnabled }, users: { updCookies, userId } });
  renderHook(() => useStartRequests({ dispatch, getState } as unknown as AppStore));
  for (userId of ['lin', 'lin', 'chen', 'chen']) loadAgain();
  expect(dispatch.mock.calls.filter(([{ type }]) => type === UPTODATE_LOGIN.REQUEST)).toHaveLength(times);
});
