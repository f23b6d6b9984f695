export interface ChatUser {
  userId: string;
  email: string;
  iosHash?: string;
  androidHash?: string;
}

/** The support chat runs on phones only. */
export const supportChat = {
  isOffered: false as boolean,
  identify: async (_user: ChatUser): Promise<void> => {},
  logout: async (): Promise<void> => {},
  setLanguage: async (_language: string): Promise<void> => {},
  logEvent: async (_name: string, _metadata: Record<string, any>): Promise<void> => {},
  present: async (): Promise<void> => {},
  setBottomPadding: async (_padding: number): Promise<void> => {},
};
