/*
 * Checks when `checkPermissions` goes straight on and when it shows a dialog first. Each case
 * fakes the platform, its version and the permissions held, then counts the calls.
 */
import { type Permission, PermissionsAndroid, Platform } from 'react-native';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';
import { checkPermissions } from './permissionPrompts';

jest.mock('../ConfirmDialog/ShowConfirmDialog', () => ({ ShowConfirmDialog: { show: jest.fn() } }));
const { CAMERA, READ_CONTACTS, WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;

afterEach(() => jest.restoreAllMocks());

// The last two rows differ only in version: with nothing held, 28 asks and 29 goes on.
test.each<[string, 'ios' | 'android', number, Permission[], Permission[], boolean]>([
  ['nothing is asked on an iPhone', 'ios', 18, [], [CAMERA], true],
  [
    'what is held is not asked for',
    'android',
    28,
    [CAMERA, WRITE_EXTERNAL_STORAGE],
    [CAMERA, WRITE_EXTERNAL_STORAGE],
    true,
  ],
  ['one missing permission asks first', 'android', 30, [CAMERA], [CAMERA, READ_CONTACTS], false],
  ['an older phone still needs the storage', 'android', 28, [], [WRITE_EXTERNAL_STORAGE], false],
  ['a newer one has no such permission', 'android', 29, [], [WRITE_EXTERNAL_STORAGE], true],
])('%s', async (_name, os, version, held, needed, goesOn) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  jest.spyOn(PermissionsAndroid, 'check').mockImplementation(async (permission) => held.includes(permission));
  // The mock is shared by all cases, so it is emptied here; `calls[0]` is then this case's dialog.
  const show = jest.mocked(ShowConfirmDialog.show).mockReset();
  const onGranted = jest.fn();
  await checkPermissions(needed, 'May we?', onGranted);
  expect(onGranted).toHaveBeenCalledTimes(goesOn ? 1 : 0);
  expect(show).toHaveBeenCalledTimes(goesOn ? 0 : 1);
  if (goesOn) return;
  // Not awaited, so `onGranted` has to run within the press itself.
  show.mock.calls[0][0].onRightPress?.();
  expect(onGranted).toHaveBeenCalledTimes(1);
});
