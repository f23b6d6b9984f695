import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CreateButton } from '#/components/buttons/CreateButton';
import { SearchList } from '#/components/lists/SearchList';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { documentsActions } from '#/frame/documents';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { hasPage } from '#/frame/navigationRef';
import { userSelectors } from '#/frame/user';
import type { DocumentFigures } from '../documentSummary';
import type { ManagerDocumentRow } from '../ManagerDocument';
import { ManagerDocument, ownerPage } from '../ManagerDocument';
import { DocumentCard } from './DocumentCard';
import { LibrarySummary } from './LibrarySummary';
import { LibraryUpload } from './LibraryUpload';

/** One of these rights is enough to upload. */
const kinds = [
  'Building',
  'Employee',
  'Issue',
  'Landlord',
  'Lead',
  'Lease',
  'StakeholderAssociation',
  'StakeholderCompany',
  'StakeholderOwner',
  'Tenant',
  'Unit',
  'Vendor',
];

/** Every document of the company, with the way to what it belongs to. */
export default function DocumentLibrary() {
  const dispatch = useDispatch();
  const loader = useLoader();
  const { profile } = useSelector(userSelectors.getCurrent);
  const [permissions, setPermissions] = useState<Record<string, unknown> | null>();
  const [figures, setFigures] = useState<DocumentFigures>();
  const [isUploading, setIsUploading] = useState(false);
  const [uploads, setUploads] = useState(0);
  const canUpload = kinds.some((kind) => permissions?.[`canCreate${kind}Documents`] === true);

  return (
    <View style={{ flex: 1 }}>
      <SearchList
        service={new DataService<ManagerDocumentRow>(ManagerDocument, loader)}
        isCardItem
        shouldResync={uploads}
        onSynced={setPermissions}
        updateDashboardData={setFigures}
        plusHeader={
          profile?.permissions?.canViewDashboardCards && figures && <LibrarySummary figures={figures} />
        }
        renderItem={(row) => {
          const owner = ownerPage(row.item);
          return (
            <DocumentCard
              {...row}
              onOpen={() => dispatch(documentsActions.openFile(row.item as any, loader))}
              onOpenOwner={
                owner && hasPage(owner.page)
                  ? () => NavigationManager.panel.goTo(owner.page, owner.params)
                  : undefined
              }
            />
          );
        }}
      />
      {canUpload && <CreateButton label={strings.documents.uploadBtn} onPress={() => setIsUploading(true)} />}
      {isUploading && (
        <LibraryUpload
          onDismiss={() => setIsUploading(false)}
          onSaved={() => setUploads((count) => count + 1)}
        />
      )}
    </View>
  );
}
