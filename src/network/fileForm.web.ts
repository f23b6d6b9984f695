import type { PickedFile } from '#/core/records/PickedFile';

export async function fileForm(partName: string, { uri, fileName, type }: PickedFile): Promise<FormData> {
  const form = new FormData();
  form.append(partName, new File([await (await fetch(uri)).blob()], fileName, { type }));
  return form;
}
