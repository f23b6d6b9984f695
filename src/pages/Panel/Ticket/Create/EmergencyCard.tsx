import { GenericCard } from '#/components/cards/GenericCard';
import { CheckBoxItem } from '#/components/pickers/CheckBoxItem';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { SelectionStep } from '../createForm';

type Emergency = SelectionStep['emergencyNotifications'];

type Props = { selectedOptions: Emergency; onSelectedOptionsChange: (options: Emergency) => void };

export function EmergencyCard({ selectedOptions, onSelectedOptionsChange }: Props) {
  const { emergency, markAsEmergency, notifyRecipients } = strings.reportTicket.row;
  const isChecked = selectedOptions.length > 0;
  return (
    <GenericCard title={emergency}>
      <CheckBoxItem
        option={{ value: 'emergency', name: markAsEmergency }}
        isChecked={isChecked}
        isLargeText
        callBackHandler={() => onSelectedOptionsChange(isChecked ? [] : ['emergency'])}
      />
      <Text style={{ fontSize: 12, color: Colors.label }}>{notifyRecipients}</Text>
    </GenericCard>
  );
}
