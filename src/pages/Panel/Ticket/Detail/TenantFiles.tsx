import { Fragment } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { GroupedHeader } from '#/components/cards/GroupedHeader';
import { KeyValueDoubleRow } from '#/components/cards/KeyValueDoubleRow';
import { DocumentItem } from '#/components/media/DocumentItem';
import { ImageList } from '#/components/media/ImageList';
import { strings } from '#/core/texts/strings';
import { globalSelectors } from '#/frame/globalSlice';
import type { AuthorType } from '../Issue';
import type { FileProps } from './TicketDetailImagesAndFiles';
import { uploadedBy } from './uploadedBy';

/** The ticket's images and files as tenants see them: by who uploaded them. */
export function TenantFiles({ ticket, onRemoveImage, onFile }: FileProps) {
  const isConnected = useSelector(globalSelectors.isConnected);
  const { row } = strings.ticketDetail;
  const groups: { uploader: AuthorType; imageTitle: string; fileTitle: string }[] = [
    { uploader: 'Manager', imageTitle: row.employeeUploadImages, fileTitle: row.employeeUploadFiles },
    { uploader: 'Tenant', imageTitle: row.tenantUploadImages, fileTitle: row.tenantUploadFiles },
  ];

  return (
    <View style={{ marginTop: 25 }}>
      <GroupedHeader title={row.images} />
      {groups.map(({ uploader, imageTitle }) => {
        const list = uploadedBy(uploader, ticket.images);
        return (
          <Fragment key={uploader}>
            <KeyValueDoubleRow title={imageTitle} value={list.length ? '' : row.noImageUploaded} />
            {!!list.length && <ImageList data={list} onRemove={onRemoveImage} noTitle />}
          </Fragment>
        );
      })}
      <View style={{ height: 15 }} />
      <GroupedHeader title={row.files} />
      {groups.map(({ uploader, fileTitle }) => {
        const list = uploadedBy(uploader, ticket.documents);
        return (
          <Fragment key={uploader}>
            <KeyValueDoubleRow title={fileTitle} value={list.length ? '' : row.noFilesUploaded} />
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
        );
      })}
    </View>
  );
}
