import { Platform, ToastAndroid } from 'react-native';
import { RootToast } from '../components/Toast/RootToast';
import { showRootToast } from './rootToast';

jest.mock('../services/translations', () => ({ strings: (key: string) => key }));

afterEach(() => jest.restoreAllMocks());

test('only texts that are meant for the member are shown', () => {
  const show = jest.spyOn(RootToast, 'show').mockImplementation();
  const unreadable = [undefined, '', 5, new Error('lost'), 'Code usr.aut.utm: token', 'usr.aut.iut'];
  unreadable.forEach((nothing) => showRootToast(nothing, true));
  expect(show).not.toHaveBeenCalled();
  showRootToast('Not saved', true, { position: 120 });
  expect(show).toHaveBeenCalledWith('Not saved', expect.objectContaining({ error: true, position: 120 }));
  showRootToast('Error: Network Error');
  expect(show).toHaveBeenLastCalledWith('common.notnetwork_text', expect.anything());
});

test('Android shows its own short message', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const show = jest.spyOn(RootToast, 'show').mockImplementation();
  const showNative = jest.spyOn(ToastAndroid, 'show').mockImplementation();
  showRootToast('Saved');
  expect(showNative).toHaveBeenCalledWith('Saved', ToastAndroid.SHORT);
  expect(show).not.toHaveBeenCalled();
});
