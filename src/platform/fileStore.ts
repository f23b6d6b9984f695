import { errorCodes, saveDocuments } from '@react-native-documents/picker';
import { viewDocument } from '@react-native-documents/viewer';
import { Directory, File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import { generateId } from '#/core/generateId';

/** A file in the app's own folder, where no other app and no permission is concerned. */
export interface StoredFile {
  uri: string;
  name: string;
  type: string;
}

/**
 * All under one folder, so that they can go together, and each in its own: an open one stays what it is when another of
 * the same name comes. Android can't read the address of a file with square brackets.
 */
function newFile(name: string) {
  const folder = new Directory(Paths.cache, 'documents', generateId());
  folder.create({ idempotent: true, intermediates: true });
  return new File(folder, name.replaceAll('[', '(').replaceAll(']', ')'));
}

/** Browsers mend an address as they go; Android takes only one that has all its signs encoded. */
function strictUrl(url: string) {
  const { origin, pathname, search } = new URL(url);
  return origin + `${pathname}${search}`.replace(/[[\]{}|\\^`]|%(?![\da-f]{2})/gi, encodeURIComponent);
}

const stored = (file: File, type: string): StoredFile => ({ uri: file.uri, name: file.name, type });

export const fileStore = {
  /** Rejects when the server does not hand over the file. */
  async download(
    url: string,
    headers: Record<string, string>,
    name: string,
    type: string,
  ): Promise<StoredFile> {
    const options = { headers, idempotent: true };
    return stored(await File.downloadFileAsync(strictUrl(url), newFile(name), options), type);
  },

  async write(base64: string, name: string, type: string): Promise<StoredFile> {
    const file = newFile(name);
    file.create({ overwrite: true });
    await file.write(base64, { encoding: 'base64' });
    return stored(file, type);
  },

  /** Deletes a file that nobody needs any more. */
  remove({ uri }: StoredFile): void {
    const file = new File(uri);
    if (file.exists) file.delete();
  },

  /** Deletes what was opened, saved, shown and picked: its user has gone. */
  async removeAll(): Promise<void> {
    for (const name of ['documents', 'DocumentPicker', 'ImagePicker', 'ImageManipulator']) {
      const folder = new Directory(Paths.cache, name);
      if (folder.exists) folder.delete();
    }
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  },

  /** Hands the file to the system's viewer and goes on. */
  open({ uri, type }: StoredFile): void {
    // The viewer could make such an address too, but by a name that the web views of Android use as well.
    const address = Platform.OS === 'android' ? new File(uri).contentUri : uri;
    // A phone without a viewer for this type can still give the file to another app.
    viewDocument({ uri: address, mimeType: type })
      .catch(() => shareAsync(uri))
      .catch(() => {});
  },

  /** Lets the user choose where to keep the file; false when that was cancelled. */
  async save({ uri, name, type }: StoredFile): Promise<boolean> {
    if (Platform.OS !== 'android') {
      // Without its type, by which an iPhone would call it "photo.jpg.jpeg".
      await shareAsync(uri);
      return true;
    }
    return saveDocuments({ sourceUris: [uri], mimeType: type, fileName: name }).then(
      () => true,
      (error) => error.code !== errorCodes.OPERATION_CANCELED && Promise.reject(error),
    );
  },

  /** In bytes. */
  size: async (uri: string): Promise<number> => new File(uri).size,
};
