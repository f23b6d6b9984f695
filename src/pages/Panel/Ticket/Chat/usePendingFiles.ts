import { useState } from 'react';
import { useSelector } from 'react-redux';
import { generateId } from '#/core/generateId';
import type { PickedFile } from '#/core/records/PickedFile';
import { strings } from '#/core/texts/strings';
import { globalSelectors, STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { errorMessage } from '#/network/errors';
import { FileService } from '#/network/FileService';
import { compressFile, compressImages } from '#/network/files';
import { takePhoto } from '#/platform/camera';
import { showAlert, showChoice } from '#/platform/dialogs';
import { pickDocument } from '#/platform/documentPicker';
import { pickFromLibrary } from '#/platform/photoLibrary';

/** A file that goes out with the next message. */
export interface PendingFile extends PickedFile {
  key: string;
  isImage: boolean;
  /** Given by the server when the upload is through. */
  id?: number;
}

const MAX_PICTURES_AT_ONCE = 20;

/** The files of a message that is being written. They upload while the user goes on typing. */
export function usePendingFiles() {
  const loader = useLoader();
  const isConnected = useSelector(globalSelectors.isConnected);
  const [files, setFiles] = useState<PendingFile[]>([]);

  const upload = async (picked: PickedFile[], isImage: boolean) => {
    const added = picked.map((file) => ({ ...file, isImage, key: generateId() }));
    setFiles((all) => [...all, ...added]);
    try {
      const replies = isImage
        ? await FileService.uploadImages(picked)
        : [await FileService.uploadFile(picked[0])];
      const uploaded = added.map((file, index) => ({ ...file, id: replies[index].id }));
      setFiles((all) => all.map((file) => uploaded.find(({ key }) => key === file.key) ?? file));
    } catch (error) {
      setFiles((all) => all.filter(({ key }) => !added.some((file) => file.key === key)));
      loader.setStatus(STATUS.ERROR, 0, errorMessage(error));
    }
  };

  const pickImages = async () => {
    const { takePhoto: camera, chooseFromLibrary } = strings.imagePicker;
    const source = await showChoice([camera, chooseFromLibrary]);
    if (source === null) return;
    const picked = source
      ? await pickFromLibrary({ limit: MAX_PICTURES_AT_ONCE })
      : [await takePhoto()].filter((photo) => photo !== null);
    const images = (await compressImages(picked)) ?? [];
    if (images.length) upload(images, true);
    if (images.length < picked.length) loader.setStatus(STATUS.ERROR, 0, strings.errors.unexpectedError);
  };

  const pickFile = async () => {
    const file = await compressFile(await pickDocument());
    if (file) upload([file], false);
  };

  /** A file is sent at once, so that there is nothing to pick it for without a connection. */
  const whenConnected = (pick: () => void) => () =>
    isConnected ? pick() : showAlert(strings.errors.internetRequired);

  return {
    files,
    setFiles,
    isUploading: files.some(({ id }) => !id),
    selectImage: whenConnected(pickImages),
    selectAttachment: whenConnected(pickFile),
  };
}
