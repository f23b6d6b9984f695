import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Card } from '#/components/cards/Card';
import { AuthFastImage } from '#/components/media/AuthFastImage';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import type { EmployeeJson } from '../Employee';

/** An employee's picture, name and ways to reach them. */
export function Profile({ employee }: { employee: EmployeeJson }) {
  const { firstName, lastName, name, jobTitle, mobileNumber, email, avatarStorageItem } = employee;
  const texts = strings.employees.row;
  const head = (
    <View style={{ alignItems: 'center', gap: 4, paddingVertical: 12 }}>
      {avatarStorageItem?.url ? (
        <AuthFastImage
          source={{ uri: avatarStorageItem.url }}
          style={{ width: 80, height: 80, borderRadius: 40 }}
        />
      ) : (
        <Icon source="account-circle" size={80} color={Colors.MONO_3} />
      )}
      <Text style={{ fontWeight: '600', fontSize: 18 }}>
        {[firstName, lastName].filter(Boolean).join(' ') || name}
      </Text>
      {!!jobTitle && <Text>{jobTitle}</Text>}
    </View>
  );
  return (
    <Card
      data={[
        { render: () => head },
        ...KeyValueCard.rows([
          [texts.mobileNumber, mobileNumber, 'phone'],
          [texts.email, email, 'email'],
        ]),
      ]}
    />
  );
}
