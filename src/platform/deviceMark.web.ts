const KEY = 'INSTALLATION';

/** A browser keeps it as long as its database. */
export const deviceMark = {
  get: async (): Promise<string | null> => localStorage.getItem(KEY),
  set: async (mark: string): Promise<void> => localStorage.setItem(KEY, mark),
};
