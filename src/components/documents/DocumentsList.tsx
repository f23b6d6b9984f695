import { RefreshControl, ScrollView } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ListFooter } from '#/components/lists/ListFooter';
import { NotLoaded } from '#/components/lists/NotLoaded';
import { DocumentItem } from '#/components/media/DocumentItem';
import { Colors } from '#/components/theme/Colors';
import { constants } from '#/core/constants';
import { DocumentModel } from '#/core/records/DocumentModel';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { documentsActions } from '#/frame/documents';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import { NetworkRequest } from '#/network/NetworkRequest';
import type { DocumentFile } from './documentFile';
import { addressUnder, pathOf } from './documentFile';
import type { DocumentOwnerType } from './documentOwners';
import { ownerOf } from './documentOwners';

type Props = {
  /** Without an owner they are the user's own documents. */
  ownerType?: DocumentOwnerType;
  id?: number | string;
  /** The page around it scrolls. */
  isEmbedded?: boolean;
};

/** The documents of a record: each can be opened and, as far as the user may, changed and deleted. */
export default function DocumentsList({ ownerType, id = '', isEmbedded }: Props) {
  const dispatch = useDispatch();
  const loader = useLoader();
  const isConnected = useSelector(globalSelectors.isConnected);
  const owner = ownerType && ownerOf(ownerType);
  const source = owner?.record ?? DocumentModel;
  const record = useRecord(new DataService(source), id);
  const { submit } = useSubmit();
  const { reply, data } = record;
  if (!Object.keys(reply).length) return <NotLoaded {...record} />;

  const served: DocumentFile[] =
    data?.documents ?? data?.unitDocuments ?? data?.vendorDocuments ?? reply.list ?? [];
  const documents =
    !owner || owner.hasOwnAddresses
      ? served
      : served.map((document) => ({ ...document, url: addressUnder(source, id, document.id) }));

  const remove = (document: DocumentFile) =>
    submit(() => new NetworkRequest(pathOf(document)).prepare({ method: 'DELETE' }).execute(), {
      success: strings.documents.deleteSuccess,
      onDone: record.reload,
    });
  return (
    <ScrollView
      scrollEnabled={!isEmbedded}
      style={{ flex: 1, backgroundColor: Colors.warmerGrey }}
      refreshControl={
        <RefreshControl refreshing={record.isLoading && isConnected} onRefresh={record.reload} />
      }
    >
      {documents.map((document) => (
        <DocumentItem
          key={document.id}
          isCard
          document={document as DocumentFile & { documentComment?: string }}
          enableDownload={isConnected}
          enableRemove={document.canRemove}
          callBackHandler={(action) =>
            action === constants.callBackType.didOpenFile
              ? dispatch(documentsActions.openFile(document as any, loader))
              : remove(document)
          }
        />
      ))}
      <ListFooter hasData={documents.length > 0} />
    </ScrollView>
  );
}
