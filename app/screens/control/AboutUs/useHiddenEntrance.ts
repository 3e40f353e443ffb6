import { useRef } from 'react';
import { openScene } from '../../../navigations/navigation';

const LONGEST_PAUSE = 1000;
const QUICK_TAPS = 5;

/** Opens a maintenance page after six quick taps. The sixth tap decides which page. */
export function useHiddenEntrance() {
  const taps = useRef({ quick: 0, last: 0 });
  return (scene: 'webZoom' | 'debugInfo' | 'logMonitor') => () => {
    const now = Date.now();
    const { quick, last } = taps.current;
    taps.current = { quick: now - last < LONGEST_PAUSE ? quick + 1 : 0, last: now };
    if (taps.current.quick === QUICK_TAPS) openScene(scene);
  };
}
