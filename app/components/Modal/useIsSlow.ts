import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** In milliseconds. A cover for less would only flash. */
const QUICK = 300;

/** For covers over what is being sent: puts the keyboard away, and tells once the sending is slow enough to be shown. */
export function useIsSlow(isSending: boolean) {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    if (!isSending) return;
    // The keyboard of an iPhone would go on typing into the field below.
    Keyboard.dismiss();
    const timer = setTimeout(() => setSlow(true), QUICK);
    return () => {
      clearTimeout(timer);
      setSlow(false);
    };
  }, [isSending]);
  return isSlow;
}
