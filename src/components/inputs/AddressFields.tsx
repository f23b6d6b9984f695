import { union } from 'es-toolkit';
import { useState } from 'react';
import { View } from 'react-native';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { getAddressObj } from '#/core/getAddressObj';
import { strings } from '#/core/texts/strings';
import type { AddressPart, PlaceAddress } from './address';
import { addressParts, missingParts, withProvinceCode } from './address';
import { GooglePlaceAutoComplete } from './GooglePlaceAutoComplete';

type Props = {
  /** Empty while none is chosen. */
  value?: PlaceAddress | null;
  onValueChange: (address: PlaceAddress | null) => void;
  /** Under the search. */
  error?: string | null;
  /** Asks for the parts that are missing. */
  isChecked?: boolean;
};

/** An address by the search for places; only what the search doesn't know can be typed. */
export function AddressFields({ value, onValueChange, error, isChecked }: Props) {
  const [typedParts, setTypedParts] = useState<AddressPart[]>([]);
  const missing = missingParts(value);
  const type = (part: AddressPart, text: string) => {
    setTypedParts(union(typedParts, [part]));
    // Another province has another code.
    const former = part === 'province' ? { ...value, provinceCode: undefined } : value;
    onValueChange(withProvinceCode({ ...former, [part]: text }));
  };
  return (
    <View style={{ gap: 10 }}>
      <GooglePlaceAutoComplete
        value={value?.addressLocation ?? ''}
        error={error}
        onChoose={(text, details) => {
          setTypedParts([]);
          onValueChange(details ? getAddressObj(details, text) : null);
        }}
      />
      {!!value && (
        <View>
          {addressParts.map((part) => (
            <FormModalRow
              key={part}
              isRequired
              type={RowType.String}
              title={strings.addressInfo[part]}
              placeholder={strings.addressInfo[part]}
              disabled={!missing.includes(part) && !typedParts.includes(part)}
              value={value[part] ?? ''}
              onValueChange={(text) => type(part, text)}
              error={isChecked && missing.includes(part) ? strings.errors.fieldRequired : null}
            />
          ))}
        </View>
      )}
    </View>
  );
}
