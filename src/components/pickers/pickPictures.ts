import { strings } from '#/core/texts/strings';
import { takePhoto } from '#/platform/camera';
import { showChoice } from '#/platform/dialogs';
import { getLostPictures, pickFromLibrary } from '#/platform/photoLibrary';

/** Takes one photo, or lets the user pick from the library; none when that was cancelled. */
export async function pickPictures({ allowVideo = false, limit = 1 } = {}) {
  const lost = (await getLostPictures()).filter(({ type }) => allowVideo || !type?.startsWith('video/'));
  const { takePhoto: camera, chooseFromLibrary, useLast } = strings.imagePicker;
  const source = await showChoice([camera, chooseFromLibrary, ...(lost.length ? [useLast] : [])]);
  if (source === 2) return lost.slice(0, limit);
  if (source === 1) return pickFromLibrary({ allowVideo, limit });
  const photo = source === 0 && (await takePhoto());
  return photo ? [photo] : [];
}
