import { View } from 'react-native';
import { BodyText } from '#/components/cards/Heading';
import { Tag } from '#/components/labels/Tag';
import { stringToColour } from '#/components/theme/stringToColour';
import { Text } from '#/components/theme/Text';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';

export function RecipientRow({ name, isCreator }: { name: string; isCreator: boolean }) {
  const initials = UserModel.shortName(name?.trim().replace(/\s+/g, ' ')) ?? '';
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 5 }}>
      <View
        style={{
          width: 32,
          height: 32,
          borderRadius: 16,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: stringToColour(initials),
        }}
      >
        <Text style={{ fontSize: 13, fontWeight: '700', color: 'white' }}>{initials}</Text>
      </View>
      <BodyText value={name} styles={{ flex: 1 }} />
      {isCreator && <Tag text={strings.tickets.row.createdBy} tagColor="blue" />}
    </View>
  );
}
