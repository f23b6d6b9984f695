import { useState } from 'react';
import { FAB } from 'react-native-paper';
import { AddButton } from '#/components/buttons/AddButton';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import type { DocumentOwnerType } from './documentOwners';
import { ownerOf } from './documentOwners';
import { UploadDialog } from './UploadDialog';

type Props = {
  ownerType: DocumentOwnerType;
  id: number | string;
  /** Of the record. What is missing there is allowed. */
  permissions?: { canCreateDocuments?: boolean; canShareDocumentsWithTenants?: boolean };
  /** A round button, for a page that lets it float over its tabs. */
  isFloating?: boolean;
};

/** Adds a document to a record; every open page of the record shows it. */
export function UploadButton({ ownerType, id, permissions, isFloating }: Props) {
  const { primary } = useAppTheme().colors;
  const [isOpen, setIsOpen] = useState(false);
  if (permissions?.canCreateDocuments === false) return null;

  const open = () => setIsOpen(true);
  const { uploadBtn } = strings.documents;
  return (
    <>
      {isFloating ? (
        <FAB
          icon="plus"
          color="white"
          accessibilityLabel={uploadBtn}
          onPress={open}
          style={{ backgroundColor: primary }}
        />
      ) : (
        <AddButton title={uploadBtn} onPress={open} />
      )}
      {isOpen && (
        <UploadDialog
          ownerType={ownerType}
          owner={id}
          canShare={permissions?.canShareDocumentsWithTenants !== false}
          // The document is there, whether or not it shows at once.
          onSaved={() => new DataService(ownerOf(ownerType)!.record!).syncDetails(id).catch(() => {})}
          onDismiss={() => setIsOpen(false)}
        />
      )}
    </>
  );
}
