export interface StoredFile {
  uri: string;
  name: string;
  type: string;
}

const store = (content: Blob, name: string, type: string): StoredFile => ({
  uri: URL.createObjectURL(new Blob([content], { type })),
  name,
  type,
});

/** The browser puts the file among the downloads. It is never shown as a page, where it could run scripts. */
function keep({ uri, name }: StoredFile) {
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  link.click();
}

export const fileStore = {
  /** Rejects when the server does not hand over the file. */
  async download(
    url: string,
    headers: Record<string, string>,
    name: string,
    type: string,
  ): Promise<StoredFile> {
    const reply = await fetch(url, { headers });
    if (!reply.ok) throw new Error(`The server answered ${reply.status}`);
    return store(await reply.blob(), name, type);
  },

  write: async (base64: string, name: string, type: string): Promise<StoredFile> =>
    store(await (await fetch(`data:;base64,${base64}`)).blob(), name, type),

  remove: ({ uri }: StoredFile): void => URL.revokeObjectURL(uri),

  /** The browser looks after its own downloads and pictures. */
  async removeAll(): Promise<void> {},

  open: (file: StoredFile): void => keep(file),
  async save(file: StoredFile): Promise<boolean> {
    keep(file);
    return true;
  },

  /** In bytes. */
  size: async (uri: string): Promise<number> => (await (await fetch(uri)).blob()).size,
};
