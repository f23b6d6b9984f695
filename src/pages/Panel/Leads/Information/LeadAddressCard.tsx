import { GenericCard } from '#/components/cards/GenericCard';
import { Field } from '#/components/forms/Field';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { AddressFields } from '#/components/inputs/AddressFields';
import { strings } from '#/core/texts/strings';
import type { InformationForm } from './informationForm';

/** Where a lead contact lives. */
export function LeadAddressCard({ form }: { form: InformationForm }) {
  const { Address, CurrentAddress, SecondaryAddress } = strings.common;
  const { error, ...address } = form.field('currentAddress');
  return (
    <GenericCard title={Address}>
      <Field title={CurrentAddress}>
        <AddressFields {...address} isChecked={!!error} />
      </Field>
      <FormModalRow type={RowType.String} title={SecondaryAddress} {...form.field('secondaryAddress')} />
    </GenericCard>
  );
}
