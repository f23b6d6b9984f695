import { View } from 'react-native';
import { SegmentedControlTabWithIcon } from '#/components/theme/SegmentedControlTabWithIcon';
import { TextLabel } from '#/components/theme/TextLabel';
import { getText, strings } from '#/core/texts/strings';

type Props = { statuses: string[]; value: string | null; onValueChange: (status: string) => void };

/** What the company thinks of a proof. */
export const VerificationField = ({ statuses, value, onValueChange }: Props) => (
  <View style={{ marginBottom: 10 }}>
    <TextLabel title={strings.insurancePolicy.manuallyCreate.manualVerificationStatus} />
    <SegmentedControlTabWithIcon
      withoutCheckIcon
      values={statuses.map((status) => getText(`filterValues.manualVerificationStatus.${status}`)!)}
      selectedIndex={statuses.indexOf(value ?? '')}
      onTabPress={(index) => onValueChange(statuses[index])}
    />
  </View>
);
