import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/** Whether no other scene covers the one around this component. Outside of all scenes it is always true. */
export function useIsInSight() {
  const scene = useContext(NavigationContext);
  const subscribe = useCallback(
    (tell: () => void) => {
      const stops = [scene?.addListener('focus', tell), scene?.addListener('blur', tell)];
      return () => stops.forEach((stop) => stop?.());
    },
    [scene],
  );
  return useSyncExternalStore(subscribe, () => scene?.isFocused() ?? true);
}
