import { constants } from '#/core/constants';
import type { RecordSource } from './records';

/** What a manager may change of a document. */
export interface DocumentSettings {
  documentComment?: string;
  tags?: string[];
  visibleToTenants?: boolean;
  isNotifyTenants?: boolean;
  isLeaseSigningDocument?: boolean;
}

/** A document of a record, as the server tells it. */
export interface DocumentFile extends DocumentSettings {
  id: number;
  url: string;
  fileName: string;
  addedDate?: string;
  uploadedUserName?: string;
  canRemove?: boolean;
  canEdit?: boolean | null;
}

/** The address of a document under its record: "/Leases/7/Documents/3". */
export const addressUnder = ({ baseUrl, urlSuffix }: RecordSource, id: number | string, documentId: number) =>
  [constants.network.BASE_URL, baseUrl, id, urlSuffix, 'Documents', documentId]
    .filter((part) => part !== undefined)
    .join('/');
