import { config } from '#/core/config';

export interface GoogleAccount {
  email: string;
  idToken: string;
}

/** In a browser the sign-in can be tried against the sample server, with its manager's account. */
export const isGoogleSignInOffered: boolean = config.isSample;

export const signInWithGoogle = async (): Promise<GoogleAccount | null> =>
  isGoogleSignInOffered ? { email: 'manager@sample.test', idToken: 'sample' } : null;

export async function signOutOfGoogle(): Promise<void> {}
