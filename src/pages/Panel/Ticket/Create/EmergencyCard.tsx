import { GenericCard } from '#/components/cards/GenericCard';
import { CheckBoxItem } from '#/components/switches/CheckBoxItem';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

type Props = { value: boolean; onValueChange: (isEmergency: boolean) => void };

export function EmergencyCard({ value, onValueChange }: Props) {
  const { emergency, markAsEmergency, notifyRecipients } = strings.reportTicket.row;
  return (
    <GenericCard title={emergency}>
      <CheckBoxItem
        option={{ value: 'emergency', name: markAsEmergency }}
        isChecked={value}
        isLargeText
        callBackHandler={() => onValueChange(!value)}
      />
      <Text style={{ fontSize: 12, color: Colors.label }}>{notifyRecipients}</Text>
    </GenericCard>
  );
}
