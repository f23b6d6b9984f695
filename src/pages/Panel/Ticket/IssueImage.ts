import type { AuthorType, IssueImageJson } from './Issue';

/** A picture that is attached to a ticket. */
export type IssueImage = IssueImageJson;

const stateFromJson = (json: any): IssueImage => ({
  id: json.id,
  previewUrl: json.previewUrl,
  url: json.url,
  canDelete: json.canDelete,
  isVisibleToTenants: json.isVisibleToTenants,
  uploadedByUserType: json.uploadedByUserType,
  fileName: json.fileName,
});

export const IssueImage = {
  stateFromJson,
  fromJsonArray: (list: any[] | null | undefined) => (list ?? []).map(stateFromJson),
  fromJsonArrayByUserType: (list: any[] | null | undefined, userType: AuthorType) =>
    (list ?? []).filter((json) => json.uploadedByUserType === userType).map(stateFromJson),
};
