import type { ReactNode } from 'react';
import type { PickedFile } from '#/core/records/PickedFile';
import { strings } from '#/core/texts/strings';
import { compressFile, compressImage } from '#/network/files';
import { takePhoto } from '#/platform/camera';
import { showChoice } from '#/platform/dialogs';
import { pickFromLibrary } from '#/platform/photoLibrary';

type Props = {
  /** Draws the control that starts the picker. */
  children: (start: () => void) => ReactNode;
  /** Receives the file, ready for upload; a photo is shrunk. */
  onSelected: (file: PickedFile, isImage: boolean) => void;
  /** The library offers videos too. */
  allowVideo?: boolean;
};

/** Takes one photo, or picks one from the library. */
export function ImagePicker({ children, onSelected, allowVideo }: Props) {
  const start = async () => {
    const { takePhoto: camera, chooseFromLibrary } = strings.imagePicker;
    const source = await showChoice([camera, chooseFromLibrary]);
    if (source === null) return;
    const picked = source === 0 ? await takePhoto() : (await pickFromLibrary({ allowVideo }))[0];
    const isVideo = !!picked?.type?.startsWith('video/');
    const file = await (isVideo ? compressFile(picked, true) : compressImage(picked));
    if (file) onSelected(file, !isVideo);
  };
  return children(start);
}
