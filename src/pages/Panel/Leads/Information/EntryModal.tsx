import type { ReactNode } from 'react';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { FormModal } from '#/components/forms/FormModal';
import { strings } from '#/core/texts/strings';
import { useSubmit } from '#/frame/useSubmit';
import { LeadContactService } from '../LeadContactService';

type Props = {
  title: string;
  leadContactId: number;
  onDismiss: () => void;
  saveTitle?: string;
  /** Gives the write, or nothing while something is wrong with the fields. */
  onSave: () => (() => Promise<unknown>) | false;
  disabled?: boolean;
  children: ReactNode;
};

/** The dialog for one e-mail address or phone number of a lead contact. It closes once the server has taken it. */
export function EntryModal({
  title,
  leadContactId,
  onDismiss,
  saveTitle,
  onSave,
  disabled,
  children,
}: Props) {
  const { submit, isBusy } = useSubmit();
  const save = () => {
    const write = onSave();
    if (!write) return;
    submit(write, {
      onDone() {
        LeadContactService.refresh(leadContactId);
        onDismiss();
      },
    });
  };
  return (
    <FormModal visible onDismiss={onDismiss} renderTitle={() => <FormModal.Title>{title}</FormModal.Title>}>
      <FormModal.Content>{children}</FormModal.Content>
      <FormModal.Actions>
        <DialogButton disabled={isBusy} onPress={onDismiss}>
          {strings.documents.cancel}
        </DialogButton>
        <DialogButton disabled={isBusy || disabled} onPress={save}>
          {saveTitle ?? strings.documents.save}
        </DialogButton>
      </FormModal.Actions>
    </FormModal>
  );
}
