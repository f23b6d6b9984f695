import { getDocumentAsync } from 'expo-document-picker';
import type { PickedFile } from '#/core/records/PickedFile';

/** Lets the user pick one file of any type; null when that was cancelled. */
export async function pickDocument(): Promise<PickedFile | null> {
  const { assets } = await getDocumentAsync();
  if (!assets) return null;
  const [{ uri, name, size, mimeType }] = assets;
  return { uri, fileName: name, fileSize: size, type: mimeType };
}
