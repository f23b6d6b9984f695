import { useState } from 'react';
import { GenericCard } from '#/components/cards/GenericCard';
import { Field } from '#/components/forms/Field';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { GooglePlaceAutoComplete } from '#/components/GooglePlaceAutoComplete/GooglePlaceAutoComplete';
import { getAddressObj } from '#/core/getAddressObj';
import { strings } from '#/core/texts/strings';
import type { AddressPart } from './address';
import { addressParts, missingParts } from './address';
import type { InformationForm } from './informationForm';

/** Where a lead contact lives. What the address search doesn't know is typed. */
export function LeadAddressCard({ form }: { form: InformationForm }) {
  const address = form.values.currentAddress;
  const missing = missingParts(address);
  /** What the chosen place lacks, also once it has been typed. */
  const [typedParts, setTypedParts] = useState(missing);
  const { Address, CurrentAddress, SecondaryAddress } = strings.common;

  const choose = (text: string, details: any) => {
    const chosen = details ? getAddressObj(details, text) : null;
    setTypedParts(missingParts(chosen));
    form.change({ currentAddress: chosen });
  };
  // Another province has another code.
  const type = (part: AddressPart, text: string) =>
    form.change({
      currentAddress: { ...address, [part]: text, ...(part === 'province' && { provinceCode: undefined }) },
    });
  return (
    <GenericCard title={Address}>
      <Field title={CurrentAddress}>
        <GooglePlaceAutoComplete
          label={CurrentAddress}
          value={address?.addressLocation ?? ''}
          onChoose={choose}
        />
      </Field>
      {!!address &&
        addressParts.map((part) => (
          <FormModalRow
            key={part}
            isRequired
            type={RowType.String}
            title={strings.addressInfo[part]}
            placeholder={strings.addressInfo[part]}
            disabled={!typedParts.includes(part) && !missing.includes(part)}
            value={address[part]}
            onValueChange={(text) => type(part, text)}
            error={missing.includes(part) ? strings.errors.fieldRequired : null}
          />
        ))}
      <FormModalRow type={RowType.String} title={SecondaryAddress} {...form.field('secondaryAddress')} />
    </GenericCard>
  );
}
