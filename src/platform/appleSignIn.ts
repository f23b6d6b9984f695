import * as Apple from 'expo-apple-authentication';
import { Platform } from 'react-native';

export interface AppleAccount {
  user: string;
  /** Apple tells it at the first sign-in only. */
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
    return isAuthorized && identityToken ? { user, email, identityToken } : null;
  } catch {
    return null;
  }
}
