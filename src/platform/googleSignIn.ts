import { config } from '#/core/config';

export interface GoogleAccount {
  email: string;
  idToken: string;
}

/** Whether this build can sign in with Google. */
export const isGoogleSignInOffered: boolean = !!config.GOOGLE_LOGIN_WEB_CLIENT_ID;

async function load() {
  const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
  GoogleSignin.configure({
    webClientId: config.GOOGLE_LOGIN_WEB_CLIENT_ID,
    iosClientId: config.GOOGLE_LOGIN_IOS_CLIENT_ID || undefined,
    offlineAccess: true,
  });
  return GoogleSignin;
}

/** Opens Google's sign-in. Null when it did not come to an account, whatever the reason. */
export async function signInWithGoogle(): Promise<GoogleAccount | null> {
  try {
    const google = await load();
    await google.hasPlayServices();
    const { data } = await google.signIn();
    return data?.idToken ? { email: data.user.email, idToken: data.idToken } : null;
  } catch {
    return null;
  }
}

/** Forgets the Google account and gives back the access to it, so that the next sign-in can choose another. */
export async function signOutOfGoogle(): Promise<void> {
  const google = await load();
  await google.revokeAccess().catch(() => {});
  await google.signOut().catch(() => {});
}
