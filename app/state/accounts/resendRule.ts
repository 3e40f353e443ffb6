export const RESEND_SECONDS = 60;

/**
 * How long the server still refuses another code for the same number, given when the last one went out. A time that lies
 * ahead, since the phone's clock was set back meanwhile, counts as a minute passed.
 */
export function secondsUntilResend(since?: number | null) {
  const elapsed = since ? Math.floor((Date.now() - since) / 1000) : RESEND_SECONDS;
  return elapsed >= 0 && elapsed < RESEND_SECONDS ? RESEND_SECONDS - elapsed : 0;
}

export const isWithinMinute = (since?: number | null) => secondsUntilResend(since) > 0;
