import { delay } from 'es-toolkit';
import { Platform } from 'react-native';
import { config } from '#/core/config';
import { createTurns } from '#/core/inTurn';
import { strings } from '#/core/texts/strings';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { endpoints } from '#/network/apiEndpoints';
import { ConnectivityManager } from '#/network/connectivity';
import { getRawAccessToken, getTmpAccessToken } from '#/network/credentials';
import type { RequestError } from '#/network/errors';
import { ENDED_LOGIN, keyValue } from '#/network/keyValue';
import { NetworkRequest } from '#/network/NetworkRequest';
import type { AcceptedTerms, ConsentDocument } from './consents';
import { fetchDocument } from './consents';
import type { UserAuth } from './UserAuthModel';
import { UserAuthModel } from './UserAuthModel';

const { auth, tos } = endpoints;
/** Somebody waits at the login screen for these. */
const LOGIN_TIMEOUT = 20000;

/** Two connections in a row may both want to finish a logout. */
const inTurn = createTurns();

const client = { clientId: config.CLIENT_ID, clientSecret: config.CLIENT_SECRET };

const post = (path: string, data?: object, options: { accessToken?: string | null; timeout?: number } = {}) =>
  new NetworkRequest(path).prepare({ method: 'POST', data, ...options });

async function login(request: NetworkRequest): Promise<UserAuth> {
  if (!(await ConnectivityManager.isServerReachable())) throw new Error(strings.errors.internetRequired);
  // The next user must not get the messages of the last; a server that takes its time holds up nobody.
  await Promise.race([AuthService.finishLogout().catch(() => {}), delay(3000)]);
  return UserAuthModel.fromJson(await request.execute());
}

/** The requests of login, tokens, push registration and terms of service. */
export const AuthService = {
  /** Checks the password. The answer's token allows the login with the e-mailed code, nothing else. */
  preLogin: (username: string, password: string): Promise<{ accessToken: string }> =>
    post(auth.preLogin, { username, password, consentManagerId: null }).execute(),

  loginMulti: (username: string, oneTimeSecurityCode: string, token: string) =>
    login(
      post(
        auth.LoginMultiUser2FA,
        { username, oneTimeSecurityCode, ...client },
        { accessToken: `bearer ${token}`, timeout: LOGIN_TIMEOUT },
      ),
    ),

  loginMultiWithoutCode: (username: string, password: string) =>
    login(post(auth.loginMulti, { username, password, ...client }, { timeout: LOGIN_TIMEOUT })),

  loginMultiUserWithGoogle: (username: string, token: string) =>
    login(
      post(
        auth.loginMultiUserWithGoogle,
        {
          username,
          clientId:
            Platform.OS === 'ios' ? config.GOOGLE_LOGIN_IOS_CLIENT_ID : config.GOOGLE_LOGIN_ANDROID_CLIENT_ID,
          clientSecret: config.GOOGLE_CLIENT_SECRET,
        },
        { accessToken: `bearer ${token}` },
      ),
    ),

  loginMultiUserWithApple: (username: string, token: string) =>
    login(
      post(
        auth.loginMultiUserWithApple,
        { username, clientId: config.APPLE_APP_ID },
        { accessToken: `bearer ${token}` },
      ),
    ),

  /** Logs in as one of the accounts that the requests above told. */
  async loginAs(username: string, userId: number, token: string): Promise<UserAuth> {
    const reply = await post(auth.loginAs, { username, userId, ...client })
      .updateToken(token)
      .execute();
    await AsyncStorageService.setItem('USERNAME', username).catch(() => {});
    return UserAuthModel.fromJson(reply);
  },

  refreshToken: async (refreshToken: string): Promise<UserAuth> =>
    UserAuthModel.fromJson(await post(auth.refreshToken, { ...client, refreshToken }).execute()),

  disconnect: (accessToken: string) => post(auth.logout, client).updateToken(accessToken).execute(),

  /** Tells the server of a logout that it has yet to hear of. Without an answer it stays for the next connection. */
  finishLogout: () =>
    inTurn(async () => {
      const accessToken = await keyValue.get(ENDED_LOGIN);
      if (!accessToken) return;
      const pushToken = (await AsyncStorageService.getItem<string>('NOTIFICATION_TOKEN'))?.data;
      try {
        // First, as it takes the login. Who has logged in since has the phone's messages.
        if (pushToken && !(await getRawAccessToken()))
          await AuthService.unregisterNotificationToken(pushToken, accessToken).catch((error) => {
            if (!error.response) throw error;
          });
        await AuthService.disconnect(accessToken);
      } catch (error) {
        const { status = 500 } = (error as RequestError).response ?? {};
        // The server has ended the login by itself.
        if (status >= 500) throw error;
      }
      // The next one may have logged out meanwhile.
      if ((await keyValue.get(ENDED_LOGIN)) === accessToken) await keyValue.remove(ENDED_LOGIN);
    }),

  registerNotificationToken: (deviceToken: string, accessToken: string) =>
    post(auth.registerNotification, { deviceToken }, { accessToken: `Bearer ${accessToken}` }).execute(),

  unregisterNotificationToken: (deviceToken: string, accessToken: string) =>
    post(auth.unregisterNotification, { deviceToken }).updateToken(accessToken).execute(),

  sendTestPushNotification: () => post(auth.testPushNotification).execute(),

  /** The terms of service, the privacy policy and the refund policy, as far as the company has them. */
  async fetchAllTOS(): Promise<ConsentDocument[]> {
    const accessToken = await getTmpAccessToken();
    const documents = await Promise.all(
      [tos.termOfService, tos.privacyPolicy, tos.refundPolicy].map((path) =>
        fetchDocument(path, accessToken),
      ),
    );
    return documents.filter((document) => !!document);
  },

  async acceptTermsOfServiceWithConsent(data: AcceptedTerms): Promise<void> {
    const accessToken = await getTmpAccessToken();
    await new NetworkRequest(tos.acceptTermsOfServiceWithConsent)
      .prepare({ method: 'PUT', data, accessToken })
      .execute();
  },
};
