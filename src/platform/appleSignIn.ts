import * as Apple from 'expo-apple-authentication';
import { jwtDecode } from 'jwt-decode';
import { Platform } from 'react-native';

export interface AppleAccount {
  user: string;
  email: string | null;
  identityToken: string;
}

export const isAppleSignInOffered: boolean = Platform.OS === 'ios';

/** Opens Apple's sign-in. Null when it did not come to an authorised account, whatever the reason. */
export async function signInWithApple(): Promise<AppleAccount | null> {
  const { EMAIL, FULL_NAME } = Apple.AppleAuthenticationScope;
  try {
    const { user, email, identityToken } = await Apple.signInAsync({ requestedScopes: [EMAIL, FULL_NAME] });
    const state = await Apple.getCredentialStateAsync(user);
    const isAuthorized = state === Apple.AppleAuthenticationCredentialState.AUTHORIZED;
    if (!isAuthorized || !identityToken) return null;
    // Apple tells the address at the first sign-in only; the token holds it each time.
    const known = email ?? jwtDecode<{ email?: string }>(identityToken).email ?? null;
    return { user, email: known, identityToken };
  } catch {
    return null;
  }
}
