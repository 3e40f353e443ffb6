import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

/** Calls the handler each time the scene, once covered by another, is shown again. */
export function useReturn(onReturn: () => void) {
  const scene = useContext(NavigationContext);
  const handle = useEffectEvent(onReturn);

  useEffect(() => {
    let wasCovered = false;
    const stops = [
      scene?.addListener('blur', () => {
        wasCovered = true;
      }),
      scene?.addListener('focus', () => {
        if (wasCovered) handle();
        wasCovered = false;
      }),
    ];
    return () => stops.forEach((stop) => stop?.());
  }, [scene]);
}
