import { type AppleAuthenticationCredential, AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';

export type AppleCredential = Pick<
  AppleAuthenticationCredential,
  'identityToken' | 'authorizationCode' | 'user' | 'email' | 'fullName'
>;

/** Opens Apple's own sign-in window. Nothing comes back when the member closes it. */
export async function appleSignIn(): Promise<AppleCredential | undefined> {
  try {
    return await signInAsync({ requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME] });
  } catch (error) {
    if ((error as { code?: string }).code === 'ERR_REQUEST_CANCELED') return undefined;
    throw error;
  }
}
