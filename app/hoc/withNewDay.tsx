import { type ComponentType, useEffect, useState } from 'react';
import { AppState } from 'react-native';

const dayNow = () => new Date().toDateString();

/** Builds a screen anew for whoever comes back to it on another day: its figures of today and yesterday are none any more. */
export function withNewDay<Props extends object>(Screen: ComponentType<Props>) {
  return function ScreenOfToday(props: Props) {
    const [day, setDay] = useState(dayNow);
    useEffect(() => {
      const listener = AppState.addEventListener('change', () => setDay(dayNow()));
      return () => listener.remove();
    }, []);
    return <Screen key={day} {...props} />;
  };
}
