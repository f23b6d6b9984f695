import { pick } from 'es-toolkit';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { FormModal } from '#/components/forms/FormModal';
import { editOf, layOver } from '#/core/edit';
import { strings } from '#/core/texts/strings';
import { askBeforeReplacing } from '#/frame/askBeforeReplacing';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { DocumentFields } from './DocumentFields';
import { DocumentService } from './DocumentService';
import type { DocumentFile, DocumentSettings } from './documentFile';

type Props = {
  document: DocumentFile;
  ownerType?: string;
  canShare?: boolean;
  /** Gives the document as the server has it now. */
  readNewest: (document: DocumentFile) => Promise<DocumentFile>;
  onSaved: () => unknown;
  onDismiss: () => void;
};

const settingsOf = (document: DocumentFile): DocumentSettings => ({
  tags: [],
  ...pick(document, [
    'documentComment',
    'visibleToTenants',
    'isNotifyTenants',
    'tags',
    'isLeaseSigningDocument',
  ]),
});

/** Edits who sees a document, its tags and its note. It shows as long as it is mounted. */
export function DocumentNoteDialog({ document, ownerType, canShare, readNewest, onSaved, onDismiss }: Props) {
  const { submit, isBusy } = useSubmit();
  const form = useForm(settingsOf(document));
  /** The server takes all of it, and others may have changed it since. */
  async function send() {
    const data = settingsOf(await readNewest(document));
    const edit = await askBeforeReplacing(editOf(form.shown, form.values), async () => ({ data }));
    return DocumentService.update(document, layOver(data, edit));
  }
  const save = () =>
    submit(send, {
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
