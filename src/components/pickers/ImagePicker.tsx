import type { ReactNode } from 'react';
import type { PickedFile } from '#/core/records/PickedFile';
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
  const start = async () => {
    const [picked] = await pickPictures({ allowVideo });
    const isVideo = !!picked?.type?.startsWith('video/');
    const file = await (isVideo ? compressFile(picked, true) : compressImage(picked));
    if (file) onSelected(file, !isVideo);
  };
  return children(start);
}
