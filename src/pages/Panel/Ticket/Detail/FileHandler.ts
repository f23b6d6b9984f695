import type { Document } from '#/core/records/DocumentModel';

/** Opens or removes a file of the ticket. */
export type FileHandler = (
  action: 'didOpenFile' | 'didRemoveFile',
  file: Pick<Document, 'id' | 'url' | 'fileName'>,
) => void;
