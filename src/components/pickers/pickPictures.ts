import { strings } from '#/core/texts/strings';
import { takePhoto } from '#/platform/camera';
import { showChoice } from '#/platform/dialogs';
import { pickFromLibrary } from '#/platform/photoLibrary';

/** Takes one photo, or lets the user pick from the library; none when that was cancelled. */
export async function pickPictures(options: Parameters<typeof pickFromLibrary>[0]) {
  const { takePhoto: camera, chooseFromLibrary } = strings.imagePicker;
  const source = await showChoice([camera, chooseFromLibrary]);
  if (source === null) return [];
  if (source) return pickFromLibrary(options);
  const photo = await takePhoto();
  return photo ? [photo] : [];
}
