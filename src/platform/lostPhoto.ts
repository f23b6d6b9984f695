import { Directory, File, Paths } from 'expo-file-system';
import type { PickedFile } from '#/core/records/PickedFile';
import { fileStore } from './fileStore';

/**
 * Android may end the app behind the camera for want of memory. This file is still there at the next start then, and
 * the photo lies in the folder of the library that takes photos. Like all documents, it goes with its user.
 */
const trace = () => new File(Paths.cache, 'documents', 'camera-is-open');

export async function leaveTrace<Photo>(takePhoto: () => Promise<Photo>): Promise<Photo> {
  trace().create({ overwrite: true, intermediates: true });
  try {
    return await takePhoto();
  } finally {
    fileStore.remove(trace());
  }
}

/** The photo that the app has not lived to see. Given once. */
export function getLostPhoto(): PickedFile | null {
  const openedAt = trace().lastModified;
  if (!openedAt) return null;
  fileStore.remove(trace());
  const folder = new Directory(Paths.cache, 'ImagePicker');
  for (const file of folder.exists ? folder.list() : [])
    if (file instanceof File && file.size && file.lastModified! >= openedAt)
      return { uri: file.uri, fileName: file.name, fileSize: file.size, type: 'image/jpeg' };
  return null;
}
