import { type ComponentType, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { todayInChina } from '../utils/chinaTime';

/**
 * Builds a screen anew when the member comes back to it on another day in China: its figures for today and yesterday
 * are out of date.
 */
export function withNewDay<Props extends object>(Screen: ComponentType<Props>) {
  return function ScreenOfToday(props: Props) {
    const [day, setDay] = useState(todayInChina);
    useEffect(() => {
      const listener = AppState.addEventListener('change', () => setDay(todayInChina()));
      return () => listener.remove();
    }, []);
    return <Screen key={day} {...props} />;
  };
}
