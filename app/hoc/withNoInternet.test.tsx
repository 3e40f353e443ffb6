import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { strings } from '../services/translations';
import { withNoInternet } from './withNoInternet';

test('a screen stays as it is below the offline view, and one that is opened offline starts with the connection', () => {
  const store = createStore((_: unknown, { type }: { type: string }) => ({
    settings: { isConnected: type !== 'offline' },
  }));
  const started = jest.fn();
  const Screen = withNoInternet(function News() {
    useEffect(() => started(), []);
    return <Text>news</Text>;
  });
  const page = (key: string) => (
    <Provider store={store as never}>
      <Screen key={key} />
    </Provider>
  );
  const offline = () => screen.queryByText(strings('common.notnetwork_header'), { exact: false });
  const { rerender } = render(page('first'));
  expect(offline()).toBeNull();

  act(() => void store.dispatch({ type: 'offline' }));
  expect(offline()).toBeTruthy();
  // Covered, for screen readers as well.
  expect(screen.getByText('news', { includeHiddenElements: true })).toBeTruthy();
  expect(screen.queryByText('news')).toBeNull();
  act(() => void store.dispatch({ type: 'online' }));
  expect([offline(), started.mock.calls.length]).toEqual([null, 1]);

  act(() => void store.dispatch({ type: 'offline' }));
  rerender(page('second'));
  expect(screen.queryByText('news', { includeHiddenElements: true })).toBeNull();
  act(() => void store.dispatch({ type: 'online' }));
  expect(screen.getByText('news')).toBeTruthy();
});
