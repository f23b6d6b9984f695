import { useState } from 'react';
import { View } from 'react-native';
import { ConfirmBtn } from '#/components/buttons/StepButtons';
import { Titled } from '#/components/forms/Field';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { AddressFields } from '#/components/inputs/AddressFields';
import type { PlaceAddress } from '#/components/inputs/address';
import { missingParts } from '#/components/inputs/address';
import { CustomSegmentedControlTab } from '#/components/switches/CustomSegmentedControlTab';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { required } from '#/frame/rules';
import type { MovingAddress } from './movingQuote';

type Props = { start?: MovingAddress | null; onConfirm: (address: MovingAddress) => void };

/** Where one end of the move is, and how the movers get there. */
export function MovingAddressForm({ start, onConfirm }: Props) {
  // A unit without an address is asked for one.
  const [place, setPlace] = useState<PlaceAddress | null>(start?.addressLocation ? start : null);
  const [access, setAccess] = useState<MovingAddress>({
    unitName: start?.unitName,
    floorNumber: start?.floorNumber,
    accessibility: start?.accessibility ?? 'stairs',
    parking: start?.parking ?? false,
  });
  const [isChecked, setIsChecked] = useState(false);
  const { common, dudaVode, SegmentedControlTab: choices } = strings;
  const change = (changes: MovingAddress) => {
    setAccess({ ...access, ...changes });
    setIsChecked(false);
  };

  const errorOf = (value: unknown) => (isChecked && required(value)) || null;
  function confirm() {
    setIsChecked(true);
    const isAnswered = ![place, access.unitName, access.floorNumber].some(required);
    if (isAnswered && !missingParts(place).length) onConfirm({ ...start, ...place, ...access });
  }

  return (
    <View style={{ gap: 12 }}>
      <FormModalRow
        isRequired
        type={RowType.String}
        title={common.Unit}
        placeholder={common.Unit}
        value={access.unitName ?? ''}
        error={errorOf(access.unitName)}
        onValueChange={(unitName) => change({ unitName })}
      />
      <View>
        <Titled isRequired title={dudaVode['enter-address']}>
          <AddressFields
            value={place}
            error={errorOf(place)}
            isChecked={isChecked}
            onValueChange={(next) => {
              setPlace(next);
              setIsChecked(false);
            }}
          />
        </Titled>
      </View>
      <FormModalRow
        isRequired
        type={RowType.NumberInt}
        title={common.floor}
        placeholder={common.floor}
        value={access.floorNumber}
        error={errorOf(access.floorNumber)}
        onValueChange={(floorNumber) => change({ floorNumber })}
      />
      <Text>{`${common.accessibility} ( ${dudaVode['accessibility-description']})`}</Text>
      <CustomSegmentedControlTab
        values={[choices.Elevator, choices.Stairs]}
        selectedIndex={access.accessibility === 'elevator' ? 0 : 1}
        onTabPress={(index) => change({ accessibility: index ? 'stairs' : 'elevator' })}
      />
      <Text>{`${dudaVode['parking-access']} (${dudaVode['parking-access-description']})`}</Text>
      <CustomSegmentedControlTab
        values={[common.yes, common.no]}
        selectedIndex={access.parking ? 0 : 1}
        onTabPress={(index) => change({ parking: !index })}
      />
      <ConfirmBtn onPress={confirm} />
    </View>
  );
}
