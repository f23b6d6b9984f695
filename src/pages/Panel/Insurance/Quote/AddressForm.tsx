import { useState } from 'react';
import { View } from 'react-native';
import type { AddressErrors, PlaceAddress } from '#/components/GooglePlaceAutoComplete/AddressFields';
import { AddressFields, findMissing } from '#/components/GooglePlaceAutoComplete/AddressFields';
import { BackBtn, ConfirmBtn } from '#/components/theme/StepButtons';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

type Props = {
  unitName?: string;
  /** Insurers are those of a province. */
  provinceCode?: string;
  /** Gets null when the address stays as it was. */
  onConfirm: (address: PlaceAddress | null) => void;
  onBack: () => void;
};

/** Another address to insure. */
export function AddressForm({ unitName, provinceCode, onConfirm, onBack }: Props) {
  const [address, setAddress] = useState<PlaceAddress | null>(null);
  const [error, setError] = useState<string | null>(null);
  const [errors, setErrors] = useState<AddressErrors>({});

  function confirm() {
    const missing = address ? findMissing(address) : {};
    const isElsewhere = !!address && address.provinceCode !== provinceCode;
    setErrors(missing);
    setError(isElsewhere ? strings.insuranceQuote.quoteSteps.addressProvinceShouldBeSame : null);
    if (!isElsewhere && !Object.keys(missing).length) onConfirm(address);
  }
  return (
    <View style={{ gap: 10 }}>
      <Text>{`${strings.common.Unit} ${unitName ?? ''}`}</Text>
      <AddressFields
        value={address}
        error={error}
        errors={errors}
        onValueChange={(next) => {
          setError(null);
          setErrors({});
          setAddress(next);
        }}
      />
      <View style={{ flexDirection: 'row', gap: 15 }}>
        <BackBtn onPress={onBack} />
        <ConfirmBtn onPress={confirm} />
      </View>
    </View>
  );
}
