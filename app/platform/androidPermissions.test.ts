import { PermissionsAndroid } from 'react-native';
import { requestAndroidPermission, requestAndroidStoragePermission } from './androidPermissions';

jest.mock('../utils/rootToast', () => ({ showRootToast: jest.fn() }));

const { WRITE_EXTERNAL_STORAGE, READ_EXTERNAL_STORAGE, READ_CONTACTS } = PermissionsAndroid.PERMISSIONS;
const answerWith = (write: string, read: string) =>
  jest
    .spyOn(PermissionsAndroid, 'requestMultiple')
    .mockResolvedValue({ [WRITE_EXTERNAL_STORAGE]: write, [READ_EXTERNAL_STORAGE]: read } as never);

beforeEach(() => void jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false));
afterEach(() => jest.restoreAllMocks());

test('the storage is open unless the member refuses it', async () => {
  answerWith('never_ask_again', 'granted');
  expect(await requestAndroidStoragePermission()).toBe(true);
  answerWith('granted', 'denied');
  expect(await requestAndroidStoragePermission()).toBe(false);
  jest.spyOn(PermissionsAndroid, 'requestMultiple').mockRejectedValue(new Error('no activity'));
  expect(await requestAndroidStoragePermission()).toBe(false);
});

test('any other permission has to be granted', async () => {
  const request = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('never_ask_again');
  expect(await requestAndroidPermission(READ_CONTACTS)).toBe(false);
  request.mockResolvedValue('granted');
  expect(await requestAndroidPermission(READ_CONTACTS)).toBe(true);
});
