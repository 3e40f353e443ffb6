import { serverTime } from '../api/http';
import { session } from '../session';

/** The temporary credential with which files go straight to the object storage. */
export interface StsToken {
  AccessKeyId: string;
  AccessKeySecret: string;
  SecurityToken: string;
  Expiration: string;
  /** Whether it was fetched for this very use. */
  isNewToken?: boolean;
}

/** The session's credential while it lasts, else a new one. */
export async function getOssToken(requestOssToken: () => Promise<StsToken>): Promise<StsToken> {
  const held = session.ossToken;
  if (held.SecurityToken && serverTime() < Date.parse(held.Expiration ?? '')) {
    held.isNewToken = false;
    return held as StsToken;
  }
  return { ...(await requestOssToken()), isNewToken: true };
}
