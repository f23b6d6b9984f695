import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { PhoneNumber } from '#/components/inputs/PhoneNumber';
import { getText, strings } from '#/core/texts/strings';
import { optionalPhone } from '#/frame/rules';
import { useForm } from '#/frame/useForm';
import type { ContactPhone } from '../LeadContact';
import { LeadContactService } from '../LeadContactService';
import { EntryModal } from './EntryModal';

type Props = { leadContactId: number; onDismiss: () => void; phone: ContactPhone | null; types: string[] };

/** Adds a phone number to a lead contact, or changes one. */
export function PhoneNumberModal({ leadContactId, onDismiss, phone, types }: Props) {
  const form = useForm(
    { phoneNumberType: 'Mobile', phoneNumber: '', nickName: '' as string | null | undefined, ...phone },
    { phoneNumber: (text) => (text ? optionalPhone(text) : strings.errors.phoneNumber) },
  );
  const { phoneNumber, phoneNumberType, nickName } = form.values;
  const { addPhoneNumber, editPhoneNumber } = strings.leadsContact.information;
  const { numberType, Name, Number: number } = strings.common;
  return (
    <EntryModal
      title={phone ? editPhoneNumber : addPhoneNumber}
      leadContactId={leadContactId}
      onDismiss={onDismiss}
      onSave={() =>
        form.isValid() &&
        (() =>
          LeadContactService.savePhone(leadContactId, { ...form.values, nickName: nickName || null }, phone))
      }
    >
      <FormModalRow
        type={RowType.Select}
        title={numberType}
        options={types.map((value) => ({
          value,
          name: getText(`leadsContact.phoneNumberOptions.${value}`) ?? value,
        }))}
        {...form.field('phoneNumberType')}
      />
      <FormModalRow
        type={RowType.String}
        title={Name}
        placeholder={Name}
        disabled={phoneNumberType !== 'Custom'}
        {...form.field('nickName')}
      />
      <PhoneNumber
        withoutTitle={false}
        title={number}
        placeholder={number}
        value={phoneNumber}
        onChangeFormattedText={(text) => form.change({ phoneNumber: text })}
        errorMessage={form.errors.phoneNumber}
      />
    </EntryModal>
  );
}
