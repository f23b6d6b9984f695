import { strings } from '#/core/texts/strings';
import { takePhoto } from '#/platform/camera';
import { showChoice } from '#/platform/dialogs';
import { getLostPhoto } from '#/platform/lostPhoto';
import { pickFromLibrary } from '#/platform/photoLibrary';

/** Takes one photo, or lets the user pick from the library; none when that was cancelled. */
export async function pickPictures({ allowVideo = false, limit = 1 } = {}) {
  const lost = getLostPhoto();
  const { takePhoto: camera, chooseFromLibrary, useLast } = strings.imagePicker;
  const source = await showChoice([camera, chooseFromLibrary, ...(lost ? [useLast] : [])]);
  if (source === 1) return pickFromLibrary({ allowVideo, limit });
  const photo = source === 0 ? await takePhoto() : source === 2 && lost;
  return photo ? [photo] : [];
}
