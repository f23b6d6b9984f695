import { GenericCard } from '#/components/cards/GenericCard';
import { CustomSegmentedControlTab } from '#/components/switches/CustomSegmentedControlTab';
import { strings } from '#/core/texts/strings';
import type { MessageType } from '../Issue';

const types: MessageType[] = ['General', 'Announcement'];

type Props = { value: MessageType; onValueChange: (type: MessageType) => void };

export function MessageTypeCard({ value, onValueChange }: Props) {
  return (
    <GenericCard title={strings.tickets.create.messageType}>
      <CustomSegmentedControlTab
        values={types.map((type) => strings.tickets.messageType[type])}
        selectedIndex={types.indexOf(value)}
        onTabPress={(index) => onValueChange(types[index])}
        containerStyle={{ width: '100%', marginVertical: 5 }}
      />
    </GenericCard>
  );
}
