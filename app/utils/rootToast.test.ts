import { act, renderHook } from '@testing-library/react-native';
import { Platform, ToastAndroid } from 'react-native';
import { RootToast } from '../components/Toast/RootToast';
import { showError, showRootToast } from './rootToast';
import { ShownError } from './shownError';
import { useSending } from './useSending';

jest.mock('../services/translations', () => ({
  ...jest.requireActual('../services/translations'),
  strings: (key: string) => key,
}));

afterEach(() => jest.restoreAllMocks());

test('only texts that are meant for the member are shown', () => {
  const show = jest.spyOn(RootToast, 'show').mockImplementation();
  const unreadable = [undefined, '', 5, new Error('lost'), 'Code usr.aut.utm: token', 'usr.aut.iut'];
  unreadable.forEach((nothing) => showRootToast(nothing, true));
  expect(show).not.toHaveBeenCalled();
  showRootToast('Not saved', true, { position: 120 });
  expect(show).toHaveBeenCalledWith('Not saved', expect.objectContaining({ error: true, position: 120 }));
  for (const [name, text] of [
    ['', 'Error: Network Error'],
    ['', 'TypeError: Network request failed'],
    ['Emma: ', 'Emma: Network Error'],
  ]) {
    showRootToast(text);
    expect(show).toHaveBeenLastCalledWith(`${name}common.notnetwork_text`, expect.anything());
  }
});

test('a failure is told in words for the member, and not again and again', () => {
  jest.useFakeTimers();
  const show = jest.spyOn(RootToast, 'show').mockImplementation();
  const parse = () => JSON.parse('<html>');
  for (const fail of [parse, parse]) {
    try {
      fail();
    } catch (error) {
      showError(error);
    }
  }
  [new ShownError('Too many'), 'Too many', 'Too long'].forEach(showError);
  jest.advanceTimersByTime(5001);
  showError('Too long');
  // A member who sends again is told again.
  const unsent = Object.assign(new ShownError('Too long'), { isAwaited: true });
  const quiet = Object.assign(new ShownError('Not found'), { isQuiet: true });
  [quiet, unsent, new ShownError('Too long'), new ShownError('Page not loaded'), unsent].forEach(showError);
  const told = show.mock.calls.map(([text]) => text);
  expect(told).toEqual(['common.fetchError', 'Too many', 'Too long', 'Too long', 'Too long', 'Too long']);
  jest.useRealTimers();
});

test('whoever presses again hears that it has failed again, also when only a look before it has', async () => {
  const show = jest.spyOn(RootToast, 'show').mockImplementation();
  const { result } = renderHook(() => useSending(() => Promise.reject(new ShownError('Network Error'))));
  for (const _press of [1, 2]) await act(() => result.current[0]());
  expect(show).toHaveBeenCalledTimes(2);
});

test('Android shows its own short message', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const show = jest.spyOn(RootToast, 'show').mockImplementation();
  const showNative = jest.spyOn(ToastAndroid, 'show').mockImplementation();
  showRootToast('Saved');
  expect(showNative).toHaveBeenCalledWith('Saved', ToastAndroid.SHORT);
  expect(show).not.toHaveBeenCalled();
});
