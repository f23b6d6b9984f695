import { constants } from '#/core/constants';
import type { RecordSource } from './records';

/** A document of a record, as the server tells it. */
export interface DocumentFile {
  id: number;
  url: string;
  fileName?: string;
  documentComment?: string | null;
  addedDate?: string;
  uploadedUserName?: string;
  tags?: string[];
  canRemove?: boolean;
  canEdit?: boolean | null;
  visibleToTenants?: boolean;
  isNotifyTenants?: boolean;
  isLeaseSigningDocument?: boolean;
}

/** The address of a document under its record: "/Leases/7/Documents/3". */
export const addressUnder = ({ baseUrl, urlSuffix }: RecordSource, id: number | string, documentId: number) =>
  [constants.network.BASE_URL, baseUrl, id, urlSuffix, 'Documents', documentId]
    .filter((part) => part !== undefined)
    .join('/');

/** The path that changes or deletes a document. */
export const pathOf = ({ url }: Pick<DocumentFile, 'url'>) => url.replace(constants.network.BASE_URL, '');
