import type { PickedFile } from '#/core/records/PickedFile';
import { endpoints } from './apiEndpoints';
import { NetworkService } from './NetworkService';

const { uploadTmpImage, uploadTmpFile } = endpoints.files;

/** Uploads what a message will carry; the `id` of a reply then names the file in the message. */
export const FileService = {
  /** The replies in the order of the pictures. One failed picture fails them all. */
  uploadImages: (images: PickedFile[]) =>
    Promise.all(images.map((content) => NetworkService.upload({ uploadEndpoint: uploadTmpImage, content }))),
  uploadFile: (content: PickedFile) => NetworkService.upload({ uploadEndpoint: uploadTmpFile, content }),
};
