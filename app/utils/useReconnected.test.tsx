import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { RequestError } from '../services/api/http';
import { loadAgain, noteFailedChange } from '../services/api/losses';
import { useReconnected, useStaysCurrent } from './useReconnected';

test('a covered scene loads again once it is shown, but sends at once', () => {
  let isFocused = false;
  const listeners = new Set<() => void>();
  const scene = {
    isFocused: () => isFocused,
    addListener: (_event: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext.Provider value={scene as never}>{children}</NavigationContext.Provider>
  );
  const [load, send, read] = [jest.fn(), jest.fn(), jest.fn()];
  renderHook(
    () => {
      useReconnected(load);
      useReconnected(send, { isSending: true });
      useStaysCurrent(read);
    },
    { wrapper },
  );
  const calls = () => [load, send, read].map(({ mock }) => mock.calls.length);
  loadAgain();
  loadAgain();
  noteFailedChange(new RequestError('refused', 403));
  expect(calls()).toEqual([0, 2, 0]);
  isFocused = true;
  for (let returns = 0; returns < 2; returns++) listeners.forEach((listener) => listener());
  expect(calls()).toEqual([1, 2, 1]);
  loadAgain();
  expect(calls()).toEqual([2, 3, 2]);
  noteFailedChange(new RequestError('refused', 403));
  expect(calls()).toEqual([2, 3, 3]);
});
