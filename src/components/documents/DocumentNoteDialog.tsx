import { pick } from 'es-toolkit';
import { FormModal } from '#/components/forms/FormModal';
import { DialogButton } from '#/components/theme/DialogButton';
import { strings } from '#/core/texts/strings';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { DocumentFields } from './DocumentFields';
import { DocumentService } from './DocumentService';
import type { DocumentFile, DocumentSettings } from './documentFile';

type Props = {
  document: DocumentFile;
  ownerType?: string;
  canShare?: boolean;
  onSaved: () => unknown;
  onDismiss: () => void;
};

/** Edits who sees a document, its tags and its note. It shows as long as it is mounted. */
export function DocumentNoteDialog({ document, ownerType, canShare, onSaved, onDismiss }: Props) {
  const { submit, isBusy } = useSubmit();
  const form = useForm<DocumentSettings>(() => ({
    tags: [],
    ...pick(document, [
      'documentComment',
      'visibleToTenants',
      'isNotifyTenants',
      'tags',
      'isLeaseSigningDocument',
    ]),
  }));
  const save = () =>
    submit(() => DocumentService.update(document, form.values), {
      onDone() {
        onDismiss();
        return onSaved();
      },
    });

  return (
    <FormModal
      visible
      onDismiss={onDismiss}
      renderTitle={() => <FormModal.Title>{strings.common.edit}</FormModal.Title>}
    >
      <FormModal.Content>
        <DocumentFields ownerType={ownerType} canShare={canShare} form={form} />
      </FormModal.Content>
      <FormModal.Actions>
        <DialogButton onPress={onDismiss}>{strings.documents.cancel}</DialogButton>
        <DialogButton disabled={isBusy} onPress={save}>
          {strings.documents.save}
        </DialogButton>
      </FormModal.Actions>
    </FormModal>
  );
}
