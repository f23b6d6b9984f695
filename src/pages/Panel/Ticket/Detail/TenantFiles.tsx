import { Fragment } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { GroupedHeader } from '#/components/cards/GroupedHeader';
import { KeyValueDoubleRow } from '#/components/cards/KeyValueDoubleRow';
import { DocumentItem } from '#/components/media/DocumentItem';
import { ImageList } from '#/components/media/ImageList';
import { DocumentModel } from '#/core/records/DocumentModel';
import { strings } from '#/core/texts/strings';
import { globalSelectors } from '#/frame/globalSlice';
import type { Issue } from '../Issue';
import { IssueImage } from '../IssueImage';
import type { FileHandler } from './FileHandler';

type Props = { ticket: Issue; onRemoveImage?: (id: number | string) => void; onFile: FileHandler };

/** The ticket's images and files as tenants see them: by who uploaded them. */
export function TenantFiles({ ticket, onRemoveImage, onFile }: Props) {
  const isConnected = useSelector(globalSelectors.isConnected);
  const { row } = strings.ticketDetail;
  const images = (['Manager', 'Tenant'] as const).map((uploader) => ({
    title: uploader === 'Manager' ? row.employeeUploadImages : row.tenantUploadImages,
    list: IssueImage.fromJsonArrayByUserType(ticket.images, uploader),
  }));
  const documents = (['Manager', 'Tenant'] as const).map((uploader) => ({
    title: uploader === 'Manager' ? row.employeeUploadFiles : row.tenantUploadFiles,
    list: DocumentModel.fromJsonArrayByUserType(ticket.documents, uploader),
  }));

  return (
    <View style={{ marginTop: 25 }}>
      <GroupedHeader title={row.images} />
      {images.map(({ title, list }) => (
        <Fragment key={title}>
          <KeyValueDoubleRow title={title} value={list.length ? '' : row.noImageUploaded} />
          {!!list.length && <ImageList data={list} onRemove={onRemoveImage} noTitle />}
        </Fragment>
      ))}
      <View style={{ height: 15 }} />
      <GroupedHeader title={row.files} />
      {documents.map(({ title, list }) => (
        <Fragment key={title}>
          <KeyValueDoubleRow title={title} value={list.length ? '' : row.noFilesUploaded} />
          {list.map((document) => (
            <DocumentItem
              key={document.id}
              document={document}
              isCard
              isShort
              isTitleRegular
              enableDownload={isConnected}
              enableRemove={isConnected && document.canDelete}
              callBackHandler={onFile}
            />
          ))}
        </Fragment>
      ))}
    </View>
  );
}
