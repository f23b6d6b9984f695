import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { strings } from '#/core/texts/strings';
import { optionalEmail } from '#/frame/rules';
import { useForm } from '#/frame/useForm';
import type { ContactEmail } from '../LeadContact';
import { LeadContactService } from '../LeadContactService';
import { EntryModal } from './EntryModal';

type Props = { leadContactId: number; onDismiss: () => void; email: ContactEmail | null };

/** Adds an e-mail address to a lead contact, or changes one. */
export function EmailModal({ leadContactId, onDismiss, email }: Props) {
  const form = useForm(
    { contactEmailAddress: '', nickName: '', isPrimary: false, ...email },
    { contactEmailAddress: (text) => (text ? optionalEmail(text) : strings.errors.invalidFormat) },
  );
  const { addNewEmail, editEmail } = strings.leadsContact;
  const { emailNickName, email: address } = strings.common;
  return (
    <EntryModal
      title={email ? editEmail : addNewEmail}
      leadContactId={leadContactId}
      onDismiss={onDismiss}
      onSave={() => form.isValid() && (() => LeadContactService.saveEmail(leadContactId, form.values, email))}
    >
      <FormModalRow type={RowType.String} title={emailNickName} {...form.field('nickName')} />
      <FormModalRow
        type={RowType.Email}
        title={address}
        placeholder={address}
        {...form.field('contactEmailAddress')}
      />
    </EntryModal>
  );
}
