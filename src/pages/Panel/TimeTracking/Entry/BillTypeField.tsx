import { View } from 'react-native';
import { BillTypeTag } from '#/components/labels/BillTypeTag';
import { TextLabel } from '#/components/labels/TextLabel';
import { SegmentedControlTabWithIcon } from '#/components/switches/SegmentedControlTabWithIcon';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';

const { NON_BILLABLE, OWNER } = constants.BillableTypes;
const choices = [NON_BILLABLE, OWNER];

type Props = {
  value: string;
  onChange: (type: string) => void;
  /** Whether the task leaves the choice. */
  canOverride: boolean;
  disabled: boolean;
};

/** Who pays for the work: what the task says, unless it leaves the choice. */
export function BillTypeField({ value, onChange, canOverride, disabled }: Props) {
  const { billableType, cannotChangeDefaultBillingType } = strings.teamTime.timeEntryCreate;
  const { nonBillable, owner } = strings.teamTime.task.create;
  const canChoose = canOverride && !disabled;
  return (
    <View style={{ gap: 5, marginBottom: 10 }}>
      <TextLabel title={billableType} />
      {(!canChoose || !choices.includes(value)) && <BillTypeTag billType={value} />}
      {canChoose && (
        <SegmentedControlTabWithIcon
          values={[nonBillable, owner]}
          selectedIndex={choices.indexOf(value)}
          onTabPress={(index) => onChange(choices[index]!)}
        />
      )}
      {!canOverride && !disabled && (
        <Text style={{ color: Colors.MONO_2 }}>{cannotChangeDefaultBillingType}</Text>
      )}
    </View>
  );
}
