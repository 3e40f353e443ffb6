import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { byItself } from '../services/api/losses';

/** Calls the handler each time the scene, once covered by another, is shown again. */
export function useReturn(onReturn: () => void) {
  const scene = useContext(NavigationContext);
  const handle = useEffectEvent(onReturn);

  useEffect(() => {
    // A scene that replaces another one can be built while a third one covers it.
    let wasCovered = scene?.isFocused() === false;
    const stops = [
      scene?.addListener('blur', () => {
        wasCovered = true;
      }),
      scene?.addListener('focus', () => {
        if (wasCovered) byItself(handle);
        wasCovered = false;
      }),
    ];
    return () => stops.forEach((stop) => stop?.());
  }, [scene]);
}
