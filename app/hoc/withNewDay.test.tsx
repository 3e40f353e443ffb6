import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AppState, Text } from 'react-native';
import { withNewDay } from './withNewDay';

test('a screen loads anew for whoever comes back on another day, and stays on the same one', () => {
  jest.useFakeTimers({ now: new Date(2026, 5, 15, 22) });
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => undefined } as never);
  const Figures = withNewDay(() => {
    const [loadedAt] = useState(() => new Date().getHours());
    return <Text>{loadedAt}</Text>;
  });
  render(<Figures />);
  const comeBack = (time: Date) => {
    jest.setSystemTime(time);
    act(() => listen.mock.lastCall![1]('active'));
  };
  comeBack(new Date(2026, 5, 15, 23));
  screen.getByText('22');
  comeBack(new Date(2026, 5, 16, 7));
  screen.getByText('7');
  jest.useRealTimers();
});
