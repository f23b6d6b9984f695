import { ImagesAndFilesCard } from '#/components/media/ImagesAndFilesCard';
import type { Document } from '#/core/records/DocumentModel';
import { strings } from '#/core/texts/strings';
import type { Issue } from '../Issue';
import { uploadedBy } from './uploadedBy';

export type FileProps = {
  ticket: Issue;
  onRemoveImage?: (id: number | string) => void;
  /** Opens or removes a document. */
  onFile: (action: 'didOpenFile' | 'didRemoveFile', file: Pick<Document, 'id' | 'url' | 'fileName'>) => void;
};

/** All images and files of the ticket, those of managers first. */
export function TicketDetailImagesAndFiles({ ticket, ...actions }: FileProps) {
  const uploaders = ['Manager', 'Tenant'] as const;
  const images = uploaders.flatMap((uploader) => uploadedBy(uploader, ticket.images));
  const documents = uploaders.flatMap((uploader) => uploadedBy(uploader, ticket.documents));
  return (
    <ImagesAndFilesCard
      {...actions}
      title={strings.ticketDetail.row.imagesAndFiles}
      images={images.map((file) => ({ ...file, isVisible: !!file.isVisibleToTenants }))}
      documents={documents.map((file) => ({ ...file, isVisible: !!file.visibleToTenants }))}
    />
  );
}
