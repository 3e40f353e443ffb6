import { type ComponentType, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { todayInChina } from '../utils/chinaTime';

/**
 * Builds a screen anew for whoever comes back to it on another day of the server: its figures of today and yesterday are
 * none any more.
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
