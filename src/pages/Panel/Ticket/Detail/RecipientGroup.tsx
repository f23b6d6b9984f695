import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { SubHeading } from '#/components/cards/Heading';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { IssueUser } from '../IssueUser';
import { RecipientRow } from './RecipientRow';

const FEW = 3;

type Props = { title: string; people: IssueUser[]; creatorId?: number };

/** The first people of a group; a tap shows the others. */
export function RecipientGroup({ title, people, creatorId }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  if (!people.length) return null;
  return (
    <View style={{ marginBottom: 10 }}>
      <SubHeading value={`${title} (${people.length})`} />
      {people.slice(0, isOpen ? undefined : FEW).map((person) => (
        <RecipientRow key={person.id} name={person.name} isCreator={person.id === creatorId} />
      ))}
      {people.length > FEW && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
        >
          <Text style={{ color: Colors.governorBay, textDecorationLine: 'underline' }}>
            {isOpen
              ? strings.common.showLess
              : strings.formatString(strings.ticketDetail.row.viewMore, people.length - FEW)}
          </Text>
        </TouchableOpacity>
      )}
    </View>
  );
}
