import { Field } from '#/components/forms/Field';
import { SegmentedControlTabWithIcon } from '#/components/switches/SegmentedControlTabWithIcon';
import { getText, strings } from '#/core/texts/strings';

type Props = { statuses: string[]; value: string | null; onValueChange: (status: string) => void };

/** What the company thinks of a proof. */
export const VerificationField = ({ statuses, value, onValueChange }: Props) => (
  <Field title={strings.insurancePolicy.manuallyCreate.manualVerificationStatus}>
    <SegmentedControlTabWithIcon
      withoutCheckIcon
      values={statuses.map((status) => getText(`filterValues.manualVerificationStatus.${status}`)!)}
      selectedIndex={statuses.indexOf(value ?? '')}
      onTabPress={(index) => onValueChange(statuses[index])}
    />
  </Field>
);
