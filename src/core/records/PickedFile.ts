/** A file on the device that the user took, chose or shrank; ready to upload. */
export interface PickedFile {
  uri: string;
  fileName: string;
  /** In bytes; missing when the phone does not tell. */
  fileSize?: number;
  /** MIME type; missing when the phone does not tell. */
  type?: string;
}
