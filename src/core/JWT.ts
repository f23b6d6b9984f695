import { jwtDecode } from 'jwt-decode';
import { constants } from './constants';

export interface TokenClaims {
  userId: number | string;
  accountId: number | string;
  id: number | string;
  isExpired: boolean;
  /** It expires within 36 hours. */
  shouldRefresh: boolean;
  /** 1 a manager, 2 a tenant. */
  userType: number | string;
}

/** Reads who is logged in from an access token; checking its signature is the server's work. */
export const JWT = {
  /** Takes the token with or without "Bearer " in front; null when it cannot be read. */
  parseToken(token: string | null | undefined): TokenClaims | null {
    let claims: any;
    try {
      claims = jwtDecode(token ?? '');
    } catch {
      return null;
    }
    if (!claims) return null;
    const expires = claims.exp * 1000;
    const now = Date.now();
    return {
      userId: claims.UserId,
      accountId: claims.AccountId,
      id: claims.UserId,
      isExpired: now > expires,
      shouldRefresh: expires < now + constants.access.hoursBeforeRefreshNeeded * 3_600_000,
      userType: claims.UserTypeValue,
    };
  },
};
