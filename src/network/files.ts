import mime from 'mime';
import type { PickedFile } from '#/core/records/PickedFile';
import { strings } from '#/core/texts/strings';
import { fileStore } from '#/platform/fileStore';
import { shrinkToJpeg } from '#/platform/images';
import { getAccessToken } from './credentials';
import { isOwnUrl } from './ownHosts';

/** Larger pictures are refused for upload, smaller ones are not shrunk. In bytes, as the next one. */
export const MAX_IMAGE_SIZE = 5000000;
/** Larger files of any kind are refused for upload. */
export const MAX_DOC_SIZE = 50000000;

/** What pickers, documents and replies of the server tell about a file, each in its own words. */
interface FileFacts {
  uri?: string;
  fileName?: string;
  fileSize?: number;
  type?: string | null;
  contentType?: string | null;
}

/** The MIME type that the file names, else the one its name or address ends in. */
export function getFileType<Fallback extends string | null = null>(
  { contentType, type, fileName = '', uri = '' }: FileFacts,
  fallback = null as Fallback,
): string | Fallback {
  return contentType || type || mime.getType(fileName) || mime.getType(uri) || fallback;
}

export const isImage = (file: FileFacts): boolean => getFileType(file, '').includes('image');

export const getFilename = (address?: string | null): string =>
  address ? address.split(/[/\\]/).pop()! : `img_${Math.floor(Date.now() / 1000)}`;

/** Such as "1.5 KB". */
export function bytesToSize(bytes: number): string {
  if (!bytes) return 'n/a';
  const power = Math.floor(Math.log(bytes) / Math.log(1024));
  const unit = ['Bytes', 'KB', 'MB', 'GB', 'TB'][power];
  return power ? `${(bytes / 1024 ** power).toFixed(1)} ${unit}` : `${bytes} ${unit}`;
}

/** Throws the text to show when the file is too large to upload. */
export function checkSize(file: FileFacts): void {
  const { fileSize = 0 } = file;
  if (fileSize > MAX_IMAGE_SIZE && isImage(file)) throw new Error(strings.errors.imageTooLarge);
  if (fileSize > MAX_DOC_SIZE) throw new Error(strings.errors.fileTooLarge);
}

/** Shrinks a picture for upload; null when it can't be read. */
export async function compressImage(image?: PickedFile | null): Promise<PickedFile | null> {
  if (!image?.uri) return null;
  try {
    const uri = await shrinkToJpeg(image.uri);
    const fileName = `${image.fileName.replace(/\.\w+$/, '')}.jpg`;
    return { uri, fileName, fileSize: await fileStore.size(uri), type: 'image/jpeg' };
  } catch {
    return null;
  }
}

/** Makes any picked file ready for upload: a large picture is shrunk, everything else stays as it is. */
export async function compressFile(file?: PickedFile | null, isVideo = false): Promise<PickedFile | null> {
  if (!file) return null;
  if (isVideo) return { ...file, type: file.type ?? 'video/mp4' };
  const isSmall = file.fileSize !== undefined && file.fileSize < MAX_IMAGE_SIZE;
  return isSmall || !isImage(file) ? file : compressImage(file);
}

/** Keeps files of the same name apart: "_" and nine letters and digits. */
const ID = () => `_${Math.random().toString(36).slice(2, 11).padEnd(9, '0')}`;

/** A name from the server without anything that could lead out of our folder or that a system can't store. */
const safeName = (name = '') =>
  getFilename(name)
    .replace(/[\p{Cc}"*:<>?|#%]/gu, '')
    .replace(/^\.+/, '') || 'file';

const extensionOf = (name: string) => /\.\w+$/.exec(name)?.[0] ?? '';

async function download(url: string, name: string) {
  const token = isOwnUrl(url) ? await getAccessToken() : null;
  const headers: Record<string, string> = token ? { Authorization: token } : {};
  const type = getFileType({ fileName: name }, 'application/octet-stream');
  // The phone's own words would be in English.
  return fileStore.download(url, headers, name, type).catch(() => {
    throw new Error(strings.errors.downloadFailed);
  });
}

/** Downloads a document and shows it. */
export async function openFile(document: {
  url: string;
  fileName: string;
  fileExtension?: string | null;
}): Promise<true> {
  const name = safeName(document.fileName);
  const extension = extensionOf(name) ? '' : extensionOf(`.${document.fileExtension ?? ''}`);
  fileStore.open(await download(document.url, name + extension));
  return true;
}

/** Downloads a PDF document and shows it. */
export const downloadPdf = async (url: string): Promise<void> =>
  fileStore.open(await download(url, `${ID()}.pdf`));

/** Downloads a picture and shows it. */
export const downloadUrl = async (url: string): Promise<void> =>
  fileStore.open(await download(url, `${ID()}.png`));

/** Downloads a file to a place that the user chooses. */
export async function downFileByUrl(url: string, fileName: string): Promise<void> {
  await fileStore.save(await download(url, safeName(fileName)));
}

/** A file that came as the answer to a request, in base64. */
interface Content {
  fileContent: string;
  fileName: string;
  contentType: string;
}

/** Shows the file, or without `open` lets the user choose where to keep it: false when that was cancelled. */
export async function saveOrOpenFile(
  { fileContent, fileName, contentType }: Content,
  open = true,
): Promise<boolean> {
  const file = await fileStore.write(fileContent, ID() + safeName(fileName), contentType);
  if (!open) return fileStore.save(file);
  fileStore.open(file);
  return true;
}

/** Shows the file under a name of our own. */
export async function downloadFile({ fileContent, fileName, contentType }: Content): Promise<void> {
  fileStore.open(await fileStore.write(fileContent, ID() + extensionOf(safeName(fileName)), contentType));
}
