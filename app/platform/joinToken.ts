import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { serverTime } from '../services/api/http';
import { toBase64 } from '../utils/base64';

/** The kit's clock may be a little behind. */
const EARLIER = 30;
const TWELVE_HOURS = 43_200;
const VIEWER = 0;

const inAddressForm = (bytes: Uint8Array) =>
  toBase64(bytes).replaceAll('+', '-').replaceAll('/', '_').replace(/=+$/, '');
const encoded = (part: object) => inAddressForm(utf8ToBytes(JSON.stringify(part)));

/** Lets the meeting kit into one meeting: a signed JSON Web Token. */
export function joinToken(meetingNumber: string | number, key: string, secret: string, now = serverTime()) {
  const iat = Math.round(now / 1000) - EARLIER;
  const exp = iat + TWELVE_HOURS;
  const claims = { sdkKey: key, appKey: key, mn: meetingNumber, role: VIEWER, iat, exp, tokenExp: exp };
  const signed = `${encoded({ alg: 'HS256', typ: 'JWT' })}.${encoded(claims)}`;
  return `${signed}.${inAddressForm(hmac(sha256, utf8ToBytes(secret), utf8ToBytes(signed)))}`;
}
