import { randomInt, randomUUID } from 'node:crypto';
import { Refusal } from '../handlers';

const LIFE = 10 * 60_000;
const MOST_TRIES = 5;

/** A code that was sent, and its purpose. It expires after ten minutes, and is lost at a restart. */
interface Verification {
  id: string;
  purpose: string;
  sentTo: string;
  code: string;
  expires: number;
  tries: number;
  verified: boolean;
}

const verifications = new Map<string, Verification>();

/** No message leaves this machine: the code is written to the log. */
export function sendCode(sentTo: string, purpose: string) {
  const code = String(randomInt(10_000)).padStart(4, '0');
  const id = randomUUID();
  verifications.set(id, { id, purpose, sentTo, code, expires: Date.now() + LIFE, tries: 0, verified: false });
  console.log(`Code for ${sentTo}: ${code}`);
  return id;
}

const open = (id: string | null | undefined) => {
  const verification = verifications.get(id ?? '');
  if (!verification || verification.expires < Date.now())
    throw new Refusal('The code has expired. Please ask for a new one.', '验证码已过期，请重新获取。');
  return verification;
};

/** Checks a code. After a few wrong ones it is worth nothing any more. */
export function verify(id: string | null | undefined, code: string) {
  const verification = open(id);
  if (verification.code !== code) {
    verification.tries += 1;
    if (verification.tries >= MOST_TRIES) verifications.delete(verification.id);
    throw new Refusal('The code is not correct.', '验证码不正确。');
  }
  verification.verified = true;
  return verification;
}

/** Takes a verified code for the one thing that it was sent for. */
export function useVerified(id: string | null | undefined) {
  const verification = open(id);
  if (!verification.verified) throw new Refusal('The code has not been verified.', '验证码尚未通过验证。');
  verifications.delete(verification.id);
  return verification;
}

export const latestCodes = () => [...verifications.values()].reverse().map(({ code }) => ({ AuthCode: code }));
