import type { AppleCredential } from './appleSignIn';

/** Apple's sign-in service is not available in the browser. */
export async function appleSignIn(): Promise<AppleCredential | undefined> {
  throw new Error('Apple sign-in is not available in the browser');
}
