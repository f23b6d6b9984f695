import { useRef, useState } from 'react';
import type { PickedFile } from '#/core/records/PickedFile';
import { endpoints } from '#/network/apiEndpoints';
import { errorMessage } from '#/network/errors';
import { NetworkService } from '#/network/NetworkService';

interface Upload {
  file: PickedFile;
  isImage: boolean;
  /** The id under which the server holds the file until a record takes it. */
  id: Promise<number | null>;
  isUploading: boolean;
}

/** The file of a form. It is sent when it is picked; who saves the form waits for its `id`. */
export function useUpload() {
  const [upload, setUpload] = useState<Upload | null>(null);
  const [error, setError] = useState<string>();
  const newest = useRef<Promise<unknown>>(undefined);

  function pick(file: PickedFile, isImage: boolean) {
    const sending = NetworkService.upload({
      uploadEndpoint: endpoints.documents.uploadDocument,
      partName: 'file',
      content: file,
    });
    const id = sending.then(
      (reply) => {
        if (newest.current === id) setUpload({ file, isImage, id, isUploading: false });
        return reply.id;
      },
      (problem) => {
        if (newest.current !== id) return null;
        setUpload(null);
        setError(errorMessage(problem));
        return null;
      },
    );
    newest.current = id;
    setError(undefined);
    setUpload({ file, isImage, id, isUploading: true });
  }

  function remove() {
    newest.current = undefined;
    setUpload(null);
  }

  return { upload, error, setError, pick, remove };
}
