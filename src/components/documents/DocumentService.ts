import { endpoints } from '#/network/apiEndpoints';
import { fetchOffer } from '#/network/fetchChoices';
import { NetworkRequest } from '#/network/NetworkRequest';
import type { DocumentFile, DocumentSettings } from './documentFile';

const { saveDocument, tagsCreateOptions } = endpoints.documents;

/** A document is changed where it is read. */
const change = ({ url }: DocumentFile, method: 'PUT' | 'DELETE', data?: object) =>
  new NetworkRequest(url, true).prepare({ method, data }).execute();

type Id = number | string;

export const DocumentService = {
  /** All tags that documents and other records may carry, and what the user may do with them. */
  fetchTags: () =>
    fetchOffer<{
      list?: string[] | null;
      permissions?: { canViewTags?: boolean; canCreateTags?: boolean };
    }>(tagsCreateOptions),

  update: (document: DocumentFile, settings: DocumentSettings) => change(document, 'PUT', settings),
  remove: (document: DocumentFile) => change(document, 'DELETE'),

  /** Gives uploaded files to their owner: the id of a record, or those of several tenants. */
  save(documentType: string, owner: Id | Id[], tempDocumentIds: number[], settings: DocumentSettings) {
    const ids = [owner].flat();
    const tenants = Array.isArray(owner) ? owner.map((id) => ({ id, isLessee: false })) : [];
    const data = {
      documentType,
      entityId: ids[0],
      tempDocumentIds,
      id: documentType === 'TenantDocument' ? tenants : ids,
      ...settings,
    };
    return new NetworkRequest(saveDocument).prepare({ method: 'POST', data }).execute();
  },
};
