import { useState } from 'react';
import { useSelector } from 'react-redux';
import { generateId } from '#/core/generateId';
import type { PickedFile } from '#/core/records/PickedFile';
import { strings } from '#/core/texts/strings';
import { globalSelectors, STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { endpoints } from '#/network/apiEndpoints';
import { errorMessage } from '#/network/errors';
import { FileService } from '#/network/FileService';
import { compressFile, compressImage, isImage } from '#/network/files';
import { NetworkService } from '#/network/NetworkService';
import { showAlert } from '#/platform/dialogs';
import { pickDocument } from '#/platform/documentPicker';
import { pickPictures } from './pickPictures';

/** The server's record of a file; a later request names its `id`. */
interface Remote {
  id: number;
  contentType?: string;
}

export interface UploadedFile {
  key: string;
  local: PickedFile;
  /** It was picked as a picture, not as a document or a video. */
  isImage: boolean;
  upload: Promise<Remote>;
  /** Missing while the upload is under way. */
  remote?: Remote;
}

type Send = (file: PickedFile, isImage: boolean) => Promise<Remote>;

const asDocument: Send = (content) =>
  NetworkService.upload({ uploadEndpoint: endpoints.documents.uploadDocument, partName: 'file', content });

/** How the files of a message are sent. */
export const forMessage: Send = async (file, isPicture) =>
  isPicture ? (await FileService.uploadImages([file]))[0] : FileService.uploadFile(file);

interface Options {
  send?: Send;
  /** The files as a field of a form; without it they are kept here. */
  state?: [files: UploadedFile[], change: (edit: (files: UploadedFile[]) => UploadedFile[]) => void];
}

const MAX_PICTURES_AT_ONCE = 20;

/** Its type decides, not the way in which it was picked. */
export const isPicture = ({ local, remote }: UploadedFile) => isImage({ ...local, ...remote });

/**
 * The files of a form or a message. A file counts from the moment it is picked; it is made small enough and sent
 * at once, never later. What fails says so and leaves the list. Who saves the form waits: for `ids`, or until
 * nothing `isUploading`.
 *
 *     const uploads = useUploads();
 *     <MixedFilesList {...uploads.list} withAddButton canUploadDocument />
 *     submit(async () => Service.create({ …, attachmentsTemporaryIds: await uploads.ids() }))
 */
export function useUploads({ send = asDocument, state }: Options = {}) {
  const loader = useLoader();
  const isConnected = useSelector(globalSelectors.isConnected);
  const own = useState<UploadedFile[]>([]);
  const [files, change] = state ?? own;

  const remove = (key: string) => change((all) => all.filter((file) => file.key !== key));

  async function add(picked: PickedFile, isPickedAsImage: boolean) {
    const key = generateId();
    let local = picked;
    const upload = (async () => {
      const small = await (isPickedAsImage ? compressImage(picked) : compressFile(picked));
      if (!small) throw new Error(strings.errors.imageUnreadable);
      local = small;
      return send(small, isPickedAsImage);
    })();
    change((all) => [...all, { key, local, isImage: isPickedAsImage, upload }]);
    try {
      const remote = await upload;
      change((all) => all.map((file) => (file.key === key ? { ...file, local, remote } : file)));
    } catch (error) {
      remove(key);
      loader.setStatus(STATUS.ERROR, 0, errorMessage(error));
    }
  }

  /** Without a connection there is nothing to pick a file for. */
  const whenConnected = (pick: () => void) => () =>
    isConnected ? pick() : showAlert(strings.errors.internetRequired);

  return {
    files,
    remove,
    isUploading: files.some(({ remote }) => !remote),
    /** Fails when one of them couldn't be sent. */
    ids: () => Promise.all(files.map(async ({ upload }) => (await upload).id)),

    pickImages: whenConnected(async () => {
      for (const picture of await pickPictures({ limit: MAX_PICTURES_AT_ONCE })) add(picture, true);
    }),
    pickDocument: whenConnected(async () => {
      const file = await pickDocument();
      if (file) add(file, false);
    }),

    /** For `MixedFilesList`; the newest file comes first. */
    list: {
      files: files
        .map((file) => ({
          key: file.key,
          url: file.local.uri,
          fileName: file.local.fileName,
          isImage: file.isImage,
          isFileImage: isPicture(file),
          isUploading: !file.remote,
        }))
        .reverse(),
      uploadFile: add,
      onRemove: (_index: number, { key }: { key: string }) => remove(key),
    },
  };
}
