import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { type ConnectionProps, withNoInternet } from './withNoInternet';

test('a screen gives way to the offline view, and afterwards starts afresh and loads once', async () => {
  const store = createStore((_: unknown, action: { type: string }) => ({
    settings: { isConnected: action.type !== 'offline' },
  }));
  const fetchData = jest.fn();
  const shown = jest.fn();
  function News({ getInstance }: ConnectionProps) {
    useEffect(() => {
      shown();
      getInstance({ fetchData });
    }, [getInstance]);
    return <Text>news</Text>;
  }
  const Screen = withNoInternet(News);
  render(
    <Provider store={store as never}>
      <Screen />
    </Provider>,
  );
  expect(fetchData).not.toHaveBeenCalled();

  act(() => void store.dispatch({ type: 'offline' }));
  expect(screen.queryByText('news')).toBeNull();
  act(() => void store.dispatch({ type: 'online' }));
  expect(screen.getByText('news')).toBeTruthy();
  expect(shown).toHaveBeenCalledTimes(2);
  expect(fetchData).toHaveBeenCalledTimes(1);
});
