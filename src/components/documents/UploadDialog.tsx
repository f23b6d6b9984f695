import type { ReactNode } from 'react';
import { useState } from 'react';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { FormModal } from '#/components/forms/FormModal';
import { MyHelperText } from '#/components/labels/MyHelperText';
import { TextLabel } from '#/components/labels/TextLabel';
import { MixedFilesList } from '#/components/media/MixedFilesList';
import { useUploads } from '#/components/media/useUploads';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { LogIntercomEvent } from '#/frame/supportChat';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { DocumentFields } from './DocumentFields';
import { DocumentService } from './DocumentService';
import type { DocumentSettings } from './documentFile';
import { canBeShared } from './documentOwners';

type Id = number | string;

type Props = {
  ownerType: string;
  /** The record that gets the document, or several tenants. */
  owner: Id | Id[];
  canShare?: boolean;
  /** Fields that choose the owner, and whether they are filled in. */
  children?: ReactNode;
  isOwnerValid?: () => boolean;
  onSaved: () => unknown;
  onDismiss: () => void;
};

/** Adds a document to a record. It shows as long as it is mounted. */
export function UploadDialog({
  ownerType,
  owner,
  canShare = true,
  children,
  isOwnerValid,
  onSaved,
  onDismiss,
}: Props) {
  const { submit, isBusy } = useSubmit();
  const { list, ids } = useUploads();
  const [isFileMissing, setIsFileMissing] = useState(false);
  const form = useForm<DocumentSettings>({
    visibleToTenants: false,
    isNotifyTenants: true,
    tags: [],
    documentComment: '',
    isLeaseSigningDocument: false,
  });
  const texts = strings.documents;

  async function save() {
    const hasOwner = isOwnerValid?.() !== false;
    setIsFileMissing(!list.files.length);
    if (!list.files.length || !hasOwner) return;
    const { visibleToTenants, isLeaseSigningDocument, ...settings } = form.values;
    await submit(
      async () =>
        // A switch that doesn't show is off.
        DocumentService.save(ownerType, owner, await ids(), {
          ...settings,
          visibleToTenants: visibleToTenants && canShare && canBeShared(ownerType),
          isLeaseSigningDocument: isLeaseSigningDocument && ownerType === 'LeaseClauseDocument',
        }),
      {
        onDone() {
          LogIntercomEvent(constants.IntercomEvents.Document_Upload);
          onDismiss();
          return onSaved();
        },
      },
    );
  }

  return (
    <FormModal
      visible
      onDismiss={onDismiss}
      renderTitle={() => <FormModal.Title>{texts.upload}</FormModal.Title>}
    >
      <FormModal.Content>
        {children}
        <TextLabel title={texts.uploadBtn} />
        <MixedFilesList
          {...list}
          withAddButton
          canUploadDocument
          maxDocuments={1}
          maxImages={1}
          maxTotal={1}
        />
        {isFileMissing && !list.files.length && (
          <MyHelperText type="error">{texts.fieldRequired}</MyHelperText>
        )}
        <DocumentFields ownerType={ownerType} canShare={canShare} form={form} />
      </FormModal.Content>
      <FormModal.Actions>
        <DialogButton onPress={onDismiss}>{texts.cancel}</DialogButton>
        <DialogButton disabled={isBusy} onPress={save}>
          {texts.save}
        </DialogButton>
      </FormModal.Actions>
    </FormModal>
  );
}
