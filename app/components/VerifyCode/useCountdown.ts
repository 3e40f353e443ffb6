import { useEffect, useRef, useState } from 'react';
import { RESEND_SECONDS, secondsUntilResend } from '../../state/accounts/resendRule';

/** In milliseconds: keeps the last second on the screen for its whole length. */
const GRACE = 100;

/**
 * The seconds until another code may be asked for the same number: what is left of the minute since the last one went out,
 * or a whole one.
 */
export function useCountdown(phone: string, codeSentAt?: number | null) {
  const [secondsLeft, setSecondsLeft] = useState<number>();
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);

  const stop = () => {
    clearInterval(timer.current);
    timer.current = undefined;
    setSecondsLeft(undefined);
  };
  useEffect(() => stop, [phone]);

  const start = () => {
    if (timer.current) return;
    const seconds = secondsUntilResend(codeSentAt) || RESEND_SECONDS;
    const end = Date.now() + seconds * 1000 + GRACE;
    setSecondsLeft(seconds);
    timer.current = setInterval(() => {
      const left = Math.floor((end - Date.now()) / 1000);
      // More than at the start: the phone's clock was set back.
      const isOver = left < 0 || left > seconds;
      if (isOver) stop();
      else setSecondsLeft(left);
    }, 1000);
  };

  return { secondsLeft, start, stop };
}
