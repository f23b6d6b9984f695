import type { IntercomType } from '@intercom/intercom-react-native';
import { Platform } from 'react-native';
import { config } from '#/core/config';

export interface ChatUser {
  userId: string;
  email: string;
  /** The server's proof, for each system, that the chat really talks to this user. */
  iosHash?: string;
  androidHash?: string;
}

let starting: Promise<IntercomType> | undefined;

async function start() {
  const { default: chat } = await import('@intercom/intercom-react-native');
  const key = Platform.OS === 'ios' ? config.intercomIosKey : config.intercomAndroidKey;
  await chat.initialize(key, config.intercomAppId);
  return chat;
}

/** Nobody waits for the support chat, and nobody is told when it fails. */
async function use(action: (chat: IntercomType) => Promise<unknown>): Promise<void> {
  if (!config.intercomAppId) return;
  starting ??= start();
  await starting.then(action).catch(() => {});
}

export const supportChat = {
  /** Whether this build has a support chat. */
  isOffered: !!config.intercomAppId,

  /** Tells the chat who is signed in, in place of whoever was before. */
  identify: ({ userId, email, iosHash, androidHash }: ChatUser): Promise<void> =>
    use(async (chat) => {
      await chat.logout();
      await chat.setUserHash((Platform.OS === 'ios' ? iosHash : androidHash) ?? '');
      const login = () => chat.loginUserWithUserAttributes({ userId, email });
      await login().catch(login);
    }),
  logout: (): Promise<void> => use((chat) => chat.logout()),
  setLanguage: (language: string): Promise<void> =>
    use((chat) => chat.updateUser({ languageOverride: language })),
  logEvent: (name: string, metadata: Record<string, any>): Promise<void> =>
    use((chat) => chat.logEvent(name, metadata)),
  /** Tells the chat where its push messages reach this phone. */
  receivePushAt: (token: string): Promise<void> => use((chat) => chat.sendTokenToIntercom(token)),
  present: (): Promise<void> => use((chat) => chat.present()),
  /** Lifts the chat's button above what the app draws at the bottom of the screen. */
  setBottomPadding: (padding: number): Promise<void> => use((chat) => chat.setBottomPadding(padding)),
};
