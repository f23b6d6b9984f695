import { View } from 'react-native';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { GooglePlaceAutoComplete } from '#/components/inputs/GooglePlaceAutoComplete';
import { TextLabel } from '#/components/labels/TextLabel';
import { SegmentedControlTabWithIcon } from '#/components/switches/SegmentedControlTabWithIcon';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { getAddressObj } from '#/core/getAddressObj';
import { strings } from '#/core/texts/strings';
import type { Form } from '#/frame/useForm';
import type { ShowingValues } from './showingForm';

const types = ['Building', 'Virtual', 'Other'];
const states = ['Pending', 'Confirmed'];

type Props = {
  form: Pick<Form<ShowingValues>, 'values' | 'change'>;
  buildingAddress?: string | null;
  disabled?: boolean;
  isStateFixed?: boolean;
  onChangeState?: (state: string) => void;
};

/** Where a visit is, and whether its agent has confirmed it. */
export function ShowingPlaceFields({
  form,
  buildingAddress,
  disabled,
  isStateFixed,
  onChangeState = (showingState) => form.change({ showingState }),
}: Props) {
  const { showingType, showingUrl, showingOtherAddress, showingState } = form.values;
  const address = showingOtherAddress?.addressLocation ?? '';
  return (
    <View style={{ gap: 10, marginTop: 10 }}>
      <SegmentedControlTabWithIcon
        useTranslation
        values={types}
        selectedIndex={types.indexOf(showingType ?? '')}
        onTabPress={(index) => form.change({ showingType: types[index] })}
        disabled={disabled}
      />
      {showingType === 'Building' && !!buildingAddress && (
        <Text style={{ color: Colors.label }}>{buildingAddress}</Text>
      )}
      {showingType === 'Virtual' && (
        <FormModalRow
          type={RowType.String}
          title={strings.showing.showURL}
          placeholder="https://example.com/visit"
          value={showingUrl}
          onValueChange={(text) => form.change({ showingUrl: text })}
          disabled={disabled}
        />
      )}
      {showingType === 'Other' &&
        (disabled ? (
          <Text style={{ color: Colors.label }}>{address}</Text>
        ) : (
          <GooglePlaceAutoComplete
            value={address}
            onChoose={(text, details) =>
              form.change({ showingOtherAddress: details ? getAddressObj(details, text) : null })
            }
          />
        ))}
      <View>
        <TextLabel title={strings.showing.agentConfirmationStatus} />
        <SegmentedControlTabWithIcon
          useTranslation
          values={states}
          selectedIndex={states.indexOf(showingState ?? '')}
          onTabPress={(index) => onChangeState(states[index])}
          disabled={isStateFixed}
        />
      </View>
    </View>
  );
}
