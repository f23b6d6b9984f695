import type { ReactNode } from 'react';
import { FormModal } from '#/components/forms/FormModal';
import { MixedFilesList } from '#/components/media/MixedFilesList';
import { DialogButton } from '#/components/theme/DialogButton';
import { MyHelperText } from '#/components/theme/MyHelperText';
import { TextLabel } from '#/components/theme/TextLabel';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { LogIntercomEvent } from '#/frame/supportChat';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { DocumentFields } from './DocumentFields';
import { DocumentService } from './DocumentService';
import type { DocumentSettings } from './documentFile';
import { canBeShared } from './documentOwners';
import { useUpload } from './useUpload';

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
  const { upload, error, setError, pick, remove } = useUpload();
  const form = useForm<DocumentSettings>({
    visibleToTenants: false,
    isNotifyTenants: true,
    tags: [],
    documentComment: '',
    isLeaseSigningDocument: false,
  });
  const texts = strings.documents;

  async function save() {
    if (isOwnerValid?.() === false) return;
    if (!upload) return setError(texts.fieldRequired);
    const { visibleToTenants, isLeaseSigningDocument, ...settings } = form.values;
    await submit(
      async () => {
        const id = await upload.id;
        if (!id) throw new Error(texts.fieldRequired);
        // A switch that doesn't show is off.
        return DocumentService.save(ownerType, owner, id, {
          ...settings,
          visibleToTenants: visibleToTenants && canShare && canBeShared(ownerType),
          isLeaseSigningDocument: isLeaseSigningDocument && ownerType === 'LeaseClauseDocument',
        });
      },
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
          files={
            upload
              ? [
                  {
                    url: upload.file.uri,
                    fileName: upload.file.fileName,
                    isFileImage: upload.isImage,
                    isUploading: upload.isUploading,
                  },
                ]
              : []
          }
          withAddButton
          canUploadDocument
          maxDocuments={1}
          maxImages={1}
          maxTotal={1}
          uploadFile={pick}
          onRemove={remove}
        />
        {!!error && <MyHelperText type="error">{error}</MyHelperText>}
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
