import { createTurns } from '#/core/inTurn';
import { JWT } from '#/core/JWT';
import { run } from '#/platform/database';
import { osName } from '#/platform/device';
import { AsyncStorageService } from './AsyncStorageService';
import { ENDED_LOGIN, keyValue, loginKeys } from './keyValue';
import { listStore } from './listStore';

export interface Login {
  accessToken: string;
  refreshToken: string;
  /** 1 a manager, 2 a tenant. */
  userType: number;
}

let session = 0;

/**
 * Every login, logout and failed user fetch starts a new session. Work that waits for the server remembers
 * the number and stops when a newer session has begun: its answer belongs to somebody who left.
 */
export const startSession = () => ++session;
export const currentSession = () => session;

/** Changes of the stored login wait for each other, so that two never mix. */
const inTurn = createTurns();

const ifCurrent = (ofSession: number, change: () => Promise<unknown>) =>
  inTurn(async () => {
    if (ofSession !== session) return false;
    await change();
    return true;
  });

// Reading

export const getRawAccessToken = () => keyValue.get('ACCESS_TOKEN');
export const getRefreshToken = () => keyValue.get('REFRESH_TOKEN');

const bearer = (token: string | null) => (token ? `Bearer ${token}` : null);

/** The "Authorization" header of the stored login, or null. */
export const getAccessToken = async () => bearer(await getRawAccessToken());
/** The same for a login that waits for the terms of service. */
export const getTmpAccessToken = async () => bearer(await keyValue.get('ACCESS_TOKEN_TMP'));

/** Not a number when nobody is logged in. */
export const getUserType = async () => Number.parseInt((await keyValue.get('USER_TYPE')) ?? '', 10);
export const getUserId = async () => Number.parseInt((await keyValue.get('USER_ID')) ?? '', 10);

/** Whether the stored login still opens the panel. */
export async function checkAccess() {
  const token = await getRawAccessToken();
  return !!token && JWT.parseToken(token)?.isExpired === false;
}

export async function shouldRefreshAccessToken() {
  const token = await getRawAccessToken();
  return !token || JWT.parseToken(token)!.shouldRefresh;
}

// Caches and their owner

const OWNER = 'CACHE_OWNER';
/** What was put aside for the next login, a link or a tapped notification, and what that login has stored. */
const forNextLogin = ['DEEP_LINK_INFO', 'TicketDetail', 'NOTIFICATION_TOKEN'];
let owner: string | null = null;

/**
 * Whose caches are open. A reply goes into a cache only when this is still what it was when the request
 * left: else it would show one user's data to the next.
 */
export const cacheOwner = () => owner;

async function openCaches(accessToken: string, keep: string[] = []) {
  const { accountId, userId } = JWT.parseToken(accessToken) ?? {};
  const user = `${accountId}/${userId}`;
  if ((await keyValue.get(OWNER)) !== user) {
    await clearAll([...forNextLogin, ...keep]);
    // Without it the next login clears the caches once more.
    await keyValue.set(OWNER, user).catch(() => {});
  }
  owner = user;
}

async function clearAll(keep: string[] = []) {
  owner = null;
  await listStore.clearAll();
  await AsyncStorageService.clear(keep);
  // What was deleted could still be read in the file. A full phone has no room for it.
  await run('vacuum').catch(() => {});
  // Not needed by the start.
  await import('#/platform/fileStore').then(({ fileStore }) => fileStore.removeAll()).catch(() => {});
}

/** Opens the caches of the stored login at start, empty when they were somebody else's. */
export const openStoredCaches = () =>
  inTurn(async () => {
    const token = await getRawAccessToken();
    if (token) await openCaches(token, loginKeys);
    // A browser's login ended with its tab.
    else if (osName === 'web') await clearAll(forNextLogin);
  });

// Changing. Each does nothing and answers false when a newer session has begun.

/** Stores a login whole. The caches of another user are gone before. */
export async function storeLogin(ofSession: number, { accessToken, refreshToken, userType }: Login) {
  return ifCurrent(ofSession, async () => {
    await openCaches(accessToken);
    await keyValue.set('USER_TYPE', `${userType}`);
    await keyValue.set('USER_ID', `${JWT.parseToken(accessToken)?.userId}`);
    await setTokens(accessToken, refreshToken);
  });
}

async function setTokens(accessToken: string, refreshToken: string) {
  await keyValue.set('REFRESH_TOKEN', refreshToken);
  await keyValue.set('ACCESS_TOKEN', accessToken);
}

/** The token that the present login had before it was renewed. */
let former: { token: string | null; session: number } | undefined;

/** Stores the new pair of the same login. */
export const storeRefreshedTokens = (ofSession: number, accessToken: string, refreshToken: string) =>
  ifCurrent(ofSession, async () => {
    former = { token: await getRawAccessToken(), session };
    await setTokens(accessToken, refreshToken);
  });

/** The "Authorization" header that a login has by now whose former token this is, else null. */
export const renewedAccess = (token: string) =>
  inTurn(async () => {
    const newest = await getRawAccessToken();
    const isFormer = former?.token === token && former.session === session;
    return isFormer && newest !== token ? bearer(newest) : null;
  });

/** Keeps the pair of a login that waits for the terms of service. */
export async function setTmpAccessToken(accessToken: string, refreshToken: string) {
  await keyValue.set('ACCESS_TOKEN_TMP', accessToken);
  await keyValue.set('REFRESH_TOKEN_TMP', refreshToken);
}

export const removeTmpAccessToken = () => keyValue.remove('ACCESS_TOKEN_TMP', 'REFRESH_TOKEN_TMP');

/** Removes the login. Its caches stay for the same user. */
export const removeLogin = (ofSession: number) => ifCurrent(ofSession, () => keyValue.remove(...loginKeys));

/** Removes the login of a user who logs out. Its access token waits apart until the server has heard of it. */
export const endLogin = (ofSession: number) =>
  ifCurrent(ofSession, async () => {
    const accessToken = await getRawAccessToken();
    if (accessToken) await keyValue.set(ENDED_LOGIN, accessToken);
    await keyValue.remove(...loginKeys);
  });

/** Removes the login and all that was kept for its user. */
export const forgetUser = (ofSession: number) => ifCurrent(ofSession, () => clearAll());

/** Ends the login that has this access token. False when it is no longer the stored one. */
export const endLoginOf = (accessToken: string) =>
  inTurn(async () => {
    if ((await getRawAccessToken()) !== accessToken) return false;
    startSession();
    await keyValue.remove(...loginKeys);
    return true;
  });
