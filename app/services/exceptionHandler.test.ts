import { captureException, init } from '@sentry/react-native';
import { waitFor } from '@testing-library/react-native';
import { showAlert } from '../platform/alert';
import { api } from './api';
import { setUpErrorReporting } from './errorReporting';
import { ExceptionHandler } from './exceptionHandler';

jest.mock('./config', () => {
  process.env.EXPO_PUBLIC_REPORT_KEY_IOS_PRODUCTION = 'https://key@reports.example/1';
  return { ENV_TYPE: 'production' };
});
jest.mock('./api', () => ({ api: { exception: jest.fn(async () => undefined) } }));
jest.mock('./device', () => ({ deviceInfo: () => ({}), loadDeviceInfo: jest.fn(), isEmulator: () => false }));
jest.mock('./session', () => ({
  session: { auth: { token: 'secret', currentUserId: 'member-7' }, user: { accessToken: 'secret' } },
}));
jest.mock('../platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@sentry/react-native', () => ({
  ...jest.requireActual('@sentry/react-native/dist/js/integrations/reactnativeerrorhandlers'),
  init: jest.fn(({ integrations, onReady }: { integrations: { setupOnce(): void }[]; onReady(): void }) => {
    integrations.forEach((integration) => integration.setupOnce());
    onReady();
  }),
  captureException: jest.fn(),
  crashedLastRun: async () => true,
  setExtras: jest.fn(),
  setUser: jest.fn(),
}));

test('with the error service running, every fatal error is reported and shown, and a crash at the next start', async () => {
  let handle = (_error: Error, _isFatal: boolean) => {};
  const scope = globalThis as unknown as Record<string, unknown>;
  scope.ErrorUtils = {
    setGlobalHandler: (given: typeof handle) => void (handle = given),
    getGlobalHandler: () => handle,
  };
  scope.__DEV__ = false;

  new ExceptionHandler().init();
  await setUpErrorReporting();
  await waitFor(() => expect(api.exception).toHaveBeenCalledTimes(1));
  ['first', 'second', 'third'].forEach((text) => handle(new Error(text), true));
  handle(new Error('small'), false);

  const told = jest.mocked(api.exception).mock.calls.map(([report]) => (report as { ErrorInfo: string }).ErrorInfo);
  expect(told).toEqual([
    '"The last run ended in a crash"',
    ...['first', 'second', 'third', 'small'].map((text) => `Error <BR /> ${text}`),
  ]);
  expect(JSON.stringify(jest.mocked(api.exception).mock.calls)).not.toContain('secret');
  expect(init).toHaveBeenCalledWith(expect.objectContaining({ maxBreadcrumbs: 0 }));
  expect(showAlert).toHaveBeenCalledTimes(3);
  await waitFor(() => expect(captureException).toHaveBeenCalledTimes(4));
});
