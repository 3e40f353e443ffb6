import { errorService } from '../platform/errorService';
import * as device from './device';
import { catchNetworkMessage, catchSagaMessage, setUpErrorReporting, setUserExtraContent } from './errorReporting';

jest.mock('../platform/errorService', () => ({
  errorService: { start: jest.fn(), setExtras: jest.fn(), setUser: jest.fn(), captureMessage: jest.fn() },
}));
jest.mock('./device', () => ({ loadDeviceInfo: jest.fn(), isEmulator: jest.fn() }));
jest.mock('./session', () => ({ session: { user: { deviceId: 'phone', accessToken: 'secret' } } }));

const sent = jest.mocked(errorService.captureMessage).mock.calls;
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

test('reports go out on real phones only, and never with what a request asked for', async () => {
  const fail = () => {
    catchNetworkMessage(500, 'https://host/mbl/Search/GlobalSearch?st=Wang%20Min', 'Bad', 'down');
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
  setUserExtraContent('lin');
  fail();
  catchSagaMessage({ url: 'savePost', msg: 'lost' });
  await settle();
  expect(sent).toHaveLength(2);
  const [[request], [worker]] = sent;
  expect(JSON.parse(request.slice(request.indexOf('{')))).toEqual({
    source: 'Response inStatus: 500',
    url: 'https://host/mbl/Search/GlobalSearch',
    status: 500,
    statusText: 'Bad',
    msg: 'down',
  });
  expect(worker).toMatch(
    /^Worker error-savePost-\w+, \w+ \d+, \d{4} \d+:\d\d\s[AP]M\{"url":"savePost","msg":"lost"\}$/,
  );
  expect(errorService.setUser).toHaveBeenLastCalledWith('lin');
  expect(JSON.stringify(jest.mocked(errorService.setExtras).mock.calls)).not.toContain('secret');
});
