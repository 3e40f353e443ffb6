import { type ComponentType, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

interface KeyboardStatus {
  /** Whether the soft keyboard is shown. */
  keyboardStatus: boolean;
}

/** Tells a screen whether the soft keyboard is shown, so that it can make room for it. */
export function withKeyboardStatus<Props extends KeyboardStatus>(Screen: ComponentType<Props>) {
  return function WithKeyboardStatus(props: Omit<Props, 'keyboardStatus'> & Partial<KeyboardStatus>) {
    const [keyboardStatus, setKeyboardStatus] = useState(false);
    useEffect(() => {
      const listeners = [
        Keyboard.addListener('keyboardDidShow', () => setKeyboardStatus(true)),
        Keyboard.addListener('keyboardDidHide', () => setKeyboardStatus(false)),
      ];
      return () => listeners.forEach((listener) => listener.remove());
    }, []);
    return <Screen {...({ keyboardStatus, ...props } as Props)} />;
  };
}
