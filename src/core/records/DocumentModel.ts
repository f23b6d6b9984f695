/** A document that is attached to something. */
export interface Document {
  id: number;
  fileName: string;
  visibleToTenants: boolean;
  addedDate: string;
  uploadedUserName: string;
  documentComment: string;
  url: string;
  documentType: string;
  fileExtension: string;
  uploadedByUserType: 'Manager' | 'Tenant';
  canDelete: boolean;
}

const detailsFromJson = (json: any): Document => ({
  id: json.id,
  fileName: json.fileName,
  visibleToTenants: json.visibleToTenants,
  addedDate: json.addedDate,
  uploadedUserName: json.uploadedUserName,
  documentComment: json.documentComment,
  url: json.url,
  documentType: json.documentType,
  fileExtension: json.fileExtension,
  uploadedByUserType: json.uploadedByUserType,
  canDelete: json.canDelete,
});

export const DocumentModel = {
  // What the documents page of a tenant needs to load its details.
  baseUrl: 'Documents',
  permissionsKey: 'document-permissions',
  detailsKey: 'document-details',

  detailsFromJson,
  fromJson: (json: any) => (json ? detailsFromJson(json) : null),
  fromJsonArray: (reply: { list?: any[] | null } | null | undefined) =>
    (reply?.list ?? []).map(detailsFromJson),
  fromRawJsonArray: (list: any[] | null | undefined) => list?.map(detailsFromJson) ?? null,
  fromJsonArrayByUserType: (list: any[] | null | undefined, userType: Document['uploadedByUserType']) =>
    (list ?? []).filter((json) => json.uploadedByUserType === userType).map(detailsFromJson),
};
