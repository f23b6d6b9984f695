import { useState } from 'react';
import { View } from 'react-native';
import { BackBtn, ConfirmBtn } from '#/components/buttons/StepButtons';
import { AddressFields } from '#/components/inputs/AddressFields';
import type { PlaceAddress } from '#/components/inputs/address';
import { missingParts } from '#/components/inputs/address';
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
  const [isChecked, setIsChecked] = useState(false);
  const isElsewhere = !!address && address.provinceCode !== provinceCode;
  const { addressProvinceShouldBeSame } = strings.insuranceQuote.quoteSteps;

  function confirm() {
    setIsChecked(true);
    if (!isElsewhere && !missingParts(address).length) onConfirm(address);
  }
  return (
    <View style={{ gap: 10 }}>
      <Text>{`${strings.common.Unit} ${unitName ?? ''}`}</Text>
      <AddressFields
        value={address}
        error={isChecked && isElsewhere ? addressProvinceShouldBeSame : null}
        isChecked={isChecked}
        onValueChange={(next) => {
          setIsChecked(false);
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
