import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, type KeyboardEvent, Platform, View } from 'react-native';
import { useNewest } from '../../utils/useNewest';

// Only iPhones tell before the keyboard moves.
const [SHOW, HIDE] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/**
 * The rest of a page, sheet or window, which ends where the keyboard begins. It measures its place on the screen. React
 * Native's own `KeyboardAvoidingView` knows only its place in its parent.
 */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const area = useRef<View>(null);
  const keyboard = useRef<KeyboardEvent>(undefined);
  const [covered, setCovered] = useState(0);
  const newestCovered = useNewest(covered);

  const [keepClear] = useState(() => () => {
    const event = keyboard.current;
    // When the keyboard fades out in place of sliding, iOS reports no position.
    if (!event?.endCoordinates.screenY) return setCovered(0);
    area.current?.measureInWindow((_left, top, _width, height) => {
      const next = Math.max(0, top + height - event.endCoordinates.screenY);
      if (next === newestCovered.current) return;
      Keyboard.scheduleLayoutAnimation(event);
      setCovered(next);
    });
  });
  useEffect(() => {
    const follow = (event?: KeyboardEvent) => {
      keyboard.current = event;
      keepClear();
    };
    const listeners = [Keyboard.addListener(SHOW, follow), Keyboard.addListener(HIDE, () => follow())];
    return () => listeners.forEach((listener) => listener.remove());
  }, [keepClear]);

  return (
    <View ref={area} style={{ flex: 1, paddingBottom: covered }} onLayout={keepClear}>
      {children}
    </View>
  );
}
