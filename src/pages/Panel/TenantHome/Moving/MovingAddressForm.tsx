import { useState } from 'react';
import { View } from 'react-native';
import { Titled } from '#/components/forms/Field';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import type { AddressErrors, PlaceAddress } from '#/components/GooglePlaceAutoComplete/AddressFields';
import { AddressFields, findMissing } from '#/components/GooglePlaceAutoComplete/AddressFields';
import { CustomSegmentedControlTab } from '#/components/theme/CustomSegmentedControlTab';
import { ConfirmBtn } from '#/components/theme/StepButtons';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { MovingAddress } from './movingQuote';

type Props = { start?: MovingAddress | null; onConfirm: (address: MovingAddress) => void };

/** Where one end of the move is, and how the movers get there. */
export function MovingAddressForm({ start, onConfirm }: Props) {
  const [place, setPlace] = useState<PlaceAddress | null>(start ?? null);
  const [access, setAccess] = useState<MovingAddress>({
    unitName: start?.unitName,
    floorNumber: start?.floorNumber,
    accessibility: start?.accessibility ?? 'stairs',
    parking: start?.parking ?? false,
  });
  const [errors, setErrors] = useState<AddressErrors & { [field: string]: string | null | undefined }>({});
  const { common, dudaVode, SegmentedControlTab: choices, errors: messages } = strings;
  const change = (changes: MovingAddress) => {
    setAccess({ ...access, ...changes });
    setErrors({});
  };

  function confirm() {
    const isEmpty = (value: unknown) => value == null || value === '';
    const missing = {
      ...(place ? findMissing(place) : { address: messages.fieldRequired }),
      ...(isEmpty(access.unitName) && { unitName: messages.fieldRequired }),
      ...(isEmpty(access.floorNumber) && { floorNumber: messages.fieldRequired }),
    };
    setErrors(missing);
    if (!Object.keys(missing).length) onConfirm({ ...start, ...place, ...access });
  }

  return (
    <View style={{ gap: 12 }}>
      <FormModalRow
        isRequired
        type={RowType.String}
        title={common.Unit}
        placeholder={common.Unit}
        value={access.unitName ?? ''}
        error={errors.unitName}
        onValueChange={(unitName) => change({ unitName })}
      />
      <View>
        <Titled isRequired title={dudaVode['enter-address']}>
          <AddressFields
            value={place}
            error={errors.address}
            errors={errors as AddressErrors}
            onValueChange={(next) => {
              setPlace(next);
              setErrors({});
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
        error={errors.floorNumber}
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
