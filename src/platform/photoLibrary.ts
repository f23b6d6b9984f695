import type { ImagePickerAsset } from 'expo-image-picker';
import { launchImageLibraryAsync, VideoExportPreset } from 'expo-image-picker';
import type { PickedFile } from '#/core/records/PickedFile';

export const toPickedFile = ({ uri, fileName, fileSize, mimeType }: ImagePickerAsset): PickedFile => ({
  uri,
  fileName: fileName || uri.split('/').pop()!,
  fileSize,
  type: mimeType,
});

/**
 * Lets the user pick pictures, one unless `limit` allows more; none when that was cancelled. The system's own picker
 * hands over only what was picked, so that no permission is needed.
 */
export async function pickFromLibrary({ allowVideo = false, limit = 1 } = {}): Promise<PickedFile[]> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: allowVideo ? ['images', 'videos'] : ['images'],
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
    videoExportPreset: VideoExportPreset.MediumQuality,
  });
  return (assets ?? []).slice(0, limit).map(toPickedFile);
}
