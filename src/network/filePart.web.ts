import type { PickedFile } from '#/core/records/PickedFile';

export async function filePart({ uri, fileName, type }: PickedFile): Promise<Blob> {
  return new File([await (await fetch(uri)).blob()], fileName, { type });
}
