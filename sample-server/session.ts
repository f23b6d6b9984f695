import { createHmac, timingSafeEqual } from 'node:crypto';
import type { Context, MiddlewareHandler } from 'hono';
import { HTTPException } from 'hono/http-exception';

/** Who asks: the claims that every access token carries. */
export interface Claims {
  UserId: number;
  AccountId: number;
  /** 1 a manager, 2 a tenant; 0 for tokens that only lead to the next step of a login. */
  UserTypeValue: 0 | 1 | 2;
  exp: number;
}

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
// Known to everybody on purpose, so that a login outlives a restart of this toy server.
const sign = (text: string) => createHmac('sha256', 'sample').update(text).digest('base64url');

export function createToken(claims: Omit<Claims, 'exp'>, seconds = 14 * 86_400) {
  const body = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({
    ...claims,
    exp: Math.floor(Date.now() / 1000) + seconds,
  })}`;
  return `${body}.${sign(body)}`;
}

export function readToken(header: string | undefined): Claims | null {
  const token = header?.replace(/^bearer /i, '') ?? '';
  const dot = token.lastIndexOf('.');
  const [body, signature] = [token.slice(0, dot), Buffer.from(token.slice(dot + 1))];
  const wanted = Buffer.from(sign(body));
  if (dot < 0 || signature.length !== wanted.length || !timingSafeEqual(signature, wanted)) return null;
  const claims: Claims = JSON.parse(Buffer.from(body.split('.')[1]!, 'base64url').toString());
  return claims.exp * 1000 > Date.now() ? claims : null;
}

export const whoAsks = (c: Context): Claims => c.get('claims');

export const isTenant = (user: Claims) => user.UserTypeValue === 2;

/** Refuses tenants what only the company may do. */
export const needManager = (c: Context) => isTenant(whoAsks(c)) && refuse(403, 'Access denied');

/**
 * What every path but the login's own demands. Below "/api/Elsewhere" a feature can play the web page of another
 * company: a browser asks for pages without a token.
 */
export const signedIn: MiddlewareHandler = async (c, next) => {
  if (c.req.path.startsWith('/api/Elsewhere/')) return next();
  const claims = readToken(c.req.header('Authorization'));
  if (!claims) return c.json({ errorMessage: 'Access denied', errorKey: 'Unauthorized' }, 401);
  c.set('claims', claims);
  await next();
};

/** Refuses a request with the text that the app shows. */
export function refuse(status: 400 | 403 | 404, errorMessage: string, errorKey = ''): never {
  throw new HTTPException(status, { res: Response.json({ errorMessage, errorKey }, { status }) });
}
