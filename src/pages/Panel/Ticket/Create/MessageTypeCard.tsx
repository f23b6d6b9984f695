import { GenericCard } from '#/components/cards/GenericCard';
import { CustomSegmentedControlTab } from '#/components/theme/CustomSegmentedControlTab';
import { strings } from '#/core/texts/strings';
import type { MessageType } from '../Issue';

const types: MessageType[] = ['General', 'Announcement'];

type Props = { messageType: MessageType; onTypeChange: (type: MessageType) => void };

export function MessageTypeCard({ messageType, onTypeChange }: Props) {
  return (
    <GenericCard title={strings.tickets.create.messageType}>
      <CustomSegmentedControlTab
        values={types.map((type) => strings.tickets.messageType[type])}
        selectedIndex={types.indexOf(messageType)}
        onTabPress={(index) => onTypeChange(types[index])}
        containerStyle={{ width: '100%', marginVertical: 5 }}
      />
    </GenericCard>
  );
}
