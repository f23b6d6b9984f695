import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ListFooter } from '#/components/lists/ListFooter';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { PullToRefresh } from '#/components/loading/PullToRefresh';
import { DocumentItem } from '#/components/media/DocumentItem';
import { Colors } from '#/components/theme/Colors';
import { constants } from '#/core/constants';
import { DocumentModel } from '#/core/records/DocumentModel';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { documentsActions } from '#/frame/documents';
import { globalSelectors } from '#/frame/globalSlice';
import type { DetailReply } from '#/frame/keptDetails';
import { useLoader } from '#/frame/loader';
import { useRecord } from '#/frame/useRecord';
import { userSelectors } from '#/frame/user';
import { useSubmit } from '#/frame/useSubmit';
import { DocumentNoteDialog } from './DocumentNoteDialog';
import { DocumentService } from './DocumentService';
import type { DocumentFile } from './documentFile';
import { addressUnder } from './documentFile';
import type { DocumentOwnerType } from './documentOwners';
import { ownerOf } from './documentOwners';
import { UploadButton } from './UploadButton';

type Props = {
  /** Without an owner they are the user's own documents. */
  ownerType?: DocumentOwnerType;
  id?: number | string;
  /** The page around it scrolls, and has an `UploadButton` of its own. */
  isEmbedded?: boolean;
};

const documentsIn = ({ data, list }: DetailReply): DocumentFile[] =>
  data?.documents ?? data?.unitDocuments ?? data?.vendorDocuments ?? list ?? [];

/** The documents of a record: each can be opened and, as far as the user may, changed and deleted. */
export default function DocumentsList({ ownerType, id = '', isEmbedded }: Props) {
  const dispatch = useDispatch();
  const loader = useLoader();
  const isConnected = useSelector(globalSelectors.isConnected);
  const isManager = useSelector(userSelectors.getCurrent).type === constants.userType.MANAGER;
  const owner = ownerType && ownerOf(ownerType);
  const source = owner?.record ?? DocumentModel;
  const service = new DataService(source);
  const record = useRecord(service, id, { isPart: owner?.hasOwnList });
  const { submit } = useSubmit();
  const [edited, setEdited] = useState<DocumentFile | null>(null);
  const { reply, list, permissions } = record;
  if (!list) return <NotLoaded {...record} />;

  const documents: DocumentFile[] = documentsIn(reply).map((document) => ({
    // Where the server says nothing about it; a null forbids it.
    canEdit: true,
    ...document,
    ...(owner && !owner.hasOwnAddresses && { url: addressUnder(source, id, document.id) }),
  }));

  const readNewest = async (document: DocumentFile) =>
    documentsIn(await service.syncDetails(id)).find((one) => one.id === document.id) ?? document;
  const remove = (document: DocumentFile) =>
    submit(() => DocumentService.remove(document), {
      success: strings.documents.deleteSuccess,
      onDone: record.reload,
    });
  return (
    <View style={{ flex: 1 }}>
      <ScrollView
        scrollEnabled={!isEmbedded}
        style={{ flex: 1, backgroundColor: Colors.warmerGrey }}
        contentContainerStyle={{ paddingTop: 10, gap: 10 }}
        refreshControl={<PullToRefresh reload={record.reload} />}
      >
        {ownerType && isManager && !isEmbedded && (
          <UploadButton ownerType={ownerType} id={id} permissions={permissions} />
        )}
        {documents.map((document) => (
          <DocumentItem
            key={document.id}
            isCard
            document={document}
            enableDownload={isConnected}
            enableRemove={document.canRemove}
            onEdit={isManager && document.canEdit ? () => setEdited(document) : undefined}
            callBackHandler={(action) =>
              action === constants.callBackType.didOpenFile
                ? dispatch(documentsActions.openFile(document, loader))
                : remove(document)
            }
          />
        ))}
        <ListFooter hasData={documents.length > 0} />
      </ScrollView>
      {edited && (
        <DocumentNoteDialog
          document={edited}
          ownerType={ownerType}
          canShare={permissions?.canShareDocumentsWithTenants !== false}
          readNewest={readNewest}
          onSaved={record.reload}
          onDismiss={() => setEdited(null)}
        />
      )}
    </View>
  );
}
