import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { signedInStore } from '../state/testStore';
import { useLastTry } from './useLastTry';

jest.mock('../services/api');
jest.mock('../platform/sealedText', () => ({ sealText: async (text: string) => text }));

test('what was sent is looked for since its first try, unless the form was changed after that', async () => {
  jest.useFakeTimers({ now: 1000 });
  const store = signedInStore();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const findTry = jest.fn(async (_last: object) => 'found');
  const { current: last } = renderHook(() => useLastTry('form', { findTry }), { wrapper }).result;
  expect(await last.hasArrived()).toBe(false);

  for (const [sent, since] of [
    ['10 mg', 1000],
    ['10 mg', 1000],
    ['20 mg', 1200],
  ] as const) {
    act(() => last.keep({ sent }));
    expect(await last.hasArrived(since)).toBe(true);
    expect(findTry).toHaveBeenLastCalledWith({ sent: { sent }, at: since });
    expect(await last.hasArrived(since + 1)).toBe(false);
    jest.setSystemTime(Date.now() + 100);
  }

  act(() => last.forget({ sent: '10 mg' }));
  expect(await last.read()).toBeDefined();
  act(() => last.forget({ sent: '20 mg' }));
  expect(await last.read()).toBeUndefined();
});
