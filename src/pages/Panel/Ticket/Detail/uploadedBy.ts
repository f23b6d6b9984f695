import type { AuthorType } from '../Issue';

/** The files of a ticket that managers, or tenants, have uploaded. */
export const uploadedBy = <File extends { uploadedByUserType: AuthorType }>(
  uploader: AuthorType,
  files?: File[] | null,
) => (files ?? []).filter(({ uploadedByUserType }) => uploadedByUserType === uploader);
