export interface AppleAccount {
  user: string;
  email: string | null;
  identityToken: string;
}

/** Apple's sign-in exists on its own phones only. */
export const isAppleSignInOffered: boolean = false;

export const signInWithApple = async (): Promise<AppleAccount | null> => null;
