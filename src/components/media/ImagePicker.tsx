import type { ReactNode } from 'react';
import type { PickedFile } from '#/core/records/PickedFile';
import { strings } from '#/core/texts/strings';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { compressFile, compressImage } from '#/network/files';
import { pickPictures } from './pickPictures';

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
  const loader = useLoader();
  const start = async () => {
    const [picked] = await pickPictures({ allowVideo });
    if (!picked) return;
    const isVideo = !!picked.type?.startsWith('video/');
    const file = await (isVideo ? compressFile(picked, true) : compressImage(picked));
    if (file) onSelected(file, !isVideo);
    else loader.setStatus(STATUS.ERROR, 0, strings.errors.imageUnreadable);
  };
  return children(start);
}
