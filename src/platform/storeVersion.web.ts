/** A browser always loads the newest version. */
export const getStoreVersion = async (): Promise<string | null> => null;
