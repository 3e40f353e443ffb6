import { Platform, ToastAndroid } from 'react-native';
import { RootToast } from '../components/Toast/RootToast';
import { showRootToast } from './rootToast';

jest.mock('../services/translations', () => ({ strings: (key: string) => key }));

afterEach(() => jest.restoreAllMocks());

test('only texts that are meant for the member are shown', () => {
  const show = jest.spyOn(RootToast, 'show').mockImplementation();
  [undefined, '', 5, new Error('lost'), 'Code usr.aut.utm: token'].forEach((nothing) => showRootToast(nothing, true));
  expect(show).not.toHaveBeenCalled();
  showRootToast('usr.aut.iut', true, { position: 120 });
  expect(show).toHaveBeenCalledWith('usr.aut.iut', expect.objectContaining({ error: true, position: 120 }));
});

test('Android shows its own short message', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const show = jest.spyOn(RootToast, 'show').mockImplementation();
  const showNative = jest.spyOn(ToastAndroid, 'show').mockImplementation();
  showRootToast('Saved');
  expect(showNative).toHaveBeenCalledWith('Saved', ToastAndroid.SHORT);
  expect(show).not.toHaveBeenCalled();
});
