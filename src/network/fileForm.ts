import type { PickedFile } from '#/core/records/PickedFile';

interface NativeForm extends FormData {
  getParts(): { name?: string; fieldName: string; headers: Record<string, string> }[];
}

/** React Native would call a file "Bail%20sign%C3%A9.pdf", and no server reads that back. */
class FormWithPlainNames extends (FormData as unknown as new () => NativeForm) {
  override getParts() {
    const parts = super.getParts();
    for (const { name, fieldName, headers } of parts)
      if (name) {
        const fileName = name.replace(/[\p{Cc}"/\\]/gu, '_');
        headers['content-disposition'] = `form-data; name="${fieldName}"; filename="${fileName}"`;
      }
    return parts;
  }
}

/** A multipart form with a picked file: the phone reads it from its place while sending. */
export async function fileForm(partName: string, { uri, fileName, type }: PickedFile): Promise<FormData> {
  const form = new FormWithPlainNames();
  form.append(partName, { uri, name: fileName, type } as unknown as Blob);
  return form;
}
