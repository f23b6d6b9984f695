import { useState } from 'react';
import { View } from 'react-native';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { getAddressObj } from '#/core/getAddressObj';
import { strings } from '#/core/texts/strings';
import { GooglePlaceAutoComplete } from './GooglePlaceAutoComplete';

export type PlaceAddress = Partial<ReturnType<typeof getAddressObj>>;

const parts = ['streetNumber', 'city', 'province', 'zipCode'] as const;
export type AddressErrors = { [Part in (typeof parts)[number]]?: string };

/** What an address still lacks, as texts under the fields. */
export const findMissing = (address: PlaceAddress): AddressErrors =>
  Object.fromEntries(
    parts.filter((part) => !address[part]).map((part) => [part, strings.errors.fieldRequired]),
  );

type Props = {
  /** Null while none is chosen. */
  value: PlaceAddress | null;
  onValueChange: (address: PlaceAddress | null) => void;
  errors?: AddressErrors;
  /** Under the search. */
  error?: string | null;
};

/** An address by the search for places; only what the search doesn't know can be typed. */
export function AddressFields({ value, onValueChange, errors, error }: Props) {
  const [known, setKnown] = useState(() => parts.filter((part) => value?.[part]));
  return (
    <View style={{ gap: 10 }}>
      <GooglePlaceAutoComplete
        value={value?.addressLocation ?? ''}
        error={error}
        onChoose={(text, details) => {
          const place = details ? getAddressObj(details, text) : null;
          setKnown(parts.filter((part) => place?.[part]));
          onValueChange(place);
        }}
      />
      {!!value && (
        <View>
          {parts.map((part) => (
            <FormModalRow
              key={part}
              isRequired
              type={RowType.String}
              title={strings.addressInfo[part]}
              placeholder={strings.addressInfo[part]}
              disabled={known.includes(part)}
              value={value[part] ?? ''}
              onValueChange={(text) => onValueChange({ ...value, [part]: text })}
              error={errors?.[part]}
            />
          ))}
        </View>
      )}
    </View>
  );
}
