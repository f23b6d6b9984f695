import type { PickedFile } from '#/core/records/PickedFile';

/** A picked file as a part of a multipart form: the phone reads it from its place while sending. */
export const filePart = async ({ uri, fileName, type }: PickedFile): Promise<Blob> =>
  ({ uri, name: fileName, type }) as unknown as Blob;
