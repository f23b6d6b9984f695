import { useState } from 'react';
import type { PickedFile } from '#/core/records/PickedFile';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { errorMessage } from '#/network/errors';
import type { UploadedFile } from '../createForm';
import { TicketService } from '../TicketService';

/** The files of a new ticket, the newest first. Each is sent when it is picked; the ticket only names them. */
export function useUploads() {
  const loader = useLoader();
  const [uploadedFiles, setUploadedFiles] = useState<UploadedFile[]>([]);

  const uploadFile = async (local: PickedFile, isImage: boolean) => {
    const file = { local, isImage, isUploading: true };
    setUploadedFiles((files) => [file, ...files]);
    try {
      const remote = await TicketService.uploadFile(local, isImage);
      setUploadedFiles((files) => files.map((one) => (one === file ? { local, isImage, remote } : one)));
    } catch (error) {
      removeFile(file);
      loader.setStatus(STATUS.ERROR, 0, errorMessage(error));
    }
  };
  const removeFile = (file: UploadedFile) => setUploadedFiles((files) => files.filter((one) => one !== file));

  return {
    uploadedFiles,
    uploadFile,
    removeFile,
    isUploading: uploadedFiles.some(({ isUploading }) => isUploading),
  };
}
