import { useState } from 'react';
import type { PickedFile } from '#/core/records/PickedFile';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { endpoints } from '#/network/apiEndpoints';
import { errorMessage } from '#/network/errors';
import { isImage } from '#/network/files';
import { NetworkService } from '#/network/NetworkService';
import type { MixedFileItem } from './MixedFilesList';

interface Upload extends MixedFileItem {
  /** The id under which the server holds the file until a record takes it. */
  id: Promise<number>;
}

/**
 * The files of a form. Each is sent when it is picked. Who saves the form waits for `ids`, which fails when one
 * of them couldn't be sent.
 *
 *     const uploads = useUploads();
 *     <MixedFilesList {...uploads.list} withAddButton maxImages={8} … />
 *     submit(async () => Service.create({ …, attachmentsTemporaryIds: await uploads.ids() }))
 */
export function useUploads() {
  const loader = useLoader();
  const [files, setFiles] = useState<Upload[]>([]);
  const remove = (file: Upload) => setFiles((all) => all.filter(({ id }) => id !== file.id));

  async function upload(content: PickedFile, isPicture: boolean) {
    const id = NetworkService.upload({
      uploadEndpoint: endpoints.documents.uploadDocument,
      partName: 'file',
      content,
    }).then((reply): number => reply.id);
    const file = {
      id,
      url: content.uri,
      fileName: content.fileName,
      isImage: isPicture,
      isFileImage: isImage(content),
      isUploading: true,
    };
    setFiles((all) => [...all, file]);
    try {
      await id;
      setFiles((all) => all.map((one) => (one.id === id ? { ...one, isUploading: false } : one)));
    } catch (error) {
      remove(file);
      loader.setStatus(STATUS.ERROR, 0, errorMessage(error));
    }
  }

  return {
    list: { files, uploadFile: upload, onRemove: (_index: number, file: Upload) => remove(file) },
    ids: () => Promise.all(files.map(({ id }) => id)),
  };
}
