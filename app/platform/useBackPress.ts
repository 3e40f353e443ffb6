import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { backButton } from './backButton';

/**
 * Asks the handler when the back button of Android or of the browser is pressed, the newest handler first; `true` says
 * that the press is dealt with. A handler of a screen rests while another screen covers it.
 */
export function useBackPress(onBack: () => boolean, isListening = true) {
  const back = useEffectEvent(onBack);
  const scene = useContext(NavigationContext);

  useEffect(() => {
    if (!isListening) return;
    let listener: { remove(): void } | undefined;
    const listen = () => (listener ??= backButton.listen(() => back()));
    const rest = () => {
      listener?.remove();
      listener = undefined;
    };
    if (!scene || scene.isFocused()) listen();
    const stops = [rest, scene?.addListener('focus', listen), scene?.addListener('blur', rest)];
    return () => stops.forEach((stop) => stop?.());
  }, [scene, isListening]);
}
