import { errorService } from '../platform/errorService';
import { clearMemberData } from '../state/signOut';
import * as device from './device';
import { catchNetworkMessage, catchSagaMessage, setUpErrorReporting, setUserExtraContent } from './errorReporting';

jest.mock('../platform/errorService', () => ({
  errorService: { start: jest.fn(), setExtras: jest.fn(), setUser: jest.fn(), captureMessage: jest.fn() },
}));
jest.mock('./device', () => ({ loadDeviceInfo: jest.fn(), isEmulator: jest.fn() }));
jest.mock('./session', () => ({ session: { auth: {}, user: { deviceId: 'phone', accessToken: 'secret' } } }));

const sent = jest.mocked(errorService.captureMessage).mock.calls;
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

test('reports go out on real phones only, and never with what a request asked for', async () => {
  const fail = () => {
    catchNetworkMessage(500, 'https://host/mbl/Search/GlobalSearch?st=Wang%20Min', 'Bad', 'srv.is.down');
    catchNetworkMessage(0, 'https://host/mbl/Profile/SetInAppStatus', '', 'Network Error');
  };
  jest.mocked(device.isEmulator).mockReturnValue(true);
  await setUpErrorReporting();
  fail();
  await settle();
  expect(errorService.start).not.toHaveBeenCalled();
  expect(sent).toEqual([]);

  jest.mocked(device.isEmulator).mockReturnValue(false);
  await setUpErrorReporting();
  setUserExtraContent('member-7');
  fail();
  const text = 'Wang Min, 54, cannot be saved';
  catchSagaMessage('savePost', Object.assign(new Error(text), { status: 400, data: { Content: text } }));
  await settle();
  expect(sent).toHaveLength(2);
  const [[request], [worker]] = sent;
  expect(JSON.parse(request.slice(request.indexOf('{')))).toEqual({
    source: 'Response inStatus: 500',
    url: 'https://host/mbl/Search/GlobalSearch',
    status: 500,
    statusText: 'Bad',
    code: 'srv.is.down',
  });
  expect(worker).toMatch(
    /^Worker error-savePost-\w+, \w+ \d+, \d{4} \d+:\d\d\s[AP]M\{"url":"savePost","status":400,"name":"Error"\}$/,
  );
  expect(errorService.setUser).toHaveBeenLastCalledWith('member-7');
  clearMemberData({ isExpired: false });
  await settle();
  expect(errorService.setUser).toHaveBeenLastCalledWith('');
  expect(JSON.stringify(jest.mocked(errorService.setExtras).mock.calls)).not.toContain('secret');
});
