import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { signedInStore } from '../state/testStore';
import { useKeptText } from './useKeptText';

jest.mock('../services/api');
jest.mock('../platform/sealedText', () => ({ sealText: async (text: string) => text }));

beforeEach(() => jest.useFakeTimers());

test('a field shows what it began with until something is typed, and keeps what was typed since the sending', () => {
  const store = signedInStore();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result, rerender } = renderHook(({ initial }: { initial?: string }) => useKeptText('about', initial), {
    wrapper,
    initialProps: {},
  });
  rerender({ initial: 'Saved' });
  expect(result.current.text).toBe('Saved');
  act(() => result.current.setText(''));
  expect(result.current.text).toBe('');
  act(() => result.current.setText('Sent'));
  act(() => result.current.setText('Typed since'));
  act(() => result.current.forget('Sent'));
  expect(result.current.text).toBe('Typed since');
  act(() => result.current.forget());
  expect(result.current.text).toBe('Saved');
});
