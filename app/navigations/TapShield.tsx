import { useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useIsInSight } from './useIsInSight';

const TAPS_AFTER = 400;

/**
 * Covers its parent, mostly a scene or a window, for a moment when the parent comes into sight. The second of two quick
 * taps was meant for what was there before. In browsers it keeps off keys, too (`keyPresses`).
 */
export function TapShield() {
  const isShown = useIsInSight();
  const [takesTaps, setTakesTaps] = useState(false);
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => setTakesTaps(true), TAPS_AFTER);
    return () => {
      clearTimeout(timer);
      // Phones need no shield when a scene is shown again. The scene that leaves lies above it for as long, and a
      // finger that scrolls must not wait.
      if (Platform.OS === 'web') setTakesTaps(false);
    };
  }, [isShown]);
  return isShown && !takesTaps ? <View testID="tap_shield" style={styles.shield} /> : null;
}

const styles = StyleSheet.create({
  // A double click would mark the text below.
  shield: { ...StyleSheet.absoluteFill, userSelect: 'none' },
});
