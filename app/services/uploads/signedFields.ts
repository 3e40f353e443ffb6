import { hmac } from '@noble/hashes/hmac.js';
import { sha1 } from '@noble/hashes/legacy.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import type { StsToken } from './credential';

const LARGEST_OBJECT = 10_485_760_000;

type SigningCredential = Omit<StsToken, 'Expiration' | 'isNewToken'> & { Expiration?: string };

/** The form fields by which the object storage lets somebody store an object under a key. */
export function signedFields(credential: SigningCredential, key: string) {
  const { AccessKeyId, AccessKeySecret, SecurityToken, Expiration = '2022-06-01T12:00:00.000Z' } = credential;
  const policy = btoa(
    JSON.stringify({ expiration: Expiration, conditions: [['content-length-range', 0, LARGEST_OBJECT]] }),
  );
  const code = hmac(sha1, utf8ToBytes(AccessKeySecret), utf8ToBytes(policy));
  return {
    policy,
    signature: btoa(String.fromCharCode(...code)),
    key,
    OSSAccessKeyId: AccessKeyId,
    'x-oss-security-token': SecurityToken,
    success_action_status: '200',
  };
}
